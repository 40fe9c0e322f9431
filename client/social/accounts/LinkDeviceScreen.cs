static class LinkDeviceScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Link device", Place.Fill()) { new LinkDeviceMenu { title = "Link device" } };
        return Frames.Window("Link device", 560, 420, "settings", menu);
    }
}
