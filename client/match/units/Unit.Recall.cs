// The recall: a teleport to the base after some seconds of standing still.
public partial class Unit
{
    const float RecallVolume = 0.8f;

    public bool isTeleporting;

    // Seconds left.
    public float currentTPTimeRemaining;

    SceneObject? teleportEffect;

    public bool IsTeleporting() => isTeleporting;

    public void Teleport()
    {
        if (isTeleporting || isDead)
            return;
        isTeleporting = true;
        currentTPTimeRemaining = Tuner.GetGameParameter("teleportChannelingTime").Number;
        teleportEffect?.DestroyNow();
        teleportEffect = Attach("Teleport");
        PlaySceneSound("Recall");
    }

    // Plays only the first half; the second half would bring the figure back.
    protected virtual void PlayTeleportAnimation()
    {
        var leaving = PlaySkeletalAnimation(TeleportAnimation, loop: false);
        leaving?.AnimationEnd = LeavingTime;
        TeleportSoundTrigger();
    }

    float LeavingTime => (skeletalAnimation?.Skeleton.Model.Find(TeleportAnimation)?.Duration ?? 0) / 2;

    public virtual void CancelTeleport()
    {
        if (!isTeleporting)
            return;
        isTeleporting = false;
        teleportEffect?.DestroyNow();
        teleportEffect = null;
        PlayStand();
    }

    // Called on arrival at the base.
    public virtual void UpdateTeleport(Vector2 newPosition)
    {
        JumpTo(newPosition);
        PlaySceneSound("RecallLand");
        if (LandAfterTeleportAnimation == "")
            Stand();
        else
            LandAnimation();
    }

    protected virtual void LandAnimation()
    {
        PlaySkeletalAnimation(LandAfterTeleportAnimation, loop: false)?.MixDuration = 0;
        LandSoundTrigger();
    }

    // Starts the leaving animation so that it ends together with the countdown.
    void HandleTeleport()
    {
        if (!isTeleporting || currentTPTimeRemaining <= 0)
            return;
        float before = currentTPTimeRemaining - LeavingTime;
        currentTPTimeRemaining = MathF.Max(0, currentTPTimeRemaining - Time.Step);
        if (before > 0 && before <= Time.Step)
            PlayTeleportAnimation();
    }

    void PlaySceneSound(string sound) => SoundManager.PlayRandomSound(sound, Owner.Position, volumeModifier: RecallVolume);
}
