/// The match. Units, effects and projectiles come as the game server names them.
static class GameScene
{
    public static IEnumerable<SceneObject> Create()
    {
        var waiting = Waiting();
        var game = new Game
        {
            map = new BattlefieldMap().Area,
            waitingForOpponent = waiting,
            gameOverScreen = new(),
            groundDecalManager = Decals.Manager(),
            smartCast = true,
        };
        var hud = new Hud();
        var view = MatchView.Create(game.map, out var player);
        foreach (var part in view.Concat(ControlScreen.Create(hud)))
            yield return part;
        yield return FirstView.TakeBattlefield();
        yield return new SceneObject("Fog") { new FogOfWar { map = game.map } };
        yield return new SceneObject("Effects") { new EffectsManager { effects = GeneralEffects.All() }, game.groundDecalManager };
        yield return new SceneObject("Music") { new BackgroundMusicHandler() };
        var screen = new SceneObject("Interface") { new Canvas(), hud };
        foreach (var part in HudScreen.Create(hud, game, player).Append(Result(game)))
            screen.Add(part);
        yield return HudScreen.Shade();
        yield return screen;
        yield return RespawnBubbleTimer.Create(player);
        yield return waiting;
        yield return new SceneObject("Game") { game };
    }

    static SceneObject Result(Game game)
    {
        var result = new SceneObject("Game Over", Place.Fill())
        {
            game.gameOverScreen!,
            Buttons.Main("Back to the town", Place.Center(300, 72), game.BackToTown),
        };
        result.Active = false;
        return result;
    }

    /// Until the match begins. The loading screen is still there, so a word is enough.
    static SceneObject Waiting() =>
        new("Waiting")
        {
            new Canvas { Order = ConnectToGameScene.Order + 1 },
            Texts.OverWorld(Game.match?.IsMultiplayer == true ? "Waiting for the other players" : "", Place.Bottom(0, 10, 600, 28), 16),
        };
}
