/*
 * Checks what Party says about the player's place for parties read from JSON with the client's own
 * serializer options. Place turns the four answers into words in a fixed order, so one string
 * compares them together. Each case is checked first without a profile and then as the player
 * "me".
 */
using System.Text.Json;
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class PartyRuleTests : GameTest
{
    public PartyRuleTests() => FreshGame.Start();

    /// <summary>
    /// A party needs a second entry and an accepted invitation of the player; one accepted entry is
    /// enough if "me" is listed twice. A missing isLobby means a lobby, unless the party's key is
    /// missing or empty. A lobby is not a basic party.
    /// </summary>
    [Theory]
    [InlineData("""{"users":[]}""", "")]
    [InlineData("""{"key":"p","isLobby":false,"leader":{"key":"me"},"users":[{"key":"me","acceptedInvite":true}]}""", "leader")]
    [InlineData("""{"key":"p","isLobby":false,"users":[{"key":"me","acceptedInvite":true},{"key":"you"}]}""", "party basic")]
    [InlineData("""{"key":"p","isLobby":false,"users":[{"key":"me"},{"key":"you","acceptedInvite":true}]}""", "")]
    [InlineData("""{"key":"p","users":[{"key":"me","acceptedInvite":false},{"key":"me","acceptedInvite":true}]}""", "lobby party")]
    [InlineData("""{"key":"","leader":{"key":"me"},"users":[{"key":"me","acceptedInvite":true},{"key":"you"}]}""", "party leader basic")]
    public void The_party_tells_where_the_player_is(string party, string expected)
    {
        State.currentParty.Set(JsonSerializer.Deserialize<Party>(party, ApiJson.Default.Options)!);
        // Without a profile there is no key to compare, so the lobby is all that can be reported.
        // A missing leader must not match the missing player.
        Assert.Equal(Party.IsInLobby() ? "lobby" : "", Place());

        State.profile.Set(new() { Key = "me" });
        Assert.Equal(expected, Place());
    }

    static string Place() =>
        string.Join(
            " ",
            new[]
            {
                Party.IsInLobby() ? "lobby" : null,
                Party.IsInParty() ? "party" : null,
                Party.IsPartyLeader() ? "leader" : null,
                Party.IsInBasicParty() ? "basic" : null,
            }.OfType<string>()
        );
}
