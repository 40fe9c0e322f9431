// An offered legend in the tavern, with a button below that hires it on the spot.
sealed class ChampionOfferCard : ChampionAvatarCard
{
    const float ButtonRoom = 66;

    public required Button hireButton;
    public required Label buttonText;

    public static SceneObject Create()
    {
        var hire = Buttons.Confirm("", Place.Bottom(0, -ButtonRoom, 236, 54));
        hire.Name = "Hire";
        hire.Label.Size = 18;
        var card = new ChampionOfferCard
        {
            hireButton = hire.Button,
            buttonText = hire.Label,
            doesNotShowLoadoutState = true,
        };
        var element = Create(Place.Center(236, 322), scale: 1.5f, card: card);
        var arrival = Motions.Pop();
        arrival.Start = "Pop";
        element.Add(arrival);
        element.Add(hire);
        return element;
    }

    public override void Load(
        Champion? champion,
        bool isLegendOwnedByOtherUser = false,
        Skin? skinToPreview = null,
        Action? finishedLoading = null
    )
    {
        if (champion?.Key != this.champion?.Key)
            Owner.Active = false; // so that it pops up anew with its figure
        base.Load(champion, isLegendOwnedByOtherUser);
        buttonText.Text = string.Format(Localization.Localize("Hire for {0} Coins"), Amounts.Grouped(champion?.CoinCost ?? 0));
        actionButton.Action = ShowDetails;
        hireButton.Action = Hire;
    }

    // The details name what they take: a token from who has one, or else coins.
    void ShowDetails()
    {
        bool hasToken = State.profile.t?.LegendTokens >= 1;
        if (champion != null)
            ChampionMenu.instance?.Load(champion, isSpendingGems: !hasToken, isAbleToSwapThroughLegends: false);
    }

    public void Hire()
    {
        if (champion is not { } legend)
            return;
        hireButton.Send(() =>
            OfferApi.HireChampion(
                legend.Key,
                answer =>
                {
                    if (answer?.Success == true)
                        TownUnit.IncrementNumUnitsToReceive();
                    Hiring.PollWhatChanged();
                    OfferMenu.instance?.ReactToHire(answer);
                },
                (_, _) => Hiring.PollWhatChanged() // it may have arrived all the same
            )
        );
    }
}
