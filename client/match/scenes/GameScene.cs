/// The match. Units, effects and projectiles come as the game server names them.
static class GameScene
{
    public static IEnumerable<SceneObject> Create()
    {
        var waiting = Waiting();
        var clock = Texts.OverWorld("", Place.Top(0, 8, 148, 56), 28);
        var game = new Game
        {
            map = new BattlefieldMap().Area,
            waitingForOpponent = waiting,
            timeText = clock.Label,
            gameOverScreen = new(),
            groundDecalManager = Decals.Manager(),
            smartCast = true,
        };
        var hud = new Hud();
        foreach (var part in MatchView.Create(game.map).Concat(ControlScreen.Create(hud)))
            yield return part;
        yield return FirstView.TakeBattlefield();
        yield return new SceneObject("Fog") { new FogOfWar { map = game.map } };
        yield return new SceneObject("Effects") { new EffectsManager { effects = GeneralEffects.All() }, game.groundDecalManager };
        yield return new SceneObject("Sounds") { new SoundManager(), new BackgroundMusicHandler() };
        yield return new SceneObject("Interface") { new Canvas(), hud, clock, ConnectionDisplays.Create(hud), Result(game) };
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
