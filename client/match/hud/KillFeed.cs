/// Tells who beat whom.
public class KillFeed : Component
{
    public void NewKill(Game.KillFeedUnit killer, Game.KillFeedUnit victim) { }
}
