// Death, and respawning for legends.
public partial class Unit
{
    // Seconds for which a visible corpse stays. It falls, turns pale, then slowly fades out.
    const float CorpseTime = 10,
        PaleTime = 0.6f;

    // Extra depth that puts a corpse behind the living units near it.
    const float BehindLiving = 0.1f;

    public string deathAnimation = "Death";

    // Game time.
    float diedAt;

    // Seconds.
    float fallTime;

    protected virtual string DeathAnimation => deathAnimation;

    // Multiplies the colours of the corpse.
    protected virtual Color DeadColor => Color.White;

    public virtual void Death()
    {
        UnHighlight();
        IsBeingTargeted(false, false);
        if (isDead)
            return; // both the death command and the respawn timer call this
        isDead = true;
        diedAt = Time.Now;
        stunTimeRemaining = 0;
        extraDepth = BehindLiving;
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
        fallTime = fall?.AnimationEnd ?? 0;
        if (!skeletalAnimation.Enabled || Game.instance is { IsCatchingUp: true })
            fall?.Time = fall.AnimationEnd; // it died unseen, so skip the fall
        else if (!Hidden)
            DeathSoundTrigger();
        skeletalAnimation.Enabled = true;
    }

    // Called with a dead legend's next goal, to which it then jumps instead of walking.
    public void Revive()
    {
        isDead = false;
        isFirstMovementCommand = true;
        z = 0;
        dz = 0;
        extraDepth = 0;
        PlaySkeletalAnimation(StandAnimations[0], loop: true)?.MixDuration = 0;
    }

    void UpdateCorpse()
    {
        float down = MathF.Max(0, Time.Now - diedAt - fallTime),
            left = MathF.Max(0, 1 - down / (CorpseTime - fallTime));
        if (!isChampion)
            Tint(Color.Mix(Color.White, DeadColor, MathF.Min(1, down / PaleTime)).Fade(left * left));
        else if (isOwnedByUser)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
    }
}
