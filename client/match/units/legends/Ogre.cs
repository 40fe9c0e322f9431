// Puts down his rocks when he means it: then all that he does, he does with his fists.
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

    // Who stands or runs on in the old way would never stop doing so.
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
