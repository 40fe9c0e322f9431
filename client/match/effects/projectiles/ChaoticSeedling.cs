// A seed pod that bursts where it falls.
public sealed class ChaoticSeedling : Projectile;
