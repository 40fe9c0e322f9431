/*
 * Turns kill and score commands into kill feed entries, map notifications and kill, death and
 * assist counts per legend. ProcessKill builds one feed unit for the killer and one for the victim
 * through SetUnitInfo, which picks a portrait by unit kind and passes champions on to
 * WithKillStats. Scores live in unitStats, reached through StatsOf, so ProcessKill, WithKillStats
 * and ProcessKDA all write to the same trackers. Killer and victim scores are set from totals in
 * the command, while assists are added one by one.
 */
using UnitType = Game.KillFeedUnit.UnitType;

// Handlers for kills and kill statistics.
public sealed partial class Game
{
    void ProcessKill(Fields data)
    {
        // For champions, SetUnitInfo also stores the new score totals, so both calls must come
        // before the early return for a Nexus.
        var killer = SetUnitInfo("k", data);
        var victim = SetUnitInfo("v", data);
        if (data.Has("a"))
        {
            var assists = data.List("a");
            killer.assists = [.. Enumerable.Range(0, assists.Count).Select(i => assists.Text(i)!)];
            // The command names who assisted but gives no totals for them, so each entry adds one
            // assist.
            foreach (string legend in killer.assists)
                StatsOf(legend).AddToKDA(0, 0, 1);
        }
        if (victim.unitType == UnitType.Nexus) // the game over screen covers this
            return;
        if (IsCatchingUp)
            killFeed?.Forget(); // only the latest is still news
        killFeed?.NewKill(killer, victim);
        // The lookup succeeds only for a victim still registered as a tower; once
        // ProcessDestroyMove has forgotten it, no notification appears.
        if (towers.TryGetValue(data.Int("vID"), out var tower) && tower.Exists())
            miniMap?.NewMapNotification(new(tower.Owner.X, tower.Owner.Y));
    }

    void ProcessKDA(Fields data)
    {
        foreach (var legend in data.List("champions").Objects)
            StatsOf(legend.Text("key")!).SetKDA(legend.Int("k"), legend.Int("d"), legend.Int("a"));
    }

    /// <summary>
    /// The first request for a key stores a new tracker and returns it, so callers need no null
    /// check and later calls reach the same object.
    /// </summary>
    InGameStatTracker StatsOf(string legendKey) => unitStats.TryGetValue(legendKey, out var known) ? known : unitStats[legendKey] = new();

    // Reads the killer's fields, which begin with "k", or the victim's with "v".
    KillFeedUnit SetUnitInfo(string uKey, Fields data)
    {
        string? kind = data.Text(uKey + "Unit");
        int team = data.Int(uKey + "Side");
        // Spectators have side -1, so for them the second test decides.
        bool isOurs = team == side || IsSpectatingTeam(team);
        return kind switch
        {
            "champion" => WithKillStats(Unit(UnitType.Champion, data.Text(uKey + "Class"), isOurs), uKey, data),
            "tower" => Unit(UnitType.Tower, "tower", isOurs),
            "nexus" => Unit(UnitType.Nexus, "baseprofile", isOurs),
            "creep" => Unit(UnitType.Creep, isOurs ? "creep" : "enemyCreep", isOurs),
            "creepUpgraded" => Unit(UnitType.Creep, isOurs ? "creepUpgraded" : "enemyCreepUpgraded", isOurs),
            "neutralMonster" => Unit(UnitType.NeutralMonster, data.Text("n")),
            "dragon" => Unit(UnitType.Dragon, "riverDragon"),
            "riverCrab" => Unit(UnitType.RiverCrab, "riverMonster"),
            _ => Unknown(),
        };

        // The portrait depends on isOurs even for neutral kinds, which leave isUsersTeam at false.
        KillFeedUnit Unit(UnitType type, string? face, bool isUsersTeam = false) =>
            new()
            {
                unitName = data.Text(uKey + "Name"),
                unitType = type,
                portrait = AssetCache.GetProfile(face, isOurs),
                isUsersTeam = isUsersTeam,
            };

        KillFeedUnit Unknown()
        {
            Log.WarnOnce($"Broke trying to find kill data for: {kind}");
            return Unit(UnitType.NeutralMonster, "enemyCreep") with { unitName = "A Unit" };
        }
    }

    KillFeedUnit WithKillStats(KillFeedUnit legend, string uKey, Fields data)
    {
        legend.teamMultikill = data.Int(uKey + "TeamMultikill");
        legend.killSpree = data.Int(uKey + "KillSpree");
        legend.userControl = "";
        // Without a key, the multikill and spree remain, but the score, profile portrait and
        // controller are skipped.
        if (data.Text(uKey + "Key") is not { } key)
            return legend;
        if (legendProfiles.TryGetValue(key, out var profile))
            legend.portrait = AssetCache.GetProfile(profile);
        // The prefix and the letter are joined: the killer's totals are read from "kk", "kd" and
        // "ka", the victim's from "vk", "vd" and "va".
        StatsOf(key).SetKDA(data.Int(uKey + "k"), data.Int(uKey + "d"), data.Int(uKey + "a"));
        if (unitsFromKey.TryGetValue(key, out var unit) && unit.Exists() && unit.IsBeingControlled())
            legend.userControl = unit.ControllingUsername;
        return legend;
    }
}
