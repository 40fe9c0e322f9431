// How a unit's figure moves. Track 0 has what the body does, track 1 how it flinches meanwhile.
public partial class Unit
{
    // Least seconds for which one way of standing lasts.
    const float StandTime = 1;

    public Figure? skeletalAnimation;

    public string[] standAnimations = ["Stand"];
    public string runAnimation = "Run";
    public string teleportAnimation = "Teleport";

    // The arrival; empty for none.
    public string landAfterTeleportAnimation = "";

    // Playing speed of the run for each unit of walking speed.
    public float walkAnimationModifier = 1;

    // The spell that it casts, and the dash in place of its run.
    protected string? spellAnimationName;
    protected string? customRunAnimationName;

    // The server forces it in place of all others.
    string? animationOverride;
    float animationOverrideSpeed;

    // Real time.
    float nextStandChangeTime;

    // Some legends move differently in some states.
    protected virtual string[] StandAnimations => standAnimations;
    protected virtual string RunAnimation => runAnimation;
    protected virtual string TeleportAnimation => teleportAnimation;
    protected virtual string LandAfterTeleportAnimation => landAfterTeleportAnimation;

    // The one way to move the body. Nothing comes back when nothing changes.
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
        // what the server forces stays in its last pose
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

    // What the body does; absent when that is over.
    public string? GetCurrentAnimationName() =>
        skeletalAnimation.Exists() && skeletalAnimation.Skeleton.Current(0) is { } current && (current.Loops || !current.IsComplete)
            ? current.Name
            : null;

    bool IsPlaying(string? animation) => animation != null && GetCurrentAnimationName() == animation;

    bool IsPlayingAny(string[] animations)
    {
        string? current = GetCurrentAnimationName();
        return current != null && Array.IndexOf(animations, current) >= 0;
    }

    protected virtual bool IsInSpellAnimation() => IsPlaying(spellAnimationName) || IsPlayingAny(legendSpellAnimations);

    public bool IsInAttackAnimation() => IsInSpellAnimation() || IsPlayingAny(AttackAnimations) || IsPlayingAny(attackFastAnimations);

    protected bool IsInStandAnimation() => IsPlayingAny(StandAnimations);

    protected virtual bool IsInRunAnimation() => IsPlaying(RunAnimation) || IsInDashAnimation();

    protected bool IsInDashAnimation() => IsPlaying(customRunAnimationName);

    public bool IsInTeleportAnimation() => isChampion && (IsPlaying(LandAfterTeleportAnimation) || IsInTeleportChannelAnimation());

    public bool IsInTeleportChannelAnimation() => IsPlaying(TeleportAnimation);

    protected bool IsInCustomSpawnAnimation() => IsPlaying(customSpawnAnimation);

    // By more than this share.
    bool IsCurrentAnimationPast(float share) =>
        skeletalAnimation?.Skeleton.Current(0) is not { } current || current.AnimationTime > share * current.AnimationEnd;

    protected bool CurrentAnimationIsMostOfTheWayThrough() => IsCurrentAnimationPast(0.5f);

    protected bool GetCurrentAnimationAlmostFinished() => IsCurrentAnimationPast(0.9f);

    protected static string? SelectRandomAnimationFromArray(string[] animations) => animations.Length > 0 ? Dice.Pick(animations) : null;

    protected string[] PullAnimationsThatContain(string s, string suffix) =>
        [.. skeletalAnimation!.Skeleton.Model.Animations.Select(a => a.Name).Where(name => name.Contains(s) && name.EndsWith(suffix))];

    void PlayStand() => PlaySkeletalAnimation(Dice.Pick(StandAnimations), loop: true);

    // After all that is under way.
    protected void QueueStand()
    {
        if (animationOverride == null)
            skeletalAnimation?.Skeleton.Queue(0, Dice.Pick(StandAnimations), loops: true);
    }

    public virtual void Stand()
    {
        if (!IsInAttackAnimation() && !IsInTeleportAnimation() && !IsInEmoteAnimation())
            StandWithVariety(force: false);
    }

    protected void StandWithVariety(bool force) => PlayCustomStand(Dice.Pick(StandAnimations), force);

    // Changes from one way of standing to another only at its end.
    protected void PlayCustomStand(string customStand, bool force)
    {
        if (!force && IsInStandAnimation() && (Time.Real <= nextStandChangeTime || !GetCurrentAnimationAlmostFinished()))
            return;
        PlaySkeletalAnimation(customStand, loop: true);
        nextStandChangeTime = Time.Real + StandTime;
    }

    public virtual void StandInTown(bool force) => StandWithVariety(force);

    public virtual void WalkInTown(float animationSpeed) => PlaySkeletalAnimation(RunAnimation, loop: true, speed: animationSpeed);

    // Runs in another way until the next goal.
    public virtual void WalkAnimationOverride(string? walkAnimationOverride)
    {
        (spellAnimationName, customRunAnimationName) = (null, walkAnimationOverride);
        PlaySkeletalAnimation(walkAnimationOverride, loop: true, speed: walkAnimationModifier);
    }

    // Forces an animation, or with none lets go of the one that was forced.
    public virtual void SetAnimationOverride(string? animation, float animationSpeed, bool loops)
    {
        if (animation == animationOverride)
            return;
        (animationOverride, animationOverrideSpeed) = (animation, animationSpeed);
        PlaySkeletalAnimation(animation ?? StandAnimations[0], loops);
    }
}
