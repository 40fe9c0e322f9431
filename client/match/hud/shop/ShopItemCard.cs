// An item's card in the shop. Affordable items have a bright frame.
public sealed class ShopItemCard : Component
{
    /// <summary>
    /// ShopScreen derives its grids and the width of the whole shop from these, so a change here
    /// resizes more than the card.
    /// </summary>
    public const float Width = 64,
        Height = 92,
        WideHeight = 83,
        PictureSize = 50;

    static readonly Color canAffordColor = "#62C957",
        selectedColor = Palette.Gold;

    /// <summary>
    /// The item's id, or -1 until one is assigned. Shop.Fill gives the small cards new ids as they
    /// are reused, so the click and the tooltip read it when they run instead of keeping a copy.
    /// </summary>
    public required int itemKey;
    public required Image item,
        highlight;
    public required Label price;

    // The price for the selected legend.
    public int cost
    {
        get;
        // Writes the label along with the value, so the number shown is the one that Step compares
        // with the gold.
        set
        {
            field = value;
            price.Text = Amounts.Grouped(value);
        }
    }

    // A small card with picture and price. Its item is assigned later.
    public static SceneObject Create() =>
        Create(
            "Item",
            -1,
            null,
            Place.Top(0, 10, PictureSize, PictureSize),
            Texts.Name("", Place.Bottom(0, 8, Width - 12, 20), TextAlign.Center)
        );

    // A wide card that also shows the item's name.
    public static SceneObject CreateWide(int id, string name, Picture? sprite)
    {
        // The object keeps the name as passed in, and only the title is translated. The price
        // starts at 88, just past the coin, which ends at 65 + 20 = 85.
        SceneObject card = Create(name, id, sprite, Place.BottomLeft(12, 6, 42, 42), Texts.Name("", Place.BottomLeft(88, 17, 70, 20))),
            title = Texts.Body("", Place.TopLeft(11, 6, 148, 32), size: 13);
        title.Label.Text = Localization.Localize(name);
        title.Label.Weight = Weight.Bold;
        title.Label.MaxLines = 2;
        card.Add([title, Kit.Icon("coin", Place.BottomLeft(65, 17, 20, 20))]);
        return card;
    }

    static SceneObject Create(string name, int id, Picture? sprite, Place picturePlace, SceneObject price)
    {
        // Made before the object around it, because the button and the tooltip below refer to it.
        var card = new ShopItemCard
        {
            itemKey = id,
            item = new() { Picture = sprite, KeepsAspect = true },
            highlight = new(Kit.PieceNamed("focus")) { CornerScale = 0.55f, IsTouchable = false },
            price = price.Label,
        };
        return new(name, Place.Center(Width, Height))
        {
            Kit.Piece("slot"),
            new QuorvaleButton(() => Shop.instance?.SelectItem(card.itemKey)) { clickSound = "IngameClick" },
            card,
            new SceneObject("Highlight", Place.Fill(3.5f, 3.5f, 3.5f, 3.5f)) { card.highlight },
            new SceneObject("Picture", picturePlace) { card.item },
            price,
            CustomTooltip.Create(() =>
                card.IsSelected ? "" : ItemTexts.Describe(Tuner.itemIdToNameMap.GetValueOrDefault(card.itemKey, ""))
            ),
        };
    }

    // The panel beside the shelves tells all about it.
    bool IsSelected => Shop.instance?.selectedKey == itemKey;

    /// <summary>
    /// Compares anew at each step, so the colours follow the gold, the price and the selection
    /// without being told. With 300 gold, an item for 350 has no frame, a faded picture and a dull
    /// price. Once selected, it gets the gold frame and a full picture, but the price stays dull.
    /// </summary>
    protected override void Step()
    {
        // Without a match there is no gold to compare with, so the colours stay as they were.
        if (!Game.instance.Exists())
            return;
        bool canAfford = Game.instance.gold >= cost;
        highlight.Color =
            IsSelected ? selectedColor
            : canAfford ? canAffordColor
            : Color.Clear;
        item.Color = Color.White.Fade(canAfford || IsSelected ? 1 : 0.55f);
        price.Color = canAfford ? Palette.Gold : Palette.Hint;
    }
}
