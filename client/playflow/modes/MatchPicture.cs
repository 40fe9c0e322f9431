// A picture that fills its place, whatever the shapes of both: what reaches beyond is cut off.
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

    // `kept` is the spot that is never cut off, from (0, 0) at the lower left to (1, 1); usually the middle.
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
