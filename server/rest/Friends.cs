/*
 * Lets players ask for, accept, deny and end friendships, and lists where they stand. `Ask` stores
 * a request with its receiver, so the sender's own requests are found by searching all players,
 * while a friendship is a key in the `Friends` of both. `Ask`, `Accept` and the delayed answer of
 * a simulated player end in `Befriend`, which writes both sides. `Deny` and `Remove` end in
 * `TurnDown`, which remembers players who aren't human.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Friendship is mutual, and begins with a request that the other one accepts.
sealed class Friends(World world)
{
    const double SecondsToAccept = 3;

    /// <summary>
    /// Only builds the request. The caller has to add it to the receiver's `FriendRequests`.
    /// </summary>
    public static FriendRequest Request(World world, string from, string to) =>
        new()
        {
            Key = World.NewKey("request"),
            UserKeyWhoSentRequest = from,
            UserKeyWhoReceivedRequest = to,
            DateCreated = world.Now.ToText(),
        };

    /// <summary>
    /// `OfType` drops friends whose key no longer finds a player.
    /// </summary>
    public FriendsResponse Mine(Call call) =>
        new()
        {
            Friends = [.. call.Me.Friends.Select(world.Players.Find).OfType<Player>().Select(Show)],
            FriendRequests = call.Me.FriendRequests.ConvertAll(request => Show(request, request.UserKeyWhoSentRequest)),
            FriendRequestsSent =
            [
                .. world
                    .Players.All.SelectMany(player => player.FriendRequests)
                    .Where(request => request.UserKeyWhoSentRequest == call.Me.Key)
                    .Select(request => Show(request, request.UserKeyWhoReceivedRequest)),
            ],
        };

    public StatusResponse Ask(Call call)
    {
        var me = call.Me;
        var other = world.Players.Open(call["userKey"]);
        if (other == me)
            throw new Refusal("You are your own best friend already");
        if (me.Friends.Contains(other.Key))
            throw new Refusal("You are friends already");
        // If the other one has asked already, asking back accepts: both become friends at once and
        // no second request is stored.
        if (me.FriendRequests.Exists(request => request.UserKeyWhoSentRequest == other.Key))
            Befriend(me, other);
        else if (other.FriendRequests.Exists(request => request.UserKeyWhoSentRequest == me.Key))
            throw new Refusal("You have asked already. Give it a little time!");
        else
        {
            other.FriendRequests.Add(Request(world, me.Key, other.Key));
            // The request is stored first, so until this runs it is listed as sent and asking
            // again is refused.
            if (other.IsSimulated)
                world.Later(SecondsToAccept, () => Befriend(world.Players.Open(other.Key), world.Players.Open(me.Key)));
        }
        return Answers.Done;
    }

    public StatusResponse Accept(Call call)
    {
        Befriend(call.Me, world.Players.Open(Find(call).UserKeyWhoSentRequest!));
        return Answers.Done;
    }

    public StatusResponse Deny(Call call)
    {
        var request = Find(call);
        call.Me.FriendRequests.Remove(request);
        TurnDown(call.Me, request.UserKeyWhoSentRequest!);
        return Answers.Done;
    }

    public FriendsResponse Remove(Call call)
    {
        var other = world.Players.Open(call["userKey"]);
        // `Remove` returns false for somebody who isn't a friend, so the call ends here before the
        // other side is touched.
        if (!call.Me.Friends.Remove(other.Key))
            throw BadCall.Missing("friend");
        other.Friends.Remove(call.Me.Key);
        TurnDown(call.Me, other.Key);
        return Mine(call);
    }

    /// <summary>
    /// Searches only what the caller has received, so a sender can't accept a request on the
    /// receiver's behalf.
    /// </summary>
    static FriendRequest Find(Call call) =>
        call.Me.FriendRequests.Find(request => request.Key == call["requestKey"]) ?? throw BadCall.Missing("friend request");

    void TurnDown(Player me, string other)
    {
        if (!world.Players.IsHuman(other) && !me.TurnedDown.Contains(other))
            me.TurnedDown.Add(other);
    }

    // Each may have asked the other.
    static void Befriend(Player one, Player other)
    {
        Add(one, other.Key);
        Add(other, one.Key);
    }

    /// <summary>
    /// Can be repeated without harm: the key is added once, and requests from this friend go even
    /// if the friendship exists.
    /// </summary>
    static void Add(Player player, string friend)
    {
        player.FriendRequests.RemoveAll(request => request.UserKeyWhoSentRequest == friend);
        if (!player.Friends.Contains(friend))
            player.Friends.Add(friend);
    }

    Friend Show(Player friend) =>
        new()
        {
            UserKey = friend.Key,
            IsOnline = world.Presence.IsOnline(friend),
            Profile = friend.PublicProfile(),
        };

    /// <summary>
    /// Builds a new object, so the profile isn't written into the stored request. `other` is
    /// whoever the viewer needs to see: the sender of a received request, the receiver of a sent
    /// one.
    /// </summary>
    FriendRequest Show(FriendRequest request, string? other) =>
        new()
        {
            Key = request.Key,
            UserKeyWhoSentRequest = request.UserKeyWhoSentRequest,
            UserKeyWhoReceivedRequest = request.UserKeyWhoReceivedRequest,
            DateCreated = request.DateCreated,
            Profile = world.Players.Find(other)?.PublicProfile(),
        };
}
