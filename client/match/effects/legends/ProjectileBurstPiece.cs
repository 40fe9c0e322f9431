// A card of a burst. It flies out, drifts on with the boomerang's last movement, and comes back.
public sealed class ProjectileBurstPiece : Component
{
    // Within this distance of the middle it has arrived.
    const float ArrivalDistance = 0.11f;

    // Game units per second, and the share of the boomerang's speed that it keeps.
    const float HoverSpeed = 1 / 11.8f,
        Drift = 2 / 60f;

    public required Sprite sp;

    // One of these is its face.
    public Picture[] cardSprites = [];

    ProjectileBurstImplosion leader = null!;
    Vector3 direction,
        projectileDirection;
    float burstSpeed,
        maxDistance,
        lifeTime;
    bool isFlying;

    // `angle` is in degrees, `pD` the boomerang's velocity.
    public void Setup(float angle, float speed, float radius, ProjectileBurstImplosion leader, float newLifeTime, Vector2 pD)
    {
        this.leader = leader;
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        direction = new(cos, sin, 0);
        projectileDirection = new(pD * Drift, 0);
        burstSpeed = speed;
        maxDistance = radius;
        lifeTime = newLifeTime;
        isFlying = true;
        sp.Picture = Dice.Pick(cardSprites);
        Owner.LocalPosition = default;
        Owner.LocalAngle = angle;
        Owner.Active = true;
    }

    protected override void Step()
    {
        lifeTime -= Time.Step;
        if (lifeTime <= 0)
            Collapse();
        else if (isFlying)
        {
            Owner.LocalPosition += direction * (burstSpeed * Time.Step);
            isFlying = Owner.LocalPosition.Length() < maxDistance;
        }
        else
            Owner.LocalPosition += (direction * HoverSpeed + projectileDirection) * Time.Step;
    }

    // The middle is the burst's own place.
    void Collapse()
    {
        Owner.LocalPosition *= MathF.Exp(-2 * burstSpeed * Time.Step);
        if (Owner.LocalPosition.Length() > ArrivalDistance)
            return;
        Owner.Active = false;
        leader.PlayBurstParticles();
    }
}
