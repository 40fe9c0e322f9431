namespace Engine;

/// <summary>How the content moves.</summary>
public sealed partial class ScrollView
{
    // The share of its speed that is left after a second.
    const float Glide = 0.135f;

    // Units for one notch of the wheel.
    const float Notch = 120;

    [NotCloned]
    Vector2 hold, // the pointer's last position
        wheel, // wheel distance not yet applied
        rest; // sub-pixel remainder, applied later

    [NotCloned]
    bool isHeld;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    public void Stop() => Velocity = wheel = default;

    protected internal override void Deactivated()
    {
        Stop();
        isHeld = false;
    }

    bool IDraggable.Follows(Press press)
    {
        var way = Vector2.Abs(press.Position - press.Start);
        return way.X > way.Y ? IsHorizontal : IsVertical;
    }

    void IDraggable.DragBegun(Press press)
    {
        isHeld = true;
        hold = press.In(Owner);
    }

    void IDraggable.Dragged(Press press)
    {
        var way = press.In(Owner) - hold;
        hold += way;
        if (Time.RealStep > 0)
            Velocity = Vector2.Lerp(Velocity, way / Time.RealStep, MathF.Min(1, 10 * Time.RealStep));
        Move(way * (Gap == default ? 1 : 0.4f));
        if (!IsElastic)
            Close(Gap);
    }

    void IDraggable.DragEnded(Press press) => isHeld = false;

    void IWheelable.Wheeled(float notches)
    {
        Velocity = default;
        bool isAcross = IsHorizontal && (!IsVertical || Hidden.X > Hidden.Y); // the longer way, where both are open
        wheel += notches * Notch * (isAcross ? Vector2.UnitX : -Vector2.UnitY);
    }

    void GlideOn(float seconds)
    {
        if (wheel != default)
        {
            var part = wheel.Length() < 1 ? wheel : wheel * (1 - MathF.Exp(-15 * seconds));
            wheel -= part;
            Move(part);
            if (Gap != default)
                Close(Gap);
        }
        if (Velocity != default)
        {
            Move(Velocity * seconds);
            Velocity = Velocity.Length() < 10 ? default : Velocity * MathF.Pow(Glide, seconds);
        }
        if (Gap is var gap && gap == default)
            return;
        Velocity *= MathF.Exp(-20 * seconds);
        Close(IsElastic && gap.Length() > 1 ? gap * (1 - MathF.Exp(-12 * seconds)) : gap);
    }

    // Moves by whole pixels, so that the content's parts don't jitter against each other.
    void Move(Vector2 way)
    {
        rest += way * new Vector2(IsHorizontal ? 1 : 0, IsVertical ? 1 : 0);
        float pixels = Interface.Scale;
        way = new Vector2(MathF.Round(rest.X * pixels), MathF.Round(rest.Y * pixels)) / pixels;
        rest -= way;
        Content.Place!.Offset += way;
    }

    void Close(Vector2 gap)
    {
        rest = default;
        Content.Place!.Offset += gap;
    }

    // The offset that brings overscrolled content back. Content smaller than the view stays in the upper left corner.
    Vector2 Gap => new(IsHorizontal ? GapAlong(0) : 0, IsVertical ? GapAlong(1) : 0);

    float GapAlong(int axis)
    {
        float low = Owner.Rect.Min[axis] - ContentRect.Min[axis],
            high = Owner.Rect.Max[axis] - ContentRect.Max[axis];
        if (Hidden[axis] <= 0)
            return axis == 0 ? low : high;
        return low < 0 ? low
            : high > 0 ? high
            : 0;
    }
}
