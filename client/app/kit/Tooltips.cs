/// Explains the element to which it is added once the pointer has rested on that.
static class Tooltips
{
    /// <summary>
    /// Canvas units, except Rest, which is the delay before the bubble opens.
    /// </summary>
    const float Width = 300,
        Gap = 15,
        EdgeOfScreen = 8,
        Rest = 0.35f;

    /// <summary>
    /// The term goes to CustomTooltip, which writes it into the label and hides the holder in its
    /// first step.
    /// </summary>
    public static SceneObject Create(string term)
    {
        // The bubble's width less the column's padding of 20 on both sides: 300 - 40 = 260.
        var text = Texts.Body("", Place.Center(Width - 40, 0), TextAlign.Left, Palette.SecondOnCream);
        (text.Label.Size, text.Label.Fit) = (15, Fit.Height);
        var bubble = new SceneObject("Bubble", Place.Center(Width, 0))
        {
            Kit.Piece("tooltip"),
            new Column { Padding = new(20, 14), Fit = Fit.Height },
            text,
        };
        var arrow = new SceneObject("Arrow", Place.Center(24, 18)) { Kit.Piece("tooltip-arrow") };
        // Its own canvas with a high order draws it over the menus. It lets input through, so that
        // a bubble under the pointer doesn't end the hover that opened it.
        var holder = new SceneObject("Holder", Place.Fill()) { new Canvas { Order = 1000 }, new Group { BlocksInput = false }, bubble, arrow };
        var tooltip = new CustomTooltip { tooltipHolder = holder, tooltipText = text.Label, tooltip = term };
        return new("Tooltip", Place.Fill()) { new TouchArea(), tooltip, new OnHover(Entered, Left), holder };

        void Entered()
        {
            // Aimed anew at each entry, since the element may have moved.
            Aim(holder, bubble.Place!, arrow);
            tooltip.After(Rest, tooltip.TurnOnTooltip);
        }

        void Left()
        {
            // Without this, a pointer that leaves before the rest is over would still open the
            // bubble.
            tooltip.Cancel(tooltip.TurnOnTooltip);
            tooltip.TurnOffToolTip();
        }
    }

    /// Above what it explains or, in the upper half of the screen, below it; never over the sides of the screen.
    static void Aim(SceneObject holder, Place bubble, SceneObject arrow)
    {
        var screen = Canvas.Of(holder)!.Owner;
        var target = screen.ToLocal(holder.ToWorld(new(holder.Rect.Center, 0)));
        // Side 1 is above, 0 below. On a screen 1280 wide, room is 490 - 8 = 482; a target at 600
        // shifts the bubble by -118, which leaves its right edge at 632 of 640. The arrow stays on
        // the target.
        float room = (screen.Size.X - Width) / 2 - EdgeOfScreen,
            side = target.Y > 0 ? 0 : 1,
            way = 2 * side - 1;
        bubble.AnchorMin = bubble.AnchorMax = arrow.Place!.AnchorMin = arrow.Place.AnchorMax = new(0.5f, side);
        bubble.Pivot = new(0.5f, 1 - side);
        bubble.Offset = new(Math.Clamp(target.X, -room, room) - target.X, way * Gap);
        // Half the arrow's height of 18, so it spans 0 to 18 from the element and overlaps the
        // bubble, which begins at 15, by 3.
        arrow.Place.Offset = new(0, way * (Gap - 6));
        arrow.LocalAngle = side == 1 ? 0 : 180;
    }
}
