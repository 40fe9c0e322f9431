using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed class Matchmaking(World world)
{
    public SuccessResponse JoinRanked(Call call) => Join(call, new(SideSize: 1, IsRanked: true));

    public SuccessResponse JoinRankedPair(Call call) => Join(call, new(SideSize: 2, IsRanked: true));

    public SuccessResponse JoinCasual(Call call) => Join(call, new(SideSize: 1));

    public SuccessResponse JoinAgainstComputers(Call call) => Join(call, new(SideSize: 2, IsAgainstComputers: true));

    public SuccessResponse Leave(Call call)
    {
        world.Queue.Leave(call.Me);
        return Answers.Okay;
    }

    public MatchMakingStatus Status(Call call) => world.Queue.Ask(call.Me);

    // Only its leader can put a party into the queue, and not while another person of it is in a match, which that would end. A simulated
    // friend leaves any match for the next one.
    SuccessResponse Join(Call call, MatchMode mode)
    {
        var party = world.Parties.JoinedBy(call.Me);
        if (party != null && party.Leader!.Key != call.Me.Key)
            throw new Refusal("The party leader starts the match");
        var players = world.Parties.Gather(call.Me);
        if (players.Exists(player => player != call.Me && !player.IsSimulated && world.Matches.CurrentOf(player) != null))
            throw new Refusal("Your party is still in a match");
        if (mode.IsRanked && party is { IsLobby: false })
            mode = mode with { SideSize = 2 }; // also if an invited friend doesn't answer, or somebody leaves before the match begins
        world.Queue.Join(players, mode);
        return Answers.Okay;
    }
}
