// A message that stays in front while the scene changes.
sealed class LastingMessage : Component
{
    /// <summary>Lifts it from its usual place to the screen's edge, where it hides no heading of the screens after a match.</summary>
    public const float ToTheEdge = 78;

    public required SceneObject banner;

    public static void Show(string message, float seconds, float higher = 0)
    {
        var banner = ServerMessagePanel.Create();
        new SceneObject("Lasting Message")
        {
            new Canvas { Order = ConnectToGameScene.Order + 1 },
            new LastingMessage { banner = banner },
            new SceneObject("Place", Place.Fill(0, -higher, 0, 0)) { banner },
        }
            .Spawn()
            .KeepOverScenes();
        banner.Find<ServerMessagePanel>()!.Init(message, seconds);
    }

    protected override void Step()
    {
        if (!banner.Active)
            Owner.Destroy();
    }
}
