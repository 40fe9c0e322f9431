static class SpectateScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Spectate", Place.Fill()) { new SpectateMenu { title = "Spectate" } };
        return Frames.Screen("Spectate", menu);
    }
}
