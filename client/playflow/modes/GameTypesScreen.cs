// The look of `GameTypeSelectScreen`, which despite its name is the menu.
static class GameTypesScreen
{
    const float PracticeWidth = 88;

    public static SceneObject Create()
    {
        const PlayMenu.GAME_MODES practice = PlayMenu.GAME_MODES.PRACTICE;
        // Campaign and tutorial are built ahead of the board because each gets an extra button in
        // a corner. The actions look up their menus only when pressed, so those menus need not
        // exist yet.
        SceneObject campaign = ModeCard.Create(
                "CAMPAIGN",
                "Ten places, ten opponents, and a reward for each difficulty.",
                LevelPictures.Of("level4"),
                () => CampaignMenu.instance!.ShowMenu()
            ),
            tutorial = ModeCard.Create(
                "TUTORIAL",
                "Learn to lead a legend, step by step.",
                LevelPictures.Of("goblinTutorial1"),
                () => TutorialOverlay.instance!.ShowMenu()
            ),
            replay = Buttons.Second("REPLAY", Place.TopLeft(18, 16, 170, 50), () => PlayMenu.instance!.SelectMiniMatch(), "refresh");
        // The menu below gets this button as replayButton and shows it only while
        // PlayMenu.HasChosenCampaignLevel is true.
        campaign.Add(replay);
        tutorial.Add(
            Buttons.Second("LESSON 1", Place.TopRight(18, 16, 170, 50), () => GameTypeSelectScreen.instance!.StartTutorial(), "swords")
        );
        // The board has two columns, so the order here gives multiplayer and campaign above,
        // practice and tutorial below. Practice passes an object with buttons instead of an
        // action, so its card can't be pressed as a whole: a difficulty must be chosen.
        var cards = ModeCard.Board(
            ModeCard.Create(
                "MULTIPLAYER",
                "Meet other players, for your rating or just for fun.",
                LevelPictures.Of("level5"),
                () => MultiplayerSelectMenu.instance!.ShowMenu()
            ),
            campaign,
            ModeCard.Create("PRACTICE", ModeLooks.DescriptionOf(practice), ModeLooks.PictureOf(practice), PracticeLevels()),
            tutorial
        );
        var menu = new SceneObject("Game types", Place.Fill())
        {
            new GameTypeSelectScreen { title = "CHOOSE A MATCH", replayButton = replay },
            cards,
        };
        return Frames.Screen("Game types", menu);
    }

    /// <summary>
    /// Four buttons and the three gaps between them. Another difficulty needs a wider place, and
    /// the card then narrows the description by as much, because it reads this width.
    /// </summary>
    static SceneObject PracticeLevels() =>
        new("Levels", Place.Center(4 * PracticeWidth + 3 * Space.Tiny, 56))
        {
            new Row { Spacing = Space.Tiny },
            Practice("Easy", "firstRealGame"),
            Practice("Normal", "practiceNormal"),
            Practice("Hard", "practiceHard"),
            Practice("Insane", "practiceInsane"),
        };

    /// <summary>
    /// The level's key is passed on only when the button is pressed; the term is just its caption.
    /// </summary>
    static SceneObject Practice(string term, string level)
    {
        var button = Buttons.Second(term, Place.Center(PracticeWidth, 56), () => PlayMenu.instance!.SelectPractice(level));
        button.Label.Size = 16;
        return button;
    }
}
