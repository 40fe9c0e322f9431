namespace Quorvale.Battlefield;

// Fills the woods and the river, and fills them again some time after their monsters have fallen.
sealed class Wilds(Battle battle)
{
    readonly GameRules rules = battle.Rules.Game;

    public void Begin()
    {
        foreach (var spot in battle.Map.Objects)
        {
            if (spot.Name == "Camp")
                Fill(rules.CampFirst, rules.CampEvery, company => Camp(spot, company));
            else if (spot.Name == "RiverMonster")
                Fill(rules.CrabFirst, rules.CrabEvery, company => battle.Add(new Crab(battle, spot, company)));
            else if (spot.Name == "RiverDragon")
                Fill(rules.DragonFirst, rules.DragonEvery, company => battle.Add(new Dragon(battle, spot, company)));
        }
    }

    void Fill(float after, float again, Action<Company> come) => battle.After(after, () => come(new(() => Fill(again, again, come))));

    void Camp(MapObject spot, Company company)
    {
        string[][] groups = rules.Camps[spot.Modifier];
        string[] kinds = groups[battle.Dice.Next(groups.Length)];
        for (int i = 0; i < kinds.Length; i++)
        {
            // the first in the middle, the others before it
            var beside = i == 0 ? default : Ellipse.FromGround(new(i % 2 == 1 ? -0.9f : 0.9f, -0.7f));
            battle.Add(new Monster(battle, battle.Rules.Units[kinds[i]], spot.Place + beside, company));
        }
    }
}
