/// Covers the town at the start and leaves to its side when the view closes in.
sealed class IntroCloud(float way) : Component
{
    const float Seconds = 2,
        FadeSeconds = 0.6f;

    public void Leave() => Run(GoAway());

    IEnumerable<Wait> GoAway()
    {
        var start = Owner.LocalPosition;
        for (float time = 0; time < Seconds; time += Time.Step)
        {
            float share = time / Seconds;
            Owner.LocalPosition = start with { X = start.X + way * share * share };
            Owner.Find<Sprite>()!.Color = Color.White.Fade(Math.Clamp((Seconds - time) / FadeSeconds, 0, 1));
            yield return Wait.Frame;
        }
        Owner.Destroy();
    }
}
