// Keeps an element as wide on the screen as another, whatever the scale of this one.
public sealed class MatchWidthRegardlessOfScale : Component
{
    public required SceneObject transformWidthToMatch;
    public required SceneObject transformToAlter;

    protected override void Step()
    {
        var place = transformToAlter.Place!;
        float missing = transformWidthToMatch.Size.X / Owner.LocalScale.X - transformToAlter.Size.X;
        place.Size = place.Size with { X = place.Size.X + missing };
    }
}
