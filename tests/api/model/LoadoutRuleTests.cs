/*
 * Checks which champions a loadout sends into a match, when two of them are too alike, and which
 * loadout is active in a party. A loadout holds keys, and the champions behind them come from
 * State, which the constructor fills before each test. The key "gone" is in neither of the two
 * places it fills.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class LoadoutRuleTests : GameTest
{
    /// <summary>
    /// The tests share this one object, so none may change it. The test that sets positions does so
    /// after a party loadout is there to take them.
    /// </summary>
    static readonly Loadout loadout = new()
    {
        Adc = "a",
        Mid = "b",
        Top = "gone",
        Jun = "c",
        Sup = "d",
    };

    public LoadoutRuleTests()
    {
        FreshGame.Start();
        State.champions.Set(
            new()
            {
                ["a"] = Legend("a", "fighter", null),
                ["b"] = Legend("b", "fighter", "default"),
                ["c"] = Legend("c", "mage", "red"),
            }
        );
        // "d" is in the cache but not among the player's champions, and is found all the same.
        State.championCache["d"] = Legend("d", "mage", "red");
        State.loadout.Set(loadout);
    }

    static Champion Legend(string key, string type, string? skin) =>
        new()
        {
            Key = key,
            ChampionClass = type,
            CurrentSkin = skin,
        };

    /// <summary>
    /// The number counts positions in the order adc, mid, top, jun, sup, not champions found: with
    /// 3, "gone" takes the third place and two champions are left.
    /// </summary>
    [Theory]
    [InlineData(3, "a b")]
    [InlineData(4, "a b c")]
    [InlineData(5, "a b c d")]
    public void The_size_of_the_match_decides_who_plays(int numLegends, string expected) =>
        Assert.Equal(expected, string.Join(" ", Loadout.GetChampionListFromLoadout(loadout, numLegends).Select(legend => legend.Key)));

    [Fact]
    public void Two_of_a_kind_need_different_skins()
    {
        // With 4 the fighters "a" and "b" pass, as a null skin does not equal "default". The fifth
        // position adds "d", a red mage like "c".
        Assert.False(Loadout.DoesLoadoutContainAnyLegendsOfSameTypeAndSameSkin(loadout, 4));
        Assert.True(Loadout.DoesLoadoutContainAnyLegendsOfSameTypeAndSameSkin(loadout, 5));
        // The same champion in two positions is not a pair of this kind.
        Assert.False(Loadout.DoesLoadoutContainAnyLegendsOfSameTypeAndSameSkin(new() { Adc = "a", Top = "a" }, 3));
    }

    [Fact]
    public void A_party_plays_with_its_own_loadout_once_it_is_there()
    {
        State.profile.Set(new() { Key = "me" });
        State.currentParty.Set(
            new()
            {
                Key = "p",
                IsLobby = false,
                Users = [new() { Key = "me", AcceptedInvite = true }, new()],
            }
        );
        // The party alone changes nothing; its loadout has to be set as well.
        Assert.Same(loadout, Loadout.GetActiveLoadout());

        State.partyLoadout.Set(new());
        // Putting "c" on a second position does not clear the first, and GetChampionPosition then
        // reports "adc". "Mid" with a capital is no known position and changes nothing.
        Loadout.SetChampionKeyFromPosition("top", "c");
        Loadout.SetChampionKeyFromPosition("adc", "c");
        Loadout.SetChampionKeyFromPosition("Mid", "a");
        Assert.Equal(["c", null, "c", null, null], Loadout.GetChampionKeyListFromLoadout(State.partyLoadout.t));
        Assert.Equal("adc", Loadout.GetChampionPosition(State.champions.t["c"]));
        Assert.True(Champion.IsInLoadout(State.champions.t["c"]));
        // "a" is still in the player's own loadout, but the party's is the active one.
        Assert.False(Champion.IsInLoadout(State.champions.t["a"]));
    }
}
