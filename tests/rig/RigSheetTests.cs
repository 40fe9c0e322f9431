/*
 * Checks that a packed sheet holds each part of a figure, along with a larger contour that covers
 * it.
 */
namespace Tests;

public class RigSheetTests : CoreTest
{
    [Fact]
    public void Every_part_lies_on_the_sheet_with_its_contour_round_it()
    {
        var model = RigModels.Get("art/characters/chick");
        var pixels = new RigSheetPacker(model, model.Skins[0].Data, density: 0.5f).Run();
        var sheet = RigSheet.Take(model, pixels, 0.5f);
        // The rows for cuts lie outside the area that Raster.Spots spans, so they are taken off
        // before boxes are scaled to pixels.
        var size = new Vector2(pixels.Width, pixels.Height - RigSheet.RowsForCuts(model, pixels.Width));
        for (int i = 0; i < model.Parts.Length; i++)
        {
            var part = Covered(sheet.Images[i].Spots);
            var contour = Covered(sheet.Images[i].Contour);
            Assert.NotEmpty(part);
            // The first argument is the larger set: each pixel of the part must be in the contour
            // too.
            Assert.Subset(contour, part);
            Assert.True(contour.Count > part.Count);
        }

        // the opaque pixels, relative to the area's corner
        HashSet<Vector2> Covered(Box spots)
        {
            var corner = (spots.Min - sheet.Raster.Spots.Min) / sheet.Raster.Spots.Size * size;
            var area = spots.Size / sheet.Raster.Spots.Size * size;
            var covered = new HashSet<Vector2>();
            // A pixel takes four bytes, and the fourth, its opacity, must be above 128.
            for (int y = 0; y < MathF.Round(area.Y); y++)
            for (int x = 0; x < MathF.Round(area.X); x++)
                if (pixels.Data[((int)MathF.Round(corner.Y + y) * pixels.Width + (int)MathF.Round(corner.X + x)) * 4 + 3] > 128)
                    covered.Add(new(x, y));
            return covered;
        }
    }
}
