// A unit's skeletal animation. Track 0 plays the main animation, track 1 the flinch on top of it.
public partial class Unit
{
    // Minimum seconds before switching to another stand animation.
    const float StandTime = 1;

    public Figure? skeletalAnimation;

    // The figure that is shown, looked up on first use.
    public Figure? SkelRenderer => skelRend ??= Owner.FindBelow<Figure>();
    Figure? skelRend;

    public string[] standAnimations = ["Stand"];
    public string runAnimation = "Run";
    public string teleportAnimation = "Teleport";

    // Empty for none.
    public string landAfterTeleportAnimation = "";

    // Playing speed of the run for each unit of walking speed.
    public float walkAnimationModifier = 1;

    // The animation of the spell being cast, and the dash animation that replaces the run.
    protected string? spellAnimationName;
    protected string? customRunAnimationName;

    // Set by the server; replaces all other animations.
    string? animationOverride;
    float animationOverrideSpeed;

    // Real time.
    float nextStandChangeTime;

    // Overridden by legends whose animations depend on their state.
    protected virtual string[] StandAnimations => standAnimations;
    protected virtual string RunAnimation => runAnimation;
    protected virtual string TeleportAnimation => teleportAnimation;
    protected virtual string LandAfterTeleportAnimation => landAfterTeleportAnimation;

    // Plays an animation on the main track. Returns null if nothing changed.
    public TrackEntry? PlaySkeletalAnimation(
        string? animation,
        bool loop,
        bool randomize = false,
        float speed = 1,
        bool resetIfAlreadyPlaying = false
    )
    {
        if (animationOverride != null)
            (animation, speed) = (animationOverride, animationOverrideSpeed);
        if (string.IsNullOrEmpty(animation) || !skeletalAnimation.Exists() || isDead && animation != DeathAnimation)
            return null;
        var current = skeletalAnimation.Skeleton.Current(0);
        // a finished override holds its last pose instead of restarting
        if (!resetIfAlreadyPlaying && current?.Name == animation && (animationOverride != null || IsPlaying(animation)))
        {
            if (current.TimeScale == speed)
                return null;
            current.TimeScale = speed;
            return current;
        }
        var entry = skeletalAnimation.Skeleton.Set(0, animation, loop);
        if (randomize)
            entry?.Time = Dice.Share;
        entry?.TimeScale = speed;
        return entry;
    }

    // Null once the animation has finished.
    public string? GetCurrentAnimationName() =>
        skeletalAnimation.Exists() && skeletalAnimation.Skeleton.Current(0) is { } current && (current.Loops || !current.IsComplete)
            ? current.Name
            : null;

    bool IsPlaying(string? animation) => animation != null && GetCurrentAnimationName() == animation;

    protected bool IsPlayingAny(string[] animations)
    {
        string? current = GetCurrentAnimationName();
        return current != null && Array.IndexOf(animations, current) >= 0;
    }

    protected virtual bool IsInSpellAnimation() => IsPlaying(spellAnimationName) || IsPlayingAny(legendSpellAnimations);

    public virtual bool IsInAttackAnimation() =>
        IsInSpellAnimation() || IsPlayingAny(AttackAnimations) || IsPlayingAny(attackFastAnimations);

    protected bool IsInStandAnimation() => IsPlayingAny(StandAnimations);

    protected virtual bool IsInRunAnimation() => IsPlaying(RunAnimation) || IsInDashAnimation();

    protected bool IsInDashAnimation() => IsPlaying(customRunAnimationName);

    public bool IsInTeleportAnimation() => isChampion && (IsPlaying(LandAfterTeleportAnimation) || IsInTeleportChannelAnimation());

    public bool IsInTeleportChannelAnimation() => IsPlaying(TeleportAnimation);

    protected bool IsInCustomSpawnAnimation() => IsPlaying(customSpawnAnimation);

    // `share` is a fraction of the animation's length.
    bool IsCurrentAnimationPast(float share) =>
        skeletalAnimation?.Skeleton.Current(0) is not { } current || current.AnimationTime > share * current.AnimationEnd;

    protected bool CurrentAnimationIsMostOfTheWayThrough() => IsCurrentAnimationPast(0.5f);

    protected bool GetCurrentAnimationAlmostFinished() => IsCurrentAnimationPast(0.9f);

    protected static string? SelectRandomAnimationFromArray(string[] animations) => animations.Length > 0 ? Dice.Pick(animations) : null;

    protected string[] PullAnimationsThatContain(string s, string suffix) =>
        [.. skeletalAnimation!.Skeleton.Model.Animations.Select(a => a.Name).Where(name => name.Contains(s) && name.EndsWith(suffix))];

    // Between two blows it keeps to the first one, which is the calmest.
    string PickStand(string[] stands) => HasBeenAttackingRecently() ? stands[0] : Dice.Pick(stands);

    void PlayStand() => PlaySkeletalAnimation(PickStand(StandAnimations), loop: true);

    // Queues a stand animation after whatever is playing or queued.
    protected void QueueStand(string[]? stands = null)
    {
        if (animationOverride == null)
            skeletalAnimation?.Skeleton.Queue(0, PickStand(stands ?? StandAnimations), loops: true);
    }

    public virtual void Stand()
    {
        if (!IsInAttackAnimation() && !IsInTeleportAnimation() && !IsInEmoteAnimation())
            StandWithVariety(force: false);
    }

    protected void StandWithVariety(bool force) => PlayCustomStand(PickStand(StandAnimations), force);

    // Unless forced, switches between stand animations only at the end of one.
    protected void PlayCustomStand(string customStand, bool force)
    {
        if (!force && IsInStandAnimation() && (Time.Real <= nextStandChangeTime || !GetCurrentAnimationAlmostFinished()))
            return;
        PlaySkeletalAnimation(customStand, loop: true);
        nextStandChangeTime = Time.Real + StandTime;
    }

    public virtual void StandInTown(bool force) => StandWithVariety(force);

    public virtual void WalkInTown(float animationSpeed) => PlaySkeletalAnimation(RunAnimation, loop: true, speed: animationSpeed);

    // Plays what the unit has for a role: "run", "land" or "teleport".
    public virtual void TransitionToNewAnimation(
        string anim,
        bool loop,
        bool randomize = false,
        float speed = 1,
        bool resetIfAlreadyPlaying = false
    )
    {
        string? played = anim.ToLowerInvariant() switch
        {
            "run" or "walk" => RunAnimation,
            "land" or "landing" => LandAfterTeleportAnimation,
            "teleport" => TeleportAnimation,
            _ => null,
        };
        PlaySkeletalAnimation(played, loop, randomize, speed, resetIfAlreadyPlaying);
    }

    // Replaces the run animation until the next goal.
    public virtual void WalkAnimationOverride(string? walkAnimationOverride)
    {
        spellAnimationName = null;
        customRunAnimationName = walkAnimationOverride;
        PlaySkeletalAnimation(walkAnimationOverride, loop: true, speed: walkAnimationModifier);
    }

    // Forces an animation; null ends the override.
    public virtual void SetAnimationOverride(string? animation, float animationSpeed, bool loops)
    {
        if (animation == animationOverride)
            return;
        animationOverride = animation;
        animationOverrideSpeed = animationSpeed;
        PlaySkeletalAnimation(animation ?? StandAnimations[0], loops);
    }
}
