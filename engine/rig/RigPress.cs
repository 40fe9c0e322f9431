/*
 * Cuts every part that the skin shows out of the model's SVG, rasterises it at the given density
 * and builds a contour by stamping its silhouette in a circle. The shadow joins as one more piece,
 * and Pack then arranges all images on a sheet whose last rows hold the table of where each lies.
 * Pieces collect in a shared list that Run neither clears nor refills, so an instance serves for
 * one run.
 */
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Engine;

/// Draws the parts of a figure in one skin and size, each with its contour, and packs them on one picture.
sealed partial class RigPress(RigModel model, RigFile.SkinData skin, float density)
{
    /// <summary>
    /// Area is in pixels of the scaled drawing and may reach beyond its edges, since it includes
    /// the contour's margin. Image and contour both have its size.
    /// </summary>
    sealed record Piece(int Number, SKRectI Area, SKImage Image, SKImage? Contour);

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly List<Piece> pieces = [];

    public Pixels Run()
    {
        var root = XDocument.Parse(Recolour(File.ReadAllText(model.Drawing!.Path))).Root!;
        // Only groups directly under the root count, and two with the same id throw.
        var groups = root.Elements().Where(e => e.Attribute("id") != null).ToDictionary(e => e.Attribute("id")!.Value);
        // Each part is drawn as a document of its own, so it needs the shared definitions, such as
        // gradients, that it may refer to.
        var defs = root.Elements().Where(e => e.Name.LocalName == "defs");
        for (int i = 0; i < model.Parts.Length; i++)
        {
            string name = skin.Parts.GetValueOrDefault(model.Parts[i], model.Parts[i]);
            if (name == "")
                continue;
            if (groups.TryGetValue(name, out var group))
                Cut(i, new XElement(root.Name, root.Attributes(), defs, group));
            else
                Log.Error($"{model.Path}/model.svg: no part \"{name}\"");
        }
        DrawShadow();
        var pixels = Pack();
        foreach (var piece in pieces)
        {
            // Only now, because Pack still draws from these images.
            piece.Image.Dispose();
            piece.Contour?.Dispose();
        }
        return pixels;
    }

    string Recolour(string svg)
    {
        var palette = new Dictionary<string, string>(skin.Palette, StringComparer.OrdinalIgnoreCase);
        return palette.Count == 0 ? svg : Colour().Replace(svg, c => palette.GetValueOrDefault(c.Value, c.Value));
    }

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Colour();

