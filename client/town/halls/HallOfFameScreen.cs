static class HallOfFameScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Hall of fame", Place.Fill()) { new HallOfFame { title = "Hall of fame" } };
        return Frames.Window("Hall of fame", 760, 634, "trophy", menu);
    }
}
