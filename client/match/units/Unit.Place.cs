// Where a unit is shown: its place on the ground, its height over it, the way it looks.
public partial class Unit
{
    // A way that leads nearly straight up or down the screen turns nobody, and nobody turns again so soon: a figure must not flicker.
    const float LeastTurn = 0.2f,
        BetweenTurns = 0.25f;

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

    // By which it is drawn further back than it stands.
    float extraDepth;

    // There at once.
    public void SetPlace(Vector2 newPosition)
    {
        (position, previousClientPosition, serverGoalPosition) = (newPosition, newPosition, newPosition);
        distanceLeftToWalk = 0;
        UpdateSortingOrder();
    }

    // From there it walks to its next goal.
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

    // Lifts it off its feet for about so many seconds.
    public void KnockUp(float timeInAir) => (z, dz) = (0, Math.Clamp(timeInAir, 0.1f, 1) * Game.GRAVITY * -0.5f);

    // Who dies in the air comes down too.
    void Fly()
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
        if (DirectionFacing == 0 || MathF.Abs(way.X) > LeastTurn && Time.Now - lastTurn > BetweenTurns)
            UpdateDirectionFacing(way.X >= 0 ? 1 : -1, force: false);
    }

    public virtual void UpdateDirectionFacing(int newDirection, bool force)
    {
        if (newDirection == 0 || newDirection == DirectionFacing || isDead || !force && IsInSpellAnimation())
            return;
        (DirectionFacing, lastTurn) = (newDirection, Time.Now);
        Owner.LocalScale = new Vector3(newDirection, 1, 1) * scale;
        healthBar?.FixOrientation();
    }

    // Draws it where it is, and behind all that stands nearer.
    protected void UpdateSortingOrder() => Owner.Position = new(position.X, position.Y + z, GetDepth() + extraDepth);

    protected virtual float GetDepth() => position.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR;

    public bool IsWithinBounds(Box bounds) => bounds.Contains(position);

    // Stands in the camera's neighbourhood, twice as wide as its view and `range` more.
    public bool IsVisible(float range)
    {
        if (Camera.Main is not { } camera)
            return false;
        var size = camera.Region.Size * 2 + new Vector2(range);
        return IsWithinBounds(new(camera.Region.Center - size / 2, size));
    }
}
