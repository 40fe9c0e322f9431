namespace Quorvale;

// Detects that the server has a match for the player and connects to it.
public static partial class State
{
    const float SecondsToTell = 5; // it must not reach into that match

    // The match of which a player who still looks at the last one's rewards has been told.
    static string? announced;

    static void UpdateStateBundle()
    {
        // newer answers about the queue and the party may arrive before this one
        int queueRequest = matchMakingStatus.RequestNumber();
        int partyRequest = currentParty.RequestNumber();
        UserApi.StateBundle(
            IfCurrent(
                (UserStateBundle answer) =>
                {
                    ProcessNewMatch(answer.CurrentMatch);
                    if (matchMakingStatus.IsLatestRequest(queueRequest))
                        ProcessMatchMakingUpdate(answer.MatchMakingStatus);
                    if (currentParty.IsLatestRequest(partyRequest))
                        ProcessPartyUpdate(answer.Party);
                    stateBundler.Set(answer);
                }
            ).Invoke,
            (statusCode, message) =>
            {
                Log.Debug($"{statusCode} {message}");
                if (statusCode == 401)
                    LoginConnectingOverlay.LeaveUnknownAccount();
            }
        );
    }

    static void UpdateMatchMakingStatus()
    {
        var process = IfLatest<MatchMakingStatus>(matchMakingStatus, ProcessMatchMakingUpdate);
        MatchMakingApi.CheckStatus(answer =>
        {
            process(answer);
            Tracker.TrackOnce(Event.api_loaded_matchmaking_status);
        });
    }

    static void UpdateCurrentParty() => PartyApi.GetParty(IfLatest<Party>(currentParty, ProcessPartyUpdate).Invoke);

    static void UpdateCurrentMatch()
    {
        int generationAtRequest = generation;
        MatchApi.CurrentMatch(
            answer =>
            {
                if (generationAtRequest == generation) // not IfCurrent: null is a valid answer here and means no match
                    ProcessNewMatch(answer);
                Tracker.TrackOnce(Event.api_loaded_current_match);
            },
            (_, message) => Log.Warning($"Failed getting match: {message}")
        );
    }

    static void ProcessMatchMakingUpdate(MatchMakingStatus? status)
    {
        if (status == null)
            return;
        bool wasInQueue = matchMakingStatus.t.IsInQueue == true;
        bool isInQueue = status.IsInQueue == true;
        if (isInQueue != wasInQueue)
        {
            Log.Info($"Change in queue state: {wasInQueue}");
            currentMatch.Update(true);
        }
        matchMakingStatus.Set(status);
    }

    // Null keeps the known party.
    static void ProcessPartyUpdate(Party? party)
    {
        Tracker.TrackOnce(Event.api_loaded_party);
        if (party == null)
            return;
        currentParty.Set(party);
        if (party.MatchKey != null)
            currentMatch.Update(true);
    }

    // The server keeps reporting a running match; the client joins it only once.
    static void ProcessNewMatch(Match? match)
    {
        if (!HasState())
            return;
        currentMatch.Set(match);
        if (match is not { GameServerIP.Length: > 0, Key: { } key } || ConnectToGameController.IsOutOfReach(match))
            return;
        if (Scenes.Current == "Game" && IsMatchDifferentToCurrent(match))
        {
            SFSManager.Disconnect(); // leave the match being watched, or the new one cannot be joined
            ConnectToMatch(match);
        }
        else if (Scenes.Current == "Town")
            EnterFromTown(match);
        else if (Scenes.Current is "MatchEnd" or "LegendRewards" && key != announced && IsMatchDifferentToCurrent(match))
        {
            announced = key;
            LastingMessage.Show("The next match is waiting for you!", SecondsToTell, LastingMessage.ToTheEdge);
        }
    }

    static void EnterFromTown(Match match)
    {
        bool isIdle = !SFSManager.IsTryingToConnect();
        if (!isIdle || SFSManager.instance?.IsConnected() == true)
        {
            Log.Debug($"Got match but not connecting because: {IsMatchDifferentToCurrent(match)} {isIdle}");
            return;
        }
        Log.Info($"Connect to current match: {match.Key}");
        ConnectToMatch(match);
    }

    static bool IsMatchDifferentToCurrent(Match match) => Game.match == null || match.Key != Game.match.Key;

    static void ConnectToMatch(Match match)
    {
        ConnectToGameController.AnnounceFoundMatch();
        MatchApi.ReadyToStartMatch(match.Key, _ => { });
        ConnectToGameController.ConnectToGame(match);
    }

    // A sequence that joins the match after `delay` real seconds, without reporting ready to the REST server.
    public static IEnumerable<Wait> ConnectDelayed(Match match, float delay)
    {
        yield return Wait.RealSeconds(delay);
        ConnectToGameController.ConnectToGame(match);
    }

    // The match client and the screens after a match call this until the rewards have arrived.
    public static void UpdateMatchRedeemRewardData()
    {
        if (Game.match == null)
            return;
        MatchApi.RedeemReward(
            Game.match.Key,
            IfCurrent(
                (MatchRedeemRewardData answer) =>
                {
                    matchRedeemRewardData = answer;
                    profile.Update(true);
                    Tracker.TrackOnce(Event.api_loaded_redeem_reward);
                }
            ).Invoke
        );
    }
}
