// One of the many arrows that an archer sends into the sky.
public sealed class ArrowVolley : Projectile;
