// The end of a unit, for legends only for a while.
public partial class Unit
{
    // Seconds for which the fallen lie where players see them. They pale when they are down, and then slowly fade away.
    const float CorpseTime = 10,
        FallTime = 1,
        PaleTime = 0.6f;

    // Depth by which the fallen give way to all whose feet they would cover.
    const float BehindLiving = 0.1f;

    public string deathAnimation = "Death";

    // Game time.
    float diedAt;

    protected virtual string DeathAnimation => deathAnimation;

    // Multiplies the colours of the corpse.
    protected virtual Color DeadColor => Color.White;

    public virtual void Death()
    {
        UnHighlight();
        IsBeingTargeted(false, false);
        if (isDead)
            return; // the server may say it twice: that it died, and when it comes back
        (isDead, diedAt, stunTimeRemaining, extraDepth) = (true, Time.Now, 0, BehindLiving);
        animationOverride = null;
        CancelEmote();
        CancelTeleport();
        SetDeathAnimations();
        if (!isChampion)
            Owner.Destroy(IsOnScreen ? CorpseTime : 0);
    }

    public virtual void MinionDeath(bool goldEarned) => Death();

    public virtual void NeutralMinionDeath(bool didUsersTeamGetKill) => MinionDeath(didUsersTeamGetKill);

    void SetDeathAnimations()
    {
        if (!skeletalAnimation.Exists())
            return;
        skeletalAnimation.Skeleton.Clear(1);
        var fall = PlaySkeletalAnimation(DeathAnimation, loop: false);
        if (!skeletalAnimation.Enabled)
            fall?.Time = fall.AnimationEnd; // it fell before anybody saw it
        else if (!Hidden)
            DeathSoundTrigger();
    }

    // Its next goal brings a legend back, there and at once.
    public void Revive()
    {
        (isDead, isFirstMovementCommand, z, dz, extraDepth) = (false, true, 0, 0, 0);
        PlaySkeletalAnimation(StandAnimations[0], loop: true)?.MixDuration = 0;
    }

    void LieDead()
    {
        float down = MathF.Max(0, Time.Now - diedAt - FallTime),
            left = MathF.Max(0, 1 - down / (CorpseTime - FallTime));
        if (!isChampion)
            Tint(Color.Mix(Color.White, DeadColor, MathF.Min(1, down / PaleTime)).Fade(left * left));
        else if (isOwnedByUser)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
    }
}
