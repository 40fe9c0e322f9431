using Quorvale.Battlefield;

namespace Quorvale.Desktop;

// How matches between equal sides go: how soon something happens, and whether the side that plays better wins.
// Times are in minutes, shares in per cent.
sealed record MatchCourse(double FirstTower, double Length, double Longest, double LeaderWins, double Comebacks, double MostDeaths)
{
    const int Matches = 40;

    // When the leader in gold is noted: this long before the end, and after the first minutes.
    const int BeforeEnd = 2 * 60,
        Early = 5 * 60;

    sealed class Notes
    {
        // The gold that the left side is ahead, for every look.
        public readonly List<float> Lead = [];
        public float FirstTower;
        public Battle? Ended;

        public bool IsWonByLeaderAt(float second)
        {
            int look = Math.Clamp((int)(second / SeededMatches.LookEvery), 0, Lead.Count - 1);
            return Lead[look] > 0 == (Ended!.Winner == 0);
        }
    }

    // `trained` is the level that the legends have in every attribute.
    public static MatchCourse Measure(int trained = 0)
    {
        var matches = SeededMatches.Play<Notes>(Matches, Look, trained);
        var ended = matches.Select(notes => notes.Ended!).ToList();
        var deaths = ended
            .SelectMany(battle => battle.Sides)
            .SelectMany(side => side.Legends)
            .GroupBy(legend => legend.Directives.Lane, legend => legend.Tally.Deaths)
            .ToList();
        return new(
            Bench.Median(matches.Select(notes => notes.FirstTower / 60.0)),
            Bench.Median(ended.Select(battle => battle.Time / 60.0)),
            ended.Max(battle => battle.Time / 60),
            Share(notes => notes.IsWonByLeaderAt(notes.Ended!.Time - BeforeEnd)),
            Share(notes => !notes.IsWonByLeaderAt(Early)),
            deaths.Max(lane => lane.Average()) / deaths.SelectMany(lane => lane).Average()
        );

        double Share(Func<Notes, bool> isSo) => 100.0 * matches.Count(isSo) / Matches;
    }

    static void Look(Battle battle, Notes notes)
    {
        notes.Lead.Add(Gold(battle.Sides[0]) - Gold(battle.Sides[1]));
        if (notes.FirstTower == 0 && battle.Sides.Any(side => side.TowersLost > 0))
            notes.FirstTower = battle.Time;
        if (battle.Winner != null)
            notes.Ended = battle;
    }

    static float Gold(Side side) => side.Commanders.Sum(commander => commander.GoldEarned);
}
