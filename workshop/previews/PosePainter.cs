/*
 * Records a picture of each model part once, in the constructor, so that Draw only has to place
 * them. Each Draw poses a new Skeleton and runs DrawSlots twice, first for the contour and then
 * for the figure in its colours on top. The pictures are held until Dispose, so no Draw may follow
 * it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

// Paints the poses of the engine's skeleton on a canvas, which needs no window.
sealed class PosePainter : IDisposable
{
    readonly RigModel model;
    readonly SKPicture?[] parts;

    public PosePainter(RigModel model, RigSkin skin)
    {
        this.model = model;
        var art = new RigArt(model, skin.Data);
        parts = [.. Enumerable.Range(0, model.Parts.Length).Select(art.Draw)];
    }

    // Reach: how many pixels from its foot the figure may get. Growing the contour takes long on a large area.
    public void Draw(SKCanvas canvas, SKMatrix place, float reach, RigAnimation? animation, float time)
    {
        // A new skeleton starts from the beginning, so time counts from the animation's start and
        // calls don't affect each other.
        var figure = new Skeleton(model);
        if (animation != null)
            figure.Set(0, animation.Name, animation.Loops);
        figure.Advance(time);

        canvas.Save();
        // Clipped before place is applied, so reach is in canvas pixels: with 200, from 200 above
        // the foot to 100 below.
        canvas.ClipRect(SKRect.Create(place.TransX - reach, place.TransY - reach, 2 * reach, 1.5f * reach));
        canvas.Concat(place);
        using var ink = SKColorFilter.CreateBlendMode(Sheet.Ink, SKBlendMode.SrcIn);
        using var grown = SKImageFilter.CreateDilate(model.Outline, model.Outline);
        using var contour = new SKPaint { ColorFilter = ink, ImageFilter = grown };
        // The filters act on the whole layer at Restore, so overlapping parts share one contour.
        canvas.SaveLayer(contour);
        DrawSlots(canvas, figure, slot => slot.HasContour);
        canvas.Restore();
        DrawSlots(canvas, figure, _ => true);
        canvas.Restore();
    }

    void DrawSlots(SKCanvas canvas, Skeleton figure, Func<RigModel.SlotPlan, bool> isWanted)
    {
        var corner = new Vector2(model.Box.Left, -model.Box.Top) * RigModel.UnitsPerUnit;
        foreach (var (i, slot) in model.Slots.Index())
        {
            if (!isWanted(slot) || figure.PartIn(i) < 0 || parts[figure.PartIn(i)] is not { } picture)
                continue;
            var color = figure.ColorIn(i);
            // Row vectors: the shift to the pivot comes first, then the joint. SKMatrix takes the
            // transposed order, hence M21 before M12.
            var place = Matrix3x2.CreateTranslation(corner - slot.Pivot) * figure.Joint(slot.Bone);
            var matrix = new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1);
            using var tint = SKColorFilter.CreateBlendMode((SKColor)new SKColorF(color.R, color.G, color.B, color.A), SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = tint };
            canvas.DrawPicture(picture, in matrix, color == Color.White ? null : paint);
        }
    }

    public void Dispose()
    {
        foreach (var part in parts)
            part?.Dispose();
    }
}
