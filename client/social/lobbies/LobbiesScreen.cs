static class LobbiesScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Lobbies", Place.Fill()) { new LobbiesMenu { title = "Lobbies" } };
        return Frames.Window("Lobbies", 760, 600, "party", menu);
    }
}
