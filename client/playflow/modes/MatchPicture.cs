// A picture that covers its place, cropped if the aspect ratios differ.
sealed class MatchPicture : Component
{
    public required Image image;

    Vector2 filled;

    public Picture Picture
    {
        set
        {
            image.Picture = value;
            filled = default;
        }
    }

    // The point that is never cropped, from (0, 0) at the lower left to (1, 1).
    public Vector2 Kept
    {
        set
        {
            var place = image.Owner.Place!;
            place.AnchorMin = place.AnchorMax = place.Pivot = value;
        }
    }

    // By default the centre is kept.
    public static SceneObject Create(Place place, Picture picture, Vector2? kept = null)
    {
        var view = new SceneObject("View", new()) { new Image(picture) { IsTouchable = false } };
        var frame = Kit.Piece("portrait");
        frame.IsTouchable = false;
        return new("Picture", place)
        {
            new SceneObject("Inside", Place.Fill(5, 5, 5, 5))
            {
                new Clip(),
                new MatchPicture { image = view.Image, Kept = kept ?? new(0.5f) },
                view,
            },
            new SceneObject("Frame", Place.Fill()) { frame },
        };
    }

    protected override void Activated() => Fill();

    protected override void LateStep() => Fill();

    void Fill()
    {
        if (filled == Owner.Size)
            return;
        filled = Owner.Size;
        var size = image.Picture!.Size;
        image.Owner.Place!.Size = size * MathF.Max(filled.X / size.X, filled.Y / size.Y);
    }
}
