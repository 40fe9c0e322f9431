/*
 * Plays through the tavern and checks that its cards, the client's State and the server's player
 * agree in the end. EnterTavern fills the purse on the server before it enters the building and
 * waits for three offers, so a test can start pressing at once. Press lets some time pass after
 * each click for the next window to open, and Await covers whatever the server has to answer.
 * ShownKeys and OfferedKeys are both sorted, so they compare regardless of the order of the cards.
 */
using Quorvale;

namespace Tests;

// Hiring, buying and skipping, by the real buttons and on the local server.
public sealed class TavernTests : LocalGame
{
    static OfferMenu Offers => OfferMenu.instance!;

    static string[] ShownKeys => [.. Offers.cards.Shown.Select(card => card.champion!.Key!).Order()];

    /// <summary>
    /// Even this reading goes through World.Change, and ToArray finishes the query before the call
    /// returns.
    /// </summary>
    string[] OfferedKeys => Server.World.Change(() => Player.Offers.Select(legend => legend.Key!).Order().ToArray());

    void EnterTavern(int coins, int gems = 0)
    {
        StartGame();
        ChangePlayer(player => (player.Profile.Coins, player.Profile.Gems) = (coins, gems));
        Host.Run(1);
        BuildingInterior.Enter("tavern");
        Await(() => ShownKeys.Length == 3);
        Host.Run(0.5f);
    }

    void Press(SceneObject element)
    {
        Host.Press(element);
        Host.Run(0.3f);
    }

    void Press(string name) => Press(ClickMap.Find(name)!.Value.Element);

    void AwaitMessage(string words) =>
        Await(() => MessagePrompt.instance is { Owner.IsActive: true } prompt && prompt.text.Text.Contains(words));

    void AwaitWelcome()
    {
        // Five legends from the start and the new one make six walkers in the town.
        Await(() => TownUnits.instance!.townUnits.Count == 6 && PopUpMessage.instance!.Owner.IsActive);
        Assert.False(TownController.instance!.IsAMenuShowing());
    }

    void ConfirmCheapestBasicLegend()
    {
        Press("RECRUIT");
        var cards = RecruitmentMenu.instance!.Owner.FindBelow<BuyBaseLegendsPanel>()!.cards.Shown.ToList();
        Assert.Equal(cards.Select(card => card.cost).Order(), cards.Select(card => card.cost));
        // The check above has shown that the cards run from cheap to dear, so the first is the
        // cheapest.
        Press(cards[0].purchaseButton.Owner);
        Press(LibraryMenu.instance!.buyButton.Owner);
        Assert.Equal("Buy this new Knight Legend?", ConfirmPurchaseOfBasicLegendMenu.instance!.description.Text);
        Press(ConfirmPurchaseOfBasicLegendMenu.instance.button.Owner);
    }

    [Fact]
    public void A_legend_hired_on_the_spot_leaves_the_offers_and_the_tavern_stays_open()
    {
        EnterTavern(coins: 9000);
        var card = Offers.cards.Shown.First();
        var legend = card.champion!;
        Press(card.hireButton.Owner);
        // Roster, cards and purse change at different moments, so all three are awaited together.
        Await(() => State.champions.t.ContainsKey(legend.Key!) && ShownKeys.Length == 2 && Purses.Shown("coin") == 9000 - legend.CoinCost);
        Assert.Equal(OfferedKeys, ShownKeys);
        // While the tavern is open no welcome may appear; it has to wait until the player has gone
        // back to the town.
        Assert.True(Offers.IsRunning && !PopUpMessage.instance!.Owner.IsActive);
        Press("back");
        AwaitWelcome();
    }

    [Theory]
    [InlineData(0, "coins")]
    [InlineData(1, "a token")]
    public void The_details_of_an_offer_name_what_hiring_takes(int tokens, string price)
    {
        EnterTavern(coins: 9000);
        ChangePlayer(player => player.Profile.LegendTokens = tokens);
        State.profile.Update(true);
        // The details must not be opened before the client knows of the token, or they would quote
        // the price in coins.
        Await(() => State.profile.t!.LegendTokens == tokens);
        var card = Offers.cards.Shown.First();
        int coins = card.champion!.CoinCost!.Value;
        Press(card.actionButton.Owner);
        Assert.Equal(price == "coins" ? $"{coins:#,0} - BUY" : "1", ChampionMenu.instance!.buyCostLabel.Text);
        Press(ChampionMenu.instance.buyButton.Owner);
        Await(() => State.champions.t.Count == 6 && State.profile.t!.LegendTokens == 0);
        // A token pays for the legend alone and leaves the 9000 coins untouched.
        Assert.Equal(price == "coins" ? 9000 - coins : 9000, Player.Profile.Coins);
    }

