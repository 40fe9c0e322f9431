/*
 * Sends store orders to the server as bare requests, without the game's menus, and checks what it
 * credits, refuses and remembers. A test signs up a player, places orders written by Order, turns
 * Clock where days matter, and compares Balance with a reading taken before. Restart returns the
 * player to go on with, so its result must replace the old variable.
 */
using System.Net;
using Quorvale.Api.Model;

namespace Tests;

// The server's side of the store.
public sealed class TestStoreTests : ServerTest
{
    const int Day = 24 * 60 * 60;

    /// <summary>
    /// The key identifies an order: the same key again means the same order, not a second purchase.
    /// Without one each call makes a new key, so a test that wants to repeat an order must keep the
    /// string.
    /// </summary>
    static string Order(string storeId, Guid? key = null) => $"POST /store/{storeId}/buy/{key ?? Guid.NewGuid()}";

    static async Task<(int Coins, int Gems, int Boxes)> Balance(TestPlayer player)
    {
        var profile = await player.Get<Profile>("/user");
        var boxes = await player.Get<Lootboxes>("/lootbox");
        return (profile.Coins!.Value, profile.Gems!.Value, boxes.Boxes!.Sum(box => box.Count!.Value));
    }

    [Fact]
    public async Task An_order_is_credited_once_however_often_it_comes()
    {
        Expect("turned down: This order was for something else");
        var player = await SignUp();
        var before = await Balance(player);
        var key = Guid.NewGuid();
        string order = Order("test.gems1", key);

        // Eight copies arrive together and all are told of success, yet the gems may rise by 150
        // and not by 1,200.
        Assert.All(await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => player.Try(order))), Assert.True);
        player = await Restart(player);
        Assert.True(await player.Try(order));
        // A known key does not let another product through, nor does it serve a sender who has not
        // signed up.
        Assert.Equal(HttpStatusCode.BadRequest, (await player.Send(Order("test.gems4", key))).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await new TestPlayer(Server.Address).Send(order)).Status);
        Assert.Equal(before with { Gems = before.Gems + 150 }, await Balance(player));
    }

    [Fact]
    public async Task Each_pack_is_sold_once_a_day()
    {
        var player = await SignUp();
        var before = await Balance(player);
        async Task<string[]> SoldOut() =>
            [
                .. (await player.Get<StoreProducts>("/store"))
                    .Products!.Where(product => product.SecondsToNextSale != null)
                    .Select(product => product.StoreId!),
            ];

        Assert.True(await player.Try(Order("test.gems1")));
        Assert.True(await player.Try(Order("test.boxes3")));
        // This order has a key of its own, so it counts as a second purchase on the same day and
        // is refused.
        Assert.False(await player.Try(Order("test.gems1")));
        Assert.Equal(["test.gems1", "test.boxes3"], await SoldOut());

        Clock.Turn(Day);
        Assert.Empty(await SoldOut());
        Assert.True(await player.Try(Order("test.gems1")));
        // Two of the three orders for this pack went through, 150 gems each.
        Assert.Equal(before.Gems + 300, (await Balance(player)).Gems);
    }

    [Fact]
    public async Task The_starter_pack_is_sold_once_to_each_account()
    {
        var (player, other) = (await SignUp(), await SignUp());
        var before = await Balance(player);
        string order = Order("test.starter");
        Assert.True(await player.Try(order));
        Assert.True(await other.Try(Order("test.starter")));

        player = await Restart(player);
        // After the restart a new order is still refused, while the old string, with its first
        // key, is confirmed again and credits nothing more.
        Assert.False(await player.Try(Order("test.starter")));
        Assert.True(await player.Try(order));
        Assert.Equal((before.Coins + 1500, before.Gems + 200, before.Boxes + 2), await Balance(player));
        Assert.DoesNotContain((await player.Get<StoreProducts>("/store")).Products!, product => product.StoreId == "test.starter");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_membership_ends_after_its_days(bool restarts)
    {
        var player = await SignUp();
        string order = Order("membership_standard");
        Assert.True(await player.Try(order));
        Assert.False(await player.Try(Order("membership_standard")));
        // One second short of 30 days the membership must still hold; the single second turned
        // below ends it.
        Clock.Turn(30 * Day - 1);
        if (restarts)
            player = await Restart(player);
        var profile = await player.Get<Profile>("/user");
        Assert.True(profile.HasMembership);

        Clock.Turn(1);
        // A stranger looks first, before the member has sent anything, so the end must not depend
        // on the member's own requests.
        Assert.False((await (await SignUp()).Get<Profile>($"/user/{profile.Key}")).HasMembership);
        Assert.True(await player.Try(order)); // the old order does not renew it
        Assert.False((await player.Get<Profile>("/user")).HasMembership);

        Assert.True(await player.Try(Order("membership_standard")));
        Assert.True((await player.Get<Profile>("/user")).HasMembership);
    }

    [Fact]
    public async Task A_membership_that_ends_gives_what_its_member_has_earned_and_not_claimed()
    {
        var player = await SignUp();
        await player.Try(Order("membership_standard"));
        await player.Post<StatusResponse>("/dev/giveSeasonExperience");
        // The levels are fetched once, and Waiting counts as if for a member even after the
        // membership has ended. Zero at the end therefore means that the rewards were handed over,
        // not that they are merely out of reach.
        var levels = (await player.Get<Season>("/season")).SeasonRewards!;
        async Task<int> Waiting()
        {
            var progress = await player.Get<SeasonProgress>("/season/progress");
            return SeasonProgress.GetUnclaimedRewards(progress, levels, isMember: true).Count();
        }

        Assert.NotEqual(0, await Waiting());
        Clock.Turn(30 * Day);
        Assert.Equal(0, await Waiting());
    }

    [Fact]
    public async Task Members_have_room_for_24_legends_and_keep_them_afterwards()
    {
        var player = await SignUp();
        string key = (await player.Get<Profile>("/user")).Key!;
        // With a million coins it is the lack of room and not the price that ends the buying.
        Server.World.Change(() => Server.World.Players.Open(key).Profile.Coins = 1_000_000);
        // Buys until the server refuses and then counts, so the result is the limit, or what the
        // player already has if that is more.
        async Task<int> FillRoster()
        {
            while (await player.Try("POST /offer/buy/fighter")) { }
            return (await player.Get<ChampionsResponse>("/champion")).Champions!.Count;
        }

        Assert.Equal(12, await FillRoster());
        await player.Try(Order("membership_standard"));
        Assert.Equal(24, await FillRoster());
        // 31 days are past the membership's 30. The room shrinks again, but the 24 legends stay
        // and no more can be bought.
        Clock.Turn(31 * Day);
        Assert.Equal(24, await FillRoster());
    }
}
