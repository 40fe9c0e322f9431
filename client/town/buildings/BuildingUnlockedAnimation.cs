// The unlock animation: the key shakes and glows until the lock bursts. Animation events call these methods.
public sealed class BuildingUnlockedAnimation : Component
{
    /// <summary>
    /// The scale at which the glow stops growing.
    /// </summary>
    const float LargestGlow = 300;

    public required Animator motions;
    public required Shake shaker;
    public required SceneObject glow;
    public required Image keyImage;
    public required Particles brokenParts;

    // Copied to the key's place when the animation ends.
    public SceneObject? unlockBurst;

    /// <summary>
    /// Lets Step run the glow. Set by EnterTheShakeFam and cleared by ResetAnimation.
    /// </summary>
    bool startGlowing;
    float glowSize;

    /// <summary>
    /// Must sit somewhere below an UnlockBuildingPanel; LockedRoom places it so.
    /// </summary>
    UnlockBuildingPanel mainPanel => Owner.FindAbove<UnlockBuildingPanel>()!;

    public void Play() => motions.Play("Unlock");

    /// <summary>
    /// Undoes what a run has changed, including the key hidden by TurnOffKey, so that the animation
    /// can be played again.
    /// </summary>
    public void ResetAnimation()
    {
        startGlowing = false;
        glowSize = 0;
        shaker.StopShake();
        glow.LocalScale = Vector3.One;
        keyImage.Enabled = true;
        motions.Play("Rest");
    }

    public void EnterTheShakeFam()
    {
        shaker.ChangeShake(0.05f);
        glow.LocalScale = Vector3.Zero;
        glowSize = LargestGlow;
        startGlowing = true;
    }

    protected override void Step()
    {
        // From zero the glow gains 100 a second and so reaches 300 after about 3 s. From then on
        // the shake grows no further either.
        if (!startGlowing || glow.LocalScale.X >= glowSize)
            return;
        shaker.IncreaseShake(0.2f * Time.Step);
        glow.LocalScale += new Vector3(100 * Time.Step);
    }

    public void TurnOffKey() => keyImage.Enabled = false;

    public void StartDisolve() => brokenParts.Play();

    public void Finished()
    {
        // The burst is optional. It is spawned as an object of its own and therefore needs the
        // key's position and angles copied. The panel is told in either case.
        if (unlockBurst?.Clone() is { } burst)
        {
            burst.Position = Owner.Position;
            burst.LocalAngles = Owner.LocalAngles;
            burst.Spawn();
        }
        mainPanel.UnlockAnimationFinished();
    }
}
