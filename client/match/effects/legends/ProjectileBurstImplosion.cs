// A ring of cards that fly apart, hover and come together again. Each is a `ProjectileBurstPiece`.
public sealed class ProjectileBurstImplosion : Component
{
    // Seconds from the moment when the cards meet until the burst is gone.
    const float LingerTime = 1;

    public required ProjectileBurstPiece[] pieces;

    // Game units per second.
    public float burstSpeed = 3;

    // Played when the cards fly apart and when they meet.
    public required Particles[] particles;

    BoomerangProjectile? projectile;
    bool hasClosed;

    // `dir` is the velocity with which the boomerang arrived.
    public void Setup(float newRadius, float newLifetime, Vector2 dir, BoomerangProjectile boomerang)
    {
        projectile = boomerang;
        hasClosed = false;
        Burst(newRadius, newLifetime, dir);
    }

    void Burst(float radius, float lifetime, Vector2 dir)
    {
        foreach (var cloud in particles)
            cloud.Play();
        for (int i = 0; i < pieces.Length; i++)
            pieces[i].Setup(i * 360f / pieces.Length, burstSpeed, radius, this, lifetime, dir);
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
        ObjectPoolable.RemoveAfter(this, LingerTime);
    }
}
