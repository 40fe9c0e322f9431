/*
 * Records the visible parts of a posed skeleton twice, once for the contour and once for the
 * colours, then stamps the contour in ink and lays the colours over it.
 */
using SkiaSharp;

namespace Engine;

// Draws a figure's face from its standing pose.
sealed class RigPortrait(RigModel model, RigSkin skin) : IDrawing
{
    public Box Box => model.Portrait * RigModel.UnitsPerUnit;

    public string Stamp => $"{model.Stamp}|{skin.Name}|portrait";

    public void Draw(SKCanvas canvas)
    {
        // Box has y up and the canvas y down, so the box's upper left corner, at (Left, -Top),
        // moves to the origin.
        canvas.Translate(-Box.Left, Box.Top);
        var everywhere = SKRect.Create(-1e4f, -1e4f, 2e4f, 2e4f);
        using SKPictureRecorder inner = new(),
            outer = new();
        DrawParts(inner.BeginRecording(everywhere), outer.BeginRecording(everywhere));
        using SKPicture parts = inner.EndRecording(),
            outlined = outer.EndRecording();
        // Keeps the alpha of what is drawn and replaces its colour. As it applies to the layer,
        // the overlapping copies merge before they are tinted.
        using var ink = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#2A1A33"), SKBlendMode.SrcIn) };
        canvas.SaveLayer(ink);
        for (int i = 0; i < 24; i++)
        {
            // Steps of 15 degrees around a circle as wide as the outline.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 12);
            canvas.DrawPicture(outlined, cos * model.Outline, sin * model.Outline);
        }
        canvas.Restore();
        canvas.DrawPicture(parts);
    }

    void DrawParts(SKCanvas all, SKCanvas outlined)
    {
        var art = new RigArt(model, skin.Data);
        var figure = new Skeleton(model);
        if (model.Find("Stand") is { } stand)
            figure.Set(0, stand.Name, loops: true);
        for (int i = 0; i < model.Slots.Length; i++)
        {
            if (figure.PartIn(i) < 0 || figure.ColorIn(i).A <= 0)
                continue;
            using var part = art.Draw(figure.PartIn(i));
            if (part == null)
                continue;
            var slot = model.Slots[i];
            // The drawing's upper left corner, seen from the slot's pivot.
            var corner = new Vector2(model.Box.Left, -model.Box.Top) * RigModel.UnitsPerUnit - slot.Pivot;
            var place = Matrix3x2.CreateTranslation(corner) * figure.Joint(slot.Bone);
            // Skia takes the matrix row by row with the translation last in each, hence the
            // swapped M21 and M12.
            var matrix = new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1);
            all.DrawPicture(part, in matrix);
            if (slot.HasContour)
                outlined.DrawPicture(part, in matrix);
        }
    }
}
