// A signal flare. It has no hit effect, but goes on burning where it lands.
public sealed class ExplodingFlareProjectile : Projectile
{
    // A template that ends by itself.
    public required SceneObject landedFlare;

    protected override void Impact(Unit? unit, float share)
    {
        if (share < 1)
            return;
        unit?.Impact(damage);
        PlayHitSound();
        var landed = landedFlare.Clone();
        landed.LocalPosition = new(position, position.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR);
        landed.Spawn();
        Remove(false);
    }
}
