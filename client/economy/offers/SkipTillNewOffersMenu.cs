/// <summary>A button that brings new offers at once for gems, and a bar for the wait that it spares. The clock is above them.</summary>
sealed class SkipTillNewOffersMenu : Component
{
    public required Image barTimeRemaining;
    public required Label gemCostToSkipText;
    public required Button skipButton;

    protected override void Activated()
    {
        skipButton.Action = Skip;
        this.Watch(Refresh, State.offers);
    }

    // When the time is up, it is `OfferMenu` that asks for the next offers.
    void Refresh()
    {
        if (State.offers.t is not { } offers)
            return;
        int seconds = offers.TimeTillRefresh ?? 0;
        skipButton.IsInteractable = seconds >= 1;
        string gems = Amounts.Grouped(Offers.GetGemCostForSkippingTime(seconds));
        gemCostToSkipText.Text = $"{gems} - {Localization.Localize("SKIP").ToUpperInvariant()}";
        StatCard.SetBarToRatio(seconds / (float)Offers.SecondsToRefresh, barTimeRemaining);
    }

    public void Skip()
    {
        State.offers.Clear();
        State.offers.SetActive(false);
        UnitsOnOfferPanel.instance?.Init();
        skipButton.Send(() => OfferApi.RefreshOfferForUser(Answered, (_, _) => NotSkipped("Unable to skip")));
    }

    static void Answered(StatusResponse? answer)
    {
        if (answer?.Success != true)
        {
            NotSkipped(answer?.Message ?? "");
            return;
        }
        PollWhatChanged();
        Log.Info("Successfully refreshed offers");
    }

    static void NotSkipped(string message)
    {
        MessagePrompt.ShowMessage(message);
        PollWhatChanged(); // perhaps only the answer was lost
        UnitsOnOfferPanel.instance?.Init();
    }

    static void PollWhatChanged()
    {
        State.offers.Update(true);
        State.offers.SetActive(true);
        State.profile.Update(true);
    }
}
