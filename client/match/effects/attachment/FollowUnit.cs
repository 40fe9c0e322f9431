/// Keeps an effect on a unit, as long as that lives.
public sealed class FollowUnit : Component
{
    public Unit? unit;
    public Vector3 offset;

    /// Follows this part of the unit in place of the unit.
    public string attachToChildObject = "";

    /// Ends where the unit is no more, in its own time.
    public bool staysBehind;

    /// From now on, in this frame already.
    public void Follow(Unit unit)
    {
        this.unit = unit;
        Step();
    }

    protected override void Step()
    {
        if (unit == null)
            return;
        var followed = !unit.Exists() || unit.isDead ? null : attachToChildObject == "" ? unit.Owner : unit.Owner.FindChild(attachToChildObject);
        if (followed != null)
            Owner.Position = followed.Position + offset;
        else if (staysBehind)
            unit = null;
        else
            ObjectPoolable.RemoveAfter(this, 0);
    }

    protected override void Deactivated() => unit = null; // the next to use this copy brings its own
}
