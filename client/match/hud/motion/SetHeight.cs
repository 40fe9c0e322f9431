// Gives an element a height of its own, whatever its anchors say.
public sealed class SetHeight : Component
{
    public required float height;

    protected override void FirstStep() => Owner.Place!.Size += new Vector2(0, height - Owner.Size.Y);
}
