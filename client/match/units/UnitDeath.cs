/// The end of a unit, for legends only for a while.
public partial class Unit
{
    /// Seconds for which the fallen lie on the battlefield where players see them.
    const float CorpseTime = 10;

    public string deathAnimation = "Death";

    protected virtual string DeathAnimation => deathAnimation;

    public virtual void Death()
    {
        UnHighlight();
        IsBeingTargeted(false, false);
        isDead = true;
        animationOverride = null;
        StopEmoteAudio();
        PlayDeath();
        if (!isChampion)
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
        if (isChampion && isOwnedByUser)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
    }
}
