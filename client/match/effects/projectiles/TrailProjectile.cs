// A weapon thrown so fast that it is mostly a trail. The trail stays where it hit until it has faded.
public sealed class TrailProjectile : Projectile
{
    protected override void Impact(Unit? unit, float share)
    {
        if (share < 1 || hasBeenRemoved)
            return;
        if (EffectsManager.GetGeneralEffect("Splash") is { } splash)
            PlaceAtHit(splash, unit);
        PlayHitSound();
        Remove(false);
    }
}
