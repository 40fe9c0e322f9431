// Announces loot boxes.
sealed class PostMatchChestEarned : Component
{
    public required Label title;
    public required SceneObject chest;

    public static SceneObject Create(Place place)
    {
        var title = Texts.OverWorld("", Place.Fill(86, 0, 12, 0), 18, TextAlign.Left, Palette.Gold);
        var chest = new SceneObject("Chest", Place.Fill())
        {
            Kit.Piece("panel"),
            Kit.Icon("loot-box", Place.Left(14, 0, 56, 56)),
            title,
            Motions.Pop(),
        };
        // Hides just the inner panel. The component sits on the outer object, which stays active
        // and can be called at any time.
        chest.Active = false;
        return new("Chest earned", place)
        {
            new PostMatchChestEarned { title = title.Label, chest = chest },
            chest,
        };
    }

    /// <summary>
    /// Expects text that is ready to show, as it isn't localised here. The panel is activated
    /// before its animator is told to play.
    /// </summary>
    public void DisplayLevelUpReward(string title)
    {
        this.title.Text = title;
        chest.Active = true;
        chest.Find<Animator>()!.Play("Pop");
    }
}
