// Builds the season bar at the top of the town's HUD.
static class SeasonStrip
{
    public static SceneObject Create(Place place)
    {
        var nextLevel = Texts.OverWorld("", Place.BottomRight(-3, -5, 30, 24), 19);
        var exp = Texts.OnBar(13);
        var bar = ProgressBar.Create("gold", Place.TopLeft(64, 41, 118, 18));
        // The margins of -2 let the glow reach 2 units past the strip on each side; the ground is
        // added after it and covers the rest.
        var golden = new SceneObject("Golden", Place.Fill(-2, -2, -2, -2)) { Kit.Piece("card-glow") };
        golden.Image.IsTouchable = false;
        bar.Add(exp);
        var badge = Badge.Create();
        badge.Find<Animator>()!.Start = "Pop";
        // The texts start empty and are left to this component. `rewardsWaiting` is the label
        // inside `notifications`, so it goes wherever the badge goes.
        var strip = new BattleSeasonTownBar
        {
            bar = bar.Find<ProgressBar>()!,
            exp = exp.Label,
            nextLevel = nextLevel.Label,
            notifications = badge,
            rewardsWaiting = badge.Label,
            goldenBar = golden,
        };
        // The menu is looked up at the tap, so it may be created after the strip.
        return new("Season", place)
        {
            strip,
            new QuorvaleButton(() => SeasonMenu.instance?.ShowMenu()),
            golden,
            new SceneObject("Ground", Place.Fill()) { Kit.Piece("panel-hud") },
            new SceneObject("Next level", Place.TopLeft(7, 13, 50, 50)) { Kit.Icon("battle-points"), nextLevel },
            Texts.Name("SEASON", Place.TopLeft(64, 8, 118, 26)),
            bar,
            new SceneObject("Gift", Place.TopRight(6, 31, 36, 36)) { Kit.Icon("gift"), badge },
        };
    }
}
