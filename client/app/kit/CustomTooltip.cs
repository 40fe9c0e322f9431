/// <summary>Shows a tooltip for its parent element when the pointer rests on it.</summary>
sealed class CustomTooltip : Component
{
    const float Width = 300,
        Gap = 15,
        EdgeOfScreen = 8,
        HoverSeconds = 0.35f;

    /// <summary>The parent of the bubble and its arrow.</summary>
    public required SceneObject tooltipHolder;

    public static SceneObject Create(string term)
    {
        var text = Texts.Paragraph(term, color: Palette.SecondOnCream, size: 15);
        var holder = new SceneObject("Holder", Place.Fill())
        {
            new Canvas { Order = 1000 },
            new Group { BlocksInput = false },
            new SceneObject("Bubble", Place.Center(Width, 0))
            {
                Kit.Piece("tooltip"),
                new Column { Padding = new(20, 14), Fit = Fit.Height },
                text,
            },
            new SceneObject("Tip", Place.Center(24, 18)) { Kit.Piece("tooltip-arrow") },
        };
        holder.Active = false;
        var tooltip = new CustomTooltip { tooltipHolder = holder };
        return new("Tooltip", Place.Fill()) { new TouchArea(), tooltip, new OnHover(tooltip.Wait, tooltip.TurnOffToolTip), holder };
    }

    void Wait() => After(HoverSeconds, TurnOnTooltip);

    /// <summary>Shows it above the element (below it in the upper half of the screen), kept within the screen's sides.</summary>
    public void TurnOnTooltip()
    {
        var screen = Canvas.Of(Owner)!.Owner;
        var target = screen.ToLocal(Owner.ToWorld(new(Owner.Rect.Center, 0)));
        float room = (screen.Size.X - Width) / 2 - EdgeOfScreen,
            side = target.Y > 0 ? 0 : 1,
            direction = 2 * side - 1;
        var bubble = tooltipHolder.Children[0];
        var tip = tooltipHolder.Children[1];
        bubble.Place!.Pivot = new(0.5f, 1 - side);
        bubble.Place.Offset = new(Math.Clamp(target.X, -room, room) - target.X, direction * Gap);
        tip.Place!.Offset = new(0, direction * (Gap - 6));
        tip.LocalAngle = side == 1 ? 0 : 180;
        foreach (var part in tooltipHolder.Children)
            part.Place!.AnchorMin = part.Place.AnchorMax = new(0.5f, side);
        tooltipHolder.Active = true;
    }

    public void TurnOffToolTip()
    {
        Cancel(TurnOnTooltip);
        tooltipHolder.Active = false;
    }
}
