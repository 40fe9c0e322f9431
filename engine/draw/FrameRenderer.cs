/*
 * Keeps the running drawables that stand under no canvas and paints them once for each running
 * camera, in camera order. For each camera it picks those whose bounds overlap the view, sorts
 * them by packed keys and draws them. If the camera has a post effect, they go into its texture
 * first, which is then drawn to the screen with the Finish material.
 */
namespace Engine;

// Draws a frame: every camera's view of the world, then the interface over it.
static class FrameRenderer
{
    static readonly List<Drawable> drawables = [];
    static readonly View screen = new(Matrix4x4.Identity, 1, new(-1, -1, 2, 2));
    static ulong[] keys = new ulong[1024];

    public static void Add(Drawable drawable) => drawables.Add(drawable);

    public static void Remove(Drawable drawable) => drawables.Remove(drawable);

    public static void Paint(Painter painter)
    {
        painter.Begin();
        if (Camera.Main is not { Background: not null })
            painter.Look(screen with { Clear = Color.Black }); // no camera clears the screen
        for (int i = 0; i < Camera.Running.Count; i++)
            Paint(painter, Camera.Running[i]);
        Interface.Paint(painter);
    }

    static void Paint(Painter painter, Camera camera)
    {
        // Must come before camera.View, which takes the id of this texture as its target.
        camera.PreparePostEffectTexture();
        painter.Look(camera.View);
        if (keys.Length < drawables.Count)
            keys = new ulong[drawables.Count * 2];
        int count = 0;
        var region = camera.Region;
        for (int i = 0; i < drawables.Count; i++)
        {
            var drawable = drawables[i];
            if (region.Overlaps(drawable.TryBounds()))
                keys[count++] = drawable.SortKey(i);
        }
        keys.AsSpan(0, count).Sort();
        for (int i = 0; i < count; i++)
            drawables[(ushort)keys[i]].TryDraw(painter);
        if (camera.PostEffectTexture == null)
            return;
        painter.Look(screen);
        painter.Material = camera.Finish;
        // The spots run from 1 down to 0, which flips the image compared with a picture from an
        // atlas.
        painter.Quad(camera.PostEffectTexture.Id, Matrix4x4.Identity, new(-1, -1, 2, 2), new(0, 1, 1, -1), Color.White.Pack());
        painter.Material = null;
    }
}
