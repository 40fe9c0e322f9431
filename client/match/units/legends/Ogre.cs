// In melee mode he drops his rocks and uses a separate set of fist animations.
public sealed class Ogre : Unit
{
    // The spell that begins the melee mode.
    const int BareFists = 0;

    static readonly string[] attackAnimationFists = ["BasicAttackFists", "BasicAttack2Fists"],
        standAnimationFists = ["StandFists"];

    const string walkAnimationFists = "RunFists",
        teleportAnimationFists = "TeleportFists",
        landAnimationFists = "LandFists",
        deathAnimationFists = "DeathFists";

    public enum SkinType
    {
        Classic,
        Pirate,
        Spike,
        Frost,
        PirateBlue,
    }

    public SkinType skin;

    bool IsInMeleeMode => HasStatusEffect("ogreMeleeMode");

    protected override string[] AttackAnimations => IsInMeleeMode ? attackAnimationFists : base.AttackAnimations;
    protected override string[] StandAnimations => IsInMeleeMode ? standAnimationFists : base.StandAnimations;
    protected override string RunAnimation => IsInMeleeMode ? walkAnimationFists : base.RunAnimation;
    protected override string TeleportAnimation => IsInMeleeMode ? teleportAnimationFists : base.TeleportAnimation;
    protected override string LandAfterTeleportAnimation => IsInMeleeMode ? landAnimationFists : base.LandAfterTeleportAnimation;
    protected override string DeathAnimation => IsInMeleeMode ? deathAnimationFists : base.DeathAnimation;

    // A looping stand of the previous mode would otherwise keep playing.
    protected override void Step()
    {
        base.Step();
        if (IsPlayingAny(IsInMeleeMode ? base.StandAnimations : standAnimationFists))
            Stand();
    }

    // The fists are up before the server has confirmed the melee mode.
    public override void CastSpell(int id)
    {
        if (BeginAction())
            PlaySpell(SpellAnimation(id) + (IsInMeleeMode ? "Fists" : ""), id == BareFists ? standAnimationFists : null);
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
