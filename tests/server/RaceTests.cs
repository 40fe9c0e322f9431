/*
 * Sends the same request twenty times at once and counts how many are granted, to show that
 * checking and paying can't be pulled apart by requests that overlap. The balance is compared at
 * the end as well, since a count of answers alone would not reveal a double payment.
 */
using Quorvale.Api.Model;

namespace Tests;

public class RaceTests : ServerTest
{
    [Fact]
    public async Task Purchases_and_rewards_are_paid_once_however_many_ask_at_the_same_time()
    {
        var player = await SignUp();
        await player.Post<StatusResponse>("/dev/tutorial2LootBox");
        // There are two boxes, so 18 of the 20 requests must be refused.
        Assert.Equal(2, await Granted(player, "POST /lootbox/basic"));
        Assert.Equal(0, (await player.Get<Lootboxes>("/lootbox")).Boxes![0].Count);

        player = await SignUp();
        var before = await player.Get<Profile>("/user");
        Assert.Equal(1, await Granted(player, "POST /user/buycurrency/handful")); // the gems are enough for one
        Assert.Equal(1, await Granted(player, "POST /user/redeemchicken"));
        // The number granted is not checked here, so a season reward paid twice would show only in
        // the sums below.
        await Granted(player, "POST /season/claim");
        var after = await player.Get<Profile>("/user");
        Assert.Equal((before.Gems - 40 + 15, before.Coins + 1000 + 100), (after.Gems, after.Coins));
    }

    static async Task<int> Granted(TestPlayer player, string request)
    {
        bool[] answers = await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => player.Try(request)));
        return answers.Count(isGranted => isGranted);
    }
}
