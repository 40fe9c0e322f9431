/// The match. Units, effects and projectiles come as the game server names them.
static class GameScene
{
    public static IEnumerable<SceneObject> Create()
    {
        var cover = Cover();
        var clock = Texts.OverWorld("", Place.Top(0, 8, 148, 56), 28);
        var over = new GameOver();
        var game = new Game { waitingForOpponent = cover, timeText = clock.Label, gameOverScreen = over };
        var end = new SceneObject("Game Over", Place.Fill()) { over, Buttons.Main("Back to the town", Place.Center(300, 72), game.BackToTown) };
        end.Active = false;
        yield return BattlefieldScenery.Create();
        yield return new SceneObject("Camera") { new Camera { HalfHeight = 13.8f * 9 / 32, Background = "#5E9C3C" }, new CameraController() };
        yield return new SceneObject("Interface") { new Canvas(), clock, end, cover };
        yield return new SceneObject("Game") { game };
    }

    /// Until the match begins.
    static SceneObject Cover() =>
        new("Waiting", Place.Fill())
        {
            new Image { Color = Palette.Night },
            Texts.Heading("Waiting for the other players", Place.Center(600, 60), TextAlign.Center),
        };
}
