/// Smooth ways between the few places that the server tells. Lengths are game units, times seconds.
public partial class Unit
{
    /// How much faster than its walk a unit may catch up where players see it.
    const float MostCatchup = 1.4f;

    /// Who is only pushed aside takes no step and does not turn.
    const float ShortestWalk = 0.2f;

    /// Time in which a walk comes to its end, and the share of its speed that it keeps till then. Mostly the next goal comes before.
    const float BrakeTime = 0.12f,
        LeastPace = 0.35f;

    /// So long it then still moves its feet.
    const float Patience = 0.15f;

    /// A way that leads nearly straight up or down the screen turns nobody, and nobody turns again so soon: a figure must not flicker.
    const float LeastTurn = 0.2f,
        BetweenTurns = 0.25f;

    public Vector2 position;
    public Vector2 serverGoalPosition;

    /// The way to the last goal, with length 1.
    public Vector3 lastWalkDirection;

    /// As the server has it; its orders bring it along.
    public float speed;

    /// The server lets it walk. Attacks, casts and dashes end that until the server says so again.
    public bool serverWalkState;

    /// The player steers it here and now; plain goals of the server would only disturb.
    public bool isInClientJoystickMode;

    public float colliderRadius;
    public float scale = 1;

    /// 1 right, -1 left, 0 not known yet.
    public int directionFacing;

    Vector2 previousClientPosition;
    float distanceLeftToWalk;
    float timeWhenWillBeAtGoalPosition;
    float walkSpeed;
    float lastTurn;
    float lastStep;
    bool isDashing;
    bool isFirstMovementCommand = true;

    /// Height in the air, and how fast it changes.
    float z;
    float dz;

    /// Takes a new goal, to be reached in so many seconds. `isFromClient` answers this client's own steering.
    public void UpdatePosition(Vector2 newGoalPosition, float timeWhenWillBeAtGoalPosition, float walkSpeed, bool isFromClient, bool isDash)
    {
        if (isDead || !isFirstMovementCommand && NotAbleToUpdatePosition(isFromClient, isDash))
            return;
        if (isDash)
            serverWalkState = false;
        if (isChampion)
            Hud.instance?.hudUnitSelectMenu?.SetUnitRespawnTimer(this);
        lastWalkDirection = new((newGoalPosition - position).Unit, 0);
        if (isFirstMovementCommand)
            SetPlace(newGoalPosition);
        isFirstMovementCommand = false;
        (serverGoalPosition, previousClientPosition) = (newGoalPosition, position);
        (this.timeWhenWillBeAtGoalPosition, this.walkSpeed) = (timeWhenWillBeAtGoalPosition, walkSpeed);
        distanceLeftToWalk = Vector2.Distance(position, newGoalPosition);
        isDashing = isDash;
        customRunAnimationName = null;
        if (!IsInSpellAnimation())
            spellAnimationName = null;
        HandleWalkOrStand(walkSpeed);
    }

    protected virtual bool NotAbleToUpdatePosition(bool isFromClient, bool isDash) =>
        isInClientJoystickMode && !isFromClient && !isDash && QuorvaleSettings.IsJoystickMode();

    protected virtual void HandleWalkOrStand(float walkSpeed)
    {
        bool isBusy = IsInTeleportAnimation() || IsInSpellAnimation() || IsStunned() || IsInEmoteAnimation();
        if (isBusy && !CurrentAnimationIsMostOfTheWayThrough())
            return;
        if (distanceLeftToWalk > ShortestWalk)
            Run(walkSpeed);
        else if (distanceLeftToWalk == 0)
            PlayStand();
    }

    void Run(float walkSpeed) => PlaySkeletalAnimation(RunAnimation, loop: true, randomize: true, speed: walkAnimationModifier * walkSpeed);

    protected void HandleMovement()
    {
        UpdateSkeleton();
        if (distanceLeftToWalk > 0)
            Walk();
        else
            Idle();
        timeWhenWillBeAtGoalPosition -= Time.Step;
        Fly();
        UpdateSortingOrder();
    }

