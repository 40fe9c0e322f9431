/*
 * Shows one entry of the command wheel as a framed button and keeps its look current. The wheel
 * holds a fixed set of these, made by Create, and hands them new entries through Show each time it
 * opens, so Show has to overwrite what the previous entry left. It keeps the entry's `IsChosen`
 * test and its legend, and Step reads both again to set the frame, the glow, the skull and whether
 * the button can be pressed.
 */
using Command = CommandWheel.Command;

// A button of the radial menu: an order, or a legend to give it to.
public sealed class CommandWheelButton : Component
{
    /// <summary>
    /// The shares are fractions of Size: an order's icon measures 60 * 0.66 = 39.6, a legend's
    /// portrait 60 * 0.84 = 50.4.
    /// </summary>
    const float Size = 60,
        OrderShare = 0.66f,
        FaceShare = 0.84f;

    public required Image frame,
        commandIcon;
    public required Label caption;
    public required SceneObject skull,
        selectedOverlay;
    public required Button button;

    readonly Picture plainFrame = Kit.PieceNamed("button-icon"),
        chosenFrame = Kit.PieceNamed("button-icon-selected");

    /// <summary>
    /// Null for an order, which therefore gets no skull and stays pressable.
    /// </summary>
    Unit? connectedUnit;
    Func<bool>? isChosen;

    public static SceneObject Create()
    {
        var frame = Kit.Piece("button-icon");
        var button = new QuorvaleButton();
        SceneObject icon = Kit.Icon("swords", Place.Center(0, 2, 0, 0)),
            skull = Kit.Icon("skull", Place.Center(0, 2, Size * OrderShare, Size * OrderShare)),
            caption = Texts.OverWorld("", Place.Bottom(0, -12, 2 * Size, 20), 14);
        var glow = new Image(Kit.PieceNamed("card-glow")) { CornerScale = 0.62f, IsTouchable = false };
        var entry = new CommandWheelButton
        {
            frame = frame,
            commandIcon = icon.Image,
            caption = caption.Label,
            skull = skull,
            selectedOverlay = new("Chosen", Place.Fill()) { glow },
            button = button,
        };
        return new("Order", Place.Center(Size, Size)) { frame, button, entry, icon, entry.selectedOverlay, skull, caption };
    }

    public void Show(CommandWheel.CommandData entry)
    {
        Owner.Name = entry.Legend?.unitName ?? entry.Command.ToString();
        isChosen = entry.IsChosen;
        caption.Text = entry.Legend?.unitName ?? Localization.Localize(CaptionOf(entry.Command));
        button.Action = entry.OnClick;
        if (entry.Legend != null)
            SetCommandUnitIcon(entry.Legend);
        else
            SetCommandIcon(CommandWheel.GetCommandSprite(entry.Command), OrderShare, CommandWheel.ShouldWeFlipIcon(entry.Command));
        // Without this a reused button would keep the previous entry's frame, glow and skull until
        // its next step.
        Step();
    }

    /// <summary>
    /// An order not listed here, such as Shop, has an empty caption.
    /// </summary>
    static string CaptionOf(Command command) =>
        command switch
        {
            Command.LaneTop => "Top",
            Command.LaneJungle => "Jungle",
            Command.LaneMid => "Mid",
            Command.LaneBot => "Bottom",
            Command.LaneDefend => "Defend",
            Command.StanceDefensive => "Defensive",
            Command.StanceNeutral => "Neutral",
            Command.StanceAggressive => "Aggressive",
            Command.Gank => "Attack",
            Command.RiverObjective => "Hunt",
            _ => "",
        };

    void SetCommandUnitIcon(Unit legend)
    {
        // This call clears connectedUnit, so the legend must be stored after it.
        SetCommandIcon(legend.Portrait, FaceShare, shouldFlip: false);
        connectedUnit = legend;
    }

    void SetCommandIcon(Picture? picture, float share, bool shouldFlip)
    {
        connectedUnit = null;
        commandIcon.Picture = picture;
        commandIcon.Owner.Place!.Size = new(Size * share);
        // A negative X mirrors the icon; the 1 undoes a mirroring left by an earlier entry.
        commandIcon.Owner.LocalScale = new(shouldFlip ? -1 : 1, 1, 1);
    }

    // The server may refuse an order that was just given.
    protected override void Step()
    {
        // Comes first because the glow below depends on the skull: a dead legend shows no glow
        // even if it is chosen.
        UpdateProfileSkull();
        bool isActive = isChosen?.Invoke() == true;
        frame.Picture = isActive ? chosenFrame : plainFrame;
        selectedOverlay.Active = isActive && !skull.Active;
    }

    // A dead legend cannot be given orders.
    void UpdateProfileSkull()
    {
        skull.Active = connectedUnit is { isDead: true };
        button.IsInteractable = !skull.Active;
    }
}
