/// Burns whoever is near, above and below him too.
public sealed class Pyromaniac : Unit
{
    /// Degrees from which on he lifts or lowers his nozzle.
    const float Steep = 30;

    /// In his space suit he takes small steps.
    const float AstroWalkSpeed = 0.4f;

    static readonly Color manaBar = "#F7A616";

    protected override void FirstStep()
    {
        base.FirstStep();
        healthBar?.healthBarComponents?.manaBar?.bar?.Color = manaBar;
    }

    public override void Attack(float speed, int targetID)
    {
        PlayOwnSound("BasicAttackFast", 0.6f);
        var way = Game.FindUnit(targetID) is { } target ? target.position - position : default;
        float angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        if (angle is > Steep and < 180 - Steep)
            PlayUniqueAttack("Attack_High", speed);
        else if (angle is < -Steep and > Steep - 180)
            PlayUniqueAttack("Attack_Low", speed);
        else
            base.Attack(speed, targetID);
        Flame(angle, way.Length());
    }

    /// One that takes so many seconds.
    void PlayUniqueAttack(string attackName, float seconds)
    {
        serverWalkState = false;
        float duration = skeletalAnimation?.Skeleton.Model.Find(attackName)?.Duration ?? 1;
        PlaySkeletalAnimation(attackName, loop: false, speed: duration / seconds, resetIfAlreadyPlaying: true);
        QueueStand();
    }

    void Flame(float angle, float distance)
    {
        if (EffectsManager.GetUnitEffect(this, "FlamethrowerAttack", true) is not { } flame)
            return;
        flame.LocalAngle = angle;
        flame.Find<FollowSkeletonBone>()?.Setup(launchBone, skeletalAnimation!.Owner);
        flame.Find<FlameDistance>()?.SetDistance(distance);
    }

    protected override void HandleWalkOrStand(float walkSpeed) =>
        base.HandleWalkOrStand(skeletalAnimation?.Skeleton.Skin == "Astro" ? AstroWalkSpeed : walkSpeed);

    /// His spell's flame leaves the nozzle too.
    public override void SpellCastEffect(SceneObject effect)
    {
        effect.Position = GetWeaponLaunchPoint();
        PlayOwnSound("SpellFlame", 1);
    }

    /// The flame says enough.
    protected override void BasicAttackDamageEffect(Unit target) { }
}
