namespace Quorvale.Battlefield;

// Spawns the camps, the crab and the dragon, and respawns each some time after it has died.
sealed class MonsterSpawner(Battle battle)
{
    readonly GameRules rules = battle.Rules.Game;
    bool hasDragonCome;

    // While this is set, no monsters spawn.
    public bool IsHalted { get; set; }

    public void Begin()
    {
        foreach (var spot in battle.Map.Objects)
        {
            if (spot.Name == "Camp")
                Fill(rules.CampFirst, rules.CampEvery, group => Camp(spot, group));
            else if (spot.Name == "RiverMonster")
                Fill(rules.CrabFirst, rules.CrabEvery, group => Come(new Crab(battle, spot, group)));
        }
        battle.After(rules.DragonFirst, BringDragon);
    }

    // Brings the first dragon, unless it has come already.
    public void BringDragon()
    {
        if (hasDragonCome)
            return;
        hasDragonCome = true;
        var pit = battle.Map.Find("RiverDragon");
        Fill(0, rules.DragonEvery, group => battle.Add(new Dragon(battle, pit, group)));
    }

    void Fill(float after, float again, Action<MonsterGroup> come) =>
        battle.After(
            after,
            () =>
            {
                if (IsHalted)
                    Fill(again, again, come);
                else
                    come(new(() => Fill(again, again, come)));
            }
        );

    void Come(Crab crab)
    {
        battle.Add(crab);
        battle.Listener?.OnMonstersCame(crab.Place);
    }

    void Camp(MapObject spot, MonsterGroup group)
    {
        battle.Listener?.OnMonstersCame(spot.Place);
        string[][] groups = rules.Camps[spot.Modifier];
        string[] kinds = groups[battle.Dice.Next(groups.Length)];
        for (int i = 0; i < kinds.Length; i++)
        {
            // the first in the middle, the others in front of it
            var beside = i == 0 ? default : Ellipse.FromGround(new(i % 2 == 1 ? -0.9f : 0.9f, -0.7f));
            battle.Add(new Monster(battle, battle.Rules.Units[kinds[i]], spot.Place + beside, group));
        }
    }
}
