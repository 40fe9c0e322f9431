// The town's music and its outdoor and indoor ambience.
public sealed class TownSounds : SingleComponent<TownSounds>
{
    public enum AmbienceType
    {
        OutdoorTown,
        Blacksmith,
        Market,
        Silence,
    }

    // The music of the town and of the play menus. Each is audible while its `isEnabledOverride` is true.
    public required QuorvaleSound townMusic,
        playMusic;

    public required SceneObject nature,
        village,
        blacksmith,
        market;

    public AmbienceType ambienceType;

    protected override void Created()
    {
        Register();
        ChangeAmbience(ambienceType);
    }

    public void ChangeAmbience(AmbienceType ambience)
    {
        nature.Active = village.Active = ambience == AmbienceType.OutdoorTown;
        blacksmith.Active = ambience == AmbienceType.Blacksmith;
        market.Active = ambience == AmbienceType.Market;
    }
}
