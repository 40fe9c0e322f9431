// Whenever a figure's animation completes, picks the next one at random, by weight.
public sealed class SkeletalAnimationRandomator : Component
{
    public readonly record struct WeightedAnimation(string animation, float weight);

    public WeightedAnimation[] animations = [];

    protected override void FirstStep()
    {
        // Nothing is picked until the animation that is already playing completes.
        if (Owner.Find<FigureImage>() is { } image)
            image.Skeleton.Completed += _ => PlayNext(image.Skeleton, 0.9f);
        if (Owner.Find<Figure>() is { } figure)
            figure.Skeleton.Completed += _ => PlayNext(figure.Skeleton, 0.8f);
    }

    void PlayNext(Skeleton skeleton, float slowest)
    {
        // Weights 1 and 3 with a share of 0.5 give 2; subtracting 1 leaves 1, then subtracting 3
        // gives -2, so the second plays. An empty list or weights of only 0 leave the current
        // animation running.
        float pick = Dice.Share * animations.Sum(one => one.weight);
        foreach (var (animation, weight) in animations)
        {
            pick -= weight;
            if (pick >= 0)
                continue;
            skeleton.Set(0, animation, loops: true);
            skeleton.TimeScale = Dice.Between(slowest, 1.05f);
            return;
        }
    }
}
