using Quorvale.Api.Model;

namespace Quorvale.Server;

/// Nobody fights here yet: a match goes on until it is given up.
sealed class QuietBattles : IBattles
{
    public void Begin(Match match) { }

    public void Stop(string matchKey) { }
}
