static class PlayScreen
{
    const float Width = 1236,
        PanelWidth = 284,
        TeamWidth = Width - PanelWidth - 16;

    public static SceneObject Create()
    {
        SceneObject[] lanes = [.. Loadout.positionAbreviations.Select(_ => SelectChampionCard.Create())];
        var team = new SceneObject("Lanes", Place.TopLeft(0, 82, TeamWidth, SelectChampionCard.Height))
        {
            new Row { Spacing = 12, Align = new(0.5f) },
        };
        foreach (var lane in lanes)
            team.Add(lane);
        var legends = LanePickerScreen.Create(
            new()
            {
                AnchorMax = new(0, 1),
                AnchorMin = Vector2.Zero,
                Pivot = Vector2.Zero,
                Offset = new(0, 16),
                Size = new(TeamWidth, -352),
            }
        );
        var saved = SavedLoadoutsPanel.Create(Place.Center(530, 56));
        var strategy = Buttons.Second("STRATEGY", Place.Center(160, 54), () => StrategyMenu.instance?.ShowMenu(), "strategy");
        var tools = Stacks.Row(
            "Loadout",
            Place.TopLeft(0, 8, TeamWidth, 56),
            10,
            saved,
            SelectSlots.Create(Place.Center(226, 56)),
            strategy
        );

        var picture = MatchPicture.Create(Place.Center(PanelWidth - 40, 0), LevelPictures.Of(""));
        picture.Add(new Sizing { Flexible = Vector2.UnitY });
        var about = Texts.Paragraph("", TextAlign.Center, Palette.Second);
        var teammate = Teammate();
        var warning = Texts.Paragraph("Legends of same type must have different skins equipped", TextAlign.Center, Palette.Loss);
        var play = Buttons.Main("", Place.Bottom(0, 22, PanelWidth - 40, 76), () => PlayMenu.instance!.Play(), "swords", 30);
        var busy = Busy();
        play.Add(busy);
        var searching = Searching();
        picture.Add(searching);

        var menu = new SceneObject("Play", Place.FullHeight(Width))
        {
            new PlayMenu
            {
                selectChampionCards = [.. lanes.Select(lane => lane.Find<SelectChampionCard>()!)],
                selectChampionScreen = legends.Find<SelectChampionScreen>()!,
                savedLoadoutsPanel = saved.Find<SavedLoadoutsPanel>()!,
                playButton = play.Button,
                playButtonText = play.Label,
                playText = play.FindChild("Face")!,
                invalidText = warning.Label,
                busyIndicator = busy,
                animator = searching.Find<Animator>()!,
                soloDuoTogglePanel = teammate,
                soloDuoToggle = teammate.Toggle,
                matchText = about.Label,
                matchPicture = picture.FindBelow<MatchPicture>()!,
            },
            tools,
            team,
            legends,
            new SceneObject("Match", RightPanel())
            {
                Kit.Piece("window"),
                Texts.Heading("MATCH", Place.TopStrip(66), TextAlign.Center),
                new SceneObject("About", Place.Fill(20, 82, 20, 112))
                {
                    new Column { Spacing = 14, Align = new(0.5f) },
                    picture,
                    about,
                    warning,
                    teammate,
                },
                play,
            },
        };
        var screen = Frames.Screen("Play", menu);
        screen.WithSubtitleAbove(Palette.Second);
        screen.Add(Purse.Create(isBesideSettings: true));
        screen.Add(TownHud.SettingsButton());
        return screen;
    }

    static Place RightPanel() =>
        new()
        {
            AnchorMin = new(1, 0),
            AnchorMax = Vector2.One,
            Pivot = new(1, 0),
            Offset = new(0, 16),
            Size = new(PanelWidth, -34),
        };

    static SceneObject Teammate() =>
        new("Teammate", Place.Center(PanelWidth - 40, 56))
        {
            Kit.Piece("row"),
            Texts.Name("TEAMMATE", Place.Fill(16, 0, 96, 4)),
            Controls.Switch(Place.Right(12, 1, 72, 40), () => PlayMenu.instance!.SoloDuoToggleChanged()),
        };

    // Covers the picture of the match.
    static SceneObject Searching() =>
        new("Searching", Place.Fill(5, 5, 5, 5))
        {
            new Animator
            {
                States =
                {
                    new("IsMatchMaking", 0.2f) { { "", Aspect.Alpha, 1 } },
                    new("!IsMatchMaking", 0.2f) { { "", Aspect.Alpha, 0 } },
                },
            },
            new Image { Color = Palette.Darkness },
            AltarSearchingEffect.Create(Place.Center(0, 22, 150, 150)),
            Texts.OverWorld("Looking for a match…", Place.Center(0, -80, 220, 26), 18),
        };

    // The spinner shown during a request.
    static SceneObject Busy()
    {
        var busy = Kit.Icon("refresh", Place.Center(0, 3, 44, 44));
        busy.Add(new Turning(240));
        return busy;
    }
}
