/*
 * Pressing and dragging turn the pointer's place into Value, whose setter goes through SetQuietly
 * to clamp the number and move the knob and bar, then reports a real change. Until there is an
 * owner the number is only stored; Created runs SetQuietly again to clamp and show it. New limits
 * move nothing until the next such call.
 */
namespace Engine;

/// <summary>A slider. Its child "Knob" marks the value, and "Bar" fills the track up to it.</summary>
public sealed class Slider : Widget, IDraggable
{
    float value;

    public Slider(Action<float>? changed = null)
    {
        Changed = changed;
        PressedScale = 1;
    }

    public Action<float>? Changed { get; set; }

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    public float Value
    {
        get => value;
        set
        {
            // Compared with the clamped result, so dragging on past an end isn't reported again.
            float before = this.value;
            SetQuietly(value);
            if (this.value != before && Owner != null)
                Changed?.Invoke(this.value);
        }
    }

    /// <summary>Sets the value without calling <c>Changed</c>.</summary>
    public void SetQuietly(float value)
    {
        this.value = value;
        if (Owner == null)
            return; // its range may not be set yet
        this.value = Math.Clamp(value, Min, Max);
        // With Min 10 and Max 30, 15 gives 0.25; an empty range gives 0 instead of a division by
        // zero.
        float share = Max > Min ? (this.value - Min) / (Max - Min) : 0;
        if (Owner.FindChild("Knob")?.Place is { } knob)
            knob.AnchorMin = knob.AnchorMax = new(share, 0.5f);
        if (Owner.FindChild("Bar")?.Place is { } bar)
            bar.AnchorMax = bar.AnchorMax with { X = share };
    }

    protected internal override void Created() => SetQuietly(value);

    private protected override SceneObject Face => Owner.FindChild("Knob") ?? Owner;

    public override void Pressed(Press press)
    {
        base.Pressed(press);
        Follow(press);
    }

    void IDraggable.DragBegun(Press press) { }

    void IDraggable.Dragged(Press press) => Follow(press);

    void IDraggable.DragEnded(Press press) { }

    void Follow(Press press)
    {
        var track = Owner.Rect;
        if (IsUsable)
            Value = Min + (press.In(Owner).X - track.Left) / track.Width * (Max - Min);
    }
}
