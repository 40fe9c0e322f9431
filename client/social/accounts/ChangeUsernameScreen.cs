static class ChangeUsernameScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Your name", Place.Fill()) { new ChangeUsernameMenu { title = "Your name" } };
        return Frames.Window("Your name", 520, 360, "edit", menu);
    }
}
