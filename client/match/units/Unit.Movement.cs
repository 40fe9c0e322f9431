// Smooth movement between the positions that the server sends. Lengths are in game units, times in seconds.
public partial class Unit
{
    // The highest multiple of its walking speed at which a visible unit catches up, and that multiple's change per second.
    const float MaxCatchup = 1.4f,
        CatchupChange = 4;

    // Moves shorter than the first play no run animation; corrections shorter than the second do not turn the unit around.
    const float ShortestWalk = 0.2f,
        LongestCorrection = 0.6f;

    // The time over which a unit slows down at its goal, and its lowest speed as a fraction. The next goal usually arrives first.
    const float BrakeTime = 0.12f,
        MinPace = 0.35f;

    // The speed of a unit that cannot walk, such as a plant, when others push it aside.
    const float PushSpeed = 1;

    // How long the run animation continues after the last step.
    const float RunLingerTime = 0.1f;

    public Vector2 serverGoalPosition;

    // The unit vector towards the last goal.
    public Vector3 LastWalkDirection { get; private set; }

    // The walking speed from the server's last update.
    public float speed;

    // Whether the server lets it walk. Attacks, casts and dashes clear this until the server sets it again.
    bool serverWalkState;

    // This client steers the unit, so ordinary goals from the server are ignored.
    public bool IsInClientJoystickMode { get; set; }

    Vector2 previousClientPosition;
    float distanceLeftToWalk;
    float timeWhenWillBeAtGoalPosition;
    float walkSpeed;
    float catchup = 1;
    float lastStep;
    bool isDashing;
    bool isFirstMovementCommand = true;

    // On the server the unit is already at the goal; only its displayed position is catching up.
    bool isCorrecting;

    float WalkLength => Vector2.Distance(previousClientPosition, serverGoalPosition);

    public bool CanWalk() => serverWalkState;

    public void SetPredictedWalkState(bool canWalk) => serverWalkState = canWalk;

    // Sets a new goal and the seconds in which to reach it. `isFromClient` marks goals that come from this client's steering.
    public void UpdatePosition(Vector2 newGoalPosition, float timeWhenWillBeAtGoalPosition, float walkSpeed, bool isFromClient, bool isDash)
    {
        if (isDead || !isFirstMovementCommand && NotAbleToUpdatePosition(isFromClient, isDash))
            return;
        if (isDash)
            serverWalkState = false;
        if (isChampion)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
        LastWalkDirection = new((newGoalPosition - position).Unit, 0);
        if (isFirstMovementCommand || !isFromClient && Game.instance is { IsCatchingUp: true })
            JumpTo(newGoalPosition); // nobody has seen the way there
        serverGoalPosition = newGoalPosition;
        previousClientPosition = position;
        this.timeWhenWillBeAtGoalPosition = timeWhenWillBeAtGoalPosition;
        this.walkSpeed = walkSpeed;
        distanceLeftToWalk = WalkLength;
        isDashing = isDash;
        isCorrecting = timeWhenWillBeAtGoalPosition <= 0;
        if (IsInDashAnimation())
            PlayStand(); // a looping dash would go on where no run follows
        customRunAnimationName = null;
        if (!IsInSpellAnimation())
            spellAnimationName = null;
        HandleWalkOrStand(timeWhenWillBeAtGoalPosition, walkSpeed);
    }

    protected virtual bool NotAbleToUpdatePosition(bool isFromClient, bool isDash) =>
        IsInClientJoystickMode && !isFromClient && !isDash && QuorvaleSettings.IsJoystickMode();

    // Only a real walk interrupts an attack, because a unit's stop update arrives together with its first attack.
    protected virtual void HandleWalkOrStand(float timeWhenWillBeAtGoalPosition, float walkSpeed)
    {
        if (IsInCustomSpawnAnimation() || IsOccupied && !CurrentAnimationIsMostOfTheWayThrough())
            return;
        if (timeWhenWillBeAtGoalPosition > 0 && distanceLeftToWalk > ShortestWalk)
            Run(walkSpeed);
        else if (distanceLeftToWalk == 0 && !IsInStandAnimation())
            Stand();
    }

    bool IsOccupied => IsInTeleportAnimation() || IsInSpellAnimation() || IsStunned() || IsInEmoteAnimation();

    // Whoever cannot walk glides when it is pushed.
    void Run(float walkSpeed)
    {
        if (walkSpeed > 0)
            PlaySkeletalAnimation(RunAnimation, loop: true, randomize: true, speed: walkAnimationModifier * walkSpeed);
    }

    void HandleMovement()
    {
        UpdateSkeleton();
        if (distanceLeftToWalk > 0)
            Walk();
        else
            Idle();
        timeWhenWillBeAtGoalPosition -= Time.Step;
    }

    // Only legends are animated while off screen.
    void UpdateSkeleton()
    {
        if (!skeletalAnimation.Exists())
            return;
        bool wasMoving = skeletalAnimation.Enabled;
        skeletalAnimation.Enabled = isChampion || IsOnScreen;
        if (!skeletalAnimation.Enabled)
            skeletalAnimation.Skeleton.Keep();
        else if (!wasMoving)
            PlayStand();
    }

    void Idle()
    {
        catchup = 1;
        if (GetCurrentAnimationName() == null && animationOverride == null && !isTeleporting)
            PlayStand(); // the last animation has finished
        else if (IsInStandAnimation() || IsInRunAnimation() && !IsInDashAnimation() && Time.Now - lastStep > RunLingerTime)
            Stand();
    }

    void Walk()
    {
        var way = (serverGoalPosition - previousClientPosition).Unit;
        if (WalkLength > ShortestWalk && !IsInRunAnimation() && !IsOccupied && !IsInAttackAnimation())
            Run(walkSpeed);
        float pace = Pace();
        float step = MathF.Min(pace * Time.Step, distanceLeftToWalk);
        distanceLeftToWalk -= step;
        position += way * step;
        lastStep = Time.Now;
        if (!IsInRunAnimation())
            return;
        MatchSteps(pace);
        if (WalkLength > (isCorrecting ? LongestCorrection : ShortestWalk))
            FaceWay(way);
    }

    // A late unit speeds up, within a limit that still looks natural. Off screen it follows the server's timing exactly.
    float Pace()
    {
        const float instant = 0.001f;
        float walkWithCatchupSpeed = distanceLeftToWalk / MathF.Max(timeWhenWillBeAtGoalPosition, instant);
        if (skeletalAnimation.Exists() && !IsOnScreen)
            return walkWithCatchupSpeed;
        float wanted = isCorrecting || walkSpeed <= 0 ? 1 : Math.Clamp(walkWithCatchupSpeed / walkSpeed, 1, MaxCatchup);
        catchup += Math.Clamp(wanted - catchup, -CatchupChange * Time.Step, CatchupChange * Time.Step);
        float natural = walkSpeed > 0 ? walkSpeed : PushSpeed,
            pace = catchup * natural;
        return isDashing ? pace : MathF.Min(pace, MathF.Max(distanceLeftToWalk / BrakeTime, MinPace * natural));
    }

    // Matches the run animation to the speed, so that the feet do not slide.
    protected virtual void MatchSteps(float pace)
    {
        if (animationOverride == null && skeletalAnimation!.Skeleton.Current(0) is { Animation: { Stride: > 0 } run } entry)
            entry.TimeScale = pace * run.Duration / (run.Stride * scale);
    }
}
