// Builds the bottom panel, including the selected unit's profile.
static class CommandPanel
{
    public static SceneObject Create(Hud hud, Game game)
    {
        // Each slot takes 50 and a gap of 4, and the last gap is subtracted: six slots would need
        // 320.
        var items = new SceneObject("Items", Place.Bottom(64, 13, 54 * Match.InventorySlots - 4, 50)) { new Row { Spacing = 4 } };
        // The foreach variable is new in each round, so every button keeps its own slot number;
        // the counter of a plain for loop would be shared by all of them.
        foreach (int slot in Enumerable.Range(0, Match.InventorySlots))
            items.Add(InventorySlot.Create(Place.Center(50, 50), () => CommandHud.instance?.ShowSellWindow(slot)));
        // The click actions look up their target when clicked, because the CommandHud is only
        // built further down. Recall and home share one place, which works because CommandHud's
        // Step never shows both at once.
        SceneObject profile = ProfilePanel.Create(items, StatusEffectPanel.Create(Place.Bottom(97, 70, 254, 30), 30)),
            gold = Gold(),
            shop = Buttons.Icon("shop", Place.Bottom(-130, 10, 56, 56), () => CommandHud.instance?.HudShopButton()),
            recall = RoundButtons.Recall(Place.BottomRight(325, 12, 60, 60)),
            home = Round("home", Place.BottomRight(325, 12, 60, 60), () => UserInterface.instance?.ReturnHomeButton()),
            letGo = Buttons.Second("LET GO", Place.BottomRight(20, 14, 170, 52), () => UserInterface.instance?.SendAway());
        // Hidden until OpenShop finds a unit under control.
        letGo.Active = false;
        var caption = Texts.OverWorld("SHOP", Place.Bottom(0, -7, 66, 18), 14);
        caption.Label.MinSize = 11; // small enough for "BOUTIQUE"
        // It covers the whole button, so it must not be touchable, or it could take the clicks
        // meant for the shop.
        var light = new Image(Kit.PieceNamed("card-glow")) { CornerScale = 0.8f, IsTouchable = false };
        shop.Add(new SceneObject("Highlight", Place.Fill()) { light });
        // The first sibling is drawn first, which puts the light behind the button's other parts.
        light.Owner.SiblingIndex = 0;
        shop.Add(caption);
        // These parts are what BesideHud moves buttons in the world away from.
        foreach (var part in new[] { items, gold, shop })
            part.Add(new CoversFight());
        home.Add(new HudControl());
        shop.Name = "ShopButton";
        hud.goldDisplay = gold.Find<ResourceDisplay>();
        // Depends on the name of the coin icon that Gold creates.
        game.goldLandingPad = gold.FindChild("coin");
        var motions = Motions();
        // The icon child is found by the name "shop", which is why only the button around it was
        // renamed. Its present picture becomes openShopSprite, so it must be read before
        // ShowShopButton swaps the face.
        var sign = shop.FindChild("shop")!.Image;
        var panel = new SceneObject("Command", Place.Fill())
        {
            new CommandHud
            {
                hudProfileDisplay = profile.Find<HudProfileDisplay>()!,
                currentStatusEffectPanel = profile.FindBelow<StatusEffectPanel>()!,
                shopAnimator = motions,
                teleportButton = recall.Find<TeleportSpellButton>()!,
                returnHomeButton = home,
                cancelControlling = letGo,
                shopButtonImage = sign,
                openShopSprite = sign.Picture!,
                closeShopSprite = Kit.IconNamed("close"),
                translatedText = caption,
                shopButtonHighlight = light,
            },
            motions,
            profile,
            gold,
            shop,
            recall,
            home,
            letGo,
        };
        // Comes last because it needs the finished CommandHud, with its animator and buttons in
        // place.
        ShopScreen.AddTo(panel.Find<CommandHud>()!);
        return panel;
    }

    /// <summary>
    /// Create looks up both the ResourceDisplay and the "coin" child in the result, so neither may
    /// be dropped or renamed.
    /// </summary>
    static SceneObject Gold()
    {
        // Right-aligned, so that the last digit stays in place while the amount gains digits to
        // the left.
        var number = Texts.Name("", Place.Fill(28, 0, 14, 0), TextAlign.Right, size: 19);
        return new("Gold", Place.Bottom(-92, 71, 104, 36))
        {
            Kit.Piece("counter"),
            new ResourceDisplay { text = number.Label },
            Kit.Icon("coin", Place.Left(-14, 0, 40, 40)),
            number,
        };
    }

    /// <summary>
    /// The icon's name also becomes the object's name, and the icon is added last to lie on top of
    /// its background.
    /// </summary>
    static SceneObject Round(string icon, Place place, Action action) =>
        new(icon, place) { Kit.Piece("spell"), new QuorvaleButton(action), Kit.Icon(icon, Place.Center(38, 38)) };

    /// <summary>
    /// States are named after the parameter that CommandHud sets, with "!" for its opposite.
    /// Selecting a unit shows the profile at once and lets it rise by 24 while it fades in for 0.2
    /// seconds; deselecting switches it off without a fade. CommandHud's FirstStep advances the
    /// animator by a whole second, so the first picture is already at rest.
    /// </summary>
    static Animator Motions() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("IsUnitSelected", 0.2f)
                {
                    { "Selected Unit", Aspect.Active, 1, 1 },
                    { "Selected Unit", Aspect.Alpha, 0, 1 },
                    { "Selected Unit", Aspect.Y, -24, 0, Ease.Out },
                },
                new("!IsUnitSelected") { { "Selected Unit", Aspect.Active, 0, 0 } },
            },
        };
}