    /// Nobody sees whether creeps off the screen move their legs.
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
        if (GetCurrentAnimationName() == null && animationOverride == null && !isTeleporting)
            PlayStand(); // whatever it did is over
        else if (IsInStandAnimation() || IsInRunAnimation() && !IsInDashAnimation() && Time.Now - lastStep > Patience)
            Stand();
    }

    void Walk()
    {
        var way = serverGoalPosition - previousClientPosition;
        if (way.Length() > ShortestWalk)
        {
            if (!IsInRunAnimation() && !IsStunned() && !IsInAttackAnimation() && !IsInTeleportAnimation() && !IsInEmoteAnimation())
                Run(walkSpeed);
            if (IsInRunAnimation())
                FaceWay(way);
        }
        float pace = Pace();
        float step = MathF.Min(pace * Time.Step, distanceLeftToWalk);
        distanceLeftToWalk -= step;
        position += way.Unit * step;
        lastStep = Time.Now;
        if (IsInRunAnimation())
            MatchSteps(pace);
    }

    /// Who is late hurries, but no more than looks right; off the screen it keeps to the server's time.
    float Pace()
    {
        float inTime = distanceLeftToWalk / MathF.Max(timeWhenWillBeAtGoalPosition, Time.Step);
        if (skeletalAnimation.Exists() && !IsOnScreen)
            return inTime;
        float pace = timeWhenWillBeAtGoalPosition > 0 ? MathF.Max(walkSpeed, MathF.Min(inTime, MostCatchup * walkSpeed)) : walkSpeed;
        return isDashing ? pace : MathF.Min(pace, MathF.Max(distanceLeftToWalk / BrakeTime, LeastPace * walkSpeed));
    }

    /// So that no foot slides.
    void MatchSteps(float pace)
    {
        if (animationOverride == null && skeletalAnimation!.Skeleton.Current(0) is { Animation: { Stride: > 0 } run } entry)
            entry.TimeScale = pace * run.Duration / run.Stride;
    }

    void FaceWay(Vector2 way)
    {
        if (directionFacing == 0 || MathF.Abs(way.Unit.X) > LeastTurn && Time.Now - lastTurn > BetweenTurns)
            UpdateDirectionFacing(way.X >= 0 ? 1 : -1, force: false);
    }

    /// Lifts it off its feet for about so many seconds.
    public void KnockUp(float timeInAir) => (z, dz) = (0, Math.Clamp(timeInAir, 0.1f, 1) * Game.GRAVITY * -0.5f);

    void Fly()
    {
        if (z <= 0 && dz == 0)
            return;
        z += dz * Time.Step;
        dz += Game.GRAVITY * Time.Step;
        if (z < 0)
            (z, dz) = (0, 0);
    }

    public virtual void UpdateDirectionFacing(int newDirection, bool force)
    {
        if (newDirection == 0 || newDirection == directionFacing || !force && IsInSpellAnimation())
            return;
        (directionFacing, lastTurn) = (newDirection, Time.Now);
        Owner.LocalScale = new Vector3(newDirection, 1, 1) * scale;
        healthBar?.FixOrientation();
    }

    /// Draws it where it is, and behind all that stands nearer.
    protected void UpdateSortingOrder() => Owner.Position = new(position.X, position.Y + z, GetDepth());

    protected virtual float GetDepth() => position.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR;

    /// There at once.
    public void SetPlace(Vector2 newPosition)
    {
        (position, previousClientPosition, serverGoalPosition) = (newPosition, newPosition, newPosition);
        distanceLeftToWalk = 0;
        UpdateSortingOrder();
    }

    public void UpdateBlink(Vector2 newPosition)
    {
        SetPlace(newPosition);
        Stand();
    }

    /// Stands in the camera's neighbourhood, twice as wide as its view and `range` more.
    public bool IsVisible(float range)
    {
        if (Camera.Main is not { } camera)
            return false;
        var size = camera.Region.Size * 2 + new Vector2(range);
        return new Box(camera.Region.Center - size / 2, size).Contains(position);
    }
}
