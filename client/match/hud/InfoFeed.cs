/// Short news of the match.
public class InfoFeed : Component
{
    public void NewInfo(string message) { }

    public void NewInfo(Picture? left, Picture? right, Vector2 leftWidth = default, Vector2 rightWidth = default) { }
}
