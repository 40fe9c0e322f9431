using Quorvale.Analytics;
using Quorvale.Api;
using Quorvale.Api.Model;

namespace Quorvale;

// Notices a match that the server has for the player, and hands it to the match client.
public static partial class State
{
    static void UpdateStateBundle()
    {
        // newer news of the queue may arrive before this answer
        int queueRequest = matchMakingStatus.RequestNumber();
        UserApi.StateBundle(
            Fresh(
                (UserStateBundle answer) =>
                {
                    ProcessNewMatch(answer.CurrentMatch);
                    if (matchMakingStatus.IsLatestRequest(queueRequest))
                        ProcessMatchMakingUpdate(answer.MatchMakingStatus);
                    ProcessPartyUpdate(answer.Party);
                    stateBundler.Set(answer);
                }
            ).Invoke,
            (statusCode, message) => Log.Debug($"{statusCode} {message}")
        );
    }

    static void UpdateMatchMakingStatus()
    {
        var process = Latest<MatchMakingStatus>(matchMakingStatus, ProcessMatchMakingUpdate);
        MatchMakingApi.CheckStatus(answer =>
        {
            process(answer);
            Tracker.TrackOnce(Event.api_loaded_matchmaking_status);
        });
    }

    static void UpdateCurrentParty() => PartyApi.GetParty(Latest<Party>(currentParty, ProcessPartyUpdate).Invoke);

    static void UpdateCurrentMatch()
    {
        int asked = clears;
        MatchApi.CurrentMatch(
            answer =>
            {
                if (asked == clears) // no match is an answer too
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
        if (FindingMatchPanel.instance.Exists())
            FindingMatchPanel.instance.Owner.Active = isInQueue;
    }

    // No party at all leaves the one that is known.
    static void ProcessPartyUpdate(Party? party)
    {
        Tracker.TrackOnce(Event.api_loaded_party);
        if (party == null)
            return;
        currentParty.Set(party);
        if (party.MatchKey != null)
            currentMatch.Update(true);
    }

    // The server names a running match again and again; it is entered once.
    static void ProcessNewMatch(Match? match)
    {
        if (!HasState())
            return;
        currentMatch.Set(match);
        if (match is not { GameServerIP.Length: > 0, Key: not null })
            return;
        if (Scenes.Current == "Game" && IsMatchDifferentToCurrent(match))
        {
            Hud.instance?.messageOverlay?.Init("Match found! Connecting...", 10);
            SFSManager.Disconnect(); // who still watches another match could not enter this one
            ConnectToMatch(match);
        }
        else if (Scenes.Current == "Town" && match.Key != ConnectToGameController.matchOutOfReach)
            EnterFromTown(match);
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
        SoundManager.PlaySoundInterface("MatchFound", 128, SoundManager.MIXER_GROUP.UI, 1, false);
        LoadingMatchOverlay.Show();
        ConnectToMatch(match);
    }

    static bool IsMatchDifferentToCurrent(Match match) => Game.match == null || match.Key != Game.match.Key;

    static void ConnectToMatch(Match match)
    {
        MatchApi.ReadyToStartMatch(match.Key, _ => { });
        ConnectToGameController.ConnectToGame(match);
    }

    // For sequences: enters the match after so many real seconds, without a word to the REST server.
    public static IEnumerable<Wait> ConnectDelayed(Match match, float delay)
    {
        yield return Wait.RealSeconds(delay);
        ConnectToGameController.ConnectToGame(match);
    }

    // The match client and the screens after a match ask until the rewards are there.
    public static void UpdateMatchRedeemRewardData()
    {
        if (Game.match == null)
            return;
        matchRedeemRewardData = null; // that of the match before
        MatchApi.RedeemReward(
            Game.match.Key,
            Fresh(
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
