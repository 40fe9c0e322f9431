// A legend's portrait with its name and price. Its panel fills it and binds its buttons.
sealed class BuyLegendCard : Component
{
    /// <summary>
    /// The frame of 144 and the price button of 44 take 188 of the tile's height, which leaves 2
    /// between them. Change them together.
    /// </summary>
    public const float TileWidth = 142,
        TileHeight = 190,
        PortraitSize = 132;

    /// <summary>
    /// The cost is written on the purchase button itself: costText is that button's label in both
    /// layouts.
    /// </summary>
    public required Label nameText,
        costText;
    public required Image profileImage;
    public required Button button,
        purchaseButton,
        infoButton;

    // For a legend with a name of its own.
    public Label? classText;

    /// <summary>
    /// The price as a plain number, set by the panels along with costText. Neither updates the
    /// other.
    /// </summary>
    public int cost;

    // Portrait above price, for a grid.
    public static SceneObject CreateTile()
    {
        var portrait = new SceneObject("Portrait", Place.Top(0, -6, PortraitSize, PortraitSize)) { new Image { KeepsAspect = true } };
        var frame = Card.Create(Place.Top(0, 0, TileWidth, 144), "common", portrait, 1);
        // The name uses the frame's own title, so there is no separate label to place.
        var name = frame.Find<Card>()!.title;
        name.MinSize = 12; // small enough for "Gigante de piedra"
        // The frame gets its button here, before frame.Button is read for the component below.
        frame.Add(new QuorvaleButton());
        var price = Buttons.Confirm("", Place.Bottom(0, 0, TileWidth, 44), icon: "coin");
        var info = Buttons.Icon("book", Place.TopRight(-2, -2, 34, 34));
        return new("Basic legend", Place.Center(TileWidth, TileHeight))
        {
            new BuyLegendCard
            {
                nameText = name,
                costText = price.Label,
                profileImage = portrait.Image,
                button = frame.Button,
                purchaseButton = price.Button,
                infoButton = info.Button,
            },
            frame,
            price,
            info,
        };
    }

    // Portrait beside name and price, for a row of a few.
    public static SceneObject CreateWide()
    {
        // The portrait starts at 12 and is 104 wide, so it ends at 116, and the texts follow after
        // a gap of 12. The price button's 206 then ends at 334, again 12 short of the card's width
        // of 346.
        const float left = 128;
        var portrait = new Image();
        var name = Texts.Heading("", Place.TopLeft(left, 10, 160, 28), size: 20);
        var kind = Texts.Caption("", Place.TopLeft(left, 36, 160, 20));
        var price = Buttons.Confirm("", Place.BottomLeft(left, 12, 206, 48), icon: "coin");
        var info = Buttons.Icon("book", Place.TopRight(12, 12, 42, 42));
        // Only this layout sets classText. In a tile it stays null, so code that fills cards of
        // either kind has to allow for that.
        var card = new BuyLegendCard
        {
            nameText = name.Label,
            classText = kind.Label,
            costText = price.Label,
            profileImage = portrait,
            button = new QuorvaleButton { PressedScale = 0.98f },
            purchaseButton = price.Button,
            infoButton = info.Button,
        };
        return new("Offered legend", Place.Center(346, 124))
        {
            new Image(Kit.PieceNamed("row")) { CornerScale = 1 },
            card.button,
            card,
            FramedFace.Create(Place.Left(12, 1, 104, 104), portrait, Kit.Piece("portrait")),
            name,
            kind,
            price,
            info,
        };
    }
}
