/*
 * Plays through the store's menus by presses and keys and compares two views of the player's
 * wealth: Balance, from the server's record, and Purse, from the amounts on show. OpenStore starts
 * the game and waits for the purchase controller, after which a test presses a card and BUY.
 * AwaitPurse then waits for the display to settle and checks the record against it. ChangePlayer
 * alters the record directly, so the client does not know of the change until it asks again.
 */
using Quorvale;
using Quorvale.Api.Client;
using static CurrencyQueueController;

namespace Tests;

// The store as a player uses it, on the local server.
public sealed class StoreTests : LocalGame
{
    static InAppPurchaseMenu Store => InAppPurchaseMenu.instance!;

    (int Coins, int Gems, int Boxes) Balance =>
        (Player.Profile.Coins!.Value, Player.Profile.Gems!.Value, Player.LootBoxes.GetValueOrDefault("basic"));

    /// <summary>
    /// These amounts can trail behind Balance while entries still wait in the queue.
    /// </summary>
    static (int, int, int) Purse =>
        (coinsCurrencyQueue.GetAmountToShow(), gemsCurrencyQueue.GetAmountToShow(), lootBoxCurrencyQueue.GetAmountToShow());

    static bool IsPurchasing => InAppPurchaseManager.instance!.connectToStorePanel.Active;

    void OpenStore()
    {
        StartGame();
        Await(() => InAppPurchaseManager.controller != null);
        InAppPurchaseMenu.Show();
        Host.Run(0.6f);
    }

    /// <summary>
    /// The wait is needed because texts such as BUY appear only after an earlier press has taken
    /// effect.
    /// </summary>
    void Press(string text)
    {
        Await(() => ClickMap.Find(text) != null);
        Host.Press(text);
        Host.Run(0.3f);
    }

    /// <summary>
    /// The checkout must be closed and the queue empty as well, or amounts that are still changing
    /// could match by chance. Balance is compared last, so that the display and the record must
    /// agree.
    /// </summary>
    void AwaitPurse((int, int, int) expected)
    {
        Await(() => !IsPurchasing && queue.Count == 0 && Purse == expected);
        Assert.Equal(expected, Balance);
    }

    [Theory]
    [InlineData("TEST 0.99", 1500, 200, 2)]
    [InlineData("Cart of Gems", 0, 2100, 0)]
    [InlineData("Ten Loot Boxes", 0, 0, 10)]
    public void A_pack_reaches_the_purse(string card, int coins, int gems, int boxes)
    {
        OpenStore();
        var before = Balance;
        Press(card);
        Press("BUY");
        AwaitPurse((before.Coins + coins, before.Gems + gems, before.Boxes + boxes));
        // Among these packs only the starter pack brings coins, so coins > 0 singles it out. It
        // leaves the shop once bought; the others leave it standing and go on to the daily limit
        // below.
        Assert.Equal(coins > 0 ? 0 : 1, Store.starterPacks.Shown.Count());
        if (coins > 0)
            return;
        // it is sold once a day, and again when the day ends before the player's eyes
        Await(() => Store.packs.Shown.Count(pack => !pack.button.IsInteractable && pack.cost.Text.StartsWith("Again in")) == 1);
        // All 86,400 seconds pass in a single frame while the shop stays open, so the cards must
        // come back without being shown anew.
        Host.Frame(24 * 60 * 60);
        Assert.All(Store.packs.Shown, pack => Assert.True(pack.button.IsInteractable));
    }

    [Fact]
    public void Another_account_finds_what_is_sold_to_it()
    {
        StartGame();
        // The order is written into the record before the restart, so the store that loads
        // afterwards already leaves the starter pack out.
        ChangePlayer(player => player.Orders[Guid.NewGuid()] = "starter");
        StartAgain();
        Await(() => InAppPurchaseManager.controller != null);
        Assert.Null(InAppPurchaseManager.controller!.Find("starter"));
        TownController.ResetAccount();
        // While the accounts change the controller may be missing or still lack the pack, so the
        // condition allows for both.
        Await(() => InAppPurchaseManager.controller?.Find("starter") != null);
    }

    [Fact]
    public void Packs_stand_by_price_with_the_boxes_last()
    {
        OpenStore();
        // Reversing the list shows whether the cards are really sorted, and the added entry has a
        // store id without a product, so it must not get a card. Six values remain, the boxes' far
        // above 1999 so that they come last.
        State.iaps.t.Iaps!.Reverse();
        State.iaps.t.Iaps.Add(new() { Id = "gems1", GooglePlayStoreId = "unknown" });
        InAppPurchaseMenu.Show();
        var cards = Store.packs.Element.FindAllBelow<InAppPurchaseCard>();
        Assert.Equal([199, 498, 999, 1999, 299000, 799000], cards.Select(card => card.sortValue));
    }

