/*
 * Builds the screen on which a player chooses between multiplayer, campaign, practice and
 * tutorial, as four cards in a row. Two cards open a further menu and the tutorial card starts its
 * level, while the practice card has no action of its own and carries a button for each difficulty
 * instead. Other menus are reached through their static instance, read only on a click, so they
 * must exist by then but not yet when Create runs.
 */
using Quorvale.Api.Model;

/// Where players choose between playing alone and with others.
sealed class GameTypeSelectScreen : SingleMenu<GameTypeSelectScreen>
{
    public static SceneObject Create()
    {
        var cards = new SceneObject("Types", Place.Center(1204, 440))
        {
            new Row { Spacing = 20, Align = new(0.5f) },
            ModeCard.Create(
                "MULTIPLAYER",
                "Meet other players, for your rating or just for fun.",
                LevelPictures.Versus,
                () => MultiplayerSelectMenu.instance!.ShowMenu()
            ),
            ModeCard.Create(
                "CAMPAIGN",
                "Ten places, ten opponents, and a reward for each difficulty.",
                LevelPictures.Of("level4"),
                () => CampaignMenu.instance!.ShowMenu()
            ),
            ModeCard.Create("PRACTICE", "Try your legends against the computer.", LevelPictures.Of("practice"), null, PracticeLevels()),
            ModeCard.Create(
                "TUTORIAL",
                "Learn to lead a legend, step by step.",
                LevelPictures.Of("goblinTutorial1"),
                () => instance!.StartTutorial()
            ),
        };
        var menu = new SceneObject("Game types", Place.Fill()) { new GameTypeSelectScreen { title = "CHOOSE A MATCH" }, cards };
        return Frames.Screen("Game types", menu);
    }

    /// <summary>
    /// Three buttons of 84 with two gaps of 4 take 260 of the 262 units.
    /// </summary>
    static SceneObject PracticeLevels() =>
        new("Levels", Place.Bottom(0, 20, 262, 58))
        {
            new Row { Spacing = 4 },
            Practice("Normal", "practiceNormal"),
            Practice("Hard", "practiceHard"),
            Practice("Insane", "practiceInsane"),
        };

    static SceneObject Practice(string term, string level)
    {
        var button = Buttons.Second(term, Place.Center(84, 58), () => PlayMenu.instance!.SelectPractice(level));
        button.Label.Size = 15;
        return button;
    }

    /// <summary>
    /// Without a PlayMenu nothing happens, and the level is not even looked up, since ?. skips the
    /// arguments too.
    /// </summary>
    public void StartTutorial() => PlayMenu.instance?.SelectLevel(Level.GetLevel("goblinTutorial1"), startsAtOnce: true, "hard");
}
