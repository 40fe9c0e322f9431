using CastType = Unit.Spell.CastType;
using Spell = Unit.Spell;

// The ground mark that shows a spell's aim: a zone, or a path that starts at the legend.
public class SpellIndicator : Component
{
    // Behind all units.
    const float Depth = 11;

    // Radius of the mark for a jump that has no area of effect.
    const float LandingRadius = 0.7f;

    public readonly DisplayRadiusToEclipse size = new();

    // Holds the pictures and turns to where the player aims.
    public readonly SceneObject rotationTransform = new("Turn");

    Spell spell = null!;
    Unit unit = null!;
    SpellJoyStick joystick = null!;
    Unit? currentTarget;

    // On the ground, as a share of the spell's range.
    public Vector2 CurrentPointLocation { get; private set; }

    bool IsZone => spell.castType is CastType.zone or CastType.targetedZone or CastType.directed;

    // `point` is where the spell goes if the player does not aim.
    public void SetupSpellIndicator(Spell spell, Unit unit, Vector2 point, SpellJoyStick joystick)
    {
        this.spell = spell;
        this.unit = unit;
        this.joystick = joystick;
        var way = point - unit.position;
        SetPointLocation(new Vector2(way.X, way.Y / Game.ELLIPSE_RATIO) / spell.range);
        Fit(spell);
        Step();
    }

    private protected virtual void Fit(Spell spell) =>
        size.SetNewSize(
            !IsZone ? spell.range
            : spell is { castType: CastType.directed, isZone: false } ? LandingRadius
            : spell.zoneRadius
        );

    // Zones can be placed anywhere within range; all other spells aim at full range.
    void SetPointLocation(Vector2 way)
    {
        if (spell.castType is CastType.zone or CastType.targetedZone)
            CurrentPointLocation = way.Length() > 1 ? way.Unit : way;
        else if (way.Unit != default)
            CurrentPointLocation = way.Unit;
    }

    public Vector2 GetTargetLocation() => unit.position + Game.AdjustForEclipseRatio(CurrentPointLocation * spell.range);

    public Unit? GetBestTarget() =>
        SpellTargets.FindBestTarget(spell, GetTargetLocation(), spell.zoneRadius) is { } target && spell.IsInRange(target) ? target : null;

    protected override void Step()
    {
        if (!unit.Exists())
        {
            DestroyIndicator();
            return;
        }
        var last = CurrentPointLocation;
        if (joystick.IsAiming)
            SetPointLocation(joystick.GetLocationInCircle());
        Owner.Position = new(IsZone ? GetTargetLocation() : unit.position, Depth);
        rotationTransform.LocalAngle = MathF.Atan2(CurrentPointLocation.Y, CurrentPointLocation.X) * 180 / MathF.PI;
        if (spell.castType == CastType.targetedZone)
            Mark(GetBestTarget());
        else if (spell.castType == CastType.directionalContinuous && CurrentPointLocation != last)
            Redirect(GetTargetLocation());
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

    public void ChangeColor(Color color)
    {
        var parts = rotationTransform.Children;
        for (int i = 0; i < parts.Count; i++)
            parts[i].Find<Sprite>()!.Color = color;
    }

    public void DestroyIndicator()
    {
        Mark(null);
        ObjectPoolable.RemoveAfter(this, 0);
    }
}
