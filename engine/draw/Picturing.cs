/*
 * Paints the registered drawables for each running camera by collecting the sort keys of those in
 * view, sorting them and finding each drawable again by its key, then paints the interface over
 * them.
 */
namespace Engine;

/// Draws a frame: every camera's view of the world, then the interface over it.
static class Picturing
{
    static readonly List<Drawable> drawables = [];
    static ulong[] keys = new ulong[1024];

    public static void Add(Drawable drawable) => drawables.Add(drawable);

    public static void Remove(Drawable drawable) => drawables.Remove(drawable);

    public static void Paint(Painter painter)
    {
        painter.Begin();
        foreach (var camera in Camera.Running)
            Paint(painter, camera);
        Interface.Paint(painter);
    }

    static void Paint(Painter painter, Camera camera)
    {
        painter.Look(camera.View);
        if (keys.Length < drawables.Count)
            keys = new ulong[drawables.Count * 2];
        int count = 0;
        var region = camera.Region;
        for (int i = 0; i < drawables.Count; i++)
        {
            var drawable = drawables[i];
            if ((camera.SeesLayer == null || camera.SeesLayer(drawable.Layer)) && region.Overlaps(drawable.Bounds))
                keys[count++] = drawable.SortKey(i);
        }
        keys.AsSpan(0, count).Sort();
        // The lowest 16 bits of a key are read as the index given to SortKey, so the list must
        // stay unchanged until this loop ends.
        for (int i = 0; i < count; i++)
            drawables[(ushort)keys[i]].Draw(painter);
    }
}
