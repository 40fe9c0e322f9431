// Plays sounds on the animation events of its object's figure.
public sealed class PlaySoundsOnSkeletonEvents : Component
{
    public readonly record struct SoundToPlayOnEvent(string eventName, SoundClip? sound);

    public SoundToPlayOnEvent[] events = [];

    protected override void FirstStep() => Owner.Find<FigureImage>()?.Skeleton.EventReached += Play;

    void Play(string reached)
    {
        foreach (var (name, sound) in events)
            if (name == reached)
                SoundManager.PlayClip(sound, Vector3.Zero);
    }
}
