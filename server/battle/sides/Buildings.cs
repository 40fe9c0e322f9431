namespace Quorvale.Battlefield;

static class Buildings
{
    public static void Put(Battle battle)
    {
        foreach (var spot in battle.Map.Objects)
        {
            if (spot.Team < 0)
                continue;
            var side = battle.Sides[spot.Team];
            if (spot.Name == "Nexus")
                side.Put(new Core(battle, battle.Rules.Units["nexus"], side.Index, spot));
            else if (spot.Name == "Tower")
            {
                var tower = new Tower(battle, battle.Rules.Units[side.Plan.IsGoblin ? "goblinTower" : "tower"], side.Index, spot);
                if (!battle.Plan.IsSingleLane || tower.Lane!.Name == "mid")
                    side.Put(tower);
            }
        }
    }
}
