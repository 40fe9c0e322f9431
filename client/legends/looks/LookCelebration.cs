/// <summary>Rays, a ring of light, confetti and a ribbon for a skin or emote that was just bought.</summary>
public sealed class LookCelebration : Component
{
    /// <summary>
    /// The ribbon and the rays fade during the last half second, from 2.5 to 3.
    /// </summary>
    const float Seconds = 3,
        FadeOut = Seconds - 0.5f;

    public required Image ring;
    public required Label words;
    public required Particles confetti;

    /// <summary>Of the ring.</summary>
    public Color Color
    {
        set => ring.Color = value;
    }

    /// <summary>The part that belongs behind the legend.</summary>
    public static SceneObject Rays(Place place)
    {
        // The rays are an object of their own, so that the preview can draw them behind the legend
        // while the rest lies in front. Make them first: `Create` looks for the group added here
        // and animates it. Its alpha of 0 keeps them unseen until then.
        var rays = Kit.Rays(place, speed: 20);
        rays.Add(new Group { Alpha = 0 });
        return rays;
    }

    /// <summary>The part that belongs in front of the legend, placed at its chest.</summary>
    public static SceneObject Create(Place place, SceneObject rays)
    {
        var ring = new SceneObject("Ring", Place.Center(700, 700))
        {
            new Image(Pictures.Get("art/effects/ring-light.svg")) { KeepsAspect = true },
        };
        var ribbon = Signs.Ribbon("gold", "", Place.Center(0, -250, 380, 54));
        // `Motions` finds its targets by the names "Ring" and "Ribbon". Renaming either object
        // means changing the states too.
        ribbon.Name = "Ribbon";
        var confetti = Confetti.Create(Place.Center(0, 0));
        confetti.LocalScale *= 1.7f;
        var celebration = new LookCelebration
        {
            ring = ring.Image,
            words = ribbon.Label,
            confetti = confetti.Find<Particles>()!,
        };
        return new("Celebration", place)
        {
            celebration,
            new Group { BlocksInput = false },
            Motions(rays.Find<Group>()!),
            ring,
            confetti,
            ribbon,
        };
    }

    /// <summary>
    /// Can be called again for the next purchase: the text is replaced, and the animation and the
    /// confetti are started anew.
    /// </summary>
    public void Play(string news)
    {
        words.Text = news;
        Owner.Find<Animator>()!.Play("Celebrate");
        confetti.Play();
    }

    /// <summary>
    /// Confetti still in the air goes away with the tab, instead of hanging there when it is opened
    /// again.
    /// </summary>
    protected override void Deactivated() => confetti.Clear();

    /// <summary>
    /// The rays are not among the children here, so they are driven through callbacks and not by
    /// name. Their alpha runs evenly from 3 / 0.5 = 6 down to 0 over three seconds and is capped at
    /// 1. At 2.5 seconds it has come down to exactly 1, so a single track keeps them fully lit
    /// until `FadeOut` and then fades them.
    /// </summary>
    static Animator Motions(Group rays) =>
        new()
        {
            IsInRealTime = true,
            Start = "Hidden",
            States =
            {
                new("Hidden")
                {
                    { "Ring", Aspect.Alpha, 0 },
                    { "Ribbon", Aspect.Alpha, 0 },
                    { alpha => rays.Alpha = alpha, 0, 0 },
                },
                new("Celebrate", Seconds)
                {
                    { "Ring", Aspect.Scale, 0.2f, 1.2f, Ease.Out, 0, 0.5f },
                    { "Ring", Aspect.Alpha, 1, 0, Ease.In, 0, 0.5f },
                    { "Ribbon", Aspect.Scale, 0.3f, 1.2f, Ease.Overshoot, 0, 0.35f },
                    { "Ribbon", Aspect.Alpha, 0, 1, Ease.Out, 0, 0.15f },
                    { "Ribbon", Aspect.Alpha, 1, 0, Ease.In, FadeOut },
                    { scale => rays.Scale = scale, 0.3f, 1, Ease.Out, 0, 0.4f },
                    { alpha => rays.Alpha = MathF.Min(1, alpha), Seconds / (Seconds - FadeOut), 0, Ease.Linear },
                },
            },
        };
}
