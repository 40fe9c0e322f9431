/*
 * Sells one pack of coins for gems. Create builds the card with empty labels, and Init fills it
 * from the tuning tables and gives both buttons the same action. A press opens ConfirmPurchaseMenu
 * with the question and the price; paying there runs Buy, which sends the purchase to the server
 * and queues the changes of both currencies once it succeeds. Step keeps the buttons in line with
 * the player's gems, so Init must have set the cost before the card is of use.
 */
using static CurrencyQueueController;

/// <summary>A pack of coins that is sold for gems.</summary>
public sealed class CoinPurchaseCard : Component
{
    public required Label title,
        cost,
        amount;
    public required Button button,
        backingButton;
    public required Showcase icon;
    /// <summary>
    /// Init sets both to the price in gems, so packs ordered by sortValue are ordered by price.
    /// </summary>
    public int sortValue,
        gemCost;

    /// <summary>The coin packs of the tuning tables, by their ids.</summary>
    public static Json Transactions => Tuner.Section("currency")["transactions"];

    public static SceneObject Create()
    {
        var showcase = Showcase.Create(Place.Center(148, 136));
        var title = Texts.Body("", Place.Center(112, 48), TextAlign.Center, size: 17);
        title.Label.Weight = Weight.Bold;
        var amount = Texts.Name("", Place.Center(0, 26), TextAlign.Center, Palette.Gold, size: 20);
        var buy = PackCards.PriceButton(Buttons.Second("", Place.Center(124, 50), icon: "gem"));
        var details = Stacks.Column("Details", Place.Center(0, 128), 2, title, amount.Wide(), buy);
        var card = PackCards.Backing("Coin pack", Place.Center(0, 0), PackCards.SideBySide(showcase, details.Wide()));
        card.Add(
            new CoinPurchaseCard
            {
                title = title.Label,
                cost = buy.Label,
                amount = amount.Label,
                button = buy.Button,
                backingButton = card.Button,
                icon = showcase.Find<Showcase>()!,
            }
        );
        return card;
    }

    /// <summary>Hides the card if there is no picture of the pack.</summary>
    public void Init(string transactionId)
    {
        var pack = Transactions[transactionId];
        // An unknown id leaves the card as it was, without an action for its buttons if it is new.
        if (!pack.Exists)
            return;
        // The tables hold fractions, while prices and amounts are whole: 99.6 becomes 100.
        int gems = (int)MathF.Round(pack["cost"]["gems"].Number),
            coins = (int)MathF.Round(pack["reward"]["coins"].Number);
        sortValue = gemCost = gems;
        title.Text = Localization.Localize(pack["title"].Text ?? "");
        amount.Text = Amounts.Times(coins);
        cost.Text = $"{gems}";
        string question = string.Format(Localization.Localize("Purchase {0} Coins?"), Amounts.Grouped(coins));
        var picture = AssetCache.GetInAppPurchaseIcon(pack["icon"].Text);
        // The action keeps the numbers read here, so the question, the price and the queued gain
        // agree even if the tables change while the card is open.
        button.Action = backingButton.Action = () =>
            ConfirmPurchaseMenu.Show(question, gems, () => Buy(transactionId, gems, coins), picture);
        icon.Show(picture, Showcase.Blue);
        Owner.Active = picture != null;
    }

    // The exact price is not enough.
    protected override void Step() =>
        button.IsInteractable = backingButton.IsInteractable = (State.profile.t?.Gems ?? 0) > gemCost && !button.IsBusy;

    void Buy(string transactionId, int gems, int coins) =>
        button.Send(() =>
            UserApi.BuyCurrency(
                transactionId,
                answer =>
                {
                    if (answer?.Success == true)
                    {
                        // The coins are shown to come from the pressed button, and the gems are
                        // queued as a negative gain.
                        InAppPurchaseManager.QueueGain(coinsCurrencyQueue, coins, button.Owner);
                        InAppPurchaseManager.QueueGain(gemsCurrencyQueue, -gems);
                    }
                    // Runs after a refusal too, so that Step compares the price with the server's
                    // count of gems.
                    State.profile.Update(true);
                },
                (_, _) => State.profile.Update(true) // perhaps only the answer was lost
            )
        );
}
