// Keeps an effect on a unit while the unit is alive.
public sealed class FollowUnit : Component
{
    public Unit? unit;
    public Vector3 offset;

    // The name of a child of the unit to follow instead of the unit itself.
    public string attachToChildObject = "";

    // When the unit dies, the effect stays where it is instead of being removed. It also doesn't show the way of an invisible unit.
    public bool staysBehind;

    // Takes effect in the current frame.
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
        {
            Owner.Position = followed.Position + offset;
            if (staysBehind && unit.Hidden)
                unit = null;
        }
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

    protected override void Deactivated() => unit = null; // a pooled copy must not keep its last unit
}
