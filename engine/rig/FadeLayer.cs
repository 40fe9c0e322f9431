namespace Engine;

// An off-screen texture for fading a figure as a whole: its parts are drawn here opaque, then the result is blended once.
static class FadeLayer
{
    static RenderTexture? texture;
    static View inside,
        outside;
    static Box area;
    static Box? clip;

    // Redirects drawing to the layer, in pixels from the returned origin. Returns null if the area is out of sight.
    public static (Vector2 Origin, float Scale)? Begin(Painter painter, Box wanted)
    {
        var view = painter.View;
        float scale = view.PixelsPerUnit;
        // on whole pixels, so that nothing blurs
        var low = Floor((Vector2.Max(wanted.Min, view.Region.Min) - view.Region.Min) * scale);
        var high = Floor((Vector2.Min(wanted.Max, view.Region.Max) - view.Region.Min) * scale) + Vector2.One;
        if (high.X <= low.X || high.Y <= low.Y)
            return null;
        area = new(low / scale + view.Region.Min, (high - low) / scale);
        Fit(high - low);
        outside = view with { Clear = null };
        clip = painter.Clip;
        painter.Clip = null;
        painter.Look(inside);
        return (area.Min, scale);
    }

    public static void End(Painter painter, float opacity)
    {
        painter.Look(outside);
        painter.Clip = clip;
        var used = area.Size * outside.PixelsPerUnit / texture!.Size;
        // its first row is the lowest
        painter.Quad(texture.Id, Matrix4x4.Identity, area, new(0, used.Y, used.X, -used.Y), Color.White.Fade(opacity).Pack());
    }

    static Vector2 Floor(Vector2 at) => new(MathF.Floor(at.X), MathF.Floor(at.Y));

    static void Fit(Vector2 pixels)
    {
        float side = MathF.Max(pixels.X, pixels.Y);
        if (texture?.Size.X >= side)
            return;
        if (texture != null)
            MainThread.Post(texture.Dispose); // this frame's draw calls may still use it
        int size = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(side, 512));
        texture = new(size, size);
        inside = new(Matrix4x4.CreateScale(2f / size) * Matrix4x4.CreateTranslation(-1, -1, 0), 1, new(0, 0, size, size))
        {
            Target = texture.Id,
            TargetWidth = size,
            Clear = Color.Clear,
        };
    }

    public static void Reset() => texture = null;
}
