using Quorvale.Ui;

/// How the lower edge of the screen is put together, with the display of the selected unit.
static class CommandPanel
{
    const int Slots = 6;

    public static SceneObject Create(Hud hud, Game game)
    {
        var items = new SceneObject("Items", Place.Bottom(44, 20, 54 * Slots - 4, 50));
        for (int i = 0; i < Slots; i++)
        {
            int slot = i;
            items.Add(InventorySlot.Create(Place.Left(54 * i, 0, 50, 50), () => CommandHud.instance?.ShowSellWindow(slot)));
        }
        SceneObject profile = ProfilePanel.Create(Place.TopLeft(134, 16, 240, 300), items),
            gold = Gold(),
            shop = Buttons.Icon("shop", Place.Bottom(-160, 16, 56, 56), () => CommandHud.instance?.HudShopButton()),
            recall = RoundButtons.Recall(Place.BottomRight(325, 24, 60, 60)),
            home = Round("home", Place.BottomRight(325, 24, 60, 60), () => UserInterface.instance?.ReturnHomeButton()),
            letGo = Buttons.Second("LET GO", Place.BottomRight(20, 18, 150, 52), () => UserInterface.instance?.ControlUnit(null));
        letGo.Active = false;
        shop.Name = "ShopButton";
        hud.goldDisplay = gold.Find<ResourceDisplay>();
        game.goldLandingPad = gold.FindChild("coin");
        var motions = Motions();
        var sign = shop.FindChild("shop")!.Image;
        return new("Command", Place.Fill())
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
            },
            motions,
            profile,
            gold,
            shop,
            recall,
            home,
            letGo,
        };
    }

    static SceneObject Gold()
    {
        var number = Texts.Name("", Place.Fill(40, 0, 14, 0), TextAlign.Right);
        number.Label.Size = 19;
        return new("Gold", Place.Bottom(-252, 23, 112, 42))
        {
            Kit.Piece("counter"),
            new ResourceDisplay { text = number.Label },
            Kit.Icon("coin", Place.Left(-16, 0, 44, 44)),
            number,
        };
    }

    static SceneObject Round(string icon, Place place, Action action) =>
        new(icon, place) { Kit.Piece("spell"), new QuorvaleButton(action), Kit.Icon(icon, Place.Center(38, 38)) };

    static Animator Motions() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("IsUnitSelected", 0.2f) { { "Selected Unit", Aspect.Active, 1, 1 }, { "Profile", Aspect.Alpha, 0, 1 }, { "Profile", Aspect.X, -40, 0, Ease.Out } },
                new("!IsUnitSelected") { { "Selected Unit", Aspect.Active, 0, 0 } },
            },
        };
}
