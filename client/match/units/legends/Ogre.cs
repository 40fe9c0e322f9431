/// Puts down his rocks when he means it: then all that he does, he does with his fists.
public sealed class Ogre : Unit
{
    /// Ending of the animations in which he has free hands.
    const string Fists = "Fists";

    static readonly string[] attackAnimationFists = ["BasicAttack" + Fists, "BasicAttack2" + Fists],
        standAnimationFists = ["Stand" + Fists];

    bool IsInMeleeMode => HasStatusEffect("ogreMeleeMode");

    protected override string[] AttackAnimations => IsInMeleeMode ? attackAnimationFists : base.AttackAnimations;
    protected override string[] StandAnimations => IsInMeleeMode ? standAnimationFists : base.StandAnimations;
    protected override string RunAnimation => InMode(base.RunAnimation);
    protected override string TeleportAnimation => InMode(base.TeleportAnimation);
    protected override string LandAfterTeleportAnimation => InMode(base.LandAfterTeleportAnimation);
    protected override string DeathAnimation => InMode(base.DeathAnimation);

    string InMode(string animation) => IsInMeleeMode ? animation + Fists : animation;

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
