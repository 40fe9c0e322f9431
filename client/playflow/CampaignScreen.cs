static class CampaignScreen
{
    const float Width = 1236,
        LevelsHeight = 248;

    public static SceneObject Create()
    {
        var levels = Levels();
        var title = Texts.Title("", Place.TopLeft(28, 24, 280, 36));
        var description = Texts.Body("", Place.TopLeft(28, 70, 270, 130), color: Palette.Second);
        description.Label.VerticalAlign = VerticalAlign.Top;
        var opponents = new SceneObject("Opponents", Place.TopLeft(318, 34, 568, 140)) { new Row { Spacing = 10 } };
        for (int i = 0; i < 5; i++)
            opponents.Add(ChampionAvatarCard.Create(Place.Center(104, 128), 1, isPortrait: true));
        SceneObject[] difficulties = [.. CampaignDifficultyButton.Difficulties.Select(CampaignDifficultyButton.Create)];
        var choice = new SceneObject("Difficulties", Place.TopRight(24, 22, 296, 220)) { new Column { Spacing = 8 } };
        foreach (var button in difficulties)
            choice.Add(button);
        var start = new SceneObject("Start", Place.Fill()) { Kit.Piece("panel"), title, description, opponents, choice };
        var tutorial = new SceneObject("Tutorial", Place.Fill())
        {
            Kit.Piece("panel"),
            Texts.Heading("Choose a level!", Place.Top(0, 48, 800, 30), TextAlign.Center),
            Texts.Body("New here? Learn to lead a legend, step by step.", Place.Top(0, 92, 800, 26), TextAlign.Center, Palette.Second),
            Buttons.Second("TUTORIAL", Place.Top(0, 140, 240, 58), () => PlayMenu.instance!.PlayTutorial()),
        };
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
            new SceneObject("Level", Place.Top(0, LevelsHeight + 32, Width, 264)) { start, tutorial },
        };
        return Frames.Screen("Campaign", menu);
    }

    static SceneObject Levels()
    {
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
