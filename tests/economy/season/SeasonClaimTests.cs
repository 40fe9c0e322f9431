/*
 * Claims season rewards through the menu and checks the cards, the town's bar and the purses
 * against the local server. Open gives the player season points, waits until the records and
 * balances have arrived and opens the menu. A claim pauses the totals taken from the profile while
 * its rewards are handed out, and AwaitRest waits until that pause has ended, the queue is empty
 * and the purses equal the server's balance. Several tests break in between, by leaving, reloading
 * or losing the server.
 */
using Quorvale;
using static CurrencyQueueController;
using static SeasonRewardCard.RewardState;

namespace Tests;

// Claiming on the local server, with the season that it ships.
public sealed class SeasonClaimTests : LocalGame
{
    /// <summary>
    /// With 1000 points six rewards wait, those of levels 1 to 6; together they hold 300 coins.
    /// </summary>
    const int PointsForLevel6 = 1000,
        PointsForAllLevels = 20_000;

    static SeasonMenu Menu => SeasonMenu.instance!;

    (int, int, int) Balance => (Player.Profile.Coins!.Value, Player.Profile.Gems!.Value, Player.LootBoxes.GetValueOrDefault("basic"));

    static (int Coins, int Gems, int Boxes) Purse =>
        (coinsCurrencyQueue.GetAmountToShow(), gemsCurrencyQueue.GetAmountToShow(), lootBoxCurrencyQueue.GetAmountToShow());

    /// <summary>
    /// Levels count from 1 and the shown list from 0. Single also demands that a level has exactly
    /// one standard reward.
    /// </summary>
    static SeasonRewardCard Standard(int level) => Menu.track.Shown.ElementAt(level - 1).standardRewards.Shown.Single();

    void Open(int points, bool isMember = false)
    {
        StartGame();
        ChangePlayer(player =>
        {
            player.Profile.HasMembership = isMember;
            Server.World.Season.Gain(player, points);
        });
        InAppPurchaseManager.RefreshSeasonData();
        Await(() => SeasonRecords.HaveArrived && SeasonRecords.CurrentLevel > 1 && SeasonRecords.IsMember == isMember);
        Await(() => Purse == Balance && State.lootBoxes.HasState() && ClickMap.Find("Season") != null);
        Host.Press("Season");
        Host.Run(1.2f);
    }

    void ClaimAll()
    {
        Host.Press("CLAIM");
        // Waits for the pause to begin; otherwise AwaitRest could succeed at once on the state
        // before the claim.
        Await(() => isSettingTotalsFromProfileStatePaused);
    }

    void AwaitRest() => Await(() => !isSettingTotalsFromProfileStatePaused && queue.Count == 0 && Purse == Balance);

    [Fact]
    public void Rewards_are_given_in_turn_while_the_view_follows_them()
    {
        Open(PointsForLevel6);
        int coins = Purse.Coins;
        ClaimAll();
        for (int level = 1; level <= 5; level++)
        {
            Await(() => Standard(level).rewardState == Claimed);
            Host.Run(0.4f);
            // The next reward is still unclaimed 0.4 s later, which shows that they are given one
            // at a time and not all together.
            Assert.Equal(Completed, Standard(level + 1).rewardState);
            Assert.True(Standard(level).Owner.IsFullyVisibleFrom());
            // No level here gives more than 100 coins, so the purse may never run ahead of the
            // rewards already shown.
            Assert.InRange(Purse.Coins, coins, coins + 100 * level);
            Assert.False(Menu.claimButton.Owner.Active);
        }
        AwaitRest();
        Assert.Equal(coins + 300, Purse.Coins);
        Assert.Equal(Player.Legends.Find(legend => legend.ChampionClass == "fighter")!.Name, Standard(5).championNameText.Text);
        Assert.True(Standard(5).championNameText.Owner.Active);
    }

    [Theory]
    [InlineData(false, 45)]
    [InlineData(true, 90)]
    public void The_whole_track_can_be_claimed(bool isMember, int rewards)
    {
        Open(PointsForAllLevels, isMember);
        Assert.False(Menu.seasonCompletePanel.Active);
        ClaimAll();
        Host.Run(15);
        AwaitRest();
        Await(() => Menu.rewardCardMap.Values.Count(card => card.rewardState == Claimed) == rewards);
        Assert.Equal((true, false), (Menu.seasonCompletePanel.Active, Menu.claimButton.Owner.Active));
        // Drops the amount before the first space and compares the rest: this reward turns into
        // gems when the player has no fitting legend.
        Assert.Equal("GEMS - NO LEGEND TO GIVE TO", Standard(18).championNameText.Text.Split(' ', 2)[1]);
    }

