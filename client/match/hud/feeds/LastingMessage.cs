// A message that stays in front while the scene changes.
sealed class LastingMessage : Component
{
    public required SceneObject banner;

    public static void Show(string message, float seconds)
    {
        var banner = ServerMessagePanel.Create();
        new SceneObject("Lasting Message")
        {
            new Canvas { Order = ConnectToGameScene.Order + 1 },
            new LastingMessage { banner = banner },
            banner,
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