    /// Rasterises a part alone and keeps what is drawn of it, with room for the contour.
    void Cut(int number, XElement alone)
    {
        using var drawing = new SKSvg();
        var picture = drawing.FromSvg(alone.ToString(SaveOptions.DisableFormatting));
        // The model's box in pixels, as it covers the whole drawing.
        var size = model.Box.Size * RigModel.UnitsPerUnit * density;
        using var whole = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(whole))
        {
            canvas.Scale(density);
            canvas.DrawPicture(picture);
        }
        var area = UsedArea(whole);
        if (area.IsEmpty)
            return;
        float reach = model.Outline * density;
        // Rounding up and adding two leaves spare pixels around the widest stamp. An outline of 5
        // at density 0.5 reaches 2.5 pixels and gets a margin of 5.
        int margin = (int)MathF.Ceiling(reach) + 2;
        area.Inflate(margin, margin);
        using var image = SKImage.FromBitmap(whole);
        using var silhouette = Draw(area, SKColorType.Alpha8, c => c.DrawImage(image, 0, 0, smooth));
        var contour = Draw(
            area,
            SKColorType.Alpha8,
            c =>
            {
                for (int i = 0; i < 24; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / 12);
                    // The silhouette already starts at the area's corner, so that corner is added
                    // back here to undo the shift in Draw.
                    c.DrawImage(silhouette, area.Left + cos * reach, area.Top + sin * reach, smooth);
                }
            }
        );
        pieces.Add(new(number, area, Draw(area, SKColorType.Rgba8888, c => c.DrawImage(image, 0, 0, smooth)), contour));
    }

    static SKImage Draw(SKRectI area, SKColorType kind, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, kind, SKAlphaType.Premul));
        // Lets callers draw in the coordinates of the whole drawing although the surface covers
        // only the area.
        surface.Canvas.Translate(-area.Left, -area.Top);
        draw(surface.Canvas);
        // The snapshot outlives the surface; whoever receives it has to dispose of it.
        return surface.Snapshot();
    }

    static SKRectI UsedArea(SKBitmap bitmap)
    {
        // One number per pixel, which is 0 only if all four channels are.
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int left = bitmap.Width,
            right = 0,
            top = -1,
            bottom = 0;
        for (int y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            left = Math.Min(left, first);
            // Right and bottom are exclusive: a single pixel at (3, 7) gives left 3, right 4, top
            // 7 and bottom 8.
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
            top = top < 0 ? y : top;
            bottom = y + 1;
        }
        // The top is still -1 if no row had a pixel, and Cut then drops the part.
        return top < 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }

    void DrawShadow()
    {
        // An ellipse centred on the figure's foot, raised by two drawing units. The foot is the
        // box's origin, so it lies -Left and Top away from the drawing's upper left corner.
        float across = model.Shadow * density,
            up = 0.4f * across,
            x = -model.Box.Left * RigModel.UnitsPerUnit * density,
            y = (model.Box.Top * RigModel.UnitsPerUnit - 2) * density;
        var area = SKRectI.Ceiling(new(x - across, y - up, x + across, y + up), outwards: true);
        area.Inflate(1, 1);
        using var smoothEdge = new SKPaint { IsAntialias = true };
        // Its number follows the last part's, which is why the table of cuts has one entry more
        // than there are parts. It has no contour.
        pieces.Add(new(model.Parts.Length, area, Draw(area, SKColorType.Alpha8, c => c.DrawOval(x, y, across, up, smoothEdge)), null));
    }

    /// High pieces first, row under row.
    Pixels Pack()
    {
        const int gap = 1;
        var all = pieces
            .SelectMany(p => new[] { (Piece: p, Image: p.Image, IsContour: false), (Piece: p, Image: p.Contour!, IsContour: true) })
            .Where(p => p.Image != null)
            .OrderByDescending(p => p.Image.Height)
            .ToArray();
        // Aims at a square with a tenth to spare: images of 10,000 pixels in total, gaps included,
        // give a width of 104.
        int width = (int)Math.Sqrt(1.1 * all.Sum(p => (p.Image.Width + gap) * (p.Image.Height + gap))),
            x = 0,
            y = 0,
            below = 0;
        // The widest image must fit in a row. The list is never empty here, thanks to the shadow.
        width = Math.Max(width, all.Max(p => p.Image.Width));
        var places = new List<(SKImage Image, int X, int Y)>();
        var cuts = new RigSheet.Cut[model.Parts.Length + 1];
        foreach (var (piece, image, isContour) in all)
        {
            // The row is full, so the next one starts below the tallest image so far.
            if (x + image.Width > width)
                (x, y) = (0, below);
            below = Math.Max(below, y + image.Height + gap);
            places.Add((image, x, y));
            ref var cut = ref cuts[piece.Number];
            // A piece comes by once for its image and once for its contour, and each time the
            // other's place is kept. Parts that were skipped leave their entry at zero.
            cut = isContour
                ? cut with { ContourX = x, ContourY = y }
                : new(piece.Area.Left, piece.Area.Top, image.Width, image.Height, x, y, cut.ContourX, cut.ContourY);
            x += image.Width + gap;
        }
        int height = below + RigSheet.RowsForCuts(model, width);
        using var sheet = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        using (var white = new SKPaint { Color = SKColors.White }) // fills what is only a silhouette
            foreach (var (image, left, top) in places)
                canvas.DrawImage(image, left, top, smooth, white);
        var data = sheet.GetPixelSpan().ToArray();
        // The table goes in as raw memory at the first row under the images, four bytes to a
        // pixel. The order and size of the fields in RigSheet.Cut are thus part of the sheet's
        // layout, and RowsForCuts must reserve enough rows or the copy throws.
        MemoryMarshal.AsBytes(cuts.AsSpan()).CopyTo(data.AsSpan(width * below * 4));
        return new(width, height, data);
    }
}
