/// <summary>What the skin tab and the emote tab share: the preview, the list, the buttons below it and the paying.</summary>
public abstract class LookMenu : Menu, PurchaseMenu
{
    // `CustomizeScreen` gives both tabs the same parts.
    public LegendPreview preview = null!;
    public RowList<SelectSkinVerticalCard> rows = null!;
    public Button buyButton = null!,
        equipButton = null!;
    public SceneObject onlyInSeasonsDisplay = null!,
        equippedDisplay = null!;
    public Label priceText = null!;
    public ItemPurchaseConfirmation confirmationMenu = null!;

    public Champion selectedChampion = null!;

    /// <summary>Whether the server has yet to answer a request to buy or to equip something.</summary>
    public bool IsWaiting => buyButton.IsBusy || equipButton.IsBusy;

    /// <summary>Shows the tab with what the legend has equipped.</summary>
    public abstract void Load(Champion champion);

    /// <summary>Brings the buttons and the list up to date. The preview goes on undisturbed.</summary>
    public abstract void ShowChoices();

    /// <summary>Buys what is selected, and equips it.</summary>
    public abstract void Purchase();

    protected void ShowButtons(ILook? look, bool isOwned, bool isEquipped)
    {
        bool isOnlyInSeasons = !isOwned && look?.IsOnlyInSeasons == true;
        onlyInSeasonsDisplay.Active = isOnlyInSeasons;
        equipButton.Owner.Active = isOwned && !isEquipped;
        equippedDisplay.Active = isOwned && isEquipped;
        buyButton.Owner.Active = !isOwned && !isOnlyInSeasons && look?.IsLive != false; // developers try on what is not sold yet
        if (!buyButton.Owner.Active)
            return;
        string price = Amounts.Grouped(look?.Cost ?? 0);
        priceText.Text = $"{price} - {Localization.Localize("BUY").ToUpperInvariant()}";
    }

    // The first row is the default, for which null stands.
    protected void ShowRows<TLook>(
        IEnumerable<TLook>? catalogue,
        TLook? selected,
        Func<Champion, TLook?, bool> isOwned,
        Func<Champion, TLook?, bool> isEquipped,
        Action<TLook?> select
    )
        where TLook : class, ILook
    {
        var looks = (catalogue ?? [])
            .Where(look => look.Unit == selectedChampion.ChampionClass && (look.IsLive != false || QuorvaleSettings.IsDevModeAccess()))
            .OrderBy(look => SelectSkinVerticalCard.GetSkinEmoteSortOrder(look.Rarity, look.Cost));
        rows.Show<TLook?>(
            [null, .. looks],
            (row, look) =>
            {
                row.Show(look, isOwned(selectedChampion, look), isEquipped(selectedChampion, look), isSelected: look?.Key == selected?.Key);
                row.button.Action = () => select(look);
            }
        );
    }

    // After a late answer the player may have moved on to the other tab or to another legend.
    protected bool IsShowing(Champion legend) => IsShowing() && selectedChampion == legend;

    // Whoever has enough gems, and reads that they are too few, would buy more for nothing.
    protected static string WhyNotSold(StatusResponse? answer, string tooFewGems) =>
        answer?.Message is { Length: > 0 } reason && !reason.Contains(KnownRefusals.NotEnoughGems) ? reason : tooFewGems;

    protected static void RefreshLegendsAndProfile()
    {
        State.champions.Update(true);
        State.profile.Update(true);
    }
}
