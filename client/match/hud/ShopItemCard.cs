/*
 * Builds the card of one item, with its picture above its price. A press selects the item in the
 * shop for buying; the shop is looked up at that moment, so cards can be built before it exists.
 */
using Quorvale.Ui;

/// An item that can be bought.
public class ShopItemCard : Component
{
    public required int itemKey;
    public required Image item;

    public static SceneObject Create(int id, string name, Picture? sprite, int cost)
    {
        var picture = new SceneObject("Item", Place.Fill(8, 6, 8, 22)) { new Image { Picture = sprite, KeepsAspect = true } };
        var price = Texts.Caption("", Place.Bottom(0, 4, 80, 16), TextAlign.Center, Palette.Gold);
        price.Label.Text = $"{cost}";
        return new(name, Place.Center(80, 88))
        {
            Kit.Piece("slot"),
            new QuorvaleButton(() => Shop.instance?.SelectItem(id, isBuyMode: true)),
            new ShopItemCard { itemKey = id, item = picture.Image },
            picture,
            price,
        };
    }
}
