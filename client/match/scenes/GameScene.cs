// The match scene. Units, effects and projectiles are added as the game server sends them.
static class GameScene
{
    // The pointing hand's canvas: over the shop, below the windows.
    const int HandOrder = 15;

    public static IEnumerable<SceneObject> Create()
    {
        // Made first because the game refers to it, though it is handed out almost last.
        var waiting = Waiting();
        var game = new Game
        {
            map = new BattlefieldMap().Area,
            waitingForOpponent = waiting,
            groundDecalManager = Decals.Manager(),
            smartCast = true,
        };
        // Passed on empty for the screen builders to fill. Its controlInterface must be set by the
        // time the list of hidden objects is made below.
        var hud = new Hud();
        var view = MatchView.Create(game.map, out var player);
        game.scrollCanvasRaycaster = Canvas.Of(player.gameViewScrollRect.Owner);
        foreach (var part in view.Concat(ControlScreen.Create(hud)))
            yield return part;
        // Takes over the battlefield that was prepared during loading, or builds one now if there
        // is none. FirstView then forgets it, so a later match does not get the same object.
        yield return FirstView.TakeBattlefield();
        yield return Ornaments.Create();
        yield return new SceneObject("Fog") { new FogOfWar { map = game.map } };
        yield return new SceneObject("Effects")
        {
            new EffectsManager { effects = GeneralEffects.All() },
            game.groundDecalManager,
        };
        yield return new SceneObject("Music") { new BackgroundMusicHandler() };
        yield return BattlefieldSounds.Create();
        SceneObject shade = HudScreen.Shade(),
            display = HudScreen.Create(hud, game, player);
        yield return shade;
        yield return display;
        // What the developer display can hide. The list is copied when that display is created, so
        // an object added afterwards would be missed.
        List<SceneObject> hidden = [shade, display, hud.controlInterface!.rightButtons];
        if (QuorvaleSettings.IsDevModeAccess())
        {
            var sandbox = SandboxScreen.Create();
            yield return sandbox;
            // Just the toolbar is listed, not the whole sandbox screen.
            hidden.Add(sandbox.FindChild(SandboxScreen.Toolbar)!);
        }
        // Must come before the pause screen, which needs the `developers` that this call gives
        // out.
        yield return DeveloperHud.Create(game, [.. hidden], hud.controlInterface.joystick.Owner, out var developers);
        yield return PauseScreen.Create(game, developers);
        yield return GameOverScreen.Create(game);
        yield return RespawnBubbleTimer.Create(player);
        var hand = PointAtInterface.Create(HandOrder);
        player.pointAtInterface = hand.Find<PointAtInterface>();
        yield return hand;
        yield return waiting;
        // The game component was made at the top so that the other parts could refer to it, but it
        // joins an object only here, after they have all been handed out.
        yield return new SceneObject("Game") { game };
    }

    // Shown until the match starts. The loading screen is still visible, so a line on its full bar is enough.
    static SceneObject Waiting() =>
        new("Waiting")
        {
            new Canvas { Order = ConnectToGameScene.Order + 1 },
            Texts.OverWorld(Game.match?.IsMultiplayer == true ? "Waiting for the other players" : "", Place.Bottom(0, 42, 420, 24), 15),
        };
}