    [Fact]
    public void The_cards_have_room_for_their_texts_in_every_language()
    {
        OpenStore();
        var packs = State.iaps.t.Iaps!;
        var coins = CoinPurchaseCard.Transactions.Items.Select(pack => pack["title"].Text);
        foreach (string language in new[] { "Deutsch", "Español", "Français", "Português", "Polski" })
        {
            Languages.Current = language;
            // The menu is shown again and given a frame so that its labels are measured in the new
            // language.
            InAppPurchaseMenu.Show();
            Host.Frame();
            var terms = packs.SelectMany(pack => new[] { pack.Name, pack.Description }).Concat(coins);
            Assert.DoesNotContain(terms, term => Languages.Translate(term!) == null);
            // Labels that fit themselves to their width are left out. The others may exceed their
            // height by half a unit: a text that needs 30.4 in a box of 30 passes, one that needs
            // 30.6 does not. The assertion compares texts, so a failure names the labels.
            var cramped = Store
                .Owner.FindAllBelow<Label>()
                .Where(label => label.Fit != Fit.Width && label.PreferredHeight > label.Owner.Size.Y + 0.5f);
            Assert.Equal([], cramped.Select(label => label.Text));
        }
    }

    [Fact]
    public void Every_way_out_of_the_checkout_cancels()
    {
        OpenStore();
        var before = Balance;
        Action[] ways = [() => Host.Press("Cancel"), () => Host.Key(Keys.Escape), () => Host.Click(new(5, 300))];
        // Each way out closes the checkout, so the pack has to be pressed again for the next one.
        foreach (var leave in ways)
        {
            Press("Bag of Gems");
            Assert.True(IsPurchasing);
            leave();
            Host.Run(0.3f);
            Assert.False(IsPurchasing);
        }
        AwaitPurse(before);
    }

    [Fact]
    public void An_unanswered_order_can_be_sent_again()
    {
        OpenStore();
        var before = Balance;
        Press("Pocket of Gems");
        // Requests now go to a path that does not answer them, so the order fails and the checkout
        // shows its note. The right address must be back before the second BUY, which needs no new
        // choice of pack. A gain of exactly 150 gems shows that the order was credited once.
        Configuration.DefaultApiClient.BasePath = Server.Address + "/gone";
        Press("BUY");
        Await(() => CheckoutMenu.instance!.troubleNote.IsActive);
        Configuration.DefaultApiClient.BasePath = Server.Address;
        Press("BUY");
        AwaitPurse(before with { Gems = before.Gems + 150 });
    }

    [Fact]
    public void A_refusal_is_told_and_brings_nothing()
    {
        OpenStore();
        var before = Balance;
        // This comes after the shop has loaded, so the card can still be pressed and the refusal
        // has to come from the server.
        ChangePlayer(player => player.Orders[Guid.NewGuid()] = "starter"); // on another device
        Press("TEST 0.99");
        Press("BUY");
        Await(() => MessagePrompt.instance!.IsShowing());
        AwaitPurse(before);
    }

    [Fact]
    public void A_new_member_sees_it_on_the_card_and_in_the_town()
    {
        OpenStore();
        Press("Join");
        Press("BUY");
        Await(() => Store.membershipCard.battlePassActive.IsActive);
        Store.CloseMenu();
        // The town behind the store has to show the membership without a new start of the game.
        Host.Run(0.5f);
        var plate = World.FindAll<ProfilePlate>().Single();
        Assert.Same(BattlePassPanel.MemberBadge, plate.membership.iconImage.Picture);
        Assert.False(plate.Owner.FindBelow<LinkToMembership>()!.plusButton!.Active);
    }

    [Fact]
    public void Coins_need_more_gems_than_their_price()
    {
        OpenStore();
        InAppPurchaseMenu.ShowOnCoins();
        var card = Store.coinPacks.Shown.First();
        // The pack costs 40 gems, and a player with exactly 40 may not buy it: the button needs at
        // least one more.
        foreach (int gems in new[] { 40, 41 })
        {
            ChangePlayer(player => player.Profile.Gems = gems);
            // The record was changed on the server's side, so the client must fetch the profile
            // before the button can follow.
            State.profile.Update(true);
            Await(() => State.profile.t!.Gems == gems);
            Host.Run(1);
            Assert.Equal(gems == 41, card.button.IsInteractable);
        }
        var before = Balance;
        Host.Press(card.button.Owner);
        Press("40 GEMS");
        // The loop ended with 41 gems, so 41 - 40 leaves 1.
        AwaitPurse((before.Coins + 1000, 1, before.Boxes));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_developers_reload_the_season_by_key(bool isDeveloper)
    {
        OpenStore();
        QuorvaleSettings.SetIsDevModeAccess(isDeveloper);
        // The requests are counted once the season has loaded, or its first request could be taken
        // for one made by the key.
        Await(State.season.HasState);
        int requests = State.season.RequestNumber();
        Host.Key(Keys.Z);
        Assert.Equal(isDeveloper, State.season.RequestNumber() > requests);
    }
}
