// What one hears in the town: its music, and the life outside or in a house.
public sealed class TownSounds : Component
{
    public enum AmbienceType
    {
        OutdoorTown,
        Blacksmith,
        Market,
        Silence,
    }

    public static TownSounds? instance;

    // That of the town, and that of the menus before a match. Each sounds while its override is on.
    public required QuorvaleSound townMusic,
        playMusic;

    public required SceneObject nature,
        village,
        blacksmith,
        market;

    public AmbienceType ambienceType;

    protected override void Created()
    {
        instance = this;
        ChangeAmbience(ambienceType);
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    public void ChangeAmbience(AmbienceType ambience)
    {
        nature.Active = village.Active = ambience == AmbienceType.OutdoorTown;
        blacksmith.Active = ambience == AmbienceType.Blacksmith;
        market.Active = ambience == AmbienceType.Market;
    }
}
