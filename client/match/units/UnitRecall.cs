/// The way home in no time, after some seconds of standing still.
public partial class Unit
{
    const float RecallVolume = 0.8f;

    public bool isTeleporting;

    /// Seconds left.
    public float currentTPTimeRemaining;

    SceneObject? teleportEffect;

    public bool IsTeleporting() => isTeleporting;

    public void Teleport()
    {
        // A repeated call must not restart the countdown or the effect.
        if (isTeleporting)
            return;
        isTeleporting = true;
        currentTPTimeRemaining = Tuner.GetGameParameter("teleportChannelingTime").Number;
        teleportEffect?.DestroyNow();
        teleportEffect = Attach("Teleport");
        PlaySceneSound("Recall");
        // Without a figure or this animation, the countdown, effect and scene sound still run;
        // only the animation and its own sound are left out.
        if (skeletalAnimation?.Skeleton.Model.Find(TeleportAnimation) == null)
            return;
        PlayTeleportAnimation();
        TeleportSoundTrigger();
    }

    protected virtual void PlayTeleportAnimation() => PlaySkeletalAnimation(TeleportAnimation, loop: false);

    public virtual void CancelTeleport()
    {
        // `Death` calls this for units that are not teleporting too; they must not be put into the
        // stand animation.
        if (!isTeleporting)
            return;
        isTeleporting = false;
        teleportEffect?.DestroyNow();
        teleportEffect = null;
        PlayStand();
    }

    /// Home.
    public virtual void UpdateTeleport(Vector2 newPosition)
    {
        SetPlace(newPosition);
        PlaySceneSound("RecallLand");
        if (LandAfterTeleportAnimation == "")
            Stand();
        else
            LandAnimation();
    }

    protected virtual void LandAnimation()
    {
        // No blending, so the landing starts at once instead of mixing with the pose held before
        // the jump.
        PlaySkeletalAnimation(LandAfterTeleportAnimation, loop: false)?.MixDuration = 0;
        LandSoundTrigger();
    }

    /// <summary>
    /// Only counts down and stops at 0. Reaching 0 moves nobody: the arrival comes through
    /// `UpdateTeleport`.
    /// </summary>
    void HandleTeleport() => currentTPTimeRemaining = MathF.Max(0, currentTPTimeRemaining - Time.Step);

    void PlaySceneSound(string sound) =>
        SoundManager.PlayRandomSound(sound, Owner.Position, RecallVolume, false, 128, SoundManager.MIXER_GROUP.DEFAULT, true);
}
