/// <summary>A pack that is sold for money. <c>PackCards</c> builds its two looks.</summary>
public sealed class InAppPurchaseCard : Component
{
    // Puts the box packs behind all others.
    const int BoxesSortFactor = 1000;

    public required Label title,
        description,
        cost;
    public required Button button,
        backingButton;
    public required Showcase icon;

    // Only the upright card has these.
    public Label? amount;
    public SceneObject? mostPopular;

    // Only a starter pack's card has this.
    public IAPMultiRewards? multiRewards;

    public int sortValue;

    Product? product;

    /// <summary>Hides the card if the store does not sell the pack or there is no picture of it.</summary>
    public void Init(Iap pack)
    {
        Log.Info($"Init: {pack.Id}");
        product = InAppPurchaseManager.GetProduct(pack);
        mostPopular?.Active = product != null && pack.IsMostPopular;
        button.Owner.Active = product != null;
        if (product == null)
        {
            title.Text = pack.Name ?? "";
            description.Text = "Not found on store";
            Owner.Active = false;
            return;
        }
        sortValue = pack.IsStarter ? 0 : (int)MathF.Floor((float)product.Price * 100 * (pack.IsBoxes ? BoxesSortFactor : 1));
        title.Text = Localization.Localize(pack.Name ?? "");
        description.Text = Localization.Localize(pack.Description ?? "");
        ShowPrice(product);
        button.Action = backingButton.Action = () => InAppPurchaseManager.Purchase(pack.Id);
        ShowContents(pack);
        var picture = AssetCache.GetInAppPurchaseIcon(pack.Id);
        icon.Show(picture, Showcase.GroundOf(product));
        bool isSoldOut = pack.IsStarter && Preferences.GetInt(InAppPurchaseManager.PurchasedStarterKit) == 1;
        Owner.Active = picture != null && !isSoldOut;
    }

    // The time until the next sale runs down while the player looks on.
    protected override void Step()
    {
        if (product != null && !button.IsInteractable)
            ShowPrice(product);
    }

    void ShowPrice(Product offer)
    {
        var wait = offer.NextSale - Time.Utc;
        bool isSoldOutToday = wait > TimeSpan.Zero && wait <= TimeSpan.FromDays(1); // more, and the machine's clock was set back
        cost.Text = isSoldOutToday
            ? string.Format(Localization.Localize("Again in {0}"), TrainingDisplay.FormatTimeSpan(wait!.Value))
            : offer.PriceText;
        button.IsInteractable = backingButton.IsInteractable = !isSoldOutToday;
    }

    void ShowContents(Iap pack)
    {
        if (pack.IsStarter)
            multiRewards?.SetRewards(pack.Lootboxes ?? 0, pack.Coins ?? 0, pack.Gems ?? 0);
        else if (pack.Gems >= 1)
            amount?.Text = Amounts.Times(pack.Gems.Value);
        else if (pack.Lootboxes >= 1)
            amount?.Text = $"x{pack.Lootboxes}";
    }
}
