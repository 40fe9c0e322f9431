/// What one hears in the town.
public class TownSounds : Component
{
    public enum AmbienceType
    {
        OutdoorTown,
        Blacksmith,
        Market,
        Silence,
    }

    public static TownSounds? instance;

    public void ChangeAmbience(AmbienceType ambience) { }
}
