using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

// Makes a battle's plan from a match: whose legends fight where, and how strong the computer is.
sealed class BattlePlans(World world, BattleRules rules)
{
    const string AheadLevel = "skipAheadDebugLevel";

    // Computer players train as people do, but a little less, so that training pays.
    const float Diligence = 0.75f;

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
        float? pace = level.User == null ? Diligence * PeoplesTraining(match) : null; // who guards a level of his own stays as he is
        return new()
        {
            Commanders = players.ConvertAll(player => new CommanderPlan(player.Key, player.Profile.Username!, !player.IsSimulated)),
            Legends = [.. lanes.Select(lane => Legend(match.Loadout(side), lane, players, pace)).OfType<LegendPlan>()],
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

    // How much the legends that people have brought to a match have trained on average; null if there are none.
    float? PeoplesTraining(Match match)
    {
        var legends =
            from side in new[] { 0, 1 }
            from user in match.Users(side)
            let player = world.Players.Find(user.Key)!
            where !player.IsSimulated
            from legend in player.Legends
            where Loadout.useOrder.Any(lane => match.Loadout(side).At(lane) == legend.Key)
            select legend;
        return legends.Select(legend => (float?)Trained(legend).Sum(attribute => attribute.Gain)).Average();
    }

    static List<(string Attribute, float Gain)> Trained(Champion legend) =>
        (legend.Stats ?? []).ConvertAll(attribute => (attribute.Name!, attribute.Level().Gain));

    // The same attributes in the same proportions, but as much as `pace` in all. Who has trained nothing learns a little of everything.
    static List<(string Attribute, float Gain)> KeepPace(List<(string Attribute, float Gain)> trained, float pace)
    {
        float own = trained.Sum(attribute => attribute.Gain);
        return trained.ConvertAll(attribute => (attribute.Attribute, own > 0 ? attribute.Gain * pace / own : pace / trained.Count));
    }

    // Null for an empty lane. Simulated players' legends are as well trained as `pace`, if it is given.
    LegendPlan? Legend(Loadout loadout, string position, List<Player> players, float? pace)
    {
        string? key = loadout.At(position);
        int owner = players.FindIndex(player => player.Legends.Exists(legend => legend.Key == key));
        if (owner < 0)
            return null;
        var legend = players[owner].Legend(key!);
        string lane = position is "sup" or "adc" ? "bot" : position;
        var trained = Trained(legend);
        if (pace is { } peoples && players[owner].IsSimulated)
            trained = KeepPace(trained, peoples);
        bool hasEmote = !Emote.IsEquipedByLegend(legend, null);
        return new(legend.Key!, legend.Name!, legend.ChampionClass!, lane, owner, legend.LegendSpell, rules.Trained(trained), hasEmote);
    }
}
