/*
 * Drives the currency queues directly in a visited town and compares what the purses on screen
 * show with what was queued. The constructor gives the player 1000 coins, 50 gems and no boxes
 * before it enters the town. The tests then queue changes or pause the totals, let host time pass
 * and read the purses or the queue.
 */
using Quorvale;
using static CurrencyQueueController;

namespace Tests;

public sealed class CurrencyQueueTests : TownVisit
{
    public CurrencyQueueTests()
    {
        State.profile.Set(
            new()
            {
                Key = "me",
                HasSetUsername = true,
                Coins = 1000,
                Gems = 50,
            }
        );
        State.lootBoxes.Set(new() { Boxes = [] });
        Enter();
    }

    /// <summary>
    /// Without addToTotal the amount counts as already part of the total, so 300 out of 1000 is
    /// held back as 700 and then grows to 1000. A change of 0.4 comes to nothing in whole coins.
    /// </summary>
    [Theory]
    [InlineData(2500, true, true, 1000, 3500)]
    [InlineData(2500, true, false, 1000, 3500)]
    [InlineData(-100, true, true, 1000, 900)]
    [InlineData(300, false, true, 700, 1000)]
    [InlineData(0.4f, true, true, 1000, 1000)]
    public void A_change_is_held_back_and_never_overshoots(float amount, bool addToTotal, bool flies, int first, int last)
    {
        coinsCurrencyQueue.QueueAmountToGive(amount, addToTotal, 0.5f, addAfterAllOthers: false, null, flies);
        Host.Run(0.4f);
        Assert.Equal(first, Purses.Shown("coin"));
        for (int frame = 0; frame < 30; frame++)
        {
            Host.Frame(0.07f);
            Assert.InRange(Purses.Shown("coin")!.Value, Math.Min(first, last), Math.Max(first, last));
        }
        Assert.Equal((last, 0), (Purses.Shown("coin"), queue.Count));
    }

    [Fact]
    public void Boxes_wait_for_the_gain_before_them_and_fly_one_by_one_to_a_counter_that_appears()
    {
        gemsCurrencyQueue.QueueAmountToGive(2500, addToTotal: true, 0, addAfterAllOthers: true, null, hasAnimation: false);
        lootBoxCurrencyQueue.QueueAmountToGive(3, addToTotal: true, 0, addAfterAllOthers: true, null, hasAnimation: true);
        Host.Run(0.9f);
        Assert.Empty(World.FindAll<CurrencyAnimation>());
        Host.Run(1);
        var flights = World.FindAll<CurrencyAnimation>();
        // Null means that the box counter is not on screen yet, though three boxes are already
        // flying.
        Assert.Equal((3, null), (flights.Count, Purses.Shown("loot-box")));
        Assert.All(flights, flight => Assert.True(flight.Owner.Y > 600));
        Host.Run(0.5f);
        Assert.Equal(3, Purses.Shown("loot-box"));
    }

    [Fact]
    public void The_server_s_balance_waits_for_the_last_pause()
    {
        var first = PauseTotals();
        var second = PauseTotals();
        State.profile.Set(new() { Coins = 7 });
        first.Dispose();
        // Disposing the same pause twice counts once, so the second pause still holds back the
        // server's 7.
        first.Dispose();
        Assert.Equal(1000, coinsCurrencyQueue.GetAmountToShow());
        second.Dispose();
        Assert.Equal(7, coinsCurrencyQueue.GetAmountToShow());
    }
}
