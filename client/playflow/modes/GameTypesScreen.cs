// The look of `GameTypeSelectScreen`, which despite its name is the menu.
static class GameTypesScreen
{
    public static SceneObject Create()
    {
        const PlayMenu.GAME_MODES practice = PlayMenu.GAME_MODES.PRACTICE;
        var cards = ModeCard.Board(
            ModeCard.Create(
                "MULTIPLAYER",
                "Meet other players, for your rating or just for fun.",
                LevelPictures.Of("level5"),
                () => MultiplayerSelectMenu.instance!.ShowMenu()
            ),
            ModeCard.Create(
                "CAMPAIGN",
                "Ten places, ten opponents, and a reward for each difficulty.",
                LevelPictures.Of("level4"),
                () => CampaignMenu.instance!.ShowMenu()
            ),
            ModeCard.Create("PRACTICE", ModeLooks.DescriptionOf(practice), ModeLooks.PictureOf(practice), PracticeLevels()),
            ModeCard.Create(
                "TUTORIAL",
                "Learn to lead a legend, step by step.",
                LevelPictures.Of("goblinTutorial1"),
                () => TutorialOverlay.instance!.ShowMenu()
            )
        );
        var menu = new SceneObject("Game types", Place.Fill())
        {
            new GameTypeSelectScreen { title = "CHOOSE A MATCH" },
            cards,
        };
        return Frames.Screen("Game types", menu);
    }

    static SceneObject PracticeLevels() =>
        new("Levels", Place.Center(296, 56))
        {
            new Row { Spacing = Space.Tiny },
            Practice("Normal", "practiceNormal"),
            Practice("Hard", "practiceHard"),
            Practice("Insane", "practiceInsane"),
        };

    static SceneObject Practice(string term, string level)
    {
        var button = Buttons.Second(term, Place.Center(96, 56), () => PlayMenu.instance!.SelectPractice(level));
        button.Label.Size = 16;
        return button;
    }
}
