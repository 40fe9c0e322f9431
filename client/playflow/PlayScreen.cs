/*
 * Builds the screen for setting up a match: a row of champion cards with the legend list below it
 * at the left, and a panel with the picture, the options and the start button at the right. Create
 * makes these pieces first and then hands their labels, buttons and components to PlayMenu, which
 * holds the behaviour. The frame is put around the finished tree, and only then can the subtitle
 * be placed, as it needs the frame's title.
 */
using Quorvale.Api.Model;

static class PlayScreen
{
    /// <summary>
    /// TeamWidth comes to 1236 - 284 - 16 = 936, which leaves a gap of 16 before the match panel.
    /// </summary>
    const float Width = 1236,
        PanelWidth = 284,
        TeamWidth = Width - PanelWidth - 16;

    public static SceneObject Create()
    {
        // Only the number of positions matters here. The cards reach PlayMenu in this same order,
        // so an index into them matches an index into positionAbreviations.
        SceneObject[] lanes = [.. Loadout.positionAbreviations.Select(_ => SelectChampionCard.Create())];
        var team = new SceneObject("Lanes", Place.TopLeft(0, 18, TeamWidth, SelectChampionCard.Height))
        {
            new Row { Spacing = 12, Align = new(0.5f) },
        };
        foreach (var lane in lanes)
            team.Add(lane);
        // Stretches with the parent's height, less 300: with a parent of 700 the list is 400 high,
        // begins 16 above the bottom and leaves 284 at the top for the lanes.
        var legends = SelectChampionScreen.Create(
            new()
            {
                AnchorMax = new(0, 1),
                AnchorMin = Vector2.Zero,
                Pivot = Vector2.Zero,
                Offset = new(0, 16),
                Size = new(TeamWidth, -300),
            }
        );

        // The margin of 80 clears the heading strip of 66, and 254 clears the description, whose
        // upper edge is at 176 + 66 = 242.
        var picture = MatchPicture.Create(Place.Fill(20, 80, 20, 254), LevelPictures.Versus);
        var about = Texts.Body("", Place.Bottom(0, 176, PanelWidth - 44, 66), TextAlign.Center, Palette.Second);
        var teammate = Teammate();
        // Takes the same strip above the button as the teammate row, 100 to 168 against 112 to
        // 168, so only one of the two can be read at a time.
        var warning = Texts.Body(
            "Legends of same type must have different skins equipped",
            Place.Bottom(0, 100, PanelWidth - 44, 68),
            TextAlign.Center,
            Palette.Loss
        );
        var play = Buttons.Main("PLAY", Place.Bottom(0, 22, PanelWidth - 40, 76), () => PlayMenu.instance!.Play(), "swords", 30);
        var busy = Busy();
        // A child of the button, so it moves with it; PlayMenu gets it as busyIndicator.
        play.Add(busy);

        var menu = new SceneObject(
            "Play",
            new()
            {
                AnchorMin = new(0.5f, 0),
                AnchorMax = new(0.5f, 1),
                Size = new(Width, 0),
            }
        )
        {
            new PlayMenu
            {
                selectChampionCards = [.. lanes.Select(lane => lane.Find<SelectChampionCard>()!)],
                selectChampionScreen = legends.Find<SelectChampionScreen>()!,
                playButton = play.Button,
                playButtonText = play.Label,
                playText = play.FindChild("Face")!,
                invalidText = warning.Label,
                busyIndicator = busy,
                soloDuoTogglePanel = teammate,
                soloDuoToggle = teammate.Toggle,
                matchText = about.Label,
                matchPicture = picture.FindBelow<MatchPicture>()!,
            },
            team,
            legends,
            new SceneObject("Match", RightPanel())
            {
                Kit.Piece("window"),
                Texts.Heading("MATCH", Place.TopStrip(66), TextAlign.Center),
                picture,
                about,
                teammate,
                warning,
                play,
            },
        };
        var screen = Frames.Screen("Play", menu);
        PutSubtitleAboveTitle(screen.Find<OverlayMenu>()!);
        screen.Add(Purse.Create());
        return screen;
    }

    /// <summary>
    /// Must run after Frames.Screen, since titleText is read from the frame. The title moves down
    /// by 9 to make room, and the subtitle becomes its sibling so that both share one parent's
    /// coordinates.
    /// </summary>
    static void PutSubtitleAboveTitle(OverlayMenu frame)
    {
        var (title, subtitle) = (frame.titleText!.Owner, Texts.Caption("", Place.TopStrip(34, 93, 520)));
        title.Place!.Offset += new Vector2(0, -9);
        title.Parent!.Add(subtitle);
        frame.subtitleText = subtitle.Label;
    }

    /// <summary>
    /// Of the 34 units taken from the parent's height, 16 lie below the panel and 18 above it, so
    /// its top lines up with that of the lanes.
    /// </summary>
    static Place RightPanel() =>
        new()
        {
            AnchorMin = new(1, 0),
            AnchorMax = Vector2.One,
            Pivot = new(1, 0),
            Offset = new(0, 16),
            Size = new(PanelWidth, -34),
        };

    /// <summary>
    /// The text keeps 96 free at the right, enough for the switch, which takes 12 + 72 = 84.
    /// </summary>
    static SceneObject Teammate() =>
        new("Teammate", Place.Bottom(0, 112, PanelWidth - 40, 56))
        {
            Kit.Piece("row"),
            Texts.Name("TEAMMATE", Place.Fill(16, 0, 96, 4)),
            Controls.Switch(Place.Right(12, 1, 72, 40), () => PlayMenu.instance!.SoloDuoToggleChanged()),
        };

    /// Turns while the server is asked.
    static SceneObject Busy()
    {
        var busy = Kit.Icon("refresh", Place.Center(0, 3, 44, 44));
        busy.Add(new Turning(240));
        return busy;
    }
}
