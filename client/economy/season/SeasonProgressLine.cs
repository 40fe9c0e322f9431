// The parts of a bar between the crests of the current season level and the next.
sealed class SeasonProgressLine
{
    public SeasonProgressLine(Place place)
    {
        var level = Badge.Level(Place.Center(44, 48));
        var next = Badge.Level(Place.Center(44, 48));
        var bar = ProgressBar.Create("gold", Place.Center(0, 22)).Wide();
        Element = Stacks.Row("Levels", place, Space.Small, level, bar, next);
        Level = level.Label;
        LevelNext = next.Label;
        Bar = bar.Find<ProgressBar>()!;
    }

    public SceneObject Element { get; }
    public Label Level { get; }
    public Label LevelNext { get; }
    public ProgressBar Bar { get; }
}
