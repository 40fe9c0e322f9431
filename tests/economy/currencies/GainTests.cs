/*
 * Crosses four ways of gaining with three kinds of trouble and checks that the purses end at the
 * server's balance. EnterTown prepares a player who has something to gain, LeadUpTo walks through
 * the menus up to the deciding button, and the test presses that button and interferes. Balance
 * reads the server's own player and Purse what the queues show, so the two may differ while a gain
 * is under way.
 */
using Quorvale;
using Quorvale.Api.Client;
using static CurrencyQueueController;

namespace Tests;

// Every way to gain something, and what can come between, on the local server.
public sealed class GainTests : LocalGame
{
    (int, int, int) Balance => (Player.Profile.Coins!.Value, Player.Profile.Gems!.Value, Player.LootBoxes["basic"]);

    static (int, int, int) Purse =>
        (coinsCurrencyQueue.GetAmountToShow(), gemsCurrencyQueue.GetAmountToShow(), lootBoxCurrencyQueue.GetAmountToShow());

    public static IEnumerable<object[]> Cases =>
        from gain in new[] { "box", "pack", "exchange", "claim" }
        from trouble in new[] { "left in the middle", "scene changed", "server gone" }
        select new object[] { gain, trouble };

    [Theory]
    [MemberData(nameof(Cases))]
    public void The_purses_come_to_rest_at_the_server_s_balance(string gain, string trouble)
    {
        Allow("There is no such call"); // once the server is gone
        EnterTown();
        var before = Balance;
        var lastButton = LeadUpTo(gain);
        if (trouble == "server gone")
            Configuration.DefaultApiClient.BasePath = Server.Address + "/gone";
        Host.Press(lastButton);
        // Without an answer nothing is sure to enter the queue, so a fixed second passes instead
        // of a wait for it.
        if (trouble == "server gone")
            Host.Run(1);
        else
            Await(() => queue.Count > 0);
        if (trouble == "scene changed")
            Scenes.Load("Town");
        else
            Host.Key(Keys.Escape);
        Host.Run(0.5f);

        Await(() => !isSettingTotalsFromProfileStatePaused && queue.Count == 0 && Purse == Balance);
        // The balance may stay the same only without the server, which also proves that the gain
        // really took place in the other cases.
        Assert.Equal(trouble == "server gone", Balance == before);
    }

    // With a loot box and some season rewards.
    void EnterTown()
    {
        StartGame();
        Server.World.Change(() =>
        {
            Server.World.Players.Open(Player.Key).LootBoxes["basic"] = 1;
            Server.World.Season.Gain(Player, 1000);
        });
        State.lootBoxes.Update(true);
        InAppPurchaseManager.RefreshSeasonData();
        Await(() => Purse == Balance && InAppPurchaseManager.controller != null && SeasonRecords.HaveArrived);
    }

    // Returns the button that asks the server.
    SceneObject LeadUpTo(string gain)
    {
        string[] presses = gain switch
        {
            "box" => ["loot-box", "OPEN"],
            "pack" => ["MARKET", "TEST 0.99", "BUY"],
            "exchange" => ["MARKET", "Handful of Coins", "40 GEMS"],
            _ => ["Season", "CLAIM"],
        };
        // Presses all names but the last. For a pack these are MARKET and TEST 0.99, while BUY is
        // returned unpressed so that the test can cut off the server first.
        foreach (string name in presses[..^1])
            Host.Press(Find(name));
        return Find(presses[^1]);
    }

    SceneObject Find(string name)
    {
        Host.Run(0.6f);
        Await(() => ClickMap.Find(name) != null, name);
        return ClickMap.Find(name)!.Value.Element;
    }
}
