/// <summary>A card for one skin of one legend, with its own model. A press equips the skin or offers to buy it.</summary>
public sealed class SkinSelectCard : Component, PurchaseMenu
{
    public required Label nameText,
        priceText;
    public required SceneObject skeleton,
        buyButton,
        equipButton,
        equippedBadge;
    public required ItemPurchaseConfirmation confirmationMenu;

    /// <summary>How far the model stands from its placeholder.</summary>
    public Vector2 relativePosition = new(0, -10);

    /// <summary>
    /// `Init` sets these three. A press reads them, so call it before the card can be used.
    /// </summary>
    SkinMenu skinMenu = null!;
    Champion champion = null!;
    Skin? skin;

    public static SceneObject Create(Place place, ItemPurchaseConfirmation confirmationMenu)
    {
        static Place Foot() => Place.Bottom(0, Space.Medium, 160, 52);
        var name = Texts.Name("", Place.TopStrip(44, Space.Medium, Space.Medium), TextAlign.Center);
        var buy = Buttons.Second("", Foot(), icon: "gem");
        var card = new SkinSelectCard
        {
            nameText = name.Label,
            priceText = buy.Label,
            skeleton = new("Skeleton", Place.Bottom(0, 96, 0, 0)),
            buyButton = buy,
            equipButton = Buttons.Confirm("EQUIP", Foot()),
            equippedBadge = Kit.Icon("check", Foot()),
            confirmationMenu = confirmationMenu,
        };
        // The two buttons and the card behind them all lead to `Tapped`, which goes by the button
        // that is active. A press anywhere on the card thus does the same.
        buy.Button.Action = card.equipButton.Button.Action = card.Tapped;
        return new("Skin", place)
        {
            card,
            Kit.Piece("panel"),
            new QuorvaleButton(card.Tapped),
            card.skeleton,
            name,
            buy,
            card.equipButton,
            card.equippedBadge,
        };
    }

    /// <summary>Null is the default skin.</summary>
    public void Init(SkinMenu skinMenu, Champion champion, Skin? skin)
    {
        this.skinMenu = skinMenu;
        this.champion = champion;
        this.skin = skin;
        nameText.Text = Localization.Localize(skin == null ? "Default" : skin.Name ?? "");
        if (AssetCache.GetLegendUIPrefabSkinSelectMenu(champion, skin) is { } model)
        {
            // `Replace` destroys the old object, so the field must take the new one. The copy has
            // the placeholder's offset, to which `relativePosition` is added.
            skeleton = LegendPreview.Replace(skeleton, model);
            skeleton.Place!.Offset += relativePosition;
            SkinMenu.StandIdly(skeleton.Skeleton, StandAnimations.Pick(champion));
        }
        // The order matters, as each line builds on the one before: equipped, else owned, else for
        // sale. Exactly one of the three is active, and they can share the same place at the foot
        // of the card.
        equippedBadge.Active = champion.CurrentSkin == skin?.Key;
        equipButton.Active = !equippedBadge.Active && Skin.IsOwnedByLegend(champion, skin);
        buyButton.Active = !equippedBadge.Active && !equipButton.Active;
        // A cost of 1200 is grouped as in the confirmation window. The default skin has no cost
        // and leaves the text empty.
        priceText.Text = string.Format(Languages.Numbers, "{0:###,###}", skin?.Cost);
    }

    void Tapped()
    {
        // While the badge is shown neither button is active, and a press does nothing.
        if (equipButton.Active)
            Equip();
        else if (buyButton.Active)
        {
            confirmationMenu.Setup(skin!, champion, ItemPurchaseConfirmation.PurchaseType.Gems, this);
            confirmationMenu.ShowMenu();
        }
    }

    void Equip()
    {
        // Going back to the default skin makes no sound.
        if (skin != null)
            SoundManager.PlaySoundInterface("select-skin-emote");
        // The default is stored as null here, and `SendEquip` turns it into `ILook.Default` for
        // the server.
        champion.CurrentSkin = skin?.Key;
        equipButton.Button.Send(() => SkinMenu.SendEquip(champion, trackedName: skin == null ? ILook.Default : skin.Name));
    }

    /// <summary>
    /// Runs once the player has confirmed. No callbacks are passed to `SendBuy`, so the skin is not
    /// put on by itself and a refusal shows no message, unlike in `SkinMenu.Purchase`. A legend
    /// without a list of skins gets an empty one first, which the advance payment needs.
    /// </summary>
    public void SkinPurchase() =>
        buyButton.Button.Send(() => skinMenu.SendBuy(skin!, champion, AdvancePayment.Make(skin!, champion.Skins ??= [])));

    /// <summary>
    /// `ItemPurchaseConfirmation` knows the card only as a `PurchaseMenu` and comes in here from
    /// its `Buy`.
    /// </summary>
    void PurchaseMenu.Purchase() => SkinPurchase();
}
