using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed class Legends(World world)
{
    public ChampionsResponse Mine(Call call) => new() { Champions = call.Me.Legends };

    // Finds any player's legend, since matches and parties show those of others. A finished match also shows those who have retired.
    public Champion Get(Call call)
    {
        var retired = world.Players.History.SelectMany(played => played.Legends).Reverse();
        return DressedForMatch(call.Me)
                .Concat(world.Players.All.SelectMany(player => player.Legends))
                .Concat(retired)
                .FirstOrDefault(legend => legend.Key == call["champion"])
            ?? throw BadCall.Missing("legend");
    }

    // Simulated players can be in several matches: the caller's own comes first. Spectators have none.
    IEnumerable<Champion> DressedForMatch(Player me) =>
        world.Matches.Running.OrderByDescending(match => match.Has(me.Key)).SelectMany(match => match.LegendsFrozen!);

    public Champion SetSpell(Call call)
    {
        var legend = call.Me.Legend(call["champion"]);
        string spell = call["legendSpell"];
        if (!world.Tables.Tuning.LegendSpells.ContainsKey(spell))
            throw BadCall.Missing("spell");
        if (!world.Tables.Tuning.IsUnlocked(legend, spell))
            throw new Refusal("Your legend has yet to learn this spell");
        legend.LegendSpell = spell;
        return legend;
    }
}
