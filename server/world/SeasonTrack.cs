using Quorvale.Api.Model;

namespace Quorvale.Server;

// The current season and the players' progress in it. Seasons follow each other, all with the same rewards.
sealed partial class SeasonTrack(World world)
{
    // Enough for several wrong clocks in a row.
    const int OthersKept = 6;

    readonly SeasonTable table = world.Tables.Season;

    // When the first season began. No player has seen an earlier day.
    public DateTimeOffset Beginning { get; } = world.Tables.Season.Season.StartDate!.ToTime();

    public List<SeasonReward> Levels => table.Season.SeasonRewards!;

    int Number => Math.Max(0, (int)((world.Now - Beginning).TotalDays / table.DaysEach));

    string Key => $"season{Number + 1}";

    public Season Current()
    {
        var start = Beginning.AddDays(Number * table.DaysEach);
        return new()
        {
            Key = Key,
            Title = table.Season.Title,
            StartDate = start.ToText(),
            EndDate = start.AddDays(table.DaysEach).ToText(),
            SeasonRewards = Levels,
        };
    }

    public SeasonProgress Of(Player player)
    {
        if (player.Season.SeasonKey != Key)
            Change(player);
        return player.Season;
    }

    // A season may come back: the machine's clock was wrong for a while.
    void Change(Player player)
    {
        var others = player.OtherSeasons;
        if (player.Season.SeasonKey != null)
        {
            GiveWaiting(player); // it can't be claimed any more
            others.Add(player.Season);
        }
        if (others.Find(progress => progress.SeasonKey == Key) is { } earlier)
        {
            others.Remove(earlier);
            player.Season = earlier;
        }
        else
            Restart(player);
        if (others.Count > OthersKept)
            others.RemoveAt(0);
    }

    public void Restart(Player player)
    {
        player.Season = new()
        {
            SeasonKey = Key,
            Key = World.NewKey("progress"),
            CurrentExperience = 0,
            ClaimedKeys = [],
        };
        Measure(player.Season);
    }

    // Experience is capped at the last level.
    public void Gain(Player player, int experience)
    {
        var season = Of(player);
        season.CurrentExperience = Math.Min(season.CurrentExperience!.Value + experience, table.LevelExperience[^1]);
        Measure(season);
    }

    void Measure(SeasonProgress season)
    {
        int level = table.LevelExperience.FindLastIndex(start => start <= season.CurrentExperience) + 1;
        int next = Math.Min(level, table.LevelExperience.Count - 1);
        season.CurrentLevel = level;
        season.ExperienceForPreviousLevel = table.LevelExperience[next - 1];
        season.ExperienceForNextLevel = table.LevelExperience[next];
        season.LvlClaimedTill = ClaimedTill(season, forMembers: false);
        season.BattlePassLvlClaimedTill = ClaimedTill(season, forMembers: true);
    }

    int ClaimedTill(SeasonProgress season, bool forMembers)
    {
        int open = Levels.FindIndex(level =>
            level.Rewards!.Exists(reward => reward.IsOnlyForMembers == forMembers && !season.ClaimedKeys!.Contains(reward.Key!))
        );
        return open < 0 ? Levels.Count : open;
    }
}
