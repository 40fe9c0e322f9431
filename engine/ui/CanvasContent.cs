/*
 * Gathers the drawables below the canvas into one list, then draws that list and answers pointer
 * queries from it. Update refills the list through Gather, which walks the elements and passes a
 * Shown down as inherited state, and Show, which adds what overlaps the clip. Sort then puts it in
 * drawing order. Draw goes through it forwards, Hits and Hit backwards, so what is drawn last is
 * met first. The queries answer from the latest Update.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// What a canvas shows, gathered once a frame in drawing order; pointers are told by the same list what they meet.
public sealed partial class Canvas
{
    /// Also what an element hands down to those below it; `What` is then absent.
    struct Shown
    {
        public Drawable What;
        public int Order;
        public float Alpha;
        public Matrix3x2 Motion; // of the picture alone
        public Box Clip;
        public bool StopsPointers;
    }

    /// <summary>
    /// Stands for no clipping: Draw compares with it and then sets no clip.
    /// </summary>
    static readonly Box everywhere = new(-1e9f, -1e9f, 2e9f, 2e9f);

    /// Pixels for one unit of the canvas that is being drawn, whatever animations do to its elements.
    internal static float RestingPixels { get; private set; } = 1;

    readonly List<Shown> shown = [];
    Box bounds;

    public override Box Bounds => bounds;

    /// Lays out and gathers anew.
    internal void Update()
    {
        if (kind != CanvasKind.World)
            FitToScreen();
        shown.Clear();
        Gather(
            Owner,
            new()
            {
                Alpha = 1,
                Motion = Matrix3x2.Identity,
                Clip = everywhere,
                StopsPointers = true,
            }
        );
        Sort();
        // Screen canvases have the top bit set, and the shift clears it for the others, so a
        // screen canvas has the higher key. Adding 32768 keeps negative orders in sequence: -1
        // gives 32767 and 0 gives 32768.
        Front = kind == CanvasKind.Screen ? 1UL << 63 | (uint)(Order + 32768) : SortKey(0) >> 1;
    }

    void Show(in Shown state, Drawable what)
    {
        var box = what.Bounds;
        if (!state.Clip.Overlaps(box))
            return;
        // The first entry replaces the bounds of the last frame, later ones widen them.
        bounds = shown.Count == 0 ? box : Box.Around(bounds, box);
        shown.Add(state with { What = what, Order = state.Order + what.Order });
    }

    /// <summary>
    /// state is a copy, so changes to it reach this element and those below it, but not its
    /// siblings.
    /// </summary>
    void Gather(SceneObject at, Shown state)
    {
        var parts = at.Components;
        float sink = 0;
        bool clips = false;
        // Goes through the components before anything is shown, so a Group counts for a drawable
        // that stands ahead of it in the list. Layouts run here too, before the children are
        // visited.
        for (int i = 0; i < parts.Count; i++)
            switch (parts[i])
            {
                case Canvas inner when inner != this:
                    // A nested canvas that is not running hides its whole branch; a running one
                    // only adds its order to what lies below.
                    if (!inner.IsRunning)
                        return;
                    state.Order += inner.Order;
                    break;
                case Layout { IsRunning: true } layout:
                    layout.Update();
                    break;
                case Label { IsRunning: true } label:
                    label.FitSize();
                    break;
                case Group { IsRunning: true } group:
                    state.Alpha *= group.Alpha;
                    state.StopsPointers &= group.BlocksInput;
                    Move(ref state, at, group.Scale, group.Shift);
                    break;
                case Clip or ScrollView:
                    clips = true;
                    break;
                case Widget { IsRunning: true } widget:
                    widget.Dress();
                    Move(ref state, at, widget.Squeeze, default);
                    sink = widget.Sink;
                    break;
            }
        // Canvases are left out, as their drawables are gathered one by one; this one would
        // otherwise draw itself without end.
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is Drawable { IsRunning: true } what and not Canvas)
                Show(state, what);
        // Comes after the element's own drawables, so only the children sink.
        if (sink != 0)
            Move(ref state, at, 1, new(0, -sink));
        // The element's own drawables are already listed with the clip from above; the narrower
        // one holds for its children.
        if (clips)
            state.Clip = Box.Common(state.Clip, Shape.BoundsOf(at));
        var children = at.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].IsActive)
                Gather(children[i], state);
    }

    static void Move(ref Shown state, SceneObject element, float scale, Vector2 shift)
    {
        // Leaves Motion the exact identity where nothing moves, which lets Draw skip the vertices.
        if (scale == 1 && shift == default)
            return;
        ref readonly var at = ref element.Matrix;
        var way = Vector2.TransformNormal(shift, at);
        // Applied from left to right: scaling about the element's centre, its shift, then the
        // motion from above. With scale 2 and a centre at x 10, a point at 12 goes to 14 before
        // the shift.
        state.Motion = Matrix3x2.CreateScale(scale, Vector2.Transform(element.Rect.Center, at)) * Matrix3x2.CreateTranslation(way) * state.Motion;
    }

    /// Nearly always everything is in order already.
    void Sort()
    {
        var all = CollectionsMarshal.AsSpan(shown);
        for (int i = 1; i < all.Length; i++)
        {
            var one = all[i];
            int to = i;
            // Moves only past higher orders, so equal ones stay as gathered, parents below their
            // children.
            for (; to > 0 && all[to - 1].Order > one.Order; to--)
                all[to] = all[to - 1];
            if (to < i)
                all[to] = one;
        }
    }

    protected internal override void Draw(Painter painter)
    {
        var region = painter.View.Region;
        float pixels = painter.View.TargetWidth / region.Width;
        // The length of the matrix's first row is the scale along x, which stays right when the
        // canvas is turned.
        RestingPixels = painter.View.PixelsPerUnit * new Vector2(Owner.Matrix.M11, Owner.Matrix.M12).Length();
        foreach (ref readonly var one in CollectionsMarshal.AsSpan(shown))
        {
            // Skipped in drawing only; the entry stays in the list and can still be hit.
            if (one.Alpha <= 0)
                continue;
            // From canvas space to pixels of the target: with a region starting at -5 and 100
            // pixels a unit, a clip from -3 starts at 200.
            painter.Clip = one.Clip == everywhere ? null : new((one.Clip.Min - region.Min) * pixels, one.Clip.Size * pixels);
            // Remembers where this drawable's quads begin, so that Change reaches only the
            // vertices it adds, four a quad.
            int first = painter.quads;
            one.What.Draw(painter);
            if (one.Alpha < 1 || !one.Motion.IsIdentity)
                Change(painter.vertices.AsSpan(first * 4, (painter.quads - first) * 4), one.Motion, one.Alpha);
        }
        painter.Clip = null;
    }

    static void Change(Span<Vertex> vertices, in Matrix3x2 motion, float alpha)
    {
        // 256 rather than 255 stands for full, so that the shift by 8 gives back the same value.
        // Alpha 0.5 gives 128 and turns a channel of 200 into 100. A product is at most 255 * 256,
        // which fits in 16 bits and does not spill into the next channel.
        uint share = (uint)(Math.Min(alpha, 1) * 256);
        foreach (ref var vertex in vertices)
        {
            vertex.Position = Vector2.Transform(vertex.Position, motion);
            // all four channels, two at a time
            uint even = (vertex.Color & 0xFF00FF) * share >> 8 & 0xFF00FF,
                odd = (vertex.Color >> 8 & 0xFF00FF) * share & 0xFF00FF00;
            vertex.Color = even | odd;
        }
    }

    /// The elements under a point of the screen, the front-most first.
    public void Hits(Vector2 screen, List<SceneObject> found)
    {
        found.Clear();
        var point = ToWorld(screen);
        // An element with several shapes under the point is listed once, at the place of its
        // front-most one.
        for (int i = shown.Count - 1; i >= 0; i--)
            if (IsHit(shown[i], point) && !found.Contains(shown[i].What.Owner))
                found.Add(shown[i].What.Owner);
    }

    internal SceneObject? Hit(Vector2 screen)
    {
        var point = ToWorld(screen);
        for (int i = shown.Count - 1; i >= 0; i--)
            if (IsHit(shown[i], point))
                return shown[i].What.Owner;
        return null;
    }

    /// The elements that can be touched, with what shows of them in pixels of the screen.
    internal IEnumerable<(SceneObject Element, Box Area)> TouchAreas()
    {
        // Runs while the caller enumerates, so the list must not be refilled before the caller is
        // done. An element with two touchable shapes comes twice.
        foreach (var one in shown)
        {
            if (!one.StopsPointers || one.What is not Shape { IsTouchable: true, IsRunning: true })
                continue;
            var area = Box.Common(one.Clip, one.What.Bounds);
            var corner = ToScreen(area.Min);
            yield return (one.What.Owner, new(corner, ToScreen(area.Max) - corner));
        }
    }

    /// <summary>
    /// Leaves Motion out, so an element keeps its touch area while its picture grows or shifts.
    /// </summary>
    static bool IsHit(in Shown one, Vector2 point) =>
        one.StopsPointers && one.What is Shape { IsTouchable: true, IsRunning: true } shape && one.Clip.Contains(point) && shape.Covers(point);
}
