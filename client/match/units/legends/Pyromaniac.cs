// Burns whoever is near, above and below him too.
public sealed class Pyromaniac : Unit
{
    // Degrees from which on he lifts or lowers his nozzle.
    const float Steep = 30;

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
            > Steep and < 180 - Steep => up,
            < -Steep and > Steep - 180 => down,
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

    // His spell's flame leaves the nozzle too.
    public override void SpellCastEffect(SceneObject effect)
    {
        effect.Position = GetWeaponLaunchPoint();
        PlayOwnSound("SpellFlame", 1);
    }

    // The flame says enough.
    protected override void BasicAttackDamageEffect(Unit target) { }
}
