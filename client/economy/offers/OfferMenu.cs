/// <summary>The tavern's legends for hire, and the countdown to the next ones.</summary>
sealed class OfferMenu : SingleComponent<OfferMenu>
{
    public const int MostCards = 3;

    // While the offers have run out and no new ones have come.
    const int SecondsBetweenPolls = 5;

    // After a hire the other cards move up. Clicks are ignored meanwhile, or a double click would hire a second legend.
    const float SecondsToSettle = 0.6f;

    public required RowList<ChampionOfferCard> cards;
    public required Group cardsInput;
    public required SceneObject noOffersScreen;
    public required Label timeTillRefeshText;
    public required Keeper host;

    int secondsRemainingTillRefresh;

    protected override void Activated()
    {
        TakeClicks();
        this.Watch(CreateOfferCards, State.offers);
        State.offers.Update(true);
    }

    protected override void Deactivated() => Cancel(CountDown);

    void TakeClicks() => cardsInput.BlocksInput = true;

    public void CreateOfferCards()
    {
        if (State.offers.t is { } offers)
        {
            Cancel(CountDown);
            SetTavernTimer();
            secondsRemainingTillRefresh = offers.TimeTillRefresh ?? 0;
        }
        var legends = State.offers.t?.Champions ?? [];
        noOffersScreen.Active = legends.Count == 0;
        OfferOrder.Sort(legends, isArcherFirst: true);
        Log.Debug($"Offers: {legends.Count}");
        cards.Show(legends.Take(MostCards), (card, legend) => card.Load(legend));
        // A card whose figure is still loading would show itself again when that arrives.
        foreach (var spare in cards.Element.FindAllBelow<ChampionOfferCard>(withInactive: true).Skip(legends.Count))
            spare.Load(null);
    }

    public void SetTavernTimer()
    {
        timeTillRefeshText.Text =
            secondsRemainingTillRefresh < 1
                ? ""
                : $"{Localization.Localize("New heroes coming through town in")} {OfferTime.Text(secondsRemainingTillRefresh)}";
        After(1, CountDown);
        secondsRemainingTillRefresh--;
    }

    void CountDown()
    {
        if (secondsRemainingTillRefresh <= 0 && secondsRemainingTillRefresh % SecondsBetweenPolls == 0)
            State.offers.Update(true);
        SetTavernTimer();
    }

    /// <summary>The host cheers for a hired legend, or says why it could not be hired.</summary>
    public void ReactToHire(StatusResponse? answer)
    {
        if (!IsRunning)
            return;
        if (answer?.Success != true)
        {
            host.Say(answer?.Message);
            return;
        }
        cardsInput.BlocksInput = false;
        After(SecondsToSettle, TakeClicks);
        host.Cheer();
    }
}
