/// <summary>Lets a small button be hit beside its picture, too.</summary>
sealed class ButtonHitAreaExpander : Component
{
    /// <summary>How far the area reaches beyond each edge, as a share of the button's size.</summary>
    public float padding = 0.2f;

    protected override void Created()
    {
        var place = Place.Fill();
        place.AnchorMin = new(-padding);
        place.AnchorMax = new(1 + padding);
        Owner.Add(new SceneObject("Reach", place) { new TouchArea() });
    }
}
