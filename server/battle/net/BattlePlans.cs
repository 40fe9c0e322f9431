using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

// Makes a battle's plan from a match: whose legends fight where, and how strong the computer is.
sealed class BattlePlans(World world, BattleRules rules)
{
    const string AheadLevel = "skipAheadDebugLevel";

    public BattlePlan Of(Match match, bool allowsCheats = false)
    {
        var level = match.Level!;
        return new()
        {
            Sides = [Side(match, 0), Side(match, 1)],
            IsSingleLane = level.IsSingleLane == true,
            AllowsCheats = allowsCheats || level.IsSandbox == true || level.VersionedLevelId == AheadLevel,
            StartLevel = level.VersionedLevelId == AheadLevel ? 6 : 1,
            DeathTimeFactor = Factor(level.DeathTimerScalingFactor),
            DragonFactor = Factor(level.DragonScalingFactor),
            CrabFactor = Factor(level.CrabScalingFactor),
        };
    }

    static float Factor(double? value) => (float)(value ?? 1);

    static float DifficultyOf(Match match) =>
        Factor(match.Level!.IsRandomlyGeneratedOpponent == true ? match.Level.RandomOpponentScalingFactor : 1)
        * Factor(
            match.Difficulty switch
            {
                "normal" => match.Level.NormalScalingFactor,
                "hard" => match.Level.HardScalingFactor,
                "insane" => match.Level.InsaneScalingFactor,
                _ => 1,
            }
        );

    // A "hard" or "insane" in the level's id counts like the chosen difficulty.
    static Skill SkillOf(Match match)
    {
        string words = match.Level!.VersionedLevelId + " " + match.Difficulty;
        return words.Contains("insane", StringComparison.OrdinalIgnoreCase) ? Skill.Hard
            : match.IsMultiplayer == true || words.Contains("hard", StringComparison.OrdinalIgnoreCase) ? Skill.Good
            : Skill.Easy;
    }

    SidePlan Side(Match match, int side)
    {
        var players = match.Users(side).ConvertAll(user => world.Players.Find(user.Key)!);
        bool hasHuman = players.Exists(player => !player.IsSimulated),
            isFoe = side == 1 && match.IsMultiplayer != true;
        var level = match.Level!;
        var lanes = Lanes.Played(level.NumLegends!.Value);
        float difficulty = isFoe ? DifficultyOf(match) : 1;
        float trainingShare = isFoe && level.IsRandomlyGeneratedOpponent == true ? TrainingShareFor(match) : 1;
        return new()
        {
            Commanders = players.ConvertAll(player => new CommanderPlan(player.Key, player.Profile.Username!, !player.IsSimulated)),
            Legends = [.. lanes.Select(lane => Legend(match.Loadout(side), lane, players, trainingShare)).OfType<LegendPlan>()],
            CommanderSpells = match.Loadout(side).Slots ?? [],
            Skill = hasHuman ? Skill.Own : SkillOf(match),
            IsGoblin = isFoe && level.VersionedLevelId!.StartsWith("goblin"),
            TowerFactor = isFoe ? Factor(level.TowerScalingFactor) : 1,
            CreepFactor = isFoe ? Factor(level.MinionScalingFactor) : 1,
            UpgradedCreepFactor = isFoe ? Factor(level.SuperMinionScalingFactor) : 1,
            LegendHealthFactor = isFoe ? Factor(level.LegendHealthScalingFactor) * difficulty : 1,
            LegendDamageFactor = isFoe ? Factor(level.LegendDamageScalingFactor) * difficulty : 1,
        };
    }

    // The share of their training that the foes keep in a practice match, so that they are never better trained than the player's legends.
    float TrainingShareFor(Match match)
    {
        double own = TrainedPoints(match, 0),
            foes = TrainedPoints(match, 1);
        return foes > own ? (float)(own / foes) : 1;
    }

    double TrainedPoints(Match match, int side) =>
        (
            from user in match.Users(side)
            from legend in world.Players.Find(user.Key)!.Legends
            where Loadout.useOrder.Any(lane => match.Loadout(side).At(lane) == legend.Key)
            from attribute in legend.Stats ?? []
            select attribute.Level().Gain
        ).Sum();

    // Null for an empty lane.
    LegendPlan? Legend(Loadout loadout, string position, List<Player> players, float trainingShare)
    {
        string? key = loadout.At(position);
        int owner = players.FindIndex(player => player.Legends.Exists(legend => legend.Key == key));
        if (owner < 0)
            return null;
        var legend = players[owner].Legend(key!);
        string lane = position is "sup" or "adc" ? "bot" : position;
        var training = Training(legend, trainingShare);
        bool hasEmote = !Emote.IsEquipedByLegend(legend, null);
        return new(legend.Key!, legend.Name!, legend.ChampionClass!, lane, owner, legend.LegendSpell, training, hasEmote);
    }

    // What the legend's attributes add to its stats.
    Stats Training(Champion legend, float trainingShare)
    {
        var stats = new Stats();
        foreach (var attribute in legend.Stats ?? [])
            stats.Add(rules.Attributes[attribute.Name!].Stats, attribute.Level().Gain * trainingShare);
        foreach (var (stat, trained) in rules.TrainableStats)
            if (trained.IsTrainedByPercentage)
                stats[stat] /= 100;
        return stats;
    }
}
