static class LatestNewsScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("News", Place.Fill()) { new LatestNewsMenu { title = "News" } };
        return Frames.Window("News", 980, 634, "news", menu);
    }
}
