/*
 * Turns a death into one command: News has Describe write the killer and then the fallen into the
 * same fields, and adds the helpers' keys. It does not consult IsNews, so callers have to ask that
 * first if they want only notable deaths.
 */
using Engine;

namespace Quorvale.Battlefield;

// Builds the command "kill", which announces who killed whom.
static class Kills
{
    // Everybody has heard of the dragon's defeat already, when its fate is decided.
    public static bool IsNews(Unit fallen) => fallen is Legend or Tower or Monster { IsBoss: true } and not Dragon;

    public static Fields News(Unit fallen, Unit by, IReadOnlyList<Legend> helpers)
    {
        var fields = new Fields(28).Put("vID", fallen.Id);
        Describe(fields, "k", by);
        Describe(fields, "v", fallen);
        return fields.Put("a", helpers.Aggregate(new FieldList(), (list, helper) => list.Add(helper.Key)));
    }

    /// <summary>
    /// The prefix keeps the two units apart in one flat command: "k" gives "kSide" and "kk" for the
    /// killer, "v" gives "vSide" and "vk" for the fallen. Units other than legends stop before the
    /// tallies.
    /// </summary>
    static void Describe(Fields fields, string prefix, Unit unit)
    {
        fields.Put(prefix + "Name", unit.Name).Put(prefix + "Unit", Kind(unit)).Put(prefix + "Side", unit.Side);
        if (unit is Monster)
            fields.Put("n", unit.Rules.Prefab);
        if (unit is not Legend legend)
            return;
        fields
            .Put(prefix + "Class", unit.Rules.Key)
            .Put(prefix + "Key", legend.Key)
            .Put(prefix + "TeamMultikill", legend.Army.Multikill)
            .Put(prefix + "KillSpree", legend.Tally.Spree)
            .Put(prefix + "k", legend.Tally.Kills)
            .Put(prefix + "d", legend.Tally.Deaths)
            .Put(prefix + "a", legend.Tally.Assists);
    }

    /// <summary>
    /// Narrower types must stand before wider ones: a core is a tower too.
    /// </summary>
    static string Kind(Unit unit) =>
        unit switch
        {
            Legend => "champion",
            Core => "nexus",
            Tower => "tower",
            Dragon => "dragon",
            Crab => "riverCrab",
            Monster => "neutralMonster",
            _ => unit.Rules.Key.EndsWith("Upgraded") ? "creepUpgraded" : "creep",
        };
}
