using Quorvale;
using Quorvale.Api.Model;

public class TrainingMenu
{
    // A legend that never trained the attribute gets a stat of 0, which stays out of its list.
    public static ChampionStats GetStatValue(Champion champion, string stat) =>
        champion.Stats?.Find(known => known.Name == stat)
        ?? new()
        {
            Name = stat,
            Current = 0,
            Value = 0,
        };

    public static float GetChampionStat(Champion champion, string stat) => (float)(GetStatValue(champion, stat).Current ?? 0);

    public static Training? GetTrainingForStat(string stat) => State.training.t.Training?.Find(running => running.Stat == stat);

    public static Training? GetTrainingForChampion(Champion champion) =>
        State.training.t.Training?.Find(running => running.Champion == champion.Key);
}
