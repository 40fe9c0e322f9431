using Quorvale.Api.Model;

public class TrainingMenu
{
    /// A legend that never trained the attribute gets a stat of 0, which stays out of its list.
    public static ChampionStats GetStatValue(Champion champion, string stat) =>
        champion.Stats!.Find(known => known.Name == stat) ?? new() { Name = stat, Current = 0, Value = 0 };
}
