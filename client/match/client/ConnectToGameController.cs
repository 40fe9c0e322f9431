using Quorvale.Api.Model;

/// The only way into a match.
public class ConnectToGameController : Component
{
    public static void ConnectToGame(Match match) => Game.match = match;

    public static void DealWithPreviousMatchProblemStates() { }
}
