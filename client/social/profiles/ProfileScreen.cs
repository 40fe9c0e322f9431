static class ProfileScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Profile", Place.Fill()) { new ProfileMenu { title = "Profile" } };
        return Frames.Window("Profile", 1020, 648, "friends", menu);
    }
}
