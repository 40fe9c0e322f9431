/*
 * Sells looks of the one `kind` it was created with and puts them on a legend of the caller's,
 * with both actions looking the item up through `Find`.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Skins or emotes. Both are bought for one legend, and worn by it.
sealed class Looks(World world, LookKind kind)
{
    public StatusResponse Buy(Call call)
    {
        var legend = call.Me.Legend(call["champion"]);
        var look = Find(call["key"]);
        if (!look.IsForSale || !look.Fits(legend))
            throw new Refusal($"{legend.Name} can't buy this");
        if (look.IsOwnedBy(legend))
            throw new Refusal("Your legend has this already");
        // Paying comes first: if it throws, the legend isn't given the look.
        call.Me.PayGems(look.Cost);
        look.GiveTo(legend);
        return Answers.Done;
    }

    public Champion Equip(Call call)
    {
        var legend = call.Me.Legend(call["champion"]);
        string key = call["key"];
        // The default look needs neither a table entry nor ownership, so a legend can always
        // return to it.
        if (key != Look.Default && !Find(key).IsOwnedBy(legend))
            throw new Refusal("Your legend doesn't have this");
        if (kind == LookKind.Skin)
            legend.CurrentSkin = key;
        else
            legend.CurrentEmote = key;
        return legend;
    }

    Look Find(string key) => world.Tables.Looks.Find(look => look.Kind == kind && look.Key == key) ?? throw BadCall.Missing($"{kind}");
}
