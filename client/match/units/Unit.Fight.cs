using System.Diagnostics.CodeAnalysis;

// Blows, spells and how the struck take them.
public partial class Unit
{
    // What the server calls a basic attack among the spells, and the legend's own spell.
    public const int ATTACK_ANIMATION_ID = -1;
    public const int LEGEND_SPELL_ANIMATION_ID = -2;

    // A blow that takes more than this share of the full health hurts audibly.
    const float HeavyHit = 0.2f;

    // Seconds.
    const float Recently = 2,
        ShortestAttack = 0.05f;

    public string[] attackAnimations = ["BasicAttack"];

    // In place of those, where there are any.
    public string[] attackFastAnimations = [];
    public string[] legendSpellAnimations = [];

    public string[] hitAnimations = [];
    public string hitAnimationSuffix = "";

    // Height at which shots and blows meet it.
    public float projectileTargetHeight = 0.4f;

    // From where its own shots leave.
    public string launchBoneName = "launch";
    public Bone? launchBone;

    string[] hitAnimationsSmall = [],
        hitAnimationsMedium = [],
        hitAnimationsLarge = [];

    // Of the blow that is under way.
    int damage;
    int target = -1;

    // Game time of its last blow or spell.
    float lastTimeAttacked = float.NegativeInfinity;

    protected virtual string[] AttackAnimations => attackAnimations;

    public Unit? GetTarget() => Game.FindUnit(target);

    public bool HasBeenAttackingRecently() => Time.Now - lastTimeAttacked < Recently;

    // It stands still until the server lets it walk again. False when there is nothing to show.
    [MemberNotNullWhen(true, nameof(skeletalAnimation))]
    protected bool BeginAction()
    {
        (serverWalkState, lastTimeAttacked) = (false, Time.Now);
        return !isDead && skeletalAnimation.Exists();
    }

    // One basic attack that takes so many seconds.
    public virtual void Attack(float speed, int targetID)
    {
        if (!BeginAction())
            return;
        string animation = SelectRandomAnimationFromArray(attackFastAnimations) ?? Dice.Pick(AttackAnimations);
        float pace = (skeletalAnimation.Skeleton.Model.Find(animation)?.Duration ?? 1) / MathF.Max(speed, ShortestAttack);
        PlaySkeletalAnimation(animation, loop: false, speed: pace, resetIfAlreadyPlaying: true)?.MixDuration = 0;
        QueueStand();
    }

    public virtual void CastSpell(int id)
    {
        if (!BeginAction())
            return;
        spellAnimationName =
            id == LEGEND_SPELL_ANIMATION_ID ? SelectRandomAnimationFromArray(legendSpellAnimations) : SpellTuning(id)["animation"].Text;
        spellAnimationName ??= Dice.Pick(AttackAnimations);
        PlaySkeletalAnimation(spellAnimationName, loop: false, resetIfAlreadyPlaying: true);
        QueueStand();
    }

    // A dash: the spell's animation in place of the run.
    public virtual void CustomSpellRun(int id)
    {
        lastTimeAttacked = Time.Now;
        var spell = SpellTuning(id);
        if (spell["animation"].Text is not { } animation)
            return;
        (spellAnimationName, customRunAnimationName) = (null, animation);
        if (!IsInDashAnimation())
            PlaySkeletalAnimation(
                animation,
                loop: !spell.Has("loopAnimation") || spell["loopAnimation"].IsTrue,
                speed: spell.Has("animationSpeed") ? spell["animationSpeed"].Number : 1
            );
    }

    Json SpellTuning(int id) => Tuner.GetUnitParameter(TunedClass, Tuner.GetUnitSpellNameFromId(TunedClass, id));

    protected virtual bool CanPlayHitEffect() => !isDead;

    // Flinches, the more the harder the blow was.
    public virtual void HitEffect(float damageAmount)
    {
        if (!CanPlayHitEffect() || !skeletalAnimation.Exists())
            return;
        float share = damageAmount / maxHealth;
        bool isCreep = IsMinion();
        string[] reactions =
            isCreep || share > 0.3f ? hitAnimationsLarge
            : share > 0.05f ? hitAnimationsMedium
            : hitAnimationsSmall;
        if ((SelectRandomAnimationFromArray(reactions) ?? SelectRandomAnimationFromArray(hitAnimations)) is not { } reaction)
            return;
        var skeleton = skeletalAnimation.Skeleton;
        skeleton.Set(1, reaction, loops: false)?.Alpha = isCreep ? 0.5f : 0.9f;
        skeleton.QueueEmpty(1, mixDuration: isCreep ? 0.06f : 0.25f);
        nextStandChangeTime = Time.Real + Dice.Whole(3, 5);
    }

    // A blow that lands in so many seconds.
    public void DelayedMeleeDamage(int damage, float delay, int targetId)
    {
        (this.damage, target) = (damage, targetId);
        After(delay, DelayedDamage);
    }

    protected virtual void DelayedDamage()
    {
        if (GetTarget() is not { } struck)
            return;
        if (!QuorvaleSettings.IsDevModeAccess() || DevSettingsMenu.effectsEnabled)
            BasicAttackDamageEffect(struck);
        struck.Impact(damage);
    }

    // A shot or a blow has arrived.
    public void Impact(float damageAmount)
    {
        if (damageAmount > HeavyHit * maxHealth)
            DamagedSoundTrigger();
    }

    // The splash of a blow: on the struck, but on the near side of a building.
    protected virtual void BasicAttackDamageEffect(Unit target)
    {
        if (GetDamageEffectPrefab() is not { } splash)
            return;
        var way = (target.position - position).Unit;
        var spot =
            target.IsTower() || target.IsNexus()
                ? position + Game.AdjustForEclipseRatioWhilePreservingAngle(way) * attackRange
                : target.Owner.Position.AsVector2();
        spot += Dice.InCircle * 0.1f;
        splash.Position = new(spot.X, spot.Y + target.projectileTargetHeight, target.Owner.Position.Z - 0.18f);
        splash.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        if (way.X < 0)
            splash.LocalScale *= new Vector3(1, -1, 1); // a blow to the left comes from above too
        if (IsMinion())
            splash.LocalScale *= 0.9f;
    }

    protected virtual SceneObject? GetDamageEffectPrefab() => EffectsManager.GetGeneralEffect(isChampion ? "LegendSplash" : "Splash");

    // Where its shots leave, in the world.
    public virtual Vector3 GetWeaponLaunchPoint() => launchBone == null ? default : skeletalAnimation!.PositionOf(launchBone);

    // An effect that the server has placed for one of its spells.
    public virtual void SpellCastEffect(SceneObject effect) { }
}
