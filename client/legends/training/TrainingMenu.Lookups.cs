public sealed partial class TrainingMenu
{
    /// <summary>A legend that never trained the attribute gets a record of 0, which stays out of its list.</summary>
    public static ChampionStats GetStatValue(Champion champion, string stat) =>
        champion.Stats?.Find(known => known.Name == stat)
        ?? new()
        {
            Name = stat,
            Current = 0,
            Value = 0,
        };

    public static float GetChampionStat(Champion champion, string stat) => (float)(GetStatValue(champion, stat).Current ?? 0);

    // These two allocate nothing: the stations and the town's legends ask in every frame.

    /// <summary>The first running training of the attribute.</summary>
    public static Training? GetTrainingForStat(string stat)
    {
        if (State.training.t.Training is { } trainings)
            foreach (var running in trainings)
                if (running.Stat == stat)
                    return running;
        return null;
    }

    /// <summary>The legend's first running training.</summary>
    public static Training? GetTrainingForChampion(Champion champion)
    {
        if (State.training.t.Training is { } trainings)
            foreach (var running in trainings)
                if (running.Champion == champion.Key)
                    return running;
        return null;
    }

    /// <summary>The attribute's name in the player's language; empty if the tuning tables do not know it.</summary>
    public static string NameOf(string? attribute) => Tuner.data["attributes"][attribute ?? ""].Words("name");
}
