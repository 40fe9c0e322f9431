/*
 * Draws the parts of a figure into pixel blocks and joins them in one image that carries its own
 * table of positions. Run has Draw render each part on one shared scratch bitmap, which must be
 * clear again after each call, while DrawShadow uses a bitmap of its own. Both collect into
 * `pieces`, which Pack sorts, places and copies. RigSheet.Take finds the table below the picture
 * through the same RowsForCuts, so the two layouts must change together.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

// Rasterises the parts of a figure in one skin and size, each with its contour, and packs them into one sheet.
sealed class RigSheetPacker(RigModel model, RigFile.SkinData skin, float density)
{
    // The pixels of a part within an area of the drawing.
    readonly record struct Piece(int Part, bool IsContour, SKRectI Area, uint[] Pixels);

    /// <summary>
    /// The number after the last part stands for the shadow. A part without pixels has no piece,
    /// and its cut keeps width 0, which RigSheet skips.
    /// </summary>
    readonly List<Piece> pieces = [];

    public Pixels Run()
    {
        var art = new RigArt(model, skin);
        var size = model.Box.Size * RigModel.UnitsPerUnit * density;
        using var scratch = Pixels.Bitmap((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y));
        for (int i = 0; i < model.Parts.Length; i++)
            using (var part = art.Draw(i))
                if (part != null)
                    Draw(i, part, scratch);
        DrawShadow();
        return Pack();
    }

    // Rasterises a part on a scratch bitmap the size of the whole figure, crops it with room for the contour, and clears the bitmap.
    void Draw(int part, SKPicture picture, SKBitmap scratch)
    {
        using (var canvas = new SKCanvas(scratch))
        {
            canvas.Scale(density);
            canvas.DrawPicture(picture);
        }
        var pixels = MemoryMarshal.Cast<byte, uint>(scratch.GetPixelSpan());
        var area = UsedArea(pixels, scratch.Width);
        if (area.IsEmpty)
            return;
        float reach = model.Outline * density;
        // Silhouette spreads up to reach + 1 pixels and needs a wider clear margin: an outline of
        // 3 at density 1.5 reaches 4.5 pixels and gets a margin of 7.
        int margin = (int)MathF.Ceiling(reach) + 2;
        var cropped = new uint[(area.Width + 2 * margin) * (area.Height + 2 * margin)];
        for (int y = 0; y < area.Height; y++)
        {
            var row = pixels.Slice((area.Top + y) * scratch.Width + area.Left, area.Width);
            row.CopyTo(cropped.AsSpan((y + margin) * (area.Width + 2 * margin) + margin));
            // Enough to clear the bitmap for the next part, since the area spans all pixels in
            // use.
            row.Clear();
        }
        area.Inflate(margin, margin);
        pieces.Add(new(part, false, area, cropped));
        // An animation can switch another part into a slot, so one slot with a contour is enough
        // to make contours for all parts.
        if (model.Slots.Any(slot => slot.HasContour))
            pieces.Add(new(part, true, area, Silhouette.Of(cropped, area.Width, reach)));
    }

    static SKRectI UsedArea(ReadOnlySpan<uint> pixels, int width)
    {
        var area = SKRectI.Empty;
        for (int y = 0; y < pixels.Length / width; y++)
        {
            var row = pixels.Slice(y * width, width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            var used = new SKRectI(first, y, row.LastIndexOfAnyExcept(0u) + 1, y + 1);
            // The first used row replaces the empty rectangle, whose corner at (0, 0) would
            // otherwise stretch the union.
            area = area.IsEmpty ? used : SKRectI.Union(area, used);
        }
        return area;
    }

    void DrawShadow()
    {
        if (model.Shadow == 0)
            return;
        // The centre lies 2 drawing units above the figure's origin. A shadow of 20 at density 2
        // gets radii of 40 and 16 pixels.
        float across = model.Shadow * density,
            up = 0.4f * across,
            x = -model.Box.Left * RigModel.UnitsPerUnit * density,
            y = (model.Box.Top * RigModel.UnitsPerUnit - 2) * density;
        var area = SKRectI.Ceiling(new(x - across, y - up, x + across, y + up), outwards: true);
        area.Inflate(1, 1);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var bitmap = Pixels.Bitmap(area.Width, area.Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawOval(x - area.Left, y - area.Top, across, up, white);
        pieces.Add(new(model.Parts.Length, false, area, MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ToArray()));
    }

    // Packs in rows, tallest pieces first.
    Pixels Pack()
    {
        const int gap = 1;
        pieces.Sort((a, b) => b.Area.Height - a.Area.Height);
        // Aims at a square with a tenth to spare: pieces of 10000 pixels with their gaps give a
        // width of 104.
        int width = (int)Math.Sqrt(1.1 * pieces.Sum(p => (p.Area.Width + gap) * (p.Area.Height + gap))),
            x = 0,
            y = 0,
            bottom = 0;
        width = Math.Max(width, pieces.Max(p => p.Area.Width));
        var cuts = new RigSheet.Cut[model.Parts.Length + 1];
        var places = new List<(int X, int Y)>();
        foreach (var (part, isContour, area, _) in pieces)
        {
            if (x + area.Width > width)
                (x, y) = (0, bottom);
            bottom = Math.Max(bottom, y + area.Height + gap);
            places.Add((x, y));
            // A part and its contour have equal heights, so either may come first after sorting;
            // each branch keeps what the other wrote.
            ref var cut = ref cuts[part];
            cut = isContour
                ? cut with
                {
                    ContourX = x,
                    ContourY = y,
                }
                : new(area.Left, area.Top, area.Width, area.Height, x, y, cut.ContourX, cut.ContourY);
            x += area.Width + gap;
        }
        int height = bottom + RigSheet.RowsForCuts(model, width);
        var sheet = new Pixels(width, height);
        var pixels = MemoryMarshal.Cast<byte, uint>(sheet.Data);
        // `places` follows the sorted order of `pieces`, so the two can be paired by position.
        foreach (var (piece, (left, top)) in pieces.Zip(places))
            for (int row = 0; row < piece.Area.Height; row++)
                piece.Pixels.AsSpan(row * piece.Area.Width, piece.Area.Width).CopyTo(pixels[((top + row) * width + left)..]);
        MemoryMarshal.AsBytes(cuts.AsSpan()).CopyTo(sheet.Data[(width * bottom * 4)..]);
        return sheet;
    }
}
