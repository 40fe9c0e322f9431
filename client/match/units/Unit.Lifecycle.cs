// A unit's set-up and per-frame update.
public partial class Unit
{
    // Played once when the unit appears; empty for none.
    public string customSpawnAnimation = "";
    public float customSpawnAnimationSpeed = 1;

    public bool hideHealthBar;

    // Seconds left.
    public float stunTimeRemaining;

    protected override void Created()
    {
        targetingDisplay = Owner.FindBelow<TargetingDisplay>(withInactive: true);
        healthBar = Owner.FindBelow<HealthBar>();
        assetCache = Owner.Find<AssetCacheUnit>();
        mapFixtures = [.. Owner.FindAllBelow<MapFixture>(withInactive: true)];
        IsBeingTargeted(false, false);
    }

    // The figure stays hidden until the first step, when everything that affects its look is known.
    public void InitSkeleton()
    {
        if (!skeletalAnimation.Exists())
            return;
        PlaySkeletalAnimation(StandAnimations[0], loop: true);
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
        if (isDead)
            UpdateCorpse();
        else if (!IsInCustomSpawnAnimation() && SyncStatus())
            UpdateAlive();
        UpdateAirborne();
        if (isChampion && !isDead)
            StepAside();
        UpdateSortingOrder();
        ShowMarks();
    }

    void UpdateAlive()
    {
        HandleSpells();
        HealthChunk(Time.Step);
        ManaChunk();
        UpdateStatusEffects();
        HandleMovement();
        HandleTeleport();
    }

    // For kinds that the server stops updating.
    protected virtual bool IsNotReceivingCommands() => false;

    // Removes such a unit and asks the server to send it anew. Returns whether it stays.
    bool SyncStatus()
    {
        if (!IsNotReceivingCommands())
            return true;
        SFSManager.Send("o", new Fields().Put("id", id));
        Game.instance?.units.Remove(id);
        Owner.Destroy();
        return false;
    }

    // Health bar, tap area and shadow.
    protected void ShowMarks()
    {
        healthBar?.Owner.Active = ShowsHealthBar;
        SetSelectable();
        UpdateShadows();
    }

    protected virtual bool ShowsHealthBar => !isDead && !Hidden && !hideHealthBar && !IsAlwaysVisibleButCurrentlyInFogOfWar;

    protected override void Destroyed() => StopEmoteAudio();

    public bool IsStunned() => stunTimeRemaining > 0;

    public void SetStun(float s)
    {
        stunTimeRemaining = s;
        StandWithVariety(force: true);
    }

    // On screen and not hidden.
    public virtual bool IsRendererVisible() => !Hidden && IsOnScreen;

    protected bool IsOnScreen => skeletalAnimation.Exists() && Camera.Main?.Sees(skeletalAnimation.Bounds) == true;

    void Tint(Color color) => skeletalAnimation?.Color = Hidden ? Color.Clear : color;

    // Set when the server makes the unit invisible.
    public bool Hidden
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Tint(Color.White);
            shadow?.SetVisible(!value);
        }
    }
}
