// The looks of the store's cards.
static class PackCards
{
    /// <summary>
    /// The store screen also passes this to Showcase.PreparePictures, so a change here keeps the
    /// prepared size and the displayed width of the wide cards together.
    /// </summary>
    public const float WidePicture = 276;

    // Between a card's edge and its parts.
    const float Edge = 6;

    // For the shelf of packs, which gives it its size.
    public static SceneObject Upright()
    {
        var showcase = Showcase.Create(Place.Center(0, 152));
        // Added to the showcase itself and not to its clipped "Inside", so the number may reach
        // over the picture's edge.
        var amount = Texts.OverWorld("", Place.BottomRight(10, 2, 150, 30), 22, TextAlign.Right);
        showcase.Add(amount);
        var title = Texts.Name("", Place.Center(172, 24), TextAlign.Center, size: 18);
        // Starts with no height and, being tall in the column below, takes what the fixed parts
        // leave. Those need 152 + 24 + 48 and three gaps of 2, so 230 of the card's height.
        var description = Texts.Body("", Place.Center(172, 0), TextAlign.Center, Palette.Second, size: 13);
        description.Label.VerticalAlign = VerticalAlign.Top;
        var buy = PriceButton(Buttons.Confirm("", Place.Center(168, 48)));
        // Scaled to 0.62 below, so its 300 by 54 show as about 186 by 33.
        var ribbon = Signs.Ribbon("gold", "MOST POPULAR", Place.Top(0, -10, 300, 54));
        ribbon.LocalScale = new(0.62f);
        var parts = Stacks.Column("Parts", Place.Fill(Edge, Edge, Edge, Space.Small), 2, showcase.Wide(), title, description.Tall(), buy);
        // The ribbon goes in beside the column, not into it, so it takes no room from the parts
        // and can stick out over the top edge.
        var card = Backing("Pack", Place.Center(0, 0), parts, ribbon);
        // Added once the card exists, because backingButton is the card's own button. Init gives
        // it the same action as the price button, so a press anywhere on the card buys.
        card.Add(
            new InAppPurchaseCard
            {
                title = title.Label,
                description = description.Label,
                cost = buy.Label,
                amount = amount.Label,
                button = buy.Button,
                backingButton = card.Button,
                icon = showcase.Find<Showcase>()!,
                mostPopular = ribbon,
            }
        );
        return card;
    }

    // For a starter pack, with all its contents.
    public static SceneObject Wide(Place place)
    {
        var showcase = WideShowcase(place);
        var title = Texts.Heading("", Place.Center(0, 32), size: 24);
        var description = Description("");
        var rewards = IAPMultiRewards.Create(Place.Center(0, 46));
        rewards.Add(Kit.Piece("panel-inset"));
        var buy = PriceButton(Buttons.Confirm("", Place.Center(284, 56)));
        // The showcase was sized from the same place as the card, so both have to be given the
        // same one.
        var card = Backing("Starter pack", place, SideBySide(showcase, Details(title, description, rewards, buy)));
        // Leaves amount and mostPopular null, which InAppPurchaseCard allows for. The contents go
        // to multiRewards instead.
        card.Add(
            new InAppPurchaseCard
            {
                title = title.Label,
                description = description.Label,
                cost = buy.Label,
                button = buy.Button,
                backingButton = card.Button,
                icon = showcase.Find<Showcase>()!,
                multiRewards = rewards.Find<IAPMultiRewards>()!,
            }
        );
        return card;
    }

    // A panel that can be pressed as a whole.
    public static SceneObject Backing(string name, Place place, params SceneObject[] parts) =>
        new(name, place)
        {
            Kit.Piece("panel"),
            new QuorvaleButton { PressedScale = 0.98f },
            parts,
        };

    /// <summary>
    /// As high as the card less the edge above and below: a card of 234 gets a picture of 234 - 2 *
    /// 6 = 222.
    /// </summary>
    public static SceneObject WideShowcase(Place card) => Showcase.Create(Place.Center(WidePicture, card.Size.Y - 2 * Edge));

    /// <summary>
    /// No spacing between the parts, since Details brings its own padding.
    /// </summary>
    public static SceneObject SideBySide(params SceneObject[] parts) => Stacks.Row("Parts", Place.Fill(Edge, Edge, Edge, Edge), 0, parts);

    // The texts and the button beside the picture of a wide card.
    public static SceneObject Details(params SceneObject[] lines) =>
        new SceneObject("Details", Place.Center(0, 0))
        {
            new Column { Spacing = Space.Small, Padding = new(Space.Large, Space.Medium, Space.Medium, Space.Small) },
            lines.Select(line => line.Wide()).ToArray(),
        }
            .Wide()
            .Tall();

    /// <summary>
    /// Tall, so that it takes the height left between the other lines of a wide card and keeps the
    /// button at the bottom.
    /// </summary>
    public static SceneObject Description(string term)
    {
        var description = Texts.Body(term, Place.Center(0, 0), color: Palette.Second, size: 15);
        description.Label.VerticalAlign = VerticalAlign.Top;
        return description.Tall();
    }

    /// <summary>
    /// Renames the given button and hands back the same object, so callers can still read its Label
    /// and Button.
    /// </summary>
    public static SceneObject PriceButton(SceneObject button)
    {
        button.Name = "Price";
        return button;
    }
}
