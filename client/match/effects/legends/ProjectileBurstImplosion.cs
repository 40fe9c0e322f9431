// A ring of cards that flies apart, hangs in the air and comes together again.
public sealed class ProjectileBurstImplosion : Component
{
    // Game units a second: out, while they hang, and back for each unit that is left.
    const float BurstSpeed = 5,
        Drift = 1 / 11.8f,
        Return = 2 * BurstSpeed;

    const float Together = 0.11f;

    public required SceneObject[] pieces;

    // Shown at the start and at the end.
    public required Particles[] particles;

    Unit? thrower;
    float burstRadius,
        pieceLifeTime,
        reach;

    public void Setup(float newRadius, float newLifetime, Unit thrower)
    {
        (burstRadius, pieceLifeTime, reach, this.thrower) = (newRadius, newLifetime, 0, thrower);
        PlayBurst(isOpen: true);
        Place();
    }

    protected override void Step()
    {
        bool wasOpen = pieceLifeTime > 0 || reach > Together;
        pieceLifeTime -= Time.Step;
        if (pieceLifeTime > 0)
            reach += (reach < burstRadius ? BurstSpeed : Drift) * Time.Step;
        else
            reach *= MathF.Exp(-Return * Time.Step);
        Place();
        if (wasOpen && pieceLifeTime <= 0 && reach <= Together)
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
        SoundManager.PlayUnitSound(thrower, "CardBurst", Owner.Position, 0.4f, true, 128, SoundManager.MIXER_GROUP.SFX, true);
        if (!isOpen)
            ObjectPoolable.RemoveAfter(this, 1);
    }
}
