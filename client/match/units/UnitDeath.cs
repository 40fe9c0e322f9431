/// The end of a unit, for legends only for a while.
public partial class Unit
{
    /// Seconds for which the fallen lie on the battlefield where players see them, and the last of them, in which they shrink away.
    const float CorpseTime = 3,
        ShrinkTime = 0.4f;

    /// Depth by which the fallen give way to those who stand.
    const float BehindLiving = 0.05f;

    public string deathAnimation = "Death";

    /// Game time.
    float diedAt;

    protected virtual string DeathAnimation => deathAnimation;

    public virtual void Death()
    {
        UnHighlight();
        IsBeingTargeted(false, false);
        (isDead, diedAt) = (true, Time.Now);
        animationOverride = null;
        CancelEmote();
        CancelTeleport();
        PlayDeath();
        if (isChampion)
            return;
        Owner.Position += new Vector3(0, 0, BehindLiving);
        Owner.Destroy(IsOnScreen ? CorpseTime : 0);
    }

    void PlayDeath()
    {
        if (!skeletalAnimation.Exists())
            return;
        skeletalAnimation.Skeleton.Clear(1);
        var fall = PlaySkeletalAnimation(DeathAnimation, loop: false);
        if (!skeletalAnimation.Enabled)
            fall?.Time = fall.AnimationEnd; // it fell before anybody saw it
        else if (!hidden)
            DeathSoundTrigger();
    }

    /// Its next goal brings a legend back, there and at once.
    public void Revive() => (isDead, isFirstMovementCommand) = (false, true);

    void LieDead()
    {
        float left = diedAt + CorpseTime - Time.Now;
        if (!isChampion && left < ShrinkTime)
            Owner.LocalScale = new Vector3(directionFacing, 1, 1) * (scale * MathF.Max(left, 0) / ShrinkTime);
        if (isChampion && isOwnedByUser)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
    }
}
