/// <summary>Asks whether to buy a skin or an emote. The menu that opened it does the buying.</summary>
public sealed class ItemPurchaseConfirmation : OverlayContentMenu
{
    public enum PurchaseType
    {
        Gold,
        Gems,
    }

    public required Label legendName,
        gemsAmount,
        coinsAmount,
        purchaseConfirmText;
    public required Button buyWithGemsButton,
        buyWithCoinsButton;
    public Image? legendIcon;
    public PurchaseType purchaseType;
    public PurchaseMenu? menu;

    /// <summary>
    /// `ItemPurchaseScreen` hands over the card when it builds the window. Both `Setup` overloads
    /// load it without a null check, so it has to be there before either is called.
    /// </summary>
    internal ChampionAvatarCard avatarCard = null!;

    /// <summary>Fills the window for a skin. Show it afterwards.</summary>
    public void Setup(Skin skin, Champion champion, PurchaseType currency, PurchaseMenu menu)
    {
        // The {0} survives translation and is filled in `Fill` with the localized name, so every
        // translation needs to keep it.
        Fill(skin, Localization.Localize("Purchase {0} Skin?"), champion, currency, menu);
        avatarCard.Load(champion, skinToPreview: skin);
    }

    /// <summary>Fills the window for an emote. Show it afterwards.</summary>
    public void Setup(Emote emote, Champion champion, PurchaseType currency, PurchaseMenu menu)
    {
        Fill(emote, Localization.Localize("Purchase {0} Emote?"), champion, currency, menu);
        // The callback reads `avatarCard.skeletonGraphic` when loading has finished, not when
        // `Setup` runs, so the emote plays on the figure that the card holds by then.
        avatarCard.Load(champion, finishedLoading: () => EmoteMenu.PlayEmoteAnimation(avatarCard.skeletonGraphic, champion, emote));
    }

    void Fill(ILook look, string question, Champion champion, PurchaseType currency, PurchaseMenu menu)
    {
        // Both labels get the same amount, as only the button of the chosen currency is shown.
        // 1200 is grouped in the manner of `Languages.Numbers`, and a cost of zero or null leaves
        // the text empty, because # prints no lone zero.
        gemsAmount.Text = coinsAmount.Text = (look.Cost ?? 0).ToString("#,###", Languages.Numbers);
        purchaseConfirmText.Text = string.Format(question, Localization.Localize(look.Name ?? ""));
        this.menu = menu;
        purchaseType = currency;
        legendName.Text = champion.Name ?? "";
        legendIcon?.Picture = AssetCache.GetProfile(champion.ChampionClass);
        // A value outside the enum leaves both buttons as they were, though the texts are already
        // filled.
        if (!Enum.IsDefined(currency))
            return;
        buyWithGemsButton.Owner.Active = currency == PurchaseType.Gems;
        buyWithCoinsButton.Owner.Active = currency == PurchaseType.Gold;
    }

    public void Buy()
    {
        menu?.Purchase();
        CloseMenu();
    }

    public void CancelPurchase() => CloseMenu();
}
