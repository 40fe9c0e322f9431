/*
 * Renders one figure to a PNG sheet for checking by eye. Save finds the figure's folder, reads its
 * rig and picks the skin, then sizes the sheet and lets DrawSkins fill row 0 and DrawAnimations
 * the rows below. Both place figures through Middle and Place, so the grid is set in one spot.
 */
using Engine;
using SkiaSharp;

// A figure on one sheet, posed by the engine: every skin standing, then a row for every animation.
static class FigurePreview
{
    const int Moments = 8,
        LabelWidth = 130,
        FigureHeight = 130,
        Cell = 195, // leaves room for a leap and a fall
        Reach = 240;

    // In drawing units, for a figure without the point "top".
    const float UsualHeight = 300;

    static readonly string[] folders = ["characters/", "stage/"];

    public static bool Save(string name, string? skin)
    {
        // The folders are tried in order, so a name found in both is taken from characters.
        // Without a rig.json in either the result is null and nothing is written.
        if (folders.Select(f => Folders.Art + f + name).FirstOrDefault(f => File.Exists(f + "/rig.json")) is not { } folder)
        {
            Console.Error.WriteLine($"No figure of this name: {name}");
            return false;
        }
        var model = RigReader.Parse(folder, File.ReadAllText(folder + "/rig.json"), SvgFile.Open(folder + "/model.svg"));
        if ((skin == null ? model.Skins[0] : model.FindSkin(skin)) is not { } chosen)
        {
            Console.Error.WriteLine($"Its skins are: {string.Join(' ', model.Skins.Select(s => s.Name))}");
            return false;
        }
        // At least 8 columns, more if there are more skins; one extra row holds the skins. Ten
        // skins and five animations give 2080 by 1200.
        using var sheet = new Sheet(LabelWidth + Cell * Math.Max(Moments, model.Skins.Count), Cell * (model.Animations.Count + 1) + 30);
        sheet.Canvas.Clear(SKColor.Parse("#7FB85A"));
        DrawSkins(sheet, model);
        DrawAnimations(sheet, model, chosen);
        sheet.Save(name + ".png");
        return true;
    }

    static void DrawSkins(Sheet sheet, RigModel model)
    {
        foreach (var (column, skin) in model.Skins.Index())
        {
            using var painter = new PosePainter(model, skin);
            painter.Draw(sheet.Canvas, Place(model, column, 0), Reach, model.Find("Stand"), 0);
            sheet.Label(skin.Name, Middle(column), Cell + 22, SKTextAlign.Center);
        }
    }

    static void DrawAnimations(Sheet sheet, RigModel model, RigSkin skin)
    {
        using var painter = new PosePainter(model, skin);
        foreach (var (i, animation) in model.Animations.Index())
        {
            int row = i + 1;
            // A loop ends where it starts, so its end is left out: .8 s gives 0 to .7 in steps of
            // .1. Otherwise the last column shows the end: 1.4 s gives steps of .2 up to 1.4.
            float step = animation.Duration / (animation.Loops ? Moments : Moments - 1);
            for (int column = 0; column < Moments; column++)
                painter.Draw(sheet.Canvas, Place(model, column, row), Reach, animation, column * step);
            sheet.Label(animation.Name, 10, Cell * (row + 0.5f));
        }
    }

    static float Middle(int column) => LabelWidth + Cell * (column + 0.5f);

    static SKMatrix Place(RigModel model, int column, int row)
    {
        // Without a bone "top" the product is null and 300 is taken, which gives a scale of about
        // .43. The figure's origin goes to the bottom middle of its cell.
        float height = new Skeleton(model).FindBone("top")?.Position.Y * RigModel.UnitsPerUnit ?? UsualHeight;
        float scale = FigureHeight / height;
        return SKMatrix.CreateScaleTranslation(scale, scale, Middle(column), Cell * (row + 1));
    }
}
