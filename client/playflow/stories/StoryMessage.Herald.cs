// The herald's voice and gestures.
public sealed partial class StoryMessage
{
    // Seconds into the line "Oh no, goblins!" at which he sees them, and in which a line that is cut off fades.
    const float TimeUntilFright = 1.65f,
        FadeTime = 1;

    public required Skeleton announcer;

    SoundSource? currentAudio;
    Sequence? fright;

    // Returns the length of the line in seconds.
    float Speak(string sound, SoundClip? line)
    {
        if (line == null)
        {
            Log.Warning($"Could not load sound: {sound}");
            return 0;
        }
        currentAudio = SoundManager.PlayInterfaceClip(line);
        MatchAnimationToSound(sound);
        return line.Length;
    }

    void FallSilent()
    {
        if (currentAudio is { IsPlaying: true } voice)
            Run(FadeOut(voice));
        currentAudio = null;
    }

    // The source may play another sound before the fade has ended.
    static IEnumerable<Wait> FadeOut(SoundSource voice)
    {
        var line = voice.Clip;
        float volume = voice.Volume;
        for (float passed = 0; passed < FadeTime; passed += Time.RealStep)
        {
            if (!voice.IsPlaying || voice.Clip != line)
                yield break;
            voice.Volume = volume * (1 - passed / FadeTime);
            yield return Wait.Frame;
        }
        voice.Stop();
    }

    public void MatchAnimationToSound(string sound)
    {
        fright?.Stop();
        if (sound.Contains("Oh-no-goblins"))
            fright = Run(TakeFright());
        else
            PlayRegular();
    }

    IEnumerable<Wait> TakeFright()
    {
        yield return Wait.RealSeconds(TimeUntilFright);
        PlayOhNo();
    }

    public void PlayOhNo() => SwapAnimation("ohno");

    public void PlayRegular()
    {
        bool Maybe() => Dice.Whole(0, 100) > 50;

        bool isFirst = Maybe(),
            isSecond = Maybe();
        if (Maybe())
            SwapAnimation(isFirst ? "arm1" : "arm2");
        else
            SwapAnimation(isSecond ? "regular" : "regular3");
    }

    public void SwapAnimation(string animation) => announcer.Set(0, animation, loops: true);
}
