// A tutorial flag that shows new players where to go and reacts when touched.
public sealed class Flag : Unit
{
    /// <summary>
    /// The distance is in game units and must be undercut, so a unit exactly 1 away does not touch
    /// yet; the delay is in seconds.
    /// </summary>
    const float TouchDistance = 1,
        RemovalDelay = 1.5f;

    public SoundClip? touchFlag;

    /// <summary>
    /// Never reset, so the level message is sent at most once per flag.
    /// </summary>
    bool hasTouched;

    protected override void FirstStep()
    {
        healthBar?.Owner.Active = false; // it cannot be damaged
        Play("land");
        skeletalAnimation?.Enabled = true;
    }

    void Play(string animation)
    {
        PlaySkeletalAnimation(animation, loop: false);
        QueueStand();
    }

    protected override void Step()
    {
        UpdateSortingOrder();
        // Only the unit that the player steers counts; while there is none, the check repeats each
        // frame.
        if (hasTouched || UserInterface.instance?.controlUnit is not { } steered || !steered.Exists())
            return;
        if (Vector2.Distance(steered.position, position) >= TouchDistance)
            return;
        hasTouched = true;
        PlayTouch();
        LevelManager.SendLevelMessage("touchFlag", 0);
    }

    void PlayTouch()
    {
        SoundManager.PlayClip(touchFlag, Owner.Position, volumeModifier: 0.5f);
        Play("touch");
    }

    public override void MakeSelectable() { }

    /// <summary>
    /// Without the base class's handling, the flag counts as dead at once but stays in place for
    /// 1.5 seconds before the effect replaces it.
    /// </summary>
    public override void Death()
    {
        isDead = true;
        After(RemovalDelay, DestroyEffect);
    }

    void DestroyEffect()
    {
        EffectsManager.GetGeneralEffect("FlagRemoved")?.Position = Owner.Position - new Vector3(0, 0, 0.1f);
        Owner.Destroy();
    }
}
