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

    // Only its leader can put a party into the queue.
    SuccessResponse Join(Call call, MatchMode mode)
    {
        var party = world.Parties.JoinedBy(call.Me);
        if (party != null && party.Leader!.Key != call.Me.Key)
            throw new Refusal("The party leader starts the match");
        world.Queue.Join(world.Parties.Gather(call.Me), mode);
        return Answers.Okay;
    }
}
