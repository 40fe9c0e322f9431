/*
 * Keeps matches between simulated players going and holds a bounded list of finished ones. The
 * constructor fills that list with invented matches and schedules two repeating ones, ranked and
 * tutorial. Begin starts a match through MatchBook and sets a timer; when it fires, EndUnwatched
 * invents a result and passes it to MatchBook.End. That calls Ended, which stores the match and
 * schedules the next round if it was a repeating one.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Matches between simulated players, so that there is always one to watch and everybody has a past. None of them is stored.
sealed class Exhibitions
{
    const int Kept = 80;
    const double MinutesBetweenPastMatches = 45;
    const double SecondsBetween = 20;

    // After this time a match gets an invented result, unless somebody is watching. No battle ends earlier.
    const double ShortestMinutes = 5,
        LongestMinutes = 6.5,
        TutorialMinutes = 5;

    readonly World world;
    readonly List<Match> finished = [];
    /// <summary>
    /// How to plan the next round, by the key of the running match. Matches that others start
    /// through Begin aren't in here, so they end without a successor.
    /// </summary>
    readonly Dictionary<string, Func<MatchPlan>> repeated = [];

    public Exhibitions(World world)
    {
        this.world = world;
        // Uses the world's tables, players and clock at once, so they must be there before this
        // object is created. The first matches are left to world.Later.
        InventPast();
        world.Later(0, () => Repeat(Ranked));
        world.Later(0, () => Repeat(Tutorial));
    }

    // Oldest first.
    public IReadOnlyList<Match> Finished => finished;

    public Match Begin(MatchPlan plan)
    {
        var match = world.Matches.Begin(plan);
        double minutes = ShortestMinutes + world.Dice.NextDouble() * (LongestMinutes - ShortestMinutes);
        world.Later((plan.IsMultiplayer ? minutes : TutorialMinutes) * 60, () => EndUnwatched(match));
        return match;
    }

    /// <summary>
    /// MatchBook.End calls this for matches without humans, however they ended.
    /// </summary>
    public void Ended(Match match)
    {
        finished.Add(match);
        if (finished.Count > Kept)
            finished.RemoveAt(0);
        if (repeated.Remove(match.Key!, out var plan))
            world.Later(SecondsBetween, () => Repeat(plan));
    }

    /// <summary>
    /// Takes a function, not a plan, so that each round looks up its players anew.
    /// </summary>
    void Repeat(Func<MatchPlan> plan) => repeated[Begin(plan()).Key!] = plan;

    void EndUnwatched(Match match)
    {
        // The battle may have ended by itself before the timer fired.
        if (match.DateFinished != null)
            return;
        if (match.NumSpectators > 0)
        {
            world.Later(SecondsBetween, () => EndUnwatched(match));
            return;
        }
        world.Battles.Stop(match.Key!);
        // The real length, which is longer than planned if spectators have delayed the end, so the
        // invented figures match it.
        double minutes = (world.Now - match.DateStarted!.ToTime()).TotalMinutes;
        world.Matches.End(match.Key!, InventedResult.Of(match, minutes, world.Dice));
    }

    MatchPlan Ranked()
    {
        var players = world.Tables.Accounts.Company.Spectated.ConvertAll(world.Players.Open);
        return new()
        {
            Level = world.Tables.Levels[LevelTable.ForExhibitions],
            IsMultiplayer = true,
            IsRanked = true,
            SideA = [players[0]],
            SideB = [players[1]],
        };
    }

    // A new player's first match.
    MatchPlan Tutorial()
    {
        var newcomer = world.Players.Open(world.Tables.Accounts.Company.Learning);
        var opponent = world.Matches.Opponents(1, [newcomer.Key]);
        return new()
        {
            Level = world.Tables.Levels[LevelTable.FirstTutorial],
            Difficulty = "normal",
            SideA = [newcomer],
            SideB = opponent,
            Computers = opponent,
        };
    }

    // Everything about an invented match follows from the time at which it was played, so a restart changes nobody's past.
    void InventPast()
    {
        var every = TimeSpan.FromMinutes(MinutesBetweenPastMatches);
        // Time is cut into slots of 45 minutes since the epoch. The slot's number seeds the dice,
        // so changing the order of the draws changes the past.
        int now = (int)((world.Now - DateTimeOffset.UnixEpoch) / every);
        var ranking = world
            .Players.All.Where(player => player.IsSimulated && player.Key != world.Tables.Accounts.Company.Learning)
            .OrderBy(player => player.Profile.TrueElo)
            .ToList();
        for (int number = now - Kept; number < now; number++)
        {
            var dice = new Random(number);
            // A match starts in the first 22.5 minutes of its slot and lasts less than 18, so it
            // is over before the next slot and never ends in the future.
            var match = PastPlan(ranking, dice).Make(DateTimeOffset.UnixEpoch + (number + dice.NextDouble() / 2) * every);
            double minutes = 9 + 9 * dice.NextDouble();
            match.Finish(InventedResult.Of(match, minutes, dice), match.DateStarted!.ToTime().AddMinutes(minutes));
            finished.Add(match);
        }
    }

    // One or two players a side, who are about equally good.
    MatchPlan PastPlan(List<Player> ranking, Random dice)
    {
        int sideSize = dice.Next(1, 3);
        const int candidates = 7;
        // Seven neighbours in the ranking: of 20 players, the first is at 0 to 13. Fewer than
        // seven players would throw.
        var players = ranking.Slice(dice.Next(ranking.Count - candidates + 1), candidates).ToArray();
        dice.Shuffle(players);
        return new()
        {
            Level = world.Tables.Levels[sideSize == 1 ? LevelTable.ForExhibitions : LevelTable.ForPlayers],
            IsMultiplayer = true,
            IsRanked = dice.Next(2) == 0,
            SideA = [.. players[..sideSize]],
            SideB = [.. players[sideSize..(2 * sideSize)]],
        };
    }
}
