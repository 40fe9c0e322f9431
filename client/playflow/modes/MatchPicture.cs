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

    // `kept` is the point that is never cropped, from (0, 0) at the lower left to (1, 1); the centre by default.
    public static SceneObject Create(Place place, Picture picture, Vector2? kept = null)
    {
        var anchor = kept ?? new(0.5f);
        var view = new SceneObject(
            "View",
            new()
            {
                AnchorMin = anchor,
                AnchorMax = anchor,
                Pivot = anchor,
            }
        )
        {
            new Image(picture) { IsTouchable = false },
        };
        var frame = Kit.Piece("portrait");
        frame.IsTouchable = false;
        return new("Picture", place)
        {
            new SceneObject("Inside", Place.Fill(5, 5, 5, 5))
            {
                new Clip(),
                new MatchPicture { image = view.Image },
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
