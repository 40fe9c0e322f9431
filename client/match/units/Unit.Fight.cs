using System.Diagnostics.CodeAnalysis;

// Attacks, spell casts and hit reactions.
public partial class Unit
{
    // The server's animation ids for a basic attack and for the legend spell.
    public const int ATTACK_ANIMATION_ID = -1;
    public const int LEGEND_SPELL_ANIMATION_ID = -2;

    // A hit that takes more than this fraction of the maximum health plays the damage sound.
    const float HeavyHit = 0.2f;

    // Seconds.
    const float RecentAttackTime = 2,
        ShortestAttack = 0.05f;

    // Degrees.
    const float SplashStray = 30;

    public string[] attackAnimations = ["BasicAttack"];

    // Used instead of `attackAnimations` when not empty.
    public string[] attackFastAnimations = [];
    public string[] legendSpellAnimations = [];

    public string[] hitAnimations = [];
    public string hitAnimationSuffix = "";

    // The height at which projectiles and melee attacks hit it.
    public float projectileTargetHeight = 0.4f;

    // The bone from which its projectiles are launched.
    public string launchBoneName = "launch";
    public Bone? launchBone;

    string[] hitAnimationsSmall = [],
        hitAnimationsMedium = [],
        hitAnimationsLarge = [];

    // The damage and target of the pending melee hit.
    int damage;
    int target = -1;

    // Game time of its last attack or spell.
    float lastTimeAttacked = float.NegativeInfinity;

    protected virtual string[] AttackAnimations => attackAnimations;

    public Unit? GetTarget() => Game.FindUnit(target);

    public bool HasBeenAttackingRecently() => Time.Now - lastTimeAttacked < RecentAttackTime;

    // Stops the unit until the server lets it walk again. Returns false if it cannot be animated.
    [MemberNotNullWhen(true, nameof(skeletalAnimation))]
    protected bool BeginAction()
    {
        serverWalkState = false;
        lastTimeAttacked = Time.Now;
        return !isDead && skeletalAnimation.Exists();
    }

    // Plays one basic attack; `speed` is its duration in seconds.
    public virtual void Attack(float speed, int targetID)
    {
        if (BeginAction())
            PlayAttack(SelectRandomAnimationFromArray(attackFastAnimations) ?? Dice.Pick(AttackAnimations), speed);
    }

    // Fits the animation into the attack's seconds.
    protected void PlayAttack(string animation, float seconds)
    {
        float pace = (skeletalAnimation!.Skeleton.Model.Find(animation)?.Duration ?? 1) / MathF.Max(seconds, ShortestAttack);
        PlaySkeletalAnimation(animation, loop: false, speed: pace, resetIfAlreadyPlaying: true)?.MixDuration = 0;
        QueueStand();
    }

    public virtual void CastSpell(int id)
    {
        if (BeginAction())
            PlaySpell(SpellAnimation(id));
    }

    protected string? SpellAnimation(int id) =>
        id == LEGEND_SPELL_ANIMATION_ID ? SelectRandomAnimationFromArray(legendSpellAnimations) : SpellTuning(id)["animation"].Text;

    // `stands` are the animations of which one follows.
    protected void PlaySpell(string? animation, string[]? stands = null)
    {
        spellAnimationName = animation ?? Dice.Pick(AttackAnimations);
        PlaySkeletalAnimation(spellAnimationName, loop: false, resetIfAlreadyPlaying: true);
        QueueStand(stands);
    }

    // A dash: the spell's animation in place of the run.
    public virtual void CustomSpellRun(int id)
    {
        lastTimeAttacked = Time.Now;
        var spell = SpellTuning(id);
        if (spell["animation"].Text is not { } animation)
            return;
        spellAnimationName = null;
        customRunAnimationName = animation;
        if (!IsInDashAnimation())
            PlaySkeletalAnimation(
                animation,
                loop: !spell.Has("loopAnimation") || spell["loopAnimation"].IsTrue,
                speed: spell.Has("animationSpeed") ? spell["animationSpeed"].Number : 1
            );
    }

    Json SpellTuning(int id) => Tuner.GetUnitParameter(TunedClass, Tuner.GetUnitSpellNameFromId(TunedClass, id));

    protected virtual bool CanPlayHitEffect() => !isDead;

    // Plays a flinch whose strength depends on the damage.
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

    // Schedules a melee hit to land after `delay` seconds.
    public void DelayedMeleeDamage(int damage, float delay, int targetId)
    {
        this.damage = damage;
        target = targetId;
        After(delay, DelayedDamage);
    }

    protected virtual void DelayedDamage()
    {
        if (GetTarget() is not { } victim)
            return;
        victim.Damage();
        if (!QuorvaleSettings.IsDevModeAccess() || DevSettingsMenu.effectsEnabled)
            BasicAttackDamageEffect(victim);
        victim.Impact(damage);
    }

    // The server sends the new health; a hit only makes sure that the displayed value is not below 0.
    void Damage() => health = MathF.Max(0, health);

    // Called when a projectile or a melee attack hits this unit.
    public void Impact(float damageAmount)
    {
        if (damageAmount > HeavyHit * maxHealth)
            DamagedSoundTrigger();
    }

    // The hit splash appears on the target, or on the near side of a building.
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
        splash.Angle = SplashAngle(way);
        if (way.X < 0)
            splash.LocalScale *= new Vector3(1, -1, 1); // flip it so that a blow to the left also comes from above
        if (IsMinion())
            splash.LocalScale *= 0.9f;
    }

    // The direction of the blow, a little off, so that no two splashes look alike.
    protected static float SplashAngle(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI + Dice.Between(-SplashStray, SplashStray);

    protected virtual SceneObject? GetDamageEffectPrefab() => EffectsManager.GetGeneralEffect(isChampion ? "LegendSplash" : "Splash");

    // In world coordinates.
    public virtual Vector3 GetWeaponLaunchPoint() => launchBone == null ? default : skeletalAnimation!.PositionOf(launchBone);

    // Lets a legend adjust an effect that the server has placed for one of its spells.
    public virtual void SpellCastEffect(SceneObject effect) { }
}
