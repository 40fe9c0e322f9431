/// The music of a match.
public class BackgroundMusicHandler : Component
{
    public static BackgroundMusicHandler? instance;

    public void PlayDragon() { }

    public void DragonKilled() { }
}
