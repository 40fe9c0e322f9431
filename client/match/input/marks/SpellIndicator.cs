using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// The ground mark that shows a spell's aim: a zone, or a path that starts at the legend.
public class SpellIndicator : Component
{
    // Behind all units.
    const float Depth = 11;

    // Radius of the mark for a jump that has no area of effect.
    const float LandingRadius = 0.7f;

    // Radius in which a spell looks for the unit that it is aimed at.
    const float TargetRadius = 1.25f;

    public readonly DisplayRadiusToEclipse size = new();

    // Holds the pictures and turns to where the player aims.
    public readonly SceneObject rotationTransform = new("Turn");

    protected Color currentColor { get; private set; } = Color.White;

    Spell spell = null!;
    Unit unit = null!;
    SpellJoyStick joystick = null!;
    Unit? currentTarget;
    float zoneRadius;

    // In degrees.
    float aimAngle,
        previousAimAngle;

    // The aim on the ground, as a share of the spell's range.
    Vector2 pointLocation;

    public Vector2 CurrentPointLocation => pointLocation;

    // Spells that go to a place are marked there, all others at the legend.
    bool IsZone => spell.castType is CastType.zone or CastType.targetedZone or CastType.directed;

    // `point` is where the spell goes if the player does not aim.
    public void SetupSpellIndicator(Spell spell, Unit unit, Vector2 point, SpellJoyStick joystick)
    {
        this.spell = spell;
        this.unit = unit;
        this.joystick = joystick;
        zoneRadius = spell switch
        {
            { castType: CastType.targetedZone } => TargetRadius,
            { castType: CastType.directed, isZone: false } => LandingRadius,
            _ => spell.zoneRadius,
        };
        var way = point - unit.position;
        Aim(new Vector2(way.X, way.Y / Game.ELLIPSE_RATIO) / spell.range);
        previousAimAngle = aimAngle;
        Fit(IsZone ? zoneRadius : spell.range);
        Step();
    }

    // Only a cone has an angle.
    public virtual void SetupSpellIndicator(Spell spell, Unit unit, Vector2 point, SpellJoyStick joystick, float coneAngle) =>
        SetupSpellIndicator(spell, unit, point, joystick);

    private protected virtual void Fit(float radius) => size.SetNewSize(radius);

    // Zones can be placed anywhere within range; all other spells aim at full range.
    void Aim(Vector2 way)
    {
        if (spell.castType is CastType.zone or CastType.targetedZone)
            SetPointLocation(way);
        else if (way.Unit != default)
            SetAimAngle(way.Unit);
    }

    void SetPointLocation(Vector2 way) => pointLocation = way.Length() > 1 ? way.Unit : way;

    void SetAimAngle(Vector2 direction)
    {
        pointLocation = direction;
        aimAngle = MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI;
    }

    public Vector2 GetTargetLocation() => unit.position + Game.AdjustForEclipseRatio(pointLocation * spell.range);

    public Unit? GetBestTarget() =>
        SpellTargets.FindBestTarget(spell, GetTargetLocation(), zoneRadius) is { } target && spell.IsInRange(target) ? target : null;

    protected override void Step()
    {
        if (!unit.Exists())
        {
            DestroyIndicator();
            return;
        }
        if (joystick.IsAiming)
            Aim(joystick.GetLocationInCircle());
        Owner.Position = new(IsZone ? GetTargetLocation() : unit.position, Depth);
        rotationTransform.LocalAngle = aimAngle;
        if (spell.castType == CastType.targetedZone)
            Mark(GetBestTarget());
        else if (spell.castType == CastType.directionalContinuous && aimAngle != previousAimAngle)
            Redirect(GetTargetLocation());
        previousAimAngle = aimAngle;
    }

    // Re-aims a continuous spell that is already being cast.
    void Redirect(Vector2 place)
    {
        unit.ControlCommandCastContinuousPosition(spell, place);
        unit.UpdateDirectionFacing(unit.position.X < place.X ? 1 : -1, force: true);
    }

    void Mark(Unit? target)
    {
        if (target == currentTarget)
            return;
        if (currentTarget.Exists())
            currentTarget.IsBeingTargeted(false, false);
        currentTarget = target;
        target?.IsBeingTargeted(true, byAlly: target.isOwnedByUser);
    }

    public virtual void ChangeColor(Color color)
    {
        if (color == currentColor)
            return;
        currentColor = color;
        foreach (var part in rotationTransform.Children)
            part.Find<Sprite>()?.Color = color;
    }

    public void ResetIndicator()
    {
        Owner.LocalScale = Vector3.One;
        Owner.Position = default;
        Owner.LocalAngle = 0;
    }

    public void DestroyIndicator()
    {
        Mark(null);
        ObjectPoolable.RemoveAfter(this, 0);
    }
}
