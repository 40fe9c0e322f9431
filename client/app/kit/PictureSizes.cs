static class PictureSizes
{
    /// <summary>Draws a picture ahead, for a place in the interface that is this wide.</summary>
    public static Task PrepareFor(this Picture picture, float width, int priority = 0) =>
        picture.Prepare(width / picture.Size.X * Interface.Scale, priority);
}
