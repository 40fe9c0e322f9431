/// The players whose view a spectator can follow.
public class SpectatePlayersPanel : Component
{
    public void Init() { }
}
