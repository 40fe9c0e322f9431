namespace Quorvale.Api.Model;

// Players who play together. A lobby is a party with two teams and its own match.
public class Party : ApiRecord
{
    // In a party that is not a lobby.
    public const int MostMembers = 5;

    public PartyUser? Leader { get; set; }
    public string? DateCreated { get; set; }
    public bool? IsLobby { get; set; }
    public string? Key { get; set; }
    public List<PartyUser>? Users { get; set; }

    // Teams of a lobby, by user key.
    public List<string>? TeamAUsers { get; set; }
    public List<string>? TeamBUsers { get; set; }

    // The party's current match.
    public string? MatchKey { get; set; }

    // The shared loadout of a party that is not a lobby.
    public string? TeamALoadoutKey { get; set; }

    // A party whose `IsLobby` is null counts as a lobby.
    public static bool IsInLobby() => State.currentParty.t is { Key.Length: > 0, IsLobby: not false };

    public static bool IsInParty() =>
        State.currentParty.t is { Key: not null, Users: { Count: not 1 } users }
        && State.profile.t != null
        && users.Exists(user => user.Key == State.profile.t.Key && user.AcceptedInvite == true);

    public static bool IsPartyLeader() =>
        State.currentParty.t is { Key: not null, Leader: { } leader } && State.profile.t != null && leader.Key == State.profile.t.Key;

    public static bool IsInBasicParty() => IsInParty() && !IsInLobby();

    // With its shared loadout. Practice and the campaign are for the player alone, with the own legends.
    public static bool PlaysNextMatch() => IsInBasicParty() && !State.isPlayingAlone;
}