    [Fact]
    public void An_offer_withdrawn_while_its_figure_loads_stays_away()
    {
        EnterTavern(coins: 0);
        var legends = State.offers.t!.Champions!;
        State.offers.Set(new() { Champions = legends, TimeTillRefresh = 600 });
        // No frame runs between the two settings, so the figures of the first list are still
        // loading when all but one offer are withdrawn. Those that arrive late must not bring
        // their cards back.
        State.offers.Set(new() { Champions = legends[..1], TimeTillRefresh = 600 });
        Host.Run(0.2f);
        Assert.Equal([legends[0].Key!], ShownKeys);
    }

    [Fact]
    public void A_recruit_is_hired_from_its_details_and_welcomed()
    {
        EnterTavern(coins: 9000);
        Press("RECRUIT");
        Press(UnitsOnOfferPanel.instance!.recruitsPanel.Shown.First().purchaseButton.Owner);
        Press(ChampionMenu.instance!.buyButton.Owner);
        AwaitWelcome();
    }

    [Fact]
    public void Who_presses_buy_when_the_legend_has_just_left_is_told()
    {
        // Announces the error that the refused purchase will log, since a log entry nobody expects
        // fails a test.
        Expect("There is no such offer");
        EnterTavern(coins: 9000);
        Press("RECRUIT");
        Press(UnitsOnOfferPanel.instance!.recruitsPanel.Shown.First().purchaseButton.Owner);
        // Both lists are emptied on the server only, so the client still shows the details of a
        // legend that is gone.
        ChangePlayer(player => player.Offers = player.WelcomeOffers = []);
        Press(ChampionMenu.instance!.buyButton.Owner);
        AwaitMessage("no longer in town");
        Await(() => State.offers.t!.Champions!.Count == 0);
    }

    [Fact]
    public void A_basic_legend_is_bought_in_the_library_and_welcomed()
    {
        EnterTavern(coins: 2000);
        ConfirmCheapestBasicLegend();
        AwaitWelcome();
        // The basic legend costs exactly 2000, so the purse ends empty; the next test comes with
        // one coin less and is refused.
        Await(() => Purses.Shown("coin") == 0);
    }

    [Fact]
    public void A_refused_purchase_is_explained_and_nobody_is_expected()
    {
        EnterTavern(coins: 1999);
        ConfirmCheapestBasicLegend();
        AwaitMessage("Not enough coins");
        // This counter must stay at zero after a refusal, or the town would go on to welcome
        // somebody who never comes.
        Assert.Equal(0, Preferences.GetInt("numUnitsToReceive"));
    }

    [Theory]
    [InlineData(216, true)]
    [InlineData(215, false)]
    public void Skipping_brings_new_offers_for_enough_gems(int gems, bool isRenewed)
    {
        EnterTavern(coins: 0, gems);
        string[] before = ShownKeys;
        Press("216 - SKIP");
        if (!isRenewed)
            AwaitMessage("Not enough gems");
        // Until the new offers are in, the state may have none; only then can the cards match the
        // server's list. After a refusal they have to be the old ones.
        Await(() => State.offers.HasState() && ShownKeys.SequenceEqual(OfferedKeys));
        Assert.Equal(isRenewed, !before.SequenceEqual(ShownKeys));
    }

    [Fact]
    public void The_gems_are_gone_although_the_answer_to_skipping_was_lost()
    {
        EnterTavern(coins: 0, gems: 300);
        PressUnanswered("216 - SKIP", "GET /offer/refresh");
        AwaitMessage("Unable to skip");
        // The server did take its price, 300 - 216 = 84, so the purse has to be brought up to date
        // even though the client saw only a failure.
        Await(() => Purses.Shown("gem") == 84);
    }

    [Fact]
    public void New_offers_come_by_themselves_when_the_time_is_up()
    {
        EnterTavern(coins: 0);
        string[] before = ShownKeys;
        // The offers last 21600 seconds. Turning the clock to three seconds before the end and
        // fetching once gives the client a countdown of 3.
        Clock.Turn(21600 - 3);
        State.offers.Update(true);
        Await(() => State.offers.t!.TimeTillRefresh == 3);
        Clock.Turn(3);
        // Nothing here asks for an update, so the client has to do so when its countdown ends. Not
        // one of the old keys may be left.
        Await(() => ShownKeys.Length == 3 && !ShownKeys.Intersect(before).Any());
    }
}
