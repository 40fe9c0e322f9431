// Aims his flamethrower at the target, with separate animations for steep angles.
public sealed class Pyromaniac : Unit
{
    // The angle in degrees beyond which he uses the high or low attack animation.
    const float SteepAngle = 30;

    // In his space suit he takes small steps.
    const float AstroWalkSpeed = 0.4f;

    static readonly Color manaBar = "#F7A616";

    static readonly string[] up = ["Attack_High"],
        down = ["Attack_Low"];

    string[]? steepAttack;

    protected override void FirstStep()
    {
        base.FirstStep();
        healthBar?.healthBarComponents?.manaBar?.bar?.Color = manaBar;
    }

    protected override string[] AttackAnimations => steepAttack ?? base.AttackAnimations;

    public override void Attack(float speed, int targetID)
    {
        PlayOwnSound("BasicAttackFast", 0.6f);
        var way = Game.FindUnit(targetID) is { } target ? target.position - position : default;
        float angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        steepAttack = angle switch
        {
            > SteepAngle and < 180 - SteepAngle => up,
            < -SteepAngle and > SteepAngle - 180 => down,
            _ => null,
        };
        base.Attack(speed, targetID);
        Flame(angle, way.Length());
    }

    void Flame(float angle, float distance)
    {
        if (EffectsManager.GetUnitEffect(this, "FlamethrowerAttack", true) is not { } flame)
            return;
        flame.LocalAngle = angle;
        flame.Find<FollowSkeletonBone>()?.Setup(launchBone, skeletalAnimation!.Owner);
        flame.Find<FlameDistance>()?.SetDistance(distance);
    }

    protected override void HandleWalkOrStand(float timeWhenWillBeAtGoalPosition, float walkSpeed) =>
        base.HandleWalkOrStand(timeWhenWillBeAtGoalPosition, skeletalAnimation?.Skeleton.Skin == "Astro" ? AstroWalkSpeed : walkSpeed);

    // The spell's flame also starts at the nozzle.
    public override void SpellCastEffect(SceneObject effect)
    {
        effect.Position = GetWeaponLaunchPoint();
        PlayOwnSound("SpellFlame", 1);
    }

    // The flame replaces the hit splash.
    protected override void BasicAttackDamageEffect(Unit target) { }
}
