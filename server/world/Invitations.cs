namespace Quorvale.Server;

// Now and then a simulated player asks a player for friendship, or a simulated friend asks them along to a party.
// A new player is led through the first steps and left in peace until then: the last step is choosing a name and opening loot boxes.
sealed class Invitations(World world)
{
    const double SecondsAfterComing = 60,
        SecondsAfterNaming = 300,
        SecondsBetween = 600,
        SecondsWhileBusy = 60;

    public void Arrived(Player player)
    {
        if (player.Profile.HasSetUsername == true)
            Begin(player.Key, SecondsAfterComing);
    }

    public void Named(Player player) => Begin(player.Key, SecondsAfterNaming);

    void Begin(string playerKey, double seconds)
    {
        Repeat(playerKey, seconds / 2, AskForFriendship);
        Repeat(playerKey, seconds, InviteToParty);
    }

    void Repeat(string playerKey, double seconds, Action<Player> invite) =>
        world.Later(
            seconds,
            () =>
            {
                var player = world.Players.Open(playerKey);
                bool isFree = world.Presence.IsFree(player) && world.Parties.InvitationOf(player) == null;
                if (isFree)
                    invite(player);
                Repeat(playerKey, isFree ? SecondsBetween : SecondsWhileBusy, invite);
            }
        );

    // Somebody from the player's last match asks first.
    void AskForFriendship(Player player)
    {
        if (player.FriendRequests.Count > 0)
            return;
        var last = world.Players.History.FindLast(played => played.Match.Has(player.Key))?.Match;
        var stranger = world
            .Players.Awake()
            .Where(other => !player.Friends.Contains(other.Key) && !player.TurnedDown.Contains(other.Key))
            .OrderByDescending(other => last?.Has(other.Key) == true)
            .FirstOrDefault();
        if (stranger != null)
            player.FriendRequests.Add(Friends.Request(world, stranger.Key, player.Key));
    }

    void InviteToParty(Player player)
    {
        var friend = world.Players.Awake().FirstOrDefault(other => player.Friends.Contains(other.Key) && world.Presence.IsFree(other));
        if (friend != null)
            world.Parties.Invite(world.Parties.Begin(friend, isLobby: false), player);
    }
}
