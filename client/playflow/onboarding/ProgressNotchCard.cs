// A mark on a progress bar that lights up when it is reached.
public sealed class ProgressNotchCard : Component
{
    public const float Size = 40;

    public required Image fill;

    // `share` is its place on the bar, where a flag marks the start and a star each level.
    public static SceneObject Create(float share)
    {
        string icon = share == 0 ? "flag" : "star";
        var lit = Kit.Icon(icon, Place.Center(0, 1, Size, Size));
        return new(
            "Notch",
            new()
            {
                AnchorMin = new(share, 0.5f),
                AnchorMax = new(share, 0.5f),
                Size = new(Size),
            }
        )
        {
            new ProgressNotchCard { fill = lit.Image },
            Motions(),
            new SceneObject("Empty", Place.Center(0, 1, Size, Size))
            {
                new Image(Kit.IconNamed(icon)) { Color = "#4A3A78", IsTouchable = false },
            },
            lit,
        };
    }

    static Animator Motions() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("popin", 0.4f)
                {
                    { "", Aspect.Scale, 0.4f, 1.4f, Ease.Out, 0, 0.2f },
                    { "", Aspect.Scale, 1.4f, 1, Ease.Smooth, 0.2f },
                },
            },
        };

    public void Show(bool isReached, bool isNew)
    {
        fill.Owner.Active = isReached;
        if (isNew)
            Owner.Find<Animator>()!.Play("popin");
    }
}
