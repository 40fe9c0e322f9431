/*
 * Settles a finished match for one player: rating, coins, experience, level rewards, legends and
 * level-ups. Pay notes the old values, lets PayAll change the player, then notes the new ones in
 * the same report. Most rewards go through Add, which credits the player and appends a line in one
 * step, so that the lines agree with what was received. The outcome is worked out from the battle
 * result and the list of resigned users, and it selects which of the rules' amounts apply.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Pays one player for one match, and reports each value before and after, with a line for each reward.
sealed class Payout(World world, Player player, Match match, BattleResult result)
{
    readonly MatchRules rules = world.Tables.Accounts.Match;
    readonly Profile profile = player.Profile;
    readonly int side = match.SideOf(player.Key);
    /// <summary>
    /// The report holds this same list, so lines added after the report is created still appear in
    /// it.
    /// </summary>
    readonly List<MatchReward> lines = [];

    /// <summary>
    /// False for both sides if there is no winner; Pay therefore checks for that case before it
    /// pays anything.
    /// </summary>
    bool HasWon => result.Winner == side;

    bool HasResigned => match.ResignedUsers!.Contains(player.Key);

    // The tables keep these in order: the poorest win pays more than any loss, and any loss more than resigning.
    T ByOutcome<T>(T win, T loss, T resignation) =>
        HasWon ? win
        : HasResigned ? resignation
        : loss;

    bool IsRanked => match.IsRanked == true;

    // Resigning at once earns nothing, or it would be the quickest way to get rich.
    bool IsEarned => !HasResigned || world.Now - match.DateStarted!.ToTime() >= TimeSpan.FromMinutes(rules.ShortestMinutes);

    public MatchRedeemRewardData Pay()
    {
        var season = world.Season.Of(player);
        var report = new MatchRedeemRewardData
        {
            PreviousExperience = profile.Experience,
            PreviousLvl = profile.Level,
            PreviousElo = IsRanked ? profile.TrueElo : null,
            PreviousCoins = profile.Coins,
            PreviousGems = profile.Gems,
            PreviousSeasonExperience = season.CurrentExperience,
            PreviousSeasonLvl = season.CurrentLevel,
            DidWin = result.Winner == null ? null : HasWon,
            Rewards = lines,
        };
        // A battle without a winner pays nothing and leaves the rating alone, so the values before
        // and after are equal.
        if (result.Winner != null)
            PayAll();
        // Asked for again, because paying may have moved the season on.
        season = world.Season.Of(player);
        report.CurrentExperience = profile.Experience;
        report.CurrentLvl = profile.Level;
        report.CurrentElo = IsRanked ? profile.TrueElo : null;
        report.CurrentCoins = profile.Coins;
        report.CurrentGems = profile.Gems;
        report.CurrentSeasonExperience = season.CurrentExperience;
        report.CurrentSeasonLvl = season.CurrentLevel;
        report.SeasonExperienceForNextLevel = season.ExperienceForNextLevel;
        return report;
    }

    void PayAll()
    {
        // Stands outside the check for early resignation: resigning at once earns nothing but
        // still costs rating.
        if (IsRanked)
            Rate();
        // Must come before PayForLevel, which records the level as won; otherwise no win would
        // count as the first.
        if (IsEarned)
            PayForPlaying();
        else // a line of no coins, so that the result screens say why nothing is paid
            lines.Add(new() { ReasonTitle = rules.ReasonTitles.EarlyResignation, Coins = 0 });
        if (HasWon)
        {
            profile.Wins++;
            if (match.IsMultiplayer != true)
                PayForLevel(match.Level!, match.Difficulty!);
        }
        // A side's loadout can hold legends of several players. Lanes with somebody else's legend
        // find nothing here and are skipped.
        foreach (string lane in Lanes.Played(match.Level!.NumLegends!.Value))
        {
            if (player.Legends.Find(legend => legend.Key == match.Loadout(side).At(lane)) is { } legend)
                PayLegend(legend);
        }
        // One match can bring enough experience for several levels, so this repeats until the rest
        // is too little.
        while (profile.Experience >= profile.ExperienceForLevelUp)
            LevelUp();
    }

    void Rate()
    {
        double ours = match.Users(side).Average(user => user.TrueElo!.Value);
        double theirs = match.Users(1 - side).Average(user => user.TrueElo!.Value);
        // The expected score, between 0 and 1. With 1500 against 1700 it is 1 / (1 + 10^0.5),
        // about 0.24; if K were 32, a win would give 24 points and a loss would take 8.
        double expected = 1 / (1 + Math.Pow(10, (theirs - ours) / 400));
        int change = (int)Math.Round(rules.Rating.K * ((HasWon ? 1 : 0) - expected));
        profile.TrueElo += change;
        profile.Elo = profile.TrueElo;
    }

    void PayForPlaying()
    {
        var titles = rules.ReasonTitles;
        var pay = ByOutcome(rules.Win, rules.Loss, rules.Resignation);
        double share = 1;
        if (match.IsMultiplayer != true)
        {
            string id = match.Level!.VersionedLevelId!;
            bool isFirstWin = HasWon && !player.Levels.Exists(progress => progress.LevelId == id);
            // A first win of a listed level has its own pay, in full. Otherwise a level with a
            // coin reward of 0 pays only the practice share.
            if (isFirstWin && world.Tables.Accounts.Levels.TryGetValue(id, out var special))
                pay = special;
            else if (match.Level.CoinReward == 0)
                share = rules.PracticeShare;
        }
        Add(ByOutcome(titles.Win, titles.Loss, titles.Resignation), pay, share);
        // Whoever resigned gets the basic pay only, even if their side went on to win, and the
        // day's first win stays open.
        if (HasResigned)
            return;
        // Calendar days count, not 24 hours: wins at 23:50 and 00:10 both earn the bonus. LastWin
        // may be set only after this comparison.
        if (HasWon && player.LastWin.Date < world.Now.Date)
            Add(titles.FirstWinOfDay, rules.FirstWinOfDay);
        if (HasWon)
            player.LastWin = world.Now;
        // The total is capped: at 10 coins a tower and a limit of 25, three towers pay 25.
        if (result.Towers[side] > 0)
            Add(titles.PerTower, new(Coins: Math.Min(result.Towers[side] * rules.PerTower.Coins, rules.PerTower.Most)));
        if (result.Dragon == side)
            Add(titles.Dragon, rules.Dragon);
    }

    // The level's reward is paid once for each difficulty.
    void PayForLevel(Level level, string difficulty)
    {
        var progress = player.Levels.Find(progress => progress.LevelId == level.VersionedLevelId);
        if (progress == null)
            player.Levels.Add(
                progress = new()
                {
                    LevelId = level.VersionedLevelId,
                    IsCompleted = true,
                    DifficultiesCompleted = [],
                }
            );
        if (progress.DifficultiesCompleted!.Contains(difficulty))
            return;
        // Recorded even if the level has no coin reward, in which case no gems are paid either.
        progress.DifficultiesCompleted.Add(difficulty);
        if (level.CoinReward > 0)
            Add(rules.ReasonTitles.Level, new(Coins: level.GetCoinReward(difficulty), Gems: level.GetGemReward(difficulty)));
    }

    void PayLegend(Champion legend)
    {
        legend.Statistics ??= LegendTotals.Empty(legend.Key);
        // Statistics count even when the match earns the legend nothing.
        legend.Statistics.Add(result.Legends.Find(statistics => statistics.LegendKey == legend.Key), HasWon);
        var pay = ByOutcome(rules.Legend.Win, rules.Legend.Loss, rules.Legend.Resignation);
        // a legend that gains nothing still gets a line, since the result screen lists the legends from these
        var (experience, points) = IsEarned ? (pay.ChampionExperience, pay.ChampionTrainingPoints) : (0, 0);
        legend.Experience += experience;
        legend.TrainingPoints += points;
        lines.Add(
            new()
            {
                ReasonTitle = rules.ReasonTitles.Legend,
                ChampionKey = legend.Key,
                ChampionExperience = experience,
                ChampionTrainingPoints = points,
            }
        );
    }

    void LevelUp()
    {
        var reward = world.Tables.Accounts.LevelUp;
        AccountLevels.Rise(player);
        // Uses the level just reached: if boxes came every 5 levels, level 10 would bring some and
        // level 11 none.
        int boxes = profile.Level % reward.LootBoxesEvery == 0 ? reward.LootBoxes : 0;
        Add(rules.ReasonTitles.LevelUp, new(Coins: reward.Coins, Gems: reward.Gems, LootBoxes: boxes));
        if (profile.Level % reward.LegendTokensEvery != 0)
            return;
        profile.LegendTokens += reward.LegendTokens;
        // Add has just appended the level-up line, so the last one is the right place for the
        // tokens.
        lines[^1].LegendTokens = reward.LegendTokens;
    }

    void Add(string title, MatchPay pay, double share = 1)
    {
        // Fractions are cut off: half of 15 is 7. Only coins and the two kinds of experience are
        // scaled; gems and loot boxes are paid in full.
        int Share(int amount) => (int)(amount * share);
        // An amount of zero becomes null in the line, though the line itself is still added.
        int? OrNone(int amount) => amount == 0 ? null : amount;

        var line = new MatchReward
        {
            ReasonTitle = title,
            Coins = OrNone(Share(pay.Coins)),
            Gems = OrNone(pay.Gems),
            Exp = OrNone(Share(pay.Exp)),
            LootBoxes = OrNone(pay.LootBoxes),
        };
        player.Receive(
            new()
            {
                Coins = line.Coins,
                Gems = line.Gems,
                Lootboxes = line.LootBoxes,
            }
        );
        profile.Experience += line.Exp ?? 0;
        // Season experience has no place in the line; the report shows it only through the totals
        // before and after.
        world.Season.Gain(player, Share(pay.SeasonExperience));
        lines.Add(line);
    }
}
