// Aims his flamethrower at the target, with separate animations for steep angles.
public sealed class Pyromaniac : Unit
{
    const string High = "Attack_High",
        Low = "Attack_Low";

    // The angle in degrees beyond which he uses the high or low attack animation.
    const float SteepAngle = 30;

    // In his space suit the run animation plays as if he walked at this speed, in game units per second.
    const float AstroWalkSpeed = 0.4f;

    public enum SkinType
    {
        Classic,
        Beemaniac,
        Astro,
        Toxic,
    }

    public SkinType skin;

    // Where the flames start.
    Bone? nozzle;

    protected override void FirstStep()
    {
        base.FirstStep();
        nozzle = SkelRenderer?.Skeleton.FindBone("flamepoint");
        healthBar?.healthBarComponents?.manaBar?.bar.Picture = Kit.PieceNamed("unit-fill-fuel");
    }

    public override bool IsInAttackAnimation() => base.IsInAttackAnimation() || GetCurrentAnimationName() is High or Low;

    public override void Attack(float speed, int targetID)
    {
        PlayOwnSound("BasicAttackFast", 0.6f);
        var way = Game.FindUnit(targetID) is { } target ? target.position - position : default;
        float angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        if (angle is > SteepAngle and < 180 - SteepAngle)
            PlayUniqueAttack(High, speed);
        else if (angle is < -SteepAngle and > SteepAngle - 180)
            PlayUniqueAttack(Low, speed);
        else
            base.Attack(speed, targetID);
        Flame(angle, way.Length());
    }

    void PlayUniqueAttack(string attackName, float seconds)
    {
        if (BeginAction())
            PlayAttack(attackName, seconds);
    }

    void Flame(float angle, float distance)
    {
        if (EffectsManager.GetUnitEffect(this, "FlamethrowerAttack", true) is not { } flame)
            return;
        flame.LocalAngle = angle;
        flame.Find<FollowSkeletonBone>()?.Setup(nozzle, skeletalAnimation!.Owner);
        flame.Find<FlameDistance>()?.SetDistance(distance);
    }

    protected override void HandleWalkOrStand(float timeWhenWillBeAtGoalPosition, float walkSpeed) =>
        base.HandleWalkOrStand(timeWhenWillBeAtGoalPosition, skin == SkinType.Astro ? AstroWalkSpeed : walkSpeed);

    protected override void MatchSteps(float pace) => base.MatchSteps(skin == SkinType.Astro ? AstroWalkSpeed : pace);

    // The spell's flame also starts at the nozzle.
    public override void SpellCastEffect(SceneObject effect)
    {
        if (nozzle != null)
            effect.Position = skeletalAnimation!.PositionOf(nozzle);
        PlayOwnSound("SpellFlame", 1);
    }

    // The flame replaces the hit splash.
    protected override void BasicAttackDamageEffect(Unit target) { }
}
