/// <summary>Shows a tooltip for its parent element when the pointer rests on it.</summary>
sealed class CustomTooltip : Component
{
    const float Width = 300,
        Gap = 15,
        EdgeOfScreen = 8,
        HoverSeconds = 0.35f;

    /// <summary>The parent of the bubble and its arrow.</summary>
    public required SceneObject tooltipHolder;
    public required Label tooltipText;

    /// <summary>What it says, as rich text. Without words nothing opens.</summary>
    public string tooltip = "";
    public bool attemptTranslate;

    // Writes `tooltip` anew each time, for an element whose meaning changes.
    Func<string>? words;

    // Its bubble stands apart from the element, without an arrow.
    bool hasOwnPlace;

    bool isHovered;

    // Where the pointer was when the element appeared, until it moves. Nobody asks about what comes up under a pointer at rest.
    Vector2? restingPlace;

    public static SceneObject Create(string term) => Create(term, null);

    /// <summary><c>words</c> is asked each time the tooltip opens, and answers in the player's language.</summary>
    /// <remarks><c>corner</c> places the bubble's lower right corner, from that of the element, if not above or below it.</remarks>
    public static SceneObject Create(Func<string> words, Vector2? corner = null) => Create("", words, corner);

    static SceneObject Create(string term, Func<string>? words, Vector2? corner = null)
    {
        var text = Texts.Paragraph("", color: Palette.SecondOnCream, size: 15);
        text.Label.IsRich = true;
        var holder = new SceneObject("Holder", Place.Fill())
        {
            new Canvas { Order = 1000 },
            new Group { BlocksInput = false },
            new SceneObject("Bubble", corner is { } at ? Place.BottomRight(-at.X, at.Y, Width, 0) : Place.Center(Width, 0))
            {
                Kit.Piece("tooltip"),
                new Column { Padding = new(20, 14), Fit = Fit.Height },
                text,
            },
            new SceneObject("Tip", Place.Center(24, 18)) { Kit.Piece("tooltip-arrow") },
        };
        holder.Children[1].Active = corner == null;
        holder.Active = false;
        var tooltip = new CustomTooltip
        {
            tooltipHolder = holder,
            tooltipText = text.Label,
            tooltip = term,
            attemptTranslate = words == null,
            words = words,
            hasOwnPlace = corner != null,
        };
        return new("Tooltip", Place.Fill()) { new TouchArea(), tooltip, new OnHover(tooltip.Wait, tooltip.TurnOffToolTip), holder };
    }

    /// <summary>A name above what there is to say about it.</summary>
    public static string Headed(string name, params IEnumerable<string> lines) =>
        string.Join('\n', lines.Where(line => line != "").Prepend($"<b>{name}</b>"));

    /// <summary>Words that matter less than the rest.</summary>
    public static string Small(string words) => words == "" ? "" : $"<size=13>{words}</size>";

    void Wait()
    {
        isHovered = true;
        if (restingPlace == null)
            After(HoverSeconds, TurnOnTooltip);
    }

    /// <summary>Shows it above the element (below it in the upper half of the screen), kept within the screen's sides.</summary>
    public void TurnOnTooltip()
    {
        tooltip = words?.Invoke() ?? tooltip;
        if (tooltip == "")
            return;
        tooltipText.Text = attemptTranslate ? Localization.Localize(tooltip) : tooltip;
        tooltipHolder.Active = true;
        if (!hasOwnPlace)
            PlaceAtElement(tooltipHolder.Children[0], tooltipHolder.Children[1]);
    }

    void PlaceAtElement(SceneObject bubble, SceneObject tip)
    {
        var screen = Canvas.Of(Owner)!.Owner;
        var middle = Owner.Rect.Center;
        var target = screen.ToLocal(Owner.ToWorld(new(middle, 0)));
        float scale = screen.ToLocal(Owner.ToWorld(new(middle + Vector2.UnitX, 0))).X - target.X,
            room = (screen.Size.X - Width * scale) / 2 - EdgeOfScreen,
            side = target.Y > 0 ? 0 : 1,
            direction = 2 * side - 1;
        bubble.Place!.Pivot = new(0.5f, 1 - side);
        bubble.Place.Offset = new((Math.Clamp(target.X, -room, room) - target.X) / scale, direction * Gap);
        tip.Place!.Offset = new(0, direction * (Gap - 6));
        tip.LocalAngle = side == 1 ? 0 : 180;
        foreach (var part in tooltipHolder.Children)
            part.Place!.AnchorMin = part.Place.AnchorMax = new(0.5f, side);
    }

    public void TurnOffToolTip()
    {
        isHovered = false;
        Cancel(TurnOnTooltip);
        tooltipHolder.Active = false;
    }

    protected override void Activated() => restingPlace = Input.PointerPosition;

    protected override void Step()
    {
        if (restingPlace is { } place && place != Input.PointerPosition)
        {
            restingPlace = null;
            if (isHovered)
                Wait();
        }
        // Any press closes the tooltip: it is no longer needed, and would be in the way while a spell is aimed.
        if (isHovered && Input.Pointers.Count > 0)
            TurnOffToolTip();
    }

    protected override void Deactivated() => TurnOffToolTip();
}
