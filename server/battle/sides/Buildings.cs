namespace Quorvale.Battlefield;

static class Buildings
{
    // Single-lane battles are shorter, so their buildings start to crumble after this share of the time.
    const float ShareForOneLane = 0.35f;

    // Each blow harms a building this many times as much: more and more late in a battle, so that every battle ends.
    public static float Decay(Battle battle) =>
        MathF.Pow(battle.Rules.Game.CrumblePerMinute, MathF.Max(0, battle.Time - CrumbleFrom(battle)) / 60);

    public static void AnnounceDecay(Battle battle) => battle.After(CrumbleFrom(battle), () => battle.Listener?.OnCrumbling());

    static float CrumbleFrom(Battle battle) => battle.Rules.Game.CrumbleFrom * (battle.Plan.IsSingleLane ? ShareForOneLane : 1);

    // Builds what is missing and repairs the rest.
    public static void Put(Battle battle)
    {
        var standing = battle.Units.OfType<Building>().Where(building => building.IsAlive).ToDictionary(building => building.Spot);
        foreach (var spot in battle.Map.Objects.Where(spot => spot.Team >= 0))
            if (standing.TryGetValue(spot, out var building))
                building.Repair();
            else
                Put(battle, spot);
    }

    static void Put(Battle battle, MapObject spot)
    {
        var side = battle.Sides[spot.Team];
        bool isGoblin = side.Plan.IsGoblin;
        switch (spot.Name)
        {
            case "Nexus":
                side.Put(new Core(battle, battle.Rules.Units[FixedUnits.Core], side.Index, spot));
                break;
            case "Tower":
                var tower = new Tower(battle, battle.Rules.Units[isGoblin ? FixedUnits.GoblinTower : FixedUnits.Tower], side.Index, spot);
                if (!battle.Plan.IsSingleLane || tower.Lane!.Name == "mid")
                    side.Put(tower);
                break;
            case "Barracks":
                battle.Add(
                    new Barracks(battle, battle.Rules.Units[isGoblin ? FixedUnits.GoblinCage : FixedUnits.Barracks], side.Index, spot)
                );
                break;
        }
    }
}
