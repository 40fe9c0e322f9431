// Builds the victory and defeat screen.
static class GameOverScreen
{
    /// <summary>
    /// Leaves the component in game.gameOverScreen for the rest of the game and returns the whole
    /// screen inactive.
    /// </summary>
    public static SceneObject Create(Game game)
    {
        Group shade = new() { Alpha = 0 },
            shaker = new();
        // The button looks up game.gameOverScreen when it is pressed, so it can be built before
        // that field is set below. A press does nothing while the field is null, as it is after
        // PauseMenu.RestartButton clears it.
        SceneObject victory = Badge("victory", "Victory!", shaker),
            defeat = Badge("defeat", "Defeat", shaker),
            next = Buttons.Second("CONTINUE", Place.Bottom(0, 50, 220, 56), () => game.gameOverScreen?.OnPressGameOver()),
            loading = Texts.OverWorld("Loading…", Place.Bottom(0, 62, 300, 30), 20);
        loading.Active = next.Active = false;
        game.gameOverScreen = new()
        {
            victory = victory,
            defeat = defeat,
            loadingPanel = loading,
            shade = shade,
            continueButton = next,
        };
        // The shaker sits with the two badges, apart from the shade and the button, so a landing
        // badge shakes without moving the rest.
        var screen = new SceneObject("Game Over")
        {
            new Canvas { Order = 30 },
            game.gameOverScreen,
            new SceneObject("Shade", Place.Fill())
            {
                new Image { Color = Palette.Night.Fade(0.72f) },
                shade,
            },
            new SceneObject("Badge", Place.Fill()) { shaker, victory, defeat },
            next,
            loading,
        };
        screen.Active = false;
        return screen;
    }

    static SceneObject Badge(string name, string term, Group shaker)
    {
        var badge = OutcomeBadge.Create(name, term, Place.Center(0, 0));
        badge.Add(new VictoryBadge { shaker = shaker });
        badge.Active = false;
        return badge;
    }
}
