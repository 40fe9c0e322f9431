// A unit's displayed position, height above the ground and facing.
public partial class Unit
{
    // To prevent flicker, a unit does not turn on a nearly vertical path, nor twice within this many seconds.
    const float MinTurnX = 0.2f,
        MinTurnInterval = 0.25f;

    // Whoever stands this closely before the player's own legend, in game units, is drawn behind it.
    const float CoveringWidth = 0.7f,
        CoveringHeight = 0.6f;

    public Vector2 position;
    public float colliderRadius;
    public float scale = 1;

    // 1 right, -1 left, 0 not known yet.
    public int DirectionFacing { get; private set; }

    // Game time.
    float lastTurn = float.NegativeInfinity;

    // Height in the air, and how fast it changes.
    float z;
    float dz;

    // Added to its depth to draw it further back.
    float extraDepth;

    // Its parts that are sorted on their own.
    MapFixture[] mapFixtures = [];

    // Moves there instantly.
    public void SetPlace(Vector2 newPosition)
    {
        position = newPosition;
        previousClientPosition = newPosition;
        serverGoalPosition = newPosition;
        distanceLeftToWalk = 0;
        UpdateSortingOrder();
    }

    // Also ends the first-move state, so that it walks to its next goal.
    void JumpTo(Vector2 newPosition)
    {
        SetPlace(newPosition);
        isFirstMovementCommand = false;
    }

    public void UpdateBlink(Vector2 newPosition)
    {
        JumpTo(newPosition);
        Stand();
    }

    // Throws it into the air for about `timeInAir` seconds.
    public void KnockUp(float timeInAir) => (z, dz) = (0, Math.Clamp(timeInAir, 0.1f, 1) * Game.GRAVITY * -0.5f);

    // Also runs for dead units, so that one killed in the air still lands.
    void UpdateAirborne()
    {
        if (z <= 0 && dz == 0)
            return;
        z += dz * Time.Step;
        dz += Game.GRAVITY * Time.Step;
        if (z < 0)
            (z, dz) = (0, 0);
    }

    void FaceWay(Vector2 way)
    {
        if (DirectionFacing == 0 || MathF.Abs(way.X) > MinTurnX && Time.Now - lastTurn > MinTurnInterval)
            UpdateDirectionFacing(way.X >= 0 ? 1 : -1, force: false);
    }

    public virtual void UpdateDirectionFacing(int newDirection, bool force)
    {
        if (newDirection == 0 || newDirection == DirectionFacing || isDead || !force && IsInSpellAnimation())
            return;
        DirectionFacing = newDirection;
        lastTurn = Time.Now;
        Owner.LocalScale = new Vector3(newDirection, 1, 1) * scale;
        healthBar?.FixOrientation();
    }

    // Applies its position, with a depth that puts it behind nearer units.
    protected void UpdateSortingOrder()
    {
        Owner.Position = new(position.X + aside, position.Y + z, GetDepth() + extraDepth);
        foreach (var part in mapFixtures)
            part.UpdateSortingOrder();
    }

    float GetDepth() => (CoveredLegend is { } own ? JustBehind(own) : position.Y) * Game.Z_LAYERING_MULTIPLICATION_FACTOR;

    // The player's own legend, if this unit's figure would hide it.
    Unit? CoveredLegend =>
        (isChampion || IsMinion())
        && UserInterface.instance?.followUnit is { isDead: false, IsChosen: true } own
        && own.position.Y - position.Y is > 0 and < CoveringHeight
        && MathF.Abs(own.position.X - position.X) < CoveringWidth
            ? own
            : null;

    // Several units there keep their order among each other.
    float JustBehind(Unit own) => own.position.Y + 0.01f * (position.Y - own.position.Y + CoveringHeight);

    public bool IsWithinBounds(Box bounds) => bounds.Contains(position);

    // Whether it is inside an area twice the size of the camera's view, plus `range`.
    public bool IsVisible(float range)
    {
        if (Camera.Main is not { } camera)
            return false;
        var size = camera.Region.Size * 2 + new Vector2(range);
        return IsWithinBounds(new(camera.Region.Center - size / 2, size));
    }
}
