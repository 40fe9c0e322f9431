/*
 * Answers the requests that create, read or change a player's account. Apart from SignUp and Get,
 * the methods work on call.Me and change its profile in place. They check the input first and
 * throw a Refusal or BadCall, so a rejected request leaves the profile as it was.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Signing up, the player's own account and other players' profiles.
sealed class Accounts(World world)
{
    const int LongestSegment = 40;

    public SignupResponse SignUp(Call call)
    {
        var player = Newcomer.SignUp(world);
        world.Players.Add(player);
        return new() { Token = world.Tokens.Issue(player) };
    }

    public Profile Mine(Call call) => call.Me.Profile;

    public Profile Get(Call call) => (world.Players.Find(call["userKey"]) ?? throw BadCall.Missing("player")).PublicProfile();

    // Polled by the client: the player's queue, match and party.
    public UserStateBundle State(Call call) =>
        new()
        {
            // the queue first, since asking it may start a match
            MatchMakingStatus = world.Queue.Ask(call.Me),
            CurrentMatch = world.Matches.CurrentOf(call.Me),
            Party = world.Parties.Of(call.Me) ?? new(),
        };

    public Profile Rename(Call call)
    {
        string name = call.Read<UpdateUserRequest>().Username ?? "";
        // A missing name has become an empty one by now and goes through the same check as any
        // other.
        if (name.Length is < Profile.ShortestUsername or > Profile.LongestUsername || !name.All(Profile.IsAllowedInUsername))
            throw new Refusal($"A name has {Profile.ShortestUsername} to {Profile.LongestUsername} letters and digits");
        // Case is ignored, so "Anna" blocks "anna" for others. The caller is left out and can
        // therefore change the capitals of their own name.
        if (world.Players.All.Any(player => player != call.Me && name.Equals(player.Profile.Username, StringComparison.OrdinalIgnoreCase)))
            throw new Refusal("This name is taken");
        // This runs only for the first name a player sets, so it has to come before HasSetUsername
        // becomes true below.
        if (call.Me.Profile.HasSetUsername != true)
            world.Invitations.Named(call.Me);
        call.Me.Profile.Username = name;
        call.Me.Profile.HasSetUsername = true;
        world.Parties.Renamed(call.Me);
        return call.Me.Profile;
    }

    public Profile SetZone(Call call)
    {
        // PathSegment throws before the assignment, so a bad zone keeps the old one. "eu-1"
        // passes, but "-eu" fails, since the first character must be a letter or digit.
        call.Me.Profile.Zone = PathSegment(call["zone"], "zone");
        return call.Me.Profile;
    }

    public StatusResponse SetVersion(Call call)
    {
        string version = call.Read<ClientServerVersionData>().GameServer ?? "";
        call.Me.Profile.GameServerVersion = PathSegment(version, "game-server version");
        return Answers.Done;
    }

    public StatusResponse ReadNews(Call call)
    {
        call.Me.Profile.NewsReadDate = world.Now.ToText();
        return Answers.Done;
    }

    public StatusResponse BuyCoins(Call call)
    {
        if (!world.Tables.Tuning.Currency.Transactions.TryGetValue(call["transactionId"], out var pack))
            throw BadCall.Missing("pack of coins");
        // Payment comes before the reward, so an exception there leaves the coins ungiven.
        call.Me.PayGems(pack.Cost.Gems);
        call.Me.Profile.Coins += pack.Reward.Coins;
        return Answers.Done;
    }

    public LootBoxReward RedeemChicken(Call call)
    {
        // Comparing with true refuses an unset flag as well as a false one. Clearing it below
        // makes a second call fail here.
        if (call.Me.Profile.CanRedeemChicken != true)
            throw new Refusal("The chicken has nothing more to give");
        int gems = world.Tables.Accounts.MagicChicken.Gems;
        call.Me.Profile.CanRedeemChicken = false;
        call.Me.Profile.Gems += gems;
        return new() { RewardType = "gems", Gems = gems };
    }

    // Checks a value that the client will later put into a URL path.
    static string PathSegment(string text, string what) =>
        text.Length is > 0 and <= LongestSegment
        && char.IsAsciiLetterOrDigit(text[0])
        && text.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_' or '.')
            ? text
            : throw new BadCall(StatusCodes.Status400BadRequest, $"This is no name of a {what}");
}
