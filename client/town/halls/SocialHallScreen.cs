static class SocialHallScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Social hall", Place.Fill()) { new SocialHall { title = "Social hall" } };
        return Frames.Screen("Social hall", menu);
    }
}
