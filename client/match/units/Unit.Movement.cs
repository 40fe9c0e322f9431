// Smooth ways between the few places that the server tells. Lengths are game units, times seconds.
public partial class Unit
{
    // How much faster than its walk a unit may catch up where players see it, and by how much of its walk that changes in a second.
    const float MostCatchup = 1.4f,
        CatchupChange = 4;

    // Who is only pushed aside takes no step, and who was shown a little too far does not turn round for the way back.
    const float ShortestWalk = 0.2f,
        LongestCorrection = 0.6f;

    // Time in which a walk comes to its end, and the share of its speed that it keeps till then. Mostly the next goal comes before.
    const float BrakeTime = 0.12f,
        LeastPace = 0.35f;

    // So long it then still moves its feet.
    const float Patience = 0.1f;

    public Vector2 serverGoalPosition;

    // The way to the last goal, with length 1.
    public Vector3 LastWalkDirection { get; private set; }

    // As the server has it; its orders bring it along.
    public float speed;

    // The server lets it walk. Attacks, casts and dashes end that until the server says so again.
    public bool serverWalkState;

    // The player steers it here and now; plain goals of the server would only disturb.
    public bool IsInClientJoystickMode { get; set; }

    Vector2 previousClientPosition;
    float distanceLeftToWalk;
    float timeWhenWillBeAtGoalPosition;
    float walkSpeed;
    float catchup = 1;
    float lastStep;
    bool isDashing;
    bool isFirstMovementCommand = true;

    // The server has it at the goal already: it goes nowhere, it is only shown in the wrong place.
    bool isCorrecting;

    float WalkLength => Vector2.Distance(previousClientPosition, serverGoalPosition);

    // Takes a new goal, to be reached in so many seconds. `isFromClient` answers this client's own steering.
    public void UpdatePosition(Vector2 newGoalPosition, float timeWhenWillBeAtGoalPosition, float walkSpeed, bool isFromClient, bool isDash)
    {
        if (isDead || !isFirstMovementCommand && NotAbleToUpdatePosition(isFromClient, isDash))
            return;
        if (isDash)
            serverWalkState = false;
        if (isChampion)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
        LastWalkDirection = new((newGoalPosition - position).Unit, 0);
        if (isFirstMovementCommand)
            JumpTo(newGoalPosition);
        (serverGoalPosition, previousClientPosition) = (newGoalPosition, position);
        (this.timeWhenWillBeAtGoalPosition, this.walkSpeed) = (timeWhenWillBeAtGoalPosition, walkSpeed);
        distanceLeftToWalk = WalkLength;
        (isDashing, isCorrecting) = (isDash, timeWhenWillBeAtGoalPosition <= 0);
        customRunAnimationName = null;
        if (!IsInSpellAnimation())
            spellAnimationName = null;
        HandleWalkOrStand(timeWhenWillBeAtGoalPosition, walkSpeed);
    }

    protected virtual bool NotAbleToUpdatePosition(bool isFromClient, bool isDash) =>
        IsInClientJoystickMode && !isFromClient && !isDash && QuorvaleSettings.IsJoystickMode();

    // Only a real walk cuts a blow short: the word that a unit has stopped comes together with its first attack.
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

    void Run(float walkSpeed) => PlaySkeletalAnimation(RunAnimation, loop: true, randomize: true, speed: walkAnimationModifier * walkSpeed);

    void HandleMovement()
    {
        UpdateSkeleton();
        if (distanceLeftToWalk > 0)
            Walk();
        else
            Idle();
        timeWhenWillBeAtGoalPosition -= Time.Step;
    }

    // Nobody sees whether creeps off the screen move their legs.
    void UpdateSkeleton()
    {
        if (!skeletalAnimation.Exists())
            return;
        bool wasMoving = skeletalAnimation.Enabled;
        skeletalAnimation.Enabled = isChampion || IsOnScreen;
        if (!wasMoving && skeletalAnimation.Enabled)
            PlayStand();
    }

    void Idle()
    {
        catchup = 1;
        if (GetCurrentAnimationName() == null && animationOverride == null && !isTeleporting)
            PlayStand(); // whatever it did is over
        else if (IsInStandAnimation() || IsInRunAnimation() && !IsInDashAnimation() && Time.Now - lastStep > Patience)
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

    // Who is late hurries, but no more than looks right; off the screen it keeps to the server's time.
    float Pace()
    {
        const float instant = 0.001f;
        float walkWithCatchupSpeed = distanceLeftToWalk / MathF.Max(timeWhenWillBeAtGoalPosition, instant);
        if (skeletalAnimation.Exists() && !IsOnScreen)
            return walkWithCatchupSpeed;
        float wanted = isCorrecting || walkSpeed <= 0 ? 1 : Math.Clamp(walkWithCatchupSpeed / walkSpeed, 1, MostCatchup);
        catchup += Math.Clamp(wanted - catchup, -CatchupChange * Time.Step, CatchupChange * Time.Step);
        float pace = catchup * walkSpeed;
        return isDashing ? pace : MathF.Min(pace, MathF.Max(distanceLeftToWalk / BrakeTime, LeastPace * walkSpeed));
    }

    // So that no foot slides.
    void MatchSteps(float pace)
    {
        if (animationOverride == null && skeletalAnimation!.Skeleton.Current(0) is { Animation: { Stride: > 0 } run } entry)
            entry.TimeScale = pace * run.Duration / (run.Stride * scale);
    }
}
