/*
 * Checks that OfferOrder.Sort goes by rising coin cost, with a missing cost ahead of 5, and puts
 * elvenArcher in front only when told to.
 */
using Quorvale.Api.Model;

namespace Tests;

public sealed class OfferOrderTests
{
    [Theory]
    [InlineData(true, "elvenArcher ogre giant")]
    [InlineData(false, "ogre giant elvenArcher")]
    public void The_cheapest_is_first_unless_the_archer_is(bool isArcherFirst, string order)
    {
        List<Champion> offers =
        [
            new() { ChampionClass = "giant", CoinCost = 5 },
            new() { ChampionClass = "elvenArcher", CoinCost = 9 },
            new() { ChampionClass = "ogre" },
        ];
        OfferOrder.Sort(offers, isArcherFirst);
        Assert.Equal(order.Split(), offers.Select(legend => legend.ChampionClass));
    }
}
