/*
 * LateStep reads the view and places the thumb, or hides it and the track while nothing is
 * scrolled away. Pressing and dragging go the other way: they turn the pointer's place into a
 * position for the view, and the thumb catches up in LateStep. Both ways share Track and Length
 * and must stay inverse to each other.
 */
namespace Engine;

/// <summary>A scroll bar for the enclosing <c>ScrollView</c>; its child "Thumb" shows and sets the position.</summary>
public sealed class ScrollBar : Widget, IDraggable
{
    const float ShortestThumb = 40;

    [NotCloned]
    float hold; // where the thumb was grabbed, from its lower end

    public ScrollBar() => PressedScale = 1;

    public bool IsHorizontal { get; set; }

    private protected override SceneObject Face => Thumb;

    int Axis => IsHorizontal ? 0 : 1;

    ScrollView View =>
        field ??= Owner.FindAbove<ScrollView>() ?? throw new InvalidOperationException($"{this} has no scroll view above it");

    SceneObject Thumb => field ??= Owner.FindChild("Thumb") ?? throw new InvalidOperationException($"{this} has no child \"Thumb\"");

    Image? TrackPicture => field ??= Owner.Find<Image>();

    float Track => Owner.Size[Axis];
    /// <summary>
    /// A track of 200 with 600 hidden gives 200 * 200 / 800 = 50; at position 0.5 the thumb then
    /// starts at 75.
    /// </summary>
    float Length => MathF.Max(ShortestThumb, Track * Track / (Track + View.Hidden[Axis]));
    float Start => View.Position[Axis] * (Track - Length);

    protected internal override void LateStep()
    {
        Thumb.Active = View.Hidden[Axis] > 0.5f;
        TrackPicture?.Enabled = Thumb.Active;
        if (!Thumb.Active)
            return;
        var (low, high) = (Vector2.Zero, Vector2.One);
        (low[Axis], high[Axis]) = (Start / Track, (Start + Length) / Track);
        (Thumb.Place!.AnchorMin, Thumb.Place.AnchorMax) = (low, high);
    }

    public override void Pressed(Press press)
    {
        base.Pressed(press);
        float at = PlaceOf(press);
        // A press on the thumb keeps it still; one beside it centers the thumb on the pointer, as
        // far as the ends allow.
        hold = at > Start && at < Start + Length ? at - Start : Length / 2;
        Follow(press);
    }

    void IDraggable.DragBegun(Press press) { }

    void IDraggable.Dragged(Press press) => Follow(press);

    void IDraggable.DragEnded(Press press) { }

    float PlaceOf(Press press) => press.In(Owner)[Axis] - Owner.Rect.Min[Axis];

    void Follow(Press press)
    {
        if (!Thumb.Active)
            return;
        // Left-over speed would carry the content away from the thumb.
        View.Stop();
        var position = View.Position;
        position[Axis] = (PlaceOf(press) - hold) / (Track - Length);
        View.Position = position;
    }
}
