/// How a unit appears, and what it does in every frame.
public partial class Unit
{
    /// Played once when the unit appears; empty for none.
    public string customSpawnAnimation = "";
    public float customSpawnAnimationSpeed = 1;

    public bool hideHealthBar;

    /// Seconds left.
    public float stunTimeRemaining;

    protected override void Created()
    {
        targetingDisplay = Owner.FindBelow<TargetingDisplay>(withInactive: true);
        healthBar = Owner.FindBelow<HealthBar>();
        assetCache = Owner.Find<AssetCacheUnit>();
        IsBeingTargeted(false, false);
    }

    /// The figure stands, and is shown from its first step on: only then all is known that decides its looks.
    public void InitSkeleton()
    {
        if (!skeletalAnimation.Exists())
            return;
        PlayStand();
        skeletalAnimation.Enabled = false;
    }

    protected override void FirstStep()
    {
        if (!skeletalAnimation.Exists())
            return;
        var skeleton = skeletalAnimation.Skeleton;
        launchBone = skeleton.FindBone(launchBoneName);
        hitAnimationsSmall = PullAnimationsThatContain("HitSmall", hitAnimationSuffix);
        hitAnimationsMedium = PullAnimationsThatContain("HitMed", hitAnimationSuffix);
        hitAnimationsLarge = PullAnimationsThatContain("HitLarge", hitAnimationSuffix);
        SetUpAudioEvents();
        if (customSpawnAnimation != "" && !isDead)
            PlaySkeletalAnimation(customSpawnAnimation, loop: false, speed: customSpawnAnimationSpeed);
        ShadowSetUp();
        skeletalAnimation.Enabled = true;
    }

    protected override void Step()
    {
        shopTimeLeft = MathF.Max(0, shopTimeLeft - Time.Step);
        stunTimeRemaining = MathF.Max(0, stunTimeRemaining - Time.Step);
        ShowMarks();
        if (isDead)
        {
            LieDead();
            return;
        }
        if (IsInCustomSpawnAnimation())
            return;
        HandleSpells();
        HealthChunk(Time.Step);
        ManaChunk();
        UpdateStatusEffects();
        HandleMovement();
        HandleTeleport();
    }

    /// Health bar, tap area and shadow.
    protected void ShowMarks()
    {
        healthBar?.Owner.Active = ShowsHealthBar;
        SetSelectable();
        UpdateShadows();
    }

    protected virtual bool ShowsHealthBar => !isDead && !hidden && !hideHealthBar && !isAlwaysVisibleButCurrentlyInFogOfWar;

    protected override void Destroyed() => StopEmoteAudio();

    public bool IsStunned() => stunTimeRemaining > 0;

    public void SetStun(float s)
    {
        stunTimeRemaining = s;
        StandWithVariety(force: true);
    }

    /// With the match's camera it can be seen, and nothing hides it.
    public virtual bool IsRendererVisible() => !hidden && IsOnScreen;

    protected bool IsOnScreen => skeletalAnimation.Exists() && Camera.Main?.Sees(skeletalAnimation.Bounds) == true;

    /// The server lets it vanish.
    public bool hidden
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (skeletalAnimation.Exists())
                skeletalAnimation.Color = value ? Color.Clear : Color.White;
            shadow?.SetVisible(!value);
        }
    }
}
