// The look of `AlterMenu`: the player's team before the altar's gate, and the season beside it.
static class AlterScreen
{
    /// <summary>
    /// `Stage` uses the height too, both for its place and for the size at which the backdrop is
    /// prepared.
    /// </summary>
    const float Width = 1240,
        Height = 604;

    public static SceneObject Create()
    {
        // The handlers look up the menu's instance when clicked, not now, so the other menus may
        // be created later; while there is none, a click does nothing.
        var choose = Buttons.Main("CHOOSE A MATCH", Place.Center(400, 80), () => GameTypeSelectScreen.instance?.ShowMenu(), "swords", 28);
        var note = new SceneObject("In party", Place.Center(400, 80))
        {
            Kit.Piece("panel-hud"),
            Texts.Body("The leader of your party chooses the match.", Place.Fill(Space.Wide, 0, Space.Wide, 0), TextAlign.Center, size: 18),
        };
        var stage = Stage();
        var custom = Buttons.Second("CUSTOM", Place.Center(184, 60), () => LobbiesMenu.instance?.ShowMenu(), "party");
        var legends = Buttons.Second("LEGENDS", Place.Center(184, 60), () => PlayMenu.instance?.SelectLoadoutOnly(), "legends");
        var watch = SpectateOverviewPanel.Create(Place.Center(184, 60));
        // `AlterMenu` shows either custom and choose or legends and note. Both pairs measure 184 +
        // 400, and with watch 768 of the row's 800, which leaves 32 for two gaps.
        stage.Add(Stacks.Row("Buttons", Place.Bottom(0, Space.Large, 800, 80), Space.Medium, custom, legends, choose, note, watch));
        var season = SeasonPreviewPanel.Create();
        var menu = new SceneObject("Altar", Place.Fill())
        {
            new AlterMenu
            {
                title = "Battle Altar",
                gameTypeSelectButton = choose,
                customMatchButton = custom,
                inParty = note,
                partyLegendsButton = legends,
                seasonPreviewPanel = season.Find<SeasonPreviewPanel>()!,
            },
            Stacks.Row("Page", Place.Center(Width, Height), Space.Large, stage.Wide(), season),
        };
        return Frames.Screen("Altar", menu);
    }

    static SceneObject Stage()
    {
        var dusk = Pictures.Get("art/stage/back-match-end.svg");
        // The factor brings the picture to the stage's height in screen pixels: one 1208 high is
        // prepared at 604 / 1208 = 0.5 times the interface scale.
        dusk.Prepare(Height / dusk.Size.Y * Interface.Scale, priority: 1); // so that the menu does not open without it
        var stage = MatchPicture.Create(Place.Center(0, Height), dusk);
        // The gate is added before the team, so that the legends stand in front of it.
        stage.FindBelow<MatchPicture>()!.Owner.Add([Gate(Place.Top(0, 30, 450, 450)), AltarTeam.Create(Place.Bottom(0, 96, 0, 0))]);
        return stage;
    }

    static SceneObject Gate(Place place)
    {
        // All parts are sized from the width alone, so the place should be square. At 450 the rays
        // measure 765 and the swirl about 147, both shifted by 27.
        float size = place.Size.X;
        return new("Gate", place)
        {
            Kit.Rays(Place.Center(0, 0.06f * size, 1.7f * size, 1.7f * size), speed: 4),
            new SceneObject("Altar", Place.Fill()) { new Image(TownMap.PictureOf("altar")) { KeepsAspect = true } },
            new SceneObject("Swirl", Place.Center(-0.017f * size, 0.06f * size, 0.327f * size, 0.327f * size))
            {
                new Image(TownMap.PictureOf("altar-swirl")),
                new Turning(12),
            },
        };
    }
}
