using Quorvale.Ui;

/// An item that can be bought. What the player can afford has a bright frame.
public sealed class ShopItemCard : Component
{
    public const float Width = 64,
        Height = 82;

    static readonly Color canAffordColor = "#9BF07A",
        selectedColor = Palette.Gold;

    public required int itemKey;
    public required Image item,
        highlight;
    public required Label price;

    /// For the selected legend.
    public int cost
    {
        get;
        set
        {
            field = value;
            price.Text = Money.Written(value);
        }
    }

    public static SceneObject Create(int id = -1, string name = "Item", Picture? sprite = null, int cost = 0)
    {
        SceneObject picture = new("Picture", Place.Top(0, 9, 44, 44)) { new Image { Picture = sprite, KeepsAspect = true } },
            highlight = new("Highlight", Place.Fill(2, 2, 2, 2)) { new Image(Kit.PieceNamed("focus")) { CornerScale = 0.6f, IsTouchable = false } },
            price = Texts.Name("", Place.Bottom(0, 6, Width - 12, 20), TextAlign.Center, Palette.Gold);
        price.Label.Size = 15;
        var card = new ShopItemCard { itemKey = id, item = picture.Image, highlight = highlight.Image, price = price.Label };
        card.cost = cost;
        return new(name, Place.Center(Width, Height))
        {
            Kit.Piece("slot"),
            new QuorvaleButton(() => Shop.instance?.SelectItem(card.itemKey)) { clickSound = "IngameClick" },
            card,
            highlight,
            picture,
            price,
        };
    }

    protected override void Step()
    {
        if (!Game.instance.Exists())
            return;
        bool isSelected = Shop.instance?.selectedKey == itemKey,
            canAfford = Game.instance.gold >= cost;
        highlight.Color = isSelected ? selectedColor : canAfford ? canAffordColor : Color.Clear;
        item.Color = Color.White.Fade(canAfford || isSelected ? 1 : 0.55f);
    }
}
