// In melee mode he drops his rocks and uses a separate set of fist animations.
public sealed class Ogre : Unit
{
    static readonly string[] attackAnimationFists = ["BasicAttackFists", "BasicAttack2Fists"],
        standAnimationFists = ["StandFists"];

    const string walkAnimationFists = "RunFists",
        teleportAnimationFists = "TeleportFists",
        landAnimationFists = "LandFists",
        deathAnimationFists = "DeathFists";

    bool IsInMeleeMode => HasStatusEffect("ogreMeleeMode");

    protected override string[] AttackAnimations => IsInMeleeMode ? attackAnimationFists : base.AttackAnimations;
    protected override string[] StandAnimations => IsInMeleeMode ? standAnimationFists : base.StandAnimations;
    protected override string RunAnimation => IsInMeleeMode ? walkAnimationFists : base.RunAnimation;
    protected override string TeleportAnimation => IsInMeleeMode ? teleportAnimationFists : base.TeleportAnimation;
    protected override string LandAfterTeleportAnimation => IsInMeleeMode ? landAnimationFists : base.LandAfterTeleportAnimation;
    protected override string DeathAnimation => IsInMeleeMode ? deathAnimationFists : base.DeathAnimation;

    bool wasInMeleeMode;

    // A looping stand or run animation of the previous mode would otherwise keep playing.
    protected override void Step()
    {
        if (IsInMeleeMode != wasInMeleeMode)
            Stand();
        wasInMeleeMode = IsInMeleeMode;
        base.Step();
    }

    protected override void SetUpAudioEvents()
    {
        base.SetUpAudioEvents();
        skeletalAnimation!.Skeleton.EventReached += name =>
        {
            if (name.Equals("basicattack4", StringComparison.OrdinalIgnoreCase))
                PlayOwnSound("BasicAttack4", 0.8f);
        };
    }
}
