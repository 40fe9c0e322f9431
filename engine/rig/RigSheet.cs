using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

// All parts of a figure, in one skin and size, on one texture.
sealed class RigSheet
{
    // Where a part and its contour lie among the pixels; `Left` and `Top` count from the corner of the drawing.
    public record struct Cut(int Left, int Top, int Width, int Height, int X, int Y, int ContourX, int ContourY);

    // A part in drawing units, y down, with its texture coordinates.
    public readonly record struct Image(Vector2 Corner, Vector2 Size, Box Spots, Box Contour);

    RigSheet(RigModel model, Raster raster, float density, ReadOnlySpan<Cut> cuts, Vector2 pixels)
    {
        Raster = raster;
        Density = density;
        var corner = new Vector2(model.Box.Left, -model.Box.Top) * RigModel.UnitsPerUnit;
        var scale = raster.Spots.Size / pixels;
        Images = new Image[cuts.Length];
        for (int i = 0; i < cuts.Length; i++)
        {
            var cut = cuts[i];
            if (cut.Width == 0)
                continue;
            var size = new Vector2(cut.Width, cut.Height);
            Images[i] = new(
                corner + new Vector2(cut.Left, cut.Top) / density,
                size / density,
                new(raster.Spots.Min + new Vector2(cut.X, cut.Y) * scale, size * scale),
                new(raster.Spots.Min + new Vector2(cut.ContourX, cut.ContourY) * scale, size * scale)
            );
        }
    }

    public Raster Raster { get; }

    // Pixels for each drawing unit.
    public float Density { get; }

    // By the parts' numbers; the last is the shadow on the ground.
    public Image[] Images { get; }

    // Uploads the output of `RigSheetPacker`. Main thread only.
    public static RigSheet Take(RigModel model, Pixels pixels, float density)
    {
        int rows = RowsForCuts(model, pixels.Width),
            height = pixels.Height - rows,
            end = pixels.Width * height * 4;
        var raster = AtlasFor(model).Add(pixels.Width, height, pixels.Data[..end]);
        var cuts = MemoryMarshal.Cast<byte, Cut>(pixels.Data[end..])[..(model.Parts.Length + 1)];
        return new(model, raster, density, cuts, new(pixels.Width, height));
    }

    // The table of cuts is stored in extra pixel rows below the picture, so that it is cached with it.
    public static int RowsForCuts(RigModel model, int width) => (model.Parts.Length + 1) * Unsafe.SizeOf<Cut>() / (width * 4) + 1;

    // For figures without a drawing, and for hosts without a window.
    public static RigSheet Placeholder(RigModel model, float density)
    {
        using var pixels = Engine.Placeholder.For(new(Vector2.Zero, model.Box.Size * RigModel.UnitsPerUnit), density);
        var cuts = new Cut[model.Parts.Length + 1];
        Array.Fill(cuts, new(0, 0, pixels.Width, pixels.Height, 0, 0, 0, 0));
        return new(model, AtlasFor(model).Add(pixels.Width, pixels.Height, pixels.Data), density, cuts, new(pixels.Width, pixels.Height));
    }

    // Figures that are seen together share textures.
    static Atlas AtlasFor(RigModel model) => Atlas.Of(Path.GetFileName(Path.GetDirectoryName(model.Path)) ?? "");
}
