/// The music of a match. Its tracks follow the match clock; while the river dragon is awake, that has a track of its own.
public sealed class BackgroundMusicHandler : Component
{
    public enum MusicState
    {
        EarlyGame,
        MidGame,
        LateGame,
        EndGame,
    }

    /// A dragon at full volume fades in so many seconds.
    const float DragonFade = 2.5f;

    /// The cymbal strikes after this share of the dragon's last roar.
    const float RoarShare = 0.6f;

    const string Roar = "DragonRoar";

    public static BackgroundMusicHandler? instance;

    /// Of all tracks, before the player's own setting.
    public float defaultVolume = 0.3f;

    /// How many seconds matches last, and the shares of that after which the last two tracks begin.
    public float averageGameTime = 15 * 60,
        lateGamePercent = 0.5f,
        endGamePercent = 0.8f;

    readonly SoundSource[] tracks = [Track("match-early"), Track("match-mid"), Track("match-late"), Track("match-end")];
    readonly SoundSource dragonActive = Track("dragon"),
        transition = Track("cymbal-hit");

    public MusicState State { get; private set; }

    public bool IsDragonPlaying { get; private set; }

    SoundSource CurrentMusic => tracks[(int)State];

    float Volume => defaultVolume * QuorvaleSettings.GetMusicVolume();

    static SoundSource Track(string name) => new() { Clip = SoundClips.Find(name), Bus = SoundBus.Music, Loops = name != "cymbal-hit" };

    protected override void FirstStep()
    {
        if (instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        instance = this;
        foreach (var source in tracks)
            Owner.Add(source);
        Owner.Add(dragonActive);
        Owner.Add(transition);
        CurrentMusic.Volume = Volume;
        JumpToMusicState(StateNow);
    }

    /// The second track begins just before the first would begin again.
    MusicState StateNow
    {
        get
        {
            float share = (Game.instance?.CurrentTimeInSeconds ?? 0) / averageGameTime;
            return share >= endGamePercent ? MusicState.EndGame
                : share >= lateGamePercent ? MusicState.LateGame
                : share >= tracks[0].Clip!.Length / averageGameTime - 0.001f ? MusicState.MidGame
                : MusicState.EarlyGame;
        }
    }

    public void JumpToMusicState(MusicState destination)
    {
        float volume = CurrentMusic.Volume;
        CurrentMusic.Stop();
        if (destination != State)
            CurrentMusic.Clip?.Drop(); // the music never goes back
        State = destination;
        CurrentMusic.Volume = volume;
        CurrentMusic.Play();
        if (destination != MusicState.EndGame)
            _ = tracks[(int)destination + 1].Clip?.Prepare();
    }

    protected override void LateStep()
    {
        if (instance != this)
            return;
        if (State < StateNow)
            JumpToMusicState(State + 1);
        if (IsDragonPlaying)
            dragonActive.Volume = Volume;
        if (IsDragonPlaying || CurrentMusic.Volume == Volume)
            return;
        dragonActive.Volume -= Time.RealStep / DragonFade;
        CurrentMusic.Volume = float.Lerp(CurrentMusic.Volume, Volume, MathF.Min(Time.RealStep, 1));
        if (MathF.Abs(CurrentMusic.Volume - Volume) > 0.001f)
            return;
        CurrentMusic.Volume = Volume;
        dragonActive.Stop();
    }

    public void PlayDragon()
    {
        if (State < MusicState.LateGame)
            JumpToMusicState(MusicState.LateGame);
        IsDragonPlaying = true;
        CurrentMusic.Volume = 0;
        CurrentMusic.Pause();
        dragonActive.Play();
        _ = SoundClips.Find(Roar)?.Prepare();
    }

    public void DragonKilled()
    {
        if (SoundManager.PlaySoundInterface(Roar) is { } roar)
            After(roar.Clip!.Length * RoarShare, PlayTransitionCymbal);
        CurrentMusic.Resume();
        IsDragonPlaying = false;
    }

    void PlayTransitionCymbal()
    {
        transition.Volume = Volume;
        transition.Play();
    }

    protected override void Destroyed()
    {
        if (instance != this)
            return;
        instance = null;
        dragonActive.Clip?.Drop();
        foreach (var track in tracks)
            track.Clip?.Drop();
    }
}
