/*
 * Collects the canvas's drawables for a frame and puts them in drawing order. Update fits the
 * canvas, picks the outermost clip and starts Gather at the owner; Gather updates layouts and
 * widgets on its way down, hands a Shown from parent to child and calls Show for the drawables.
 * Move adds an element's animation to that state, and Moved applies it to boxes, so clips and the
 * test for what is in view follow the picture. Sort comes last, as Gather adds entries in tree
 * order.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The canvas's drawables, gathered once a frame: drawn in list order and hit-tested in reverse.</summary>
public sealed partial class Canvas
{
    // Also used, without `What`, for the state that an element passes to its children.
    struct Shown
    {
        public Drawable What;
        public int Order;
        public float Alpha;
        public Matrix3x2 Motion; // affects drawing only, not layout or hit testing
        public Box Clip;
        public bool StopsPointers;
    }

    static readonly Box everywhere = new(-1e9f, -1e9f, 2e9f, 2e9f);

    readonly List<Shown> shown = [];
    Box whole,
        bounds;

    public override Box Bounds => bounds;

    // Runs the layouts and rebuilds the list of drawables.
    internal void Update()
    {
        if (kind != CanvasKind.World)
            FitToScreen();
        // Taken after FitToScreen, so that it has this frame's size. A canvas in the world has no
        // edge of its own to clip at.
        whole = kind == CanvasKind.World ? everywhere : Shape.BoundsOf(Owner);
        shown.Clear();
        Gather(
            Owner,
            new()
            {
                Alpha = 1,
                Motion = Matrix3x2.Identity,
                Clip = whole,
                StopsPointers = true,
            }
        );
        Sort();
        // The top bit ranks screen canvases above the others, whose key is shifted to leave it
        // clear. The 32768 lifts orders from -32768 up to zero or more, so the cast keeps their
        // sequence.
        Front = kind == CanvasKind.Screen ? 1UL << 63 | (uint)(Order + 32768) : SortKey(0) >> 1;
    }

    /// <summary>
    /// Changes to state stay in this branch, since it is passed by value.
    /// </summary>
    void Gather(SceneObject at, Shown state)
    {
        var parts = at.Components;
        float sink = 0;
        bool clips = false;
        for (int i = 0; i < parts.Count; i++)
            switch (parts[i])
            {
                case Canvas inner when inner != this:
                    if (!inner.IsRunning)
                        return;
                    state.Order += inner.Order;
                    break;
                case Layout { IsRunning: true } layout:
                    // The lambda casts its argument instead of capturing the layout, which saves
                    // an allocation a frame.
                    World.Guard(layout, c => ((Layout)c).Update());
                    break;
                case Label { IsRunning: true, Fit: not Fit.None } label:
                    World.Guard(label, c => ((Label)c).FitSize());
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
                    // Has to come before the scale, rise and offset are read below.
                    widget.UpdateLook();
                    Move(ref state, at, widget.CurrentScale, new(0, widget.CurrentRise));
                    sink = widget.ContentOffset;
                    break;
            }
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is Drawable { IsRunning: true } what and not Canvas)
                Show(state, what);
        // Moves the children but not the drawables shown above. An offset of 0 changes nothing, as
        // Move returns at once.
        Move(ref state, at, 1, new(0, -sink));
        // The bounds are moved with the picture before they narrow the clip, so the children are
        // cut off where the element appears.
        if (clips)
            state.Clip = Box.Common(state.Clip, Moved(Shape.BoundsOf(at), state.Motion));
        var children = at.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].IsActive)
                Gather(children[i], state);
    }

    void Show(in Shown state, Drawable what)
    {
        // Tested where it will appear: a drawable that its motion carries out of the clip is not
        // listed.
        var box = Moved(what.TryBounds(), state.Motion);
        if (!state.Clip.Overlaps(box))
            return;
        bounds = shown.Count == 0 ? box : Box.Around(bounds, box);
        shown.Add(state with { What = what, Order = state.Order + what.Order });
    }

    static void Move(ref Shown state, SceneObject element, float scale, Vector2 shift)
    {
        if (scale == 1 && shift == default)
            return;
        ref readonly var at = ref element.Matrix;
        var growth = Matrix3x2.CreateScale(scale, Vector2.Transform(element.Rect.Center, at));
        // The new motion stands on the left and so acts before the inherited one: a child grows
        // about its own centre, then follows its parent.
        state.Motion = growth * Matrix3x2.CreateTranslation(Vector2.TransformNormal(shift, at)) * state.Motion;
    }

    /// <summary>
    /// Motion is built only from even scales and shifts, so M11 is the scale for both axes. Scaled
    /// by 0.5 about (12, 1), a box at (10, 0) of size (4, 2) lands at (11, 0.5) with size (2, 1).
    /// </summary>
    static Box Moved(in Box box, in Matrix3x2 motion) =>
        motion.IsIdentity ? box : new(Vector2.Transform(box.Min, motion), box.Size * motion.M11);

    // Insertion sort: stable, and the list is nearly always sorted already.
    void Sort()
    {
        var all = CollectionsMarshal.AsSpan(shown);
        for (int i = 1; i < all.Length; i++)
        {
            var one = all[i];
            int to = i;
            // Stops at an equal order, so orders 0, 1, 0 become 0, 0, 1 with the two zeros still
            // as gathered.
            for (; to > 0 && all[to - 1].Order > one.Order; to--)
                all[to] = all[to - 1];
            if (to < i)
                all[to] = one;
        }
    }
}
