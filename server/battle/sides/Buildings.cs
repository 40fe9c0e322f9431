namespace Quorvale.Battlefield;

static class Buildings
{
    public static void Put(Battle battle)
    {
        foreach (var spot in battle.Map.Objects.Where(spot => spot.Team >= 0))
        {
            var side = battle.Sides[spot.Team];
            bool isGoblin = side.Plan.IsGoblin;
            switch (spot.Name)
            {
                case "Nexus":
                    side.Put(new Core(battle, battle.Rules.Units["nexus"], side.Index, spot));
                    break;
                case "Tower":
                    var tower = new Tower(battle, battle.Rules.Units[isGoblin ? "goblinTower" : "tower"], side.Index, spot);
                    if (!battle.Plan.IsSingleLane || tower.Lane!.Name == "mid")
                        side.Put(tower);
                    break;
                case "Barracks":
                    battle.Add(new Barracks(battle, battle.Rules.Units[isGoblin ? "goblinCage" : "barracks"], side.Index, spot));
                    break;
            }
        }
    }
}
