// Fills the height between another element and a margin below the screen's upper edge.
public sealed class AdjustHeightOffsetFromScreenHeight : Component
{
    // In pixels.
    public float heightFromTopOfScreen;
    public required SceneObject rectToPlaceAbove;

    protected override void Step()
    {
        float top = rectToPlaceAbove.ToWorld(new(0, rectToPlaceAbove.Rect.Top, 0)).Y;
        float height = (Host.Current.ScreenSize.Y - top - heightFromTopOfScreen) / Interface.Scale;
        Owner.Place!.Size = Owner.Place.Size with { Y = height };
    }
}
