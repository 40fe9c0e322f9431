// A ring of cards that fly apart, hover and come together again. Each is a `ProjectileBurstPiece`.
public sealed class ProjectileBurstImplosion : Component
{
    // Seconds from the moment when the cards meet until the burst is gone.
    const float LingerTime = 1;

    public required ProjectileBurstPiece[] pieces;

    // Game units per second.
    public float burstSpeed = 3;

    // How far the cards fly, in game units, and for how many seconds they stay apart.
    public float burstRadius = 1,
        pieceLifeTime = 1;

    // For developers: it bursts without a boomerang, stays, and bursts again with each press of Z.
    public bool inTesting;

    // Played when the cards fly apart and when they meet.
    public required Particles[] particles;

    BoomerangProjectile? projectile;
    Vector2 direction;
    bool hasClosed;

    // `dir` is the velocity with which the boomerang arrived.
    public void Setup(float newRadius, float newLifetime, Vector2 dir, BoomerangProjectile boomerang)
    {
        burstRadius = newRadius;
        pieceLifeTime = newLifetime;
        direction = dir;
        projectile = boomerang;
        Burst();
    }

    protected override void FirstStep()
    {
        if (inTesting)
            Burst();
    }

    protected override void Step()
    {
        if (inTesting && Input.WasPressed(Keys.Z))
            Burst();
    }

    void Burst()
    {
        hasClosed = false;
        foreach (var cloud in particles)
            cloud.Play();
        for (int i = 0; i < pieces.Length; i++)
            pieces[i].Setup(i * 360f / pieces.Length, burstSpeed, burstRadius, this, pieceLifeTime, direction);
    }

    // Every card calls this when it is back in the middle.
    public void PlayBurstParticles()
    {
        if (hasClosed)
            return;
        hasClosed = true;
        foreach (var cloud in particles)
            cloud.Play();
        if (projectile.Exists())
            projectile.PlayImplosionSound();
        if (!inTesting)
            ObjectPoolable.RemoveAfter(this, LingerTime);
    }
}
