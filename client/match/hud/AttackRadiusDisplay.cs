// A tower's range ring. It fades in as a legend approaches, and its colour shows what the tower is targeting.
public class AttackRadiusDisplay : Component
{
    enum PulseStatus
    {
        /// <summary>
        /// Being first, this is the value that pulseStatus starts with, so the first pulse rises.
        /// </summary>
        Up,
        Down,
    }

    // The ring starts to fade in this many game units outside the range.
    const float rangeWarningBuffer = 2;

    // The warning pulse: opacity per second, and the lowest opacity.
    const float pulseSpeed = 0.1f,
        minPulse = 0.5f;

    // The opacity of a friendly tower's ring while enemies are inside it.
    const float OwnOpacity = 0.5f;

    // Degrees per second.
    const float speed = 2;

    static readonly Color calm = "#FFD35C",
        busy = "#4FE06A",
        dangerous = Palette.Foe;

    public required DisplayRadiusToEclipse radiusDisplay;

    // Rotates inside the ellipse.
    public required Sprite ourRenderer;
    /// <summary>
    /// Shown instead of the default picture while the tower targets a legend.
    /// </summary>
    public required Picture defaultSprite,
        underAttackRadius;

    /// <summary>
    /// Null until SetUp; up to then FixedStep returns at once and the ring keeps the clear colour
    /// from Create.
    /// </summary>
    Unit? ourUnit;
    float attackRange;
    Color enemyTowerRadiusColor = calm;
    bool hasChampionTarget;
    PulseStatus pulseStatus;

    public static SceneObject Create()
    {
        var ellipse = new DisplayRadiusToEclipse();
        var ring = EffectArt.Sprite("mark-range");
        var display = new AttackRadiusDisplay
        {
            radiusDisplay = ellipse,
            ourRenderer = ring,
            defaultSprite = ring.Picture!,
            underAttackRadius = EffectArt.PictureOf("mark-zone"),
        };
        ring.Color = Color.Clear;
        var range = new SceneObject("Range")
        {
            ellipse,
            display,
            new SceneObject("Ring") { ring },
        };
        range.LocalPosition = new(0, 0, EffectArt.Under);
        return range;
    }

    public void SetUp(Unit unit, float range)
    {
        ourUnit = unit;
        attackRange = range;
        // The ellipse gets the same range that the distance test uses, so the drawn edge is where
        // the opacity rules switch.
        radiusDisplay.SetNewSize(range);
    }

    /// <summary>
    /// No target gives the calm colour, a legend the dangerous one with the other picture, and any
    /// other unit the busy one. Only the colour and picture are chosen here; the opacity follows in
    /// FixedStep.
    /// </summary>
    public void SwapTargets(Unit? target)
    {
        hasChampionTarget = target is { isChampion: true };
        enemyTowerRadiusColor =
            hasChampionTarget ? dangerous
            : target == null ? calm
            : busy;
        ourRenderer.Picture = hasChampionTarget ? underAttackRadius : defaultSprite;
    }

    protected override void FixedStep()
    {
        if (ourUnit == null)
            return;
        // The user's own tower keeps one colour whatever it targets.
        var color = ourUnit.isOwnedByUser ? busy : enemyTowerRadiusColor;
        bool isHidden = UserInterface.instance?.isHidingTowerTargetIndicator == true;
        // Hiding sets the opacity to 0 and leaves the object active. Pulse reads its last value
        // from this same colour, so after hiding it climbs from 0.
        ourRenderer.Color = color with { A = isHidden ? 0 : OpacityFor(ourUnit) };
    }

    /// <summary>
    /// An own tower's ring is either off or at half opacity. An enemy's fades in over the buffer:
    /// with a range of 6 it is 0 at distance 8, 0.5 at 7 and 1 from 6 inwards. Once a legend is
    /// targeted, the pulse replaces that fade, but only within the buffer.
    /// </summary>
    float OpacityFor(Unit tower)
    {
        float near = DistanceToNearestFoe(tower);
        if (tower.isOwnedByUser)
            return near <= attackRange ? OwnOpacity : 0;
        if (near >= attackRange + rangeWarningBuffer)
            return 0;
        float nearness = (attackRange + rangeWarningBuffer - near) / rangeWarningBuffer;
        return hasChampionTarget ? Pulse(ourRenderer.Color.A) : MathF.Min(nearness, 1);
    }

    static float DistanceToNearestFoe(Unit tower)
    {
        // Without any foe the result stays infinite, which fails both range tests and so hides the
        // ring.
        float nearest = float.PositiveInfinity;
        foreach (var legend in Game.instance!.legends.Values)
            if (legend.Exists() && !legend.isDead && IsFoe(legend))
                nearest = MathF.Min(nearest, Unit.GroundDistance(tower.position, legend.serverGoalPosition));
        return nearest;

        // Foes are seen from the tower's side: for the user's tower, legends that the user does
        // not own; for others, the user's legends that show a portrait.
        bool IsFoe(Unit legend) => tower.isOwnedByUser ? !legend.isOwnedByUser : legend.isOwnedByUser && legend.shouldShowPortrait;
    }

    /// <summary>
    /// Moves the current opacity by one step and turns round at 1 and at minPulse, so each way
    /// takes 5 seconds. A ring that was fainter than minPulse is not lifted at once but rises from
    /// where it is.
    /// </summary>
    float Pulse(float opacity)
    {
        opacity += (pulseStatus == PulseStatus.Down ? -pulseSpeed : pulseSpeed) * Time.Step;
        if (opacity >= 1)
            pulseStatus = PulseStatus.Down;
        else if (opacity <= minPulse)
            pulseStatus = PulseStatus.Up;
        return Math.Clamp(opacity, 0, 1);
    }

    /// <summary>
    /// Turns only the child that holds the sprite; turning the ellipse's own object would tilt the
    /// ellipse.
    /// </summary>
    protected override void LateStep() => ourRenderer.Owner.LocalAngle += speed * Time.Step;
}
