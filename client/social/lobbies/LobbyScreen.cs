static class LobbyScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Lobby", Place.Fill()) { new LobbyMenu { title = "Lobby" } };
        return Frames.Screen("Lobby", menu);
    }
}
