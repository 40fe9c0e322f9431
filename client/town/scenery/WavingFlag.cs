// A waving flag: the picture is drawn in vertical strips, each displaced a little more than the one before.
sealed class WavingFlag(Picture cloth) : Drawable
{
    const int Strips = 12;

    public override Box Bounds => new(new Vector2(Owner.X, Owner.Y) + cloth.Box.Min / 100, cloth.Box.Size / 100);

    protected override void Draw(Painter painter)
    {
        if (cloth.At(painter.View.PixelsPerUnit / 100) is not { } raster)
            return;
        var size = new Vector2(raster.Box.Width / 100 / Strips, raster.Box.Height / 100);
        for (int i = 0; i < Strips; i++)
        {
            // The first strip has i = 0 and stays still, while the last moves by at most 0.03 * 11
            // / 12 = 0.0275. Each strip lags half a radian behind its neighbour, so the wave runs
            // along the cloth, and Owner.X puts flags at different places out of step.
            float shift = 0.03f * i / Strips * MathF.Sin(5 * Time.Now + Owner.X - i / 2f);
            var place = new Vector2(raster.Box.Left / 100 + i * size.X, raster.Box.Bottom / 100 + shift);
            var spots = raster.Spots;
            spots = new(spots.Left + spots.Width * i / Strips, spots.Bottom, spots.Width / Strips, spots.Height);
            painter.Quad(raster.Texture, Owner.Matrix, new(place, size), spots, uint.MaxValue);
        }
    }
}
