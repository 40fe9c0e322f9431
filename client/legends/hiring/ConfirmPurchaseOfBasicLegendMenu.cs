/// <summary>Asks once more before an untrained legend of a class is bought for coins.</summary>
sealed class ConfirmPurchaseOfBasicLegendMenu : SingleMenu<ConfirmPurchaseOfBasicLegendMenu>
{
    public required Button button;
    public required Label description;

    // The price, which is in coins.
    public required Label gemCostText;
    public required Image profileImage;
    public required ChampionAvatarCard avatarCard;

    /// <summary>
    /// Fills the window for one class and opens it. The library's buy button calls this for classes
    /// that are for sale.
    /// </summary>
    public void Load(string legendType)
    {
        var unit = Tuner.Section("units")[legendType];
        description.Text = string.Format(Localization.Localize("Buy this new {0} Legend?"), unit.Words("name"));
        profileImage.Picture = AssetCache.GetProfile(legendType);
        gemCostText.Text = LegendClasses.PriceText(unit);
        // No such legend exists yet, so a bare record with nothing but its class stands in for the
        // figure.
        avatarCard.Load(new() { ChampionClass = legendType }, finishedLoading: ScaleAvatar);
        ShowMenu();
        // Replaced at each Load, so the button buys the class that was loaded last.
        button.Action = () =>
        {
            CloseMenu();
            button.Send(() => OfferApi.BuyChampion(legendType, Answered, Hiring.Failed));
        };
    }

    /// <summary>
    /// The factor comes from the loaded skeleton, so this has to wait for finishedLoading. A figure
    /// without unit data keeps its plain size.
    /// </summary>
    void ScaleAvatar() =>
        avatarCard.Owner.LocalScale = new(avatarCard.skeleton.Find<PlatformUnitData>()?.scalingFactorForBuyingLegends ?? 1);

    static void Answered(StatusResponse? answer)
    {
        // The records are fetched again even after a refusal, before the answer is looked at. A
        // missing answer counts as a refusal.
        Hiring.PollWhatChanged();
        if (answer?.Success != true)
        {
            MessagePrompt.ShowMessage(answer?.Message ?? "");
            return;
        }
        TownController.instance?.CloseAllMenus(forceClose: true);
        TownUnit.IncrementNumUnitsToReceive();
    }
}
