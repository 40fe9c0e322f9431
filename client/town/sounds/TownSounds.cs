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

    // Seconds after which a loop that fades out is too soft to be heard.
    const float FadeOut = 3;

    // The music of the town and of the play menus. Each is audible while its `isEnabledOverride` is true.
    public required QuorvaleSound townMusic,
        playMusic;

    public required QuorvaleSound nature,
        village,
        harbour,
        blacksmith,
        market;

    public AmbienceType ambienceType;

    QuorvaleSound[] ambiences = [];

    protected override void Created()
    {
        Register();
        ambiences = [nature, village, harbour, blacksmith, market];
        ChangeAmbience(ambienceType);
    }

    // One ambience fades into the other, as if a door had closed.
    public void ChangeAmbience(AmbienceType ambience)
    {
        foreach (var loop in ambiences)
            loop.isEnabledOverride = false;
        QuorvaleSound[] heard = ambience switch
        {
            AmbienceType.OutdoorTown => [nature, village, harbour],
            AmbienceType.Blacksmith => [blacksmith],
            AmbienceType.Market => [market],
            _ => [],
        };
        foreach (var loop in heard)
        {
            if (!loop.Owner.Active)
                Start(loop);
            loop.isEnabledOverride = true;
        }
        Cancel(StopUnheard);
        After(FadeOut, StopUnheard);
    }

    // Begins in silence and anywhere, or the same bird would greet whoever steps out of a door.
    static void Start(QuorvaleSound loop)
    {
        loop.Owner.Active = true;
        var source = loop.Owner.Find<SoundSource>()!;
        source.Playhead = Dice.Between(0, source.Clip!.Length);
    }

    void StopUnheard()
    {
        foreach (var loop in ambiences)
            loop.Owner.Active = loop.isEnabledOverride;
    }
}
