/*
 * Starts a match on a level, lists running and finished ones, and lets participants get ready,
 * resign or see their reward. Matches live in `world.Matches`, and rewards are read from
 * `world.Players.History` or from what was paid early. `Find` serves anybody, spectators included,
 * while `Mine` adds the rule that the caller must take part.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Starts level matches, and serves the lists and actions that are common to all matches.
sealed class Matches(World world)
{
    const int MostShown = 20;

    // Whoever comes later has missed the beginning of a tutorial.
    const double MinutesJustStarted = 5;

    /// <summary>
    /// Null is a valid answer here, and is sent as JSON `null`.
    /// </summary>
    public Match? Current(Call call) => world.Matches.CurrentOf(call.Me);

    // Also used by spectators.
    public Match Get(Call call) => Find(call) ?? throw BadCall.Missing("match");

    public MatchesResponse Running(Call call) => new() { Matches = [.. world.Matches.Running] };

    public MatchesResponse ToWatch(Call call) => new() { Matches = [.. world.Matches.Running.Where(match => match.IsMultiplayer == true)] };

    public MatchesResponse FirstTutorials(Call call) =>
        new()
        {
            Matches =
            [
                .. from match in world.Matches.Running
                where match.Level!.VersionedLevelId == LevelTable.FirstTutorial && !match.Has(call.Me.Key)
                where world.Now - match.DateStarted!.ToTime() < TimeSpan.FromMinutes(MinutesJustStarted)
                orderby world.Players.IsHuman(match.TeamAUsers![0].Key) descending
                select match,
            ],
        };

    public MatchesResponse MyHistory(Call call) => HistoryOf(call.Me.Key);

    public MatchesResponse History(Call call) => HistoryOf(call["userKey"]);

    public Match StartLevel(Call call)
    {
        string difficulty = call.Optional("difficulty") ?? "normal";
        if (!world.Tables.Levels.TryGetValue(call["levelId"], out var level) || difficulty is not ("normal" or "hard" or "insane"))
            throw BadCall.Missing("level");
        // The level's owner is the opponent if there is one, otherwise one is picked with the
        // caller's key passed along. The same list is given as `SideB` and `Computers`, so the
        // owner's side is played by the computer.
        List<Player> opponent = world.Players.Find(level.User) is { } owner ? [owner] : world.Matches.Opponents(1, [call.Me.Key]);
        return world.Matches.Begin(
            new()
            {
                Level = level,
                Difficulty = difficulty,
                SideA = [call.Me],
                SideB = opponent,
                Computers = opponent,
            }
        );
    }

    public Match Ready(Call call)
    {
        var match = Mine(call);
        // Repeated calls add the key once, and a finished match is returned unchanged.
        if (match.DateFinished == null && !match.ReadyUsers!.Contains(call.Me.Key))
            match.ReadyUsers.Add(call.Me.Key);
        return match;
    }

    public Match Resign(Call call)
    {
        var match = Mine(call);
        // Resigns only from the match that the player is in now. For a finished or already left
        // one, the call just returns it.
        if (world.Matches.CurrentOf(call.Me) == match)
            world.Matches.Resign(match, call.Me);
        return match;
    }

    // The reward was paid when the match ended for the player. This only reports it, so it can be called repeatedly.
    public MatchRedeemRewardData RedeemReward(Call call)
    {
        string key = Mine(call).Key!;
        // The history is asked first, then rewards paid before the match ended for all. With
        // neither, there is nothing to report yet.
        return Played(key)?.Rewards[call.Me.Key] ?? world.Matches.PaidEarly(key, call.Me) ?? throw new Refusal("This match goes on");
    }

    Match Mine(Call call) => Find(call) is { } match && match.Has(call.Me.Key) ? match : throw BadCall.Missing("match of yours");

    // Spectators who come too late ask for a finished match.
    Match? Find(Call call) =>
        world.Matches.Find(call["matchKey"]) ?? world.Matches.Finished.FirstOrDefault(match => match.Key == call["matchKey"]);

    PlayedMatch? Played(string key) => world.Players.History.Find(played => played.Match.Key == key);

    /// <summary>
    /// False sorts before true, so matches dated in the future go last, and the rest run from
    /// newest to oldest. At 12:00, matches that ended at 10:00, 13:00 and 11:00 are listed as
    /// 11:00, 10:00, 13:00. The dates are compared as text, which relies on their format sorting in
    /// order of time. The limit is applied after sorting, so the oldest are cut before the misdated
    /// ones only if those don't fill the end.
    /// </summary>
    MatchesResponse HistoryOf(string playerKey) =>
        new()
        {
            Matches =
            [
                .. world
                    .Matches.Finished.Where(match => match.Has(playerKey))
                    .OrderBy(match => match.DateFinished!.ToTime() > world.Now) // dated by a wrong clock
                    .ThenByDescending(match => match.DateFinished, StringComparer.Ordinal)
                    .Take(MostShown),
            ],
        };
}
