/*
 * Plays the opening of loot boxes through the buttons a player would press and compares the purses
 * with the local server's player. ShowList gives the player boxes on the server, waits until the
 * client shows that count and opens the list; Press then waits for a button by name and presses
 * it. Most endings go through AwaitServersBalances, which needs an empty queue as well as equal
 * amounts. The last test feeds a reward straight into the menu instead.
 */
using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

// Opening boxes by clicks, against the local server.
public sealed class OpeningTests : LocalGame
{
    static OpenLootBoxMenu Opening => LootBoxMenu.instance!.openLootBoxMenu;

    static (int? Coins, int? Gems, int Boxes) Purses =>
        (
            CurrencyQueueController.coinsCurrencyQueue.GetAmountToShow(),
            CurrencyQueueController.gemsCurrencyQueue.GetAmountToShow(),
            CurrencyQueueController.lootBoxCurrencyQueue.GetAmountToShow()
        );

    void Press(string name)
    {
        Await(() => ClickMap.Find(name) != null, name);
        Host.Press(ClickMap.Find(name)!.Value.Element);
    }

    void ShowList(int boxes)
    {
        StartGame();
        Player.LootBoxes["basic"] = boxes;
        State.lootBoxes.Update(true);
        Await(() => Purses.Boxes == boxes);
        LootBoxMenu.instance!.ShowMenu();
        Host.Run(0.3f);
    }

    void AwaitServersBalances() =>
        Await(() =>
            CurrencyQueueController.queue.Count == 0 && Purses == (Player.Profile.Coins, Player.Profile.Gems, Player.LootBoxes["basic"])
        );

    [Fact]
    public void Boxes_open_one_after_another_and_the_last_leads_to_the_store()
    {
        ShowList(boxes: 3);
        Press("OPEN");
        // OPEN takes the first of the three boxes and the two presses in this loop take the
        // others. The count falls with the press, before the rewards are shown, so it is 2 and
        // then 1 at the start of a round.
        foreach (int left in new[] { 2, 1 })
        {
            Assert.Equal(left, Purses.Boxes);
            Await(() => Opening.openNextButton.Owner.Active);
            Assert.Equal($"{left} LEFT", Opening.lootBoxesLeftText.Text);
            Host.Run(0.3f);
            Host.Press(Opening.openNextButton.Owner);
        }
        Press("GET MORE BOXES");
        Assert.True(InAppPurchaseMenu.instance!.IsShowing());
        Assert.True(LootBoxMenu.instance!.noLootBoxes.IsActive);
        AwaitServersBalances();
        Assert.Equal(0, Purses.Boxes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_leaves_in_the_middle_keeps_the_rewards(bool hasExploded)
    {
        ShowList(boxes: 2);
        var before = Purses;
        Press("OPEN");
        if (hasExploded)
            Await(() => Opening.rewardsPanel.Active);
        Press("back");
        // Waits for a change first, since the purses could otherwise agree with the server before
        // the rewards arrive. The test therefore counts on a box that gives coins or gems.
        Await(() => (Purses.Coins, Purses.Gems) != (before.Coins, before.Gems));
        AwaitServersBalances();
        Assert.Equal(1, Purses.Boxes);
        Assert.False(TownController.instance!.IsAMenuShowing());
    }

    [Fact]
    public void A_poll_during_the_shake_neither_gives_the_rewards_away_nor_doubles_them()
    {
        ShowList(boxes: 2);
        var before = Purses;
        var oldProfile = State.profile.t;
        Press("OPEN");
        // The poll must come while the totals are paused, because only then could its newer
        // balance give the rewards away.
        Await(() => CurrencyQueueController.isSettingTotalsFromProfileStatePaused);
        State.profile.Update(true);
        // A new profile object shows that the poll was answered; the purses must still hold the
        // old amounts when the rewards panel opens.
        Await(() => State.profile.t != oldProfile);
        Host.RunUntil(() => Opening.rewardsPanel.Active, 20);
        Assert.Equal((before.Coins, before.Gems), (Purses.Coins, Purses.Gems));
        AwaitServersBalances();
    }

    [Fact]
    public void A_refusal_is_told_and_brings_the_servers_count()
    {
        ShowList(boxes: 3);
        // Only the server's count changes, so the client still shows 3 and offers OPEN, which the
        // server then refuses.
        Player.LootBoxes["basic"] = 0;
        Press("OPEN");
        Await(() => MessagePrompt.instance!.IsShowing());
        Assert.Equal("You have no loot box left", MessagePrompt.instance!.text.Text);
        AwaitServersBalances();
    }

    [Fact]
    public void Without_a_server_the_box_is_not_lost()
    {
        AllowNoServer();
        ShowList(boxes: 1);
        // The client is replaced only after the list is shown, because ShowList itself needs the
        // server.
        Configuration.DefaultApiClient = new(FreshGame.Nowhere);
        Press("OPEN");
        Await(() => MessagePrompt.instance!.IsShowing());
        Assert.Equal(("The server does not answer…", 1), (MessagePrompt.instance!.text.Text, Purses.Boxes));
        Assert.True(Opening.openingPanel.Owner.IsActive);
    }

    [Fact]
    public void A_newcomer_puts_the_first_skin_on_before_the_lesson_goes_on()
    {
        StartGame();
        var giant = Champion.GetChampionOfType("giant")!;
        string skin = State.skins.t.Skins!.Find(one => one.Unit == "giant")!.Key!;
        // The server must own the skin too, since the press on EQUIP is checked against the
        // server's player.
        ChangePlayer(player => player.Legend(giant.Key!).Skins!.Add(skin));
        TownTutorialManager.instance!.StartEarnLootboxes();
        Press("Okay");
        LootBoxMenu.instance!.ShowMenu();
        Host.Run(1);
        Opening.ShowMenu();
        LootBoxReward reward = new()
        {
            RewardType = "skin",
            SkinKey = skin,
            ChampionKey = giant.Key,
        };
        // The result is handed over directly, so the reward is sure to be this skin.
        Opening.ShowRewards(new() { Rewards = [reward] }, new() { Count = 0 });
        Await(() => PopUpMessage.instance!.text.Owner.Label.Text.Contains("EQUIP"));
        Host.Run(10);
        Press("EQUIP");
        Await(() => Player.Legend(giant.Key!).CurrentSkin == skin);
        Await(() => PopUpMessage.instance!.text.Owner.Label.Text.Contains("chickens"));
    }
}
