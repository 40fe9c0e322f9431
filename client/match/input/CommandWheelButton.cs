/*
 * Draws one entry of the radial menu and runs its callback when pressed. Create builds the parts
 * without content, and Show must then fill them from an entry. An entry with a legend shows its
 * face and follows its life and death in each step; one without shows the icon of its command and
 * stays pressable.
 */
using Quorvale.Ui;

/// One order of the radial menu, or a legend to whom it goes.
public sealed class CommandWheelButton : Component
{
    /// <summary>
    /// Shares of the button's size: an order's icon measures 60 × 0.66 = 39.6, a face 60 × 0.84 =
    /// 50.4.
    /// </summary>
    const float Size = 60,
        OrderShare = 0.66f,
        FaceShare = 0.84f;

    public required Image frame,
        commandIcon;
    public required SceneObject skull;
    public required Button button;

    /// <summary>
    /// Null for a plain order.
    /// </summary>
    Unit? connectedUnit;

    public static SceneObject Create()
    {
        var (frame, button) = (Kit.Piece("button-icon"), new QuorvaleButton());
        // The icon has no size until Show sets it, since that depends on the entry; the skull's
        // size is fixed.
        SceneObject icon = Kit.Icon("swords", Place.Center(0, 2, 0, 0)),
            skull = Kit.Icon("skull", Place.Center(0, 2, Size * OrderShare, Size * OrderShare));
        return new("Order", Place.Center(Size, Size))
        {
            frame,
            button,
            new CommandWheelButton { frame = frame, commandIcon = icon.Image, skull = skull, button = button },
            icon,
            skull,
        };
    }

    /// <summary>
    /// Sets picture, size, flip and action in either case, so nothing of an earlier entry stays
    /// behind.
    /// </summary>
    public void Show(CommandWheel.CommandData entry)
    {
        connectedUnit = entry.Legend;
        Owner.Name = entry.Legend?.unitName ?? entry.Command.ToString();
        frame.Picture = Kit.PieceNamed(entry.IsChosen ? "button-icon-selected" : "button-icon");
        commandIcon.Picture = connectedUnit == null ? CommandWheel.GetCommandSprite(entry.Command) : AssetCache.GetProfile(connectedUnit.unitClass);
        commandIcon.Owner.Place!.Size = new(Size * (connectedUnit == null ? OrderShare : FaceShare));
        commandIcon.Owner.LocalScale = new(CommandWheel.ShouldWeFlipIcon(entry.Command) ? -1 : 1, 1, 1);
        button.Action = entry.OnClick;
        UpdateProfileSkull();
    }

    /// <summary>
    /// A legend may die or return while the menu is open.
    /// </summary>
    protected override void Step() => UpdateProfileSkull();

    /// The dead take no orders until they return.
    void UpdateProfileSkull()
    {
        // False without a legend, so plain orders never show the skull.
        bool isDead = connectedUnit is { isDead: true };
        skull.Active = isDead;
        button.IsInteractable = !isDead;
    }
}