    [Fact]
    public void A_press_hastens_the_rewards()
    {
        Open(PointsForAllLevels);
        ClaimAll();
        Host.Run(0.6f);
        Host.Click(Vector2.One);
        Host.Run(4);
        // At more than 0.4 s for each reward, 45 of them would take over 18 s, so finishing within
        // about four shows that the press worked.
        Assert.Equal(Claimed, Standard(45).rewardState);
        AwaitRest();
    }

    [Fact]
    public void The_balances_stay_paused_until_the_last_of_two_claims_has_ended()
    {
        Open(PointsForLevel6);
        int coins = Purse.Coins;
        Standard(1).button.Click();
        Await(() => Menu.IsAwaited("season1-1-s0"));
        Host.Run(0.4f);
        Standard(2).button.Click();
        Await(() => Standard(2).rewardState == Claimed);
        Host.Run(0.45f);
        Assert.True(isSettingTotalsFromProfileStatePaused);
        // The total holds both gains of 100, while the pause of the second claim still keeps the
        // profile's balance out.
        Assert.Equal(coins + 200, coinsCurrencyQueue.total);
        AwaitRest();
        // Levels 3 to 6 are still unclaimed, so the button returns.
        Assert.True(Menu.claimButton.Owner.Active);
    }

    [Fact]
    public void A_claim_that_is_answered_while_the_season_reloads_still_reaches_its_card()
    {
        Open(PointsForLevel6);
        State.season.SetActive(false); // it comes only when the claim's end asks for it
        State.season.Clear();
        Menu.ReloadSeason();
        Standard(1).button.Click();
        Await(() => Menu.IsAwaited("season1-1-s0"));
        // The season may come back only now, when the claim is already under way, so that its
        // answer meets a season that is not loaded.
        State.season.SetActive(true);
        AwaitRest();
    }

    [Theory]
    [InlineData("close", 0)]
    [InlineData("close", 1.3f)]
    [InlineData("change the scene", 1.3f)]
    public void Leaving_in_the_middle_brings_the_purses_to_the_server_s_balance(string way, float seconds)
    {
        Open(PointsForAllLevels);
        ClaimAll();
        Host.Run(seconds);
        if (way == "close")
            Host.Key(Keys.Escape);
        else
            Scenes.Load("Town");
        Host.Run(0.5f);
        Assert.False(isSettingTotalsFromProfileStatePaused);
        AwaitRest();
        // Reads the instance anew at each try, because a scene change can replace the bar.
        Await(() => BattleSeasonTownBar.instance is { rewardsWaiting.Text: "0", goldenBar.Active: false });
    }

    [Fact]
    public void The_town_s_bar_follows_a_claim_that_is_answered_after_the_menu_has_closed()
    {
        Open(PointsForLevel6);
        Assert.Equal("6", BattleSeasonTownBar.instance!.rewardsWaiting.Text);
        Host.Key(Keys.Escape);
        Host.Run(0.5f);
        // Called directly, since the closed menu has no button to press.
        Menu.ClaimAllRewards();
        Await(() => BattleSeasonTownBar.instance.rewardsWaiting.Text == "0");
        AwaitRest();
    }

    [Fact]
    public void What_was_left_to_claim_is_in_the_purse_as_soon_as_the_next_season_is_shown()
    {
        Open(PointsForLevel6);
        int coins = Purse.Coins;
        Host.Key(Keys.Escape);
        // The player's progress now belongs to another season, so the next request for it pays out
        // the six waiting rewards without a claim and starts again at level 1.
        ChangePlayer(player => player.Season.SeasonKey = "last");
        State.seasonProgress.Update(true);
        Await(() => SeasonRecords.HaveArrived && SeasonRecords.CurrentLevel == 1 && Purse == Balance);
        Assert.Equal(coins + 300, Purse.Coins);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void Rewards_are_there_although_the_answer_to_the_claim_was_lost(int silence)
    {
        Open(PointsForLevel6);
        // The claim reaches the server and only its answer is lost, so the client has to learn of
        // the rewards in another way.
        PressUnanswered("CLAIM", "POST /season/claim", silence);
        AwaitRest();
        Await(() => Standard(5).rewardState == Claimed && !Menu.claimButton.Owner.Active);
    }

    [Fact]
    public void A_failed_claim_changes_nothing_and_gives_the_view_back()
    {
        AllowNoServer();
        Open(PointsForAllLevels);
        var before = Purse;
        Quorvale.Api.Client.Configuration.DefaultApiClient = new(FreshGame.Nowhere);
        Standard(45).button.Click();
        Await(() => !Standard(45).button.IsBusy);
        // Scrolls by hand and looks again a second later: if the view still followed the failed
        // claim, it would have moved away from the middle.
        Menu.scrollRect.Position = new(0.5f);
        Host.Run(1);
        Assert.Equal(0.5f, Menu.scrollRect.Position.X, 0.01f);
        Assert.Equal((before, Completed), (Purse, Standard(45).rewardState));
        Menu.claimButton.Click();
        Await(() => Menu.claimButton.Owner.Active);
    }
}
