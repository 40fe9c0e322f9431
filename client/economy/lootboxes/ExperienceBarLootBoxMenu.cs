/*
 * Builds a panel with a progress bar between two level badges and fills it from State.profile.
 * Create lays out the parts and hands the labels and the bar to the component; Activated then
 * writes the numbers into them. The profile is read only on activation, so a change that arrives
 * while the panel is open shows the next time it is activated.
 */
using System.Globalization;

// How far the account is from its next level.
sealed class ExperienceBarLootBoxMenu : Component
{
    public required Label level,
        nextLevel,
        topText;
    public required ProgressBar bar;

    public static SceneObject Create(Place place)
    {
        var current = Badge.Level(Place.Left(Space.Medium, 0, 48, 52));
        var next = Badge.Level(Place.Right(Space.Medium, 0, 48, 52));
        var goal = Texts.Name("", Place.Top(0, Space.Small, 240, 24), TextAlign.Center);
        // The 136 is kept free for the badges, 68 on either side: a panel 420 wide gets a bar of
        // 284.
        var track = ProgressBar.Create("blue", Place.Bottom(0, Space.Medium, place.Size.X - 136, 22));
        return new("Experience", place)
        {
            Kit.Piece("panel"),
            new ExperienceBarLootBoxMenu
            {
                level = current.Label,
                nextLevel = next.Label,
                topText = goal.Label,
                bar = track.Find<ProgressBar>()!,
            },
            track,
            goal,
            current,
            next,
        };
    }

    protected override void Activated()
    {
        // Without a profile the texts stay as they were, which is empty at first.
        if (!State.profile.HasState() || State.profile.t is not { } profile)
            return;
        int reached = profile.Level ?? 0,
            start = PostMatchAccountExp.GetExperienceRequiredForLvl(reached),
            end = PostMatchAccountExp.GetExperienceRequiredForLvl(reached + 1);
        level.Text = reached.ToString("####0", CultureInfo.InvariantCulture);
        nextLevel.Text = (reached + 1).ToString("####0", CultureInfo.InvariantCulture);
        topText.Text = Amounts.Grouped(profile.ExperienceForLevelUp ?? 0) + " EXP";
        // The share of the way between the two thresholds, not of the whole sum. If this level
        // began at 100 and the next at 300, 150 experience would give 50 / 200 = 0.25. The cast to
        // float keeps the fraction.
        bar.Share = ((profile.Experience ?? 0) - start) / (float)(end - start);
    }
}
