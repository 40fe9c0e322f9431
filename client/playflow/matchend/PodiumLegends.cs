// The team's legends stand on the square and cheer after a win. As in a group picture, the tallest are at the back.
sealed class PodiumLegends : Component
{
    const float Size = 0.85f;

    // From the back row to the front. The positions only tell which places are taken when fewer legends fought.
    static readonly (string Position, float X, float Y)[] places =
    [
        ("jun", -232, 62),
        ("sup", 232, 62),
        ("top", -124, 26),
        ("adc", 124, 26),
        ("mid", 0, 0),
    ];

    readonly List<SceneObject> legends = [];
    readonly SceneObject confetti = new("Confetti", Place.Top(0, -200, 0, 0)) { new Particles(Confetti) };

    public static SceneObject Create(Place place)
    {
        var podium = new PodiumLegends();
        var element = new SceneObject("Legends", place) { podium };
        int count = Game.match?.Level?.NumLegends ?? places.Length;
        var fought = places.Where(spot => PlayMenu.IsUsedPositionAtThisLegendNumber(spot.Position, count)).ToList();
        var figures = fought
            .Select(spot => FoughtAt(spot.Position) is { } legend ? AssetCache.GetLegendUIPrefab(legend)?.Clone() : null)
            .OfType<SceneObject>()
            .OrderByDescending(figure => figure.Skeleton.FindBone("top")?.Position.Y);
        var spots = fought.Count == 2 ? places[2..4] : [.. fought]; // two stand left and right of the middle
        foreach (var (figure, (_, x, y)) in figures.Zip(spots))
        {
            figure.Place = Place.Bottom(x, y, 0, 0);
            figure.LocalScale = new(x > 0 ? -Size : Size, Size, 1);
            figure.Skeleton.Set(0, "Stand", loops: true);
            podium.legends.Add(figure);
            element.Add(figure);
        }
        podium.confetti.Active = false;
        element.Add(podium.confetti);
        return element;
    }

    // Prefers the match's loadout, because only that includes a teammate's legends.
    static Champion? FoughtAt(string position) =>
        Game.loadout is { } team && Loadout.GetChampionKeyFromPosition(team, position) is { } key
            ? Game.legendProfiles.GetValueOrDefault(key)
            : Loadout.GetChampionFromPosition(position);

    // In canvas units.
    static readonly ParticleSettings Confetti = new()
    {
        Pictures = [.. Enumerable.Range(1, 3).Select(number => Pictures.Get($"art/effects/confetti-{number}.svg"))],
        UnitsPerUnit = 24,
        Loops = true,
        Rate = 26,
        Life = new(3.5f, 5),
        Speed = new(90, 170),
        Direction = -90,
        Spread = 30,
        Area = new(620, 10),
        Size = new(12, 20),
        Spin = new(60, 260),
        SpinsBothWays = true,
        IsLocal = true,
        ColorOverLife = new()
        {
            { 0, Color.White },
            { 0.85f, Color.White },
            { 1, Color.Clear },
        },
    };

    // Each in its own way and at its own pace.
    public void Cheer()
    {
        confetti.Active = true;
        foreach (var legend in legends)
        {
            legend.Skeleton.Set(0, "Cheer", loops: true);
            legend.Add(new SkeletalAnimationRandomator { animations = [new("Cheer", 3), new("EmoteJig", 1), new("EmoteStrut", 1)] });
        }
    }
}
