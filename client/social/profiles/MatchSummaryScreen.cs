static class MatchSummaryScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Match summary", Place.Fill()) { new MatchSummaryMenu { title = "Match summary" } };
        return Frames.Window("Match summary", 1000, 620, "swords", menu);
    }
}
