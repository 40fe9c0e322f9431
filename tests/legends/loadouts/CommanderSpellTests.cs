/*
 * Follows a pair of commander spells from the loadout to the battle. One test runs battles
 * directly, with the spells put into a side's plan, and collects what gets announced; the others
 * act as a signed-up player, post loadouts by request and read them back. The loadout posted is
 * the one read before, with new slots, so its key decides where the spells go.
 */
using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Tests;

public sealed class CommanderSpellTests : ServerTest
{
    [Theory]
    [InlineData("rallyBanner", "meteor")]
    [InlineData("healingRain", "fortify")]
    [InlineData("farSight", "secondWind")]
    public void A_side_casts_its_two_spells_and_no_others(string first, string second)
    {
        SidePlan[] sides = [Battlefields.Side(0, 1, isHuman: false), Battlefields.Side(1, 2, isHuman: false)];
        sides[0].CommanderSpells.AddRange([first, second]);
        // One listener serves all the seeds, so a spell heard in the first battle and the other in
        // the second together end both loops.
        var heard = new Messages();
        for (uint seed = 1; seed <= 5 && heard.Announcements.Count < 2; seed++) // not every battle has a moment for each spell
        {
            var battle = new Battle(Battlefields.Rules, Battlefields.Map, new() { Sides = [.. sides] }, seed) { Listener = heard };
            while (heard.Announcements.Count < 2 && battle.Winner == null)
                battle.Run(30);
        }
        // Order doesn't matter, but a foreign spell's announcement would take one of the two
        // places and fail the strict comparison.
        Assert.Equivalent(
            new[] { first, second }.Select(spell => Battlefields.Rules.CommanderSpells[spell].Announcement),
            heard.Announcements,
            strict: true
        );
    }

    [Fact]
    public async Task Spells_chosen_after_a_party_was_formed_go_into_its_match()
    {
        var ada = await SignUp();
        await ada.Post<PartyInviteResponse>("/party/invite/player-crumbLord");
        await Pass(10, ada);
        var loadout = await ada.Get<Loadout>("/loadout/current");
        loadout.Slots = ["farSight", "fortify"];
        await ada.Post<SuccessResponse>("/loadout", loadout.ToJson());
        await ada.Post<SuccessResponse>("/matchmaking/join");
        await Pass(30, ada);
        var match = await ada.Get<Match>("/match/current");
        // Two users on the team show that the match was made for the party and not for the host
        // alone.
        Assert.Equal(2, match.TeamAUsers!.Count);
        Assert.Equal(loadout.Slots, (await ada.Get<Loadout>("/loadout/" + match.TeamALoadout)).Slots);
    }

    [Fact]
    public async Task Spells_belong_to_the_loadout_for_which_they_were_chosen()
    {
        var player = await SignUp();
        var seen = await player.Get<Loadout>("/loadout/current");
        var other = (await player.Post<LoadoutsResponse>("/user/loadouts/add")).Loadouts![1];
        await player.Post<Loadout>("/user/loadouts/use/" + other.Key); // in a second game on the same account

        // The server now uses the other loadout; posting this one must fill its own slots and make
        // it current again.
        seen.Slots = ["farSight", "fortify"];
        await player.Post<SuccessResponse>("/loadout", seen.ToJson());
        var current = await player.Get<Loadout>("/loadout/current");
        Assert.Equal(seen.Key, current.Key);
        Assert.Equal(seen.Slots, current.Slots);
        Assert.Equal(other.Slots, (await player.Get<Loadout>("/loadout/" + other.Key)).Slots);
    }

    // Collects the announcements of commander spells.
    sealed class Messages : IBattleListener
    {
        public HashSet<string> Announcements { get; } = [];

        public void OnMessage(int side, string message) => Announcements.Add(message);
    }
}
