// Keeps an effect on a unit, as long as that lives.
public sealed class FollowUnit : Component
{
    public Unit? unit;
    public Vector3 offset;

    // Follows this part of the unit in place of the unit.
    public string attachToChildObject = "";

    // When the unit is gone the effect stays where it is, and ends in its own time.
    public bool staysBehind;

    // From now on, in this frame already.
    public void Follow(Unit unit)
    {
        this.unit = unit;
        Step();
    }

    protected override void Step()
    {
        if (unit == null)
            return;
        if (unit.Exists() && !unit.isDead && PartOf(unit) is { } followed)
            Owner.Position = followed.Position + offset;
        else if (staysBehind)
            unit = null;
        else
            ObjectPoolable.RemoveAfter(this, 0);
    }

    SceneObject? PartOf(Unit unit)
    {
        var part = attachToChildObject.Length < 2 ? unit.Owner : unit.Owner.FindChild(attachToChildObject);
        if (part == null)
            Log.Debug("Couldn't find child object, deleting");
        return part;
    }

    protected override void Deactivated() => unit = null; // the next to use this copy brings its own
}
