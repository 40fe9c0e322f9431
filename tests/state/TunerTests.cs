/*
 * Loads two tables one after the other into the static Tuner and checks the lookups built from
 * them. Names from the first table must still be found after the second has replaced it, and
 * unknown slots, units and parameters must give harmless defaults.
 */
namespace Tests;

public class TunerTests
{
    [Fact]
    public void Names_are_found_by_the_servers_numbers_also_when_newer_tables_lack_them()
    {
        Tuner.Load(
            """
            {
              "projectiles": {"arrow": {"id": 3.7}, "bolt": {"id": 7}},
              "items": {"dagger": {"id": 2.5}, "sword": {"id": 3.5}},
              "units": {"fighter": {"prefab": "KnightBoy", "spells": ["bash", "leap"], "speed": 2}}
            }
            """
        );
        Tuner.Load("""{"projectiles": {"spear": {"id": 3}}, "units": {"fighter": {"spells": ["bash", "leap"], "speed": 2}}}""");
        Assert.Equal(("spear", "bolt"), (Tuner.projectileIdToNameMap[3], Tuner.projectileIdToNameMap[7]));
        // Halves go to the even number: 2.5 becomes 2 and 3.5 becomes 4.
        Assert.Equal(("dagger", "sword"), (Tuner.itemIdToNameMap[2], Tuner.itemIdToNameMap[4]));
        Assert.Equal(("fighter", "fighter"), (Tuner.unitPrefabToUnitMap["KnightBoy"], Tuner.unitPrefabToUnitMap["FighterUltimate"]));

        // Slots -1 and 2 lie outside the two spells and give an empty name instead of failing.
        Assert.Equal(["", "bash", "leap", ""], Enumerable.Range(-1, 4).Select(slot => Tuner.GetUnitSpellNameFromId("fighter", slot)));
        Assert.Equal((2, 0, 0), (Speed("fighter"), Tuner.GetUnitParameter("fighter", "mana").Number, Speed("nobody")));
        // Exists tells whether the unit is known: "mana" is missing for the fighter too, yet only
        // "nobody" gives false.
        Assert.Equal((true, false), (Tuner.GetUnitParameter("fighter", "mana").Exists, Tuner.GetUnitParameter("nobody", "mana").Exists));
        static float Speed(string unit) => Tuner.GetUnitParameter(unit, "speed").Number;
    }
}
