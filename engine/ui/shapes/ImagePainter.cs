/*
 * Turns an Image's picture, or its plain colour, into textured quads on a Painter. Image.Draw
 * makes one for each picture it draws, and the constructor settles the raster resolution and
 * whether edges snap to pixels. A draw method then lays out the pieces, and Put cuts each to the
 * filled share. DrawWhole and DrawSliced return false, with nothing drawn, while the picture has
 * no raster; Image then keeps the previous picture up.
 */
namespace Engine;

// Cuts an image into the quads that show it.
readonly ref struct ImagePainter
{
    readonly Painter painter;
    readonly Image image;
    readonly ref readonly Matrix4x4 place;
    readonly uint color;
    readonly Box rect;
    readonly float pixels; // for one unit of the element
    readonly bool isOnPixels;

    public ImagePainter(Painter painter, Image image, Color color)
    {
        this.painter = painter;
        this.image = image;
        this.color = color.Pack();
        rect = image.Owner.Rect;
        place = ref image.Owner.Matrix;
        // The length of the matrix's first row is the horizontal scale, which stays right under
        // rotation.
        pixels = painter.View.PixelsPerUnit * MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        // With 2 pixels at rest, 2.2 is 10% off and counts as animated, so the raster for 2 is
        // used; 2.8 is 40% off and gets its own.
        bool isAnimated = MathF.Abs(pixels / Canvas.RestingPixels - 1) is > 0.001f and < 0.3f;
        if (isAnimated)
            pixels = Canvas.RestingPixels; // avoids rasterising again during a scale animation
        // Snapping needs world units that equal pixels and an element that is neither turned nor
        // mirrored; SnapX and SnapY divide by these scales.
        isOnPixels = !isAnimated && painter.View.PixelsPerUnit == 1 && place.M12 == 0 && place.M11 > 0 && place.M22 > 0;
    }

    public void DrawPlain()
    {
        var white = Atlas.Interface.White;
        // The spot has no size, so all corners sample the centre of the white patch, even after
        // Put has cut the quad.
        Put(white, Snap(rect), new(white.Spots.Center, default), rect);
    }

    public bool DrawWhole(Picture picture)
    {
        var scale = rect.Size / picture.Size;
        if (image.KeepsAspect)
            scale = new(MathF.Min(scale.X, scale.Y));
        // The larger scale sets the resolution, so that the more stretched axis stays sharp.
        if (picture.At(MathF.Max(scale.X, scale.Y) * pixels) is not { } raster)
            return false;
        var size = picture.Size * scale;
        var whole = new Box(rect.Center - size / 2, size);
        // the last row and column of pixels may reach a little beyond the drawing
        var reach = raster.Box.Size * scale;
        Put(raster, new(SnapX(whole.Left), SnapY(whole.Top) - reach.Y, reach.X, reach.Y), raster.Spots, whole);
        return true;
    }

    public bool DrawSliced(Picture picture, NineSlice slice)
    {
        var borders = slice.Borders;
        var beyond = slice.Out;
        // Borders of 18 and 18 on a picture 40 high exceed 32, so in a rectangle 60 high, without
        // overhang, the corners scale by 1.5.
        bool growsWhole = borders.Top + borders.Bottom > 0.8f * picture.Size.Y;
        float corner = image.CornerScale ?? (growsWhole ? rect.Height / (picture.Size.Y - beyond.Along(1)) : 1);
        if (picture.At(corner * pixels) is not { } raster)
            return false;
        beyond *= corner;
        var whole = new Box(rect.Min - new Vector2(beyond.Left, beyond.Bottom), rect.Size + new Vector2(beyond.Along(0), beyond.Along(1)));
        borders *= corner;
        // Borders too wide for the space shrink together: 20 and 20 in a width of 30 become 15
        // each, and the loop skips the empty middle.
        borders *= MathF.Min(1, MathF.Min(whole.Width / borders.Along(0), whole.Height / borders.Along(1)));
        ReadOnlySpan<float> x = [whole.Left, whole.Left + borders.Left, whole.Right - borders.Right, whole.Right],
            y = [whole.Top, whole.Top - borders.Top, whole.Bottom + borders.Bottom, whole.Bottom];
        // where the same cuts lie on the texture
        var unit = raster.Spots.Size / raster.Box.Size;
        var size = picture.Size;
        var cut = slice.Borders;
        ReadOnlySpan<float> u = [0, cut.Left * unit.X, (size.X - cut.Right) * unit.X, size.X * unit.X],
            v = [0, cut.Top * unit.Y, (size.Y - cut.Bottom) * unit.Y, size.Y * unit.Y];
        for (int row = 0; row < 3; row++)
        for (int column = 0; column < 3; column++)
        {
            // Neighbouring pieces share their cut coordinates and so round to the same pixel,
            // which leaves no gaps.
            var box = Snap(new(x[column], y[row + 1], x[column + 1] - x[column], y[row] - y[row + 1]));
            var from = raster.Spots.Min + new Vector2(u[column], v[row]);
            var spots = new Box(from, new(u[column + 1] - u[column], v[row + 1] - v[row]));
            if (box.Width > 0 && box.Height > 0)
                Put(raster, box, spots, whole);
        }
        return true;
    }

    // Draws one piece of the image, cut to the filled share of the whole.
    void Put(Raster raster, in Box box, in Box spots, in Box whole)
    {
        image.WasOpaque = raster.IsOpaque && image is { Share: 1, Material: null };
        if (image.Share == 1)
        {
            painter.Quad(raster.Texture, place, box, spots, color);
            return;
        }
        // Image never slices a picture with a radial fill, so the box here is the entire image and
        // its centre is the pivot.
        if (image.Fill >= ImageFill.Clockwise)
        {
            RadialFill.Draw(painter, raster, place, box, spots, color, image.Fill == ImageFill.Clockwise ? image.Share : -image.Share);
            return;
        }
        var part = whole.Size * (image.Fill <= ImageFill.Right ? new Vector2(image.Share, 1) : new(1, image.Share));
        var shown = Box.Common(
            box,
            new(
                image.Fill == ImageFill.Right ? whole.Right - part.X : whole.Left,
                image.Fill == ImageFill.Top ? whole.Top - part.Y : whole.Bottom,
                part.X,
                part.Y
            )
        );
        if (shown.Width <= 0 || shown.Height <= 0)
            return;
        var unit = spots.Size / box.Size;
        // Spots count downwards while y counts upwards, hence the distance from the top.
        var from = spots.Min + new Vector2(shown.Left - box.Left, box.Top - shown.Top) * unit;
        painter.Quad(raster.Texture, place, shown, new(from, shown.Size * unit), color);
    }

    Box Snap(in Box box)
    {
        var low = new Vector2(SnapX(box.Left), SnapY(box.Bottom));
        return new(low, new Vector2(SnapX(box.Right), SnapY(box.Top)) - low);
    }

    // Rounds to the nearest pixel boundary.
    float SnapX(float x) => isOnPixels ? (MathF.Round(x * place.M11 + place.M41) - place.M41) / place.M11 : x;

    float SnapY(float y) => isOnPixels ? (MathF.Round(y * place.M22 + place.M42) - place.M42) / place.M22 : y;
}
