// The music of a match. The tracks follow the match clock; a dragon track interrupts them while the river dragon is awake.
public sealed class BackgroundMusicHandler : SingleComponent<BackgroundMusicHandler>
{
    public enum MusicState
    {
        EarlyGame,
        MidGame,
        LateGame,
        EndGame,
    }

    // Seconds for the dragon track to fade out from full volume.
    const float DragonFade = 2.5f;

    // Seconds for the music to fade out when the match is over.
    const float LastFade = 2;

    // Seconds in which a track dies away under the next one. They follow the match clock, so that one which began late, or was held up by
    // the dragon, may be in the middle of a phrase.
    const float TrackFade = 3;

    const string FirstTrack = "match-early";

    // The cymbal plays after this fraction of the dragon's death roar.
    const float RoarShare = 0.6f;

    const string Roar = "DragonRoar";

    // Volume of all tracks, before the player's setting is applied.
    public float defaultVolume = 0.3f;

    // The average match length in minutes and seconds, and the percentages of it at which the later tracks begin.
    public readonly record struct Timings(Vector2 averageGameTime, float midGamePercent, float lateGamePercent, float endGamePercent);

    // Each track begins when the one before it has played through once; the last one begins after 8 minutes.
    public Timings timings = new(new(15, 0), 20, 36.3f, 54.8f);

    // In seconds.
    int averageGameTime;

    readonly SoundSource earlyGame = Track(FirstTrack),
        midGame = Track("match-mid"),
        lategame = Track("match-late"),
        endGame = Track("match-end"),
        dragonActive = Track("dragon"),
        transition = Track("cymbal-hit", loops: false);

    public MusicState musicState { get; private set; }

    public bool IsDragonPlaying { get; private set; }

    bool isOver;

    SoundSource currentMusic => TrackOf(musicState);

    SoundSource[] Sources => [earlyGame, midGame, lategame, endGame, dragonActive, transition];

    float Volume => defaultVolume * QuorvaleSettings.GetMusicVolume();

    static SoundSource Track(string name, bool loops = true) =>
        new()
        {
            Clip = SoundClips.Find(name),
            Bus = SoundBus.Music,
            Loops = loops,
            FadeOut = TrackFade,
        };

    // Makes the first track while the match loads.
    public static void Prepare() => SoundClips.Find(FirstTrack)?.Prepare();

    SoundSource TrackOf(MusicState state) =>
        state switch
        {
            MusicState.EarlyGame => earlyGame,
            MusicState.MidGame => midGame,
            MusicState.LateGame => lategame,
            _ => endGame,
        };

    // Registers in `FirstStep` instead, so that no dragon message arrives before the tracks are set up.
    protected override void Created() { }

    protected override void FirstStep()
    {
        if (!TryRegister())
        {
            Owner.Destroy();
            return;
        }
        foreach (var source in Sources)
            Owner.Add(source);
        averageGameTime = (int)timings.averageGameTime.Y + 60 * (int)timings.averageGameTime.X;
        if (Game.instance != null) // the second track begins just before the first would loop
            timings = timings with { midGamePercent = 100 * earlyGame.Clip!.Length / averageGameTime - 0.1f };
        currentMusic.Volume = Volume;
        JumpToMusicState(StateNow);
    }

    MusicState StateNow
    {
        get
        {
            float percent = 100f * (Game.instance?.CurrentTimeInSeconds ?? 0) / averageGameTime;
            return percent >= timings.endGamePercent ? MusicState.EndGame
                : percent >= timings.lateGamePercent ? MusicState.LateGame
                : percent >= timings.midGamePercent ? MusicState.MidGame
                : MusicState.EarlyGame;
        }
    }

    public void JumpToMusicState(MusicState destination)
    {
        float volume = currentMusic.Volume;
        currentMusic.Stop();
        if (destination != musicState)
            currentMusic.Clip?.Drop(); // free the finished track: it is not played again
        musicState = destination;
        currentMusic.Volume = volume;
        currentMusic.Play();
        _ = TrackOf(NextState).Clip?.Prepare();
        if (musicState > MusicState.EarlyGame)
            _ = dragonActive.Clip?.Prepare(priority: 1); // soon it may wake
    }

    // The next track, or a later one if the player joined late.
    public void ProgressMusicState() => JumpToMusicState(StateNow > musicState ? StateNow : NextState);

    MusicState NextState => musicState < MusicState.EndGame ? musicState + 1 : musicState;

    protected override void LateStep()
    {
        if (!IsRegistered)
            return;
        if (isOver)
        {
            foreach (var source in Sources)
                source.Volume -= defaultVolume * Time.RealStep / LastFade;
            return;
        }
        if (musicState < StateNow)
            ProgressMusicState();
        if (IsDragonPlaying)
            dragonActive.Volume = Volume;
        if (IsDragonPlaying || currentMusic.Volume == Volume)
            return;
        dragonActive.Volume -= Time.RealStep / DragonFade;
        currentMusic.Volume = float.Lerp(currentMusic.Volume, Volume, MathF.Min(Time.RealStep, 1));
        if (MathF.Abs(currentMusic.Volume - Volume) > 0.001f)
            return;
        currentMusic.Volume = Volume;
        dragonActive.Stop();
    }

    public void PlayDragon()
    {
        if (musicState < MusicState.LateGame)
            JumpToMusicState(MusicState.LateGame);
        IsDragonPlaying = true;
        currentMusic.Volume = 0;
        currentMusic.Pause();
        dragonActive.Volume = Volume;
        dragonActive.Play();
        _ = SoundClips.Find(Roar)?.Prepare();
    }

    public void DragonKilled()
    {
        if (SoundManager.PlaySoundInterface(Roar) is { } roar)
            After(roar.Clip!.Length * RoarShare, PlayTransitionCymbal);
        currentMusic.Resume();
        IsDragonPlaying = false;
    }

    // Fades the music out before the fanfare of victory or defeat.
    public void FadeOut() => isOver = true;

    void PlayTransitionCymbal()
    {
        transition.Volume = Volume;
        transition.Play();
    }

    protected override void Destroyed()
    {
        if (!IsRegistered)
            return;
        foreach (var source in Sources)
            source.Clip?.Drop();
    }
}
