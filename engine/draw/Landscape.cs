/*
 * Draws placed pictures onto one canvas, for the whole area or a rectangle of it. Rasterise wraps
 * a rectangle in a Part and asks ArtCache for its pixels. Part.Draw then leads back to the private
 * Draw, which skips pieces outside the rectangle.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Many drawings laid out over an area: the ground in the world, or a map of it. Its units are game units.</summary>
public sealed class Landscape(IReadOnlyList<GroundPiece> pieces, Box area) : IDrawing
{
    // Drawing units for each game unit.
    const float UnitsPerUnit = 100;

    readonly Lazy<string> stamp = new(() =>
        ArtCache.Digest($"{area}|" + string.Join(';', pieces.Select(p => $"{p.Picture.Stamp},{p.Place},{p.Scale},{p.IsMirrored}")))
    );

    public Box Box => area;

    public string Stamp => stamp.Value;

    public Picture AsPicture() => new("landscape", this, Atlas.Alone);

    public void Draw(SKCanvas canvas) => Draw(canvas, area);

    internal Pixels Rasterise(Box part, float density) => Host.Current.HasWindow ? ArtCache.Get(new Part(this, part), density) : new(1, 1);

    void Draw(SKCanvas canvas, Box part)
    {
        canvas.Translate(-part.Left, part.Top);
        foreach (var piece in pieces)
        {
            if (!piece.Area(UnitsPerUnit).Overlaps(part))
                continue;
            // Picture.Draw moves and clips the canvas, so without Save and Restore each piece
            // would disturb the next.
            canvas.Save();
            canvas.Translate(piece.Place.X, -piece.Place.Y);
            float scale = piece.Scale / UnitsPerUnit;
            canvas.Scale(piece.IsMirrored ? -scale : scale, scale);
            piece.Picture.Draw(canvas);
            canvas.Restore();
        }
    }

    sealed record Part(Landscape Whole, Box Box) : IDrawing
    {
        /// <summary>
        /// With the box in it, regions of one landscape get different stamps.
        /// </summary>
        public string Stamp => $"{Whole.Stamp}|{Box}";

        public void Draw(SKCanvas canvas) => Whole.Draw(canvas, Box);
    }
}
