// A ring of cards that expands, hovers and collapses again.
public sealed class ProjectileBurstImplosion : Component
{
    // Game units per second while expanding and while hovering, and the exponential rate of the collapse.
    const float BurstSpeed = 5,
        HoverSpeed = 1 / 11.8f,
        Return = 2 * BurstSpeed;

    const float ClosedRadius = 0.11f;

    public required SceneObject[] pieces;

    // Played when the ring opens and when it closes.
    public required Particles[] particles;

    Unit? thrower;
    float burstRadius,
        pieceLifeTime,
        reach;

    public void Setup(float newRadius, float newLifetime, Unit thrower)
    {
        burstRadius = newRadius;
        pieceLifeTime = newLifetime;
        reach = 0;
        this.thrower = thrower;
        PlayBurst(isOpen: true);
        Place();
    }

    protected override void Step()
    {
        bool wasOpen = pieceLifeTime > 0 || reach > ClosedRadius;
        pieceLifeTime -= Time.Step;
        if (pieceLifeTime > 0)
            reach += (reach < burstRadius ? BurstSpeed : HoverSpeed) * Time.Step;
        else
            reach *= MathF.Exp(-Return * Time.Step);
        Place();
        if (wasOpen && pieceLifeTime <= 0 && reach <= ClosedRadius)
            PlayBurst(isOpen: false);
    }

    void Place()
    {
        for (int i = 0; i < pieces.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / pieces.Length);
            pieces[i].LocalPosition = new(cos * reach, sin * reach * Game.ELLIPSE_RATIO, 0);
        }
    }

    void PlayBurst(bool isOpen)
    {
        foreach (var piece in pieces)
            piece.Active = isOpen;
        foreach (var cloud in particles)
            cloud.Play();
        SoundManager.PlayUnitSound(
            thrower,
            "CardBurst",
            Owner.Position,
            0.4f,
            onlyIfOnScreen: true,
            mixerGroup: SoundManager.MIXER_GROUP.SFX
        );
        if (!isOpen)
            ObjectPoolable.RemoveAfter(this, 1);
    }
}
