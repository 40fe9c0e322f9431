/// <summary>
/// Builds the campaign screen: a row of levels that scrolls sideways, and below it one area shared
/// by two panels, one for starting a level and one that offers the tutorial. The parts are made
/// first, because the CampaignMenu component is handed references to the scroll view, both panels,
/// the text labels and the difficulty buttons. Title and description are created empty, and both
/// panels fill the same place, so only one should be active at a time.
/// </summary>
static class CampaignScreen
{
    const float Width = 1236,
        LevelsHeight = 248;

    public static SceneObject Create()
    {
        var levels = Levels();
        var title = Texts.Title("", Place.TopLeft(28, 22, 860, 34));
        var description = Texts.Body("", Place.TopLeft(28, 60, 860, 24), color: Palette.Second);
        var opponents = new SceneObject("Opponents", Place.TopLeft(28, 112, 720, 166)) { new Row { Spacing = 12 } };
        // Five places of 126 with four gaps of 12 take 678 of the row's 720 units; a sixth would
        // need 816.
        for (int i = 0; i < 5; i++)
            opponents.Add(ChampionAvatarCard.Create(Place.Center(126, 166), 1.15f, isPortrait: true));
        // Stored as an array because it is gone through twice, for the column and for the menu's
        // references. A lazy query would create a second set of buttons, and the menu would hold
        // ones that are not on the screen.
        SceneObject[] difficulties = [.. CampaignDifficultyButton.Difficulties.Select(CampaignDifficultyButton.Create)];
        var choice = new SceneObject("Difficulties", Place.Right(28, 0, 296, 250)) { new Column { Spacing = 18, Align = new(0, 0.5f) } };
        foreach (var button in difficulties)
            choice.Add(button);
        var start = new SceneObject("Start", Place.Fill()) { Kit.Piece("panel"), title, description, opponents, choice };
        var tutorial = new SceneObject("Tutorial", Place.Fill())
        {
            Kit.Piece("panel"),
            Texts.Heading("Choose a level!", Place.Top(0, 70, 800, 30), TextAlign.Center),
            Texts.Body("New here? Learn to lead a legend, step by step.", Place.Top(0, 114, 800, 26), TextAlign.Center, Palette.Second),
            Buttons.Second("TUTORIAL", Place.Top(0, 164, 240, 58), () => PlayMenu.instance!.PlayTutorial()),
        };
        // The levels end at 14 + 248 = 262 and the panels begin at 248 + 32 = 280, which leaves a
        // gap of 18.
        var menu = new SceneObject("Campaign", Place.Top(0, 0, Width, 0))
        {
            new CampaignMenu
            {
                title = "CAMPAIGN",
                scrollRect = levels.Find<ScrollView>()!,
                startLevelPanel = start,
                startTutorialPanel = tutorial,
                selectedTitle = title.Label,
                selectedDescription = description.Label,
                difficultyButtons = [.. difficulties.Select(button => button.Find<CampaignDifficultyButton>()!)],
            },
            levels,
            new SceneObject("Level", Place.Top(0, LevelsHeight + 32, Width, 312)) { start, tutorial },
        };
        return Frames.Screen("Campaign", menu);
    }

    static SceneObject Levels()
    {
        // Anchored along the left edge over the view's full height. The width comes from the row's
        // fit, so the content grows to the right with its cards.
        var all = new SceneObject(
            "Content",
            new()
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.UnitY,
                Pivot = Vector2.Zero,
            }
        )
        {
            new Row { Fit = Fit.Width, Spacing = 14, Align = new(0, 0.5f) },
            CampaignLevelCard.Create(),
        };
        return new("Levels", Place.Top(0, 14, Width, LevelsHeight)) { new ScrollView { IsHorizontal = true, IsVertical = false }, all };
    }
}
