/*
 * Builds a pressable slot that can show an item, a highlight or a faint plus sign for a free
 * place. Create hands the images of the item and the highlight to the component, through which
 * other code reaches them later.
 */
using Quorvale.Ui;

/// One place for an item.
public class InventorySlot : Component
{
    public required Image item;
    public required Image highlight;

    public static SceneObject Create(Place place, Action? tapped = null)
    {
        SceneObject item = new("Item", Place.Fill(7, 7, 7, 7)) { new Image { KeepsAspect = true, IsTouchable = false } },
            highlight = new("Highlight", Place.Fill()) { new Image(Kit.PieceNamed("slot-selected")) { IsTouchable = false } };
        // A new slot shows only its frame and the plus sign until one of these is activated.
        highlight.Active = item.Active = false;
        var free = Kit.Icon("plus", Place.Center(20, 20));
        free.Image.Color = Color.White.Fade(0.25f);
        return new("Slot", place)
        {
            Kit.Piece("slot"),
            new QuorvaleButton(tapped),
            new InventorySlot { item = item.Image, highlight = highlight.Image },
            free,
            highlight,
            item,
        };
    }

    /// <summary>
    /// Changes the picture only; whether the item's object is active stays as it was.
    /// </summary>
    public void SwapSprite(Picture? picture) => item.Picture = picture;

    /// Whether the legend has picked it up yet.
    public void SwapColor(bool purchaseState) { }

    public void PlayNewPurchase(int itemID) { }

    public void ResetBounce() { }
}
