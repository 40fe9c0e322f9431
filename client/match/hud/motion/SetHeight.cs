// Sets an element's height regardless of its anchors.
public sealed class SetHeight : Component
{
    public required float height;

    protected override void FirstStep() => Owner.Place!.Size += new Vector2(0, height - Owner.Size.Y);
}
