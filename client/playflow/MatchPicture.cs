/// A picture that fills its place: what is too wide is cut off at the sides.
sealed class MatchPicture : Component
{
    public required Image image;
    public required float height;

    public Picture Picture
    {
        set
        {
            image.Picture = value;
            image.Owner.Place!.Size = value.Size * (height / value.Size.Y);
        }
    }

    public static SceneObject Create(Place place, Picture picture)
    {
        var view = new SceneObject("View", Place.Center(0, 0)) { new Image { IsTouchable = false } };
        return new("Picture", place)
        {
            new Clip(),
            view,
            new MatchPicture
            {
                image = view.Image,
                height = place.Size.Y,
                Picture = picture,
            },
        };
    }
}
