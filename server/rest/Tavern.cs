/*
 * Keeps a timed list of legends on offer for each player and moves legends from there into the
 * player's own. Today renews the list when it is asked for after its end, and Refresh does so
 * early for gems. The three ways to hire differ only in the payment that they hand to Hire, while
 * Buy recruits a new legend of a given class; both end in Join, which keeps the limit on legends.
 * Sell also clears what still refers to the legend.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Hiring legends from the current offers, buying a new one of any class, and retiring them.
sealed class Tavern(World world)
{
    readonly OfferRules rules = world.Tables.Accounts.Offers;
    readonly Tuning tuning = world.Tables.Tuning;

    // The first offers begin with the legends that the player has seen during the onboarding.
    public Offers Today(Call call)
    {
        // A default OffersEnd means that no offers were ever drawn. This has to be tested first,
        // because the default also lies before world.Now, and the next branch would drop the
        // welcome offers.
        if (call.Me.OffersEnd == default)
            Renew(call.Me, call.Me.WelcomeOffers);
        else if (call.Me.OffersEnd <= world.Now)
            Renew(call.Me);
        return new() { TimeTillRefresh = SecondsLeft(call.Me), Champions = call.Me.Offers };
    }

    // The offers shown during the onboarding.
    public Offers Welcome(Call call) => new() { TimeTillRefresh = Offers.SecondsToRefresh, Champions = call.Me.WelcomeOffers };

    public StatusResponse Refresh(Call call)
    {
        // The price follows from the time left, so it is taken before Renew sets a new end.
        call.Me.PayGems(Offers.GetGemCostForSkippingTime(SecondsLeft(call.Me)));
        Renew(call.Me);
        return Answers.Done;
    }

    public StatusResponse HireWithCoins(Call call) => Hire(call, legend => call.Me.PayCoins(legend.CoinCost!.Value));

    public StatusResponse HireWithGems(Call call) => Hire(call, legend => call.Me.PayGems(legend.GemCost!.Value));

    public StatusResponse HireWithToken(Call call) => Hire(call, _ => call.Me.PayLegendToken());

    public StatusResponse Buy(Call call)
    {
        string kind = call["championClass"];
        if (!tuning.Units.TryGetValue(kind, out var unit) || !unit.IsForSale)
            throw BadCall.Missing("legend for sale");
        call.Me.PayCoins(unit.CoinCost!.Value);
        Join(call.Me, Recruit.Make(world, kind, trained: 0, [.. call.Me.Legends, .. call.Me.Offers]));
        return Answers.Done;
    }

    public StatusResponse Sell(Call call)
    {
        var me = call.Me;
        var legend = me.Legend(call["champion"]);
        if (world.Queue.Holds(me))
            throw new Refusal("Can't sell champion while looking for a game.");
        // One legend for each lane has to remain, so a player with exactly that many can't sell.
        if (me.Legends.Count <= Lanes.All.Length)
            throw new Refusal("You need five legends for a match");
        me.Trainings.FindAll(training => training.Champion == legend.Key).ForEach(me.CancelTraining);
        me.Legends.Remove(legend);
        // The loadout shared in a party is cleaned too; OfType drops the null that stands for no
        // shared one. Lanes that held the legend become "", the others keep their key.
        foreach (var loadout in me.Loadouts.Append(world.Parties.SharedBy(me)).OfType<Loadout>())
            loadout.Fill(lane => loadout.At(lane) == legend.Key ? "" : loadout.At(lane));
        me.Profile.Coins += Champion.GetRetirementPay(legend) ?? 0;
        return Answers.Done;
    }

    StatusResponse Hire(Call call, Action<Champion> pay)
    {
        List<Champion>[] offers = [call.Me.Offers, call.Me.WelcomeOffers]; // a legend may stand in both
        var legend = offers.SelectMany(legends => legends).FirstOrDefault(IsMeant) ?? throw BadCall.Missing("offer");
        pay(legend);
        foreach (var legends in offers)
            legends.RemoveAll(IsMeant);
        Join(call.Me, legend);
        return Answers.Done;

        bool IsMeant(Champion offered) => offered.Key == call["champion"];
    }

    void Join(Player player, Champion legend)
    {
        int most = Profile.GetMostLegends(player.Profile);
        if (player.Legends.Count >= most)
            throw new Refusal(KnownRefusals.TooManyLegends(most));
        legend.OwnerKey = player.Key;
        player.Legends.Add(legend);
    }

    /// <summary>
    /// Rounds up, so 0.2 seconds left count as 1, and gives 0 once the end has passed.
    /// </summary>
    int SecondsLeft(Player player) => Math.Max(0, (int)Math.Ceiling((player.OffersEnd - world.Now).TotalSeconds));

    // `first` are offered in any case.
    void Renew(Player player, params IReadOnlyList<Champion> first)
    {
        player.Offers = [.. first];
        string[] kinds = [.. tuning.Units.Where(unit => unit.Value.IsForSale).Select(unit => unit.Key)];
        // Leaves out the classes of the `first` legends, so that the draw doesn't offer them
        // again.
        kinds = [.. kinds.Except(first.Select(legend => legend.ChampionClass!))];
        world.Dice.Shuffle(kinds);
        // With a Count of 6 and 2 `first` legends, 4 are drawn, or fewer if the classes run out.
        foreach (string kind in kinds.Take(rules.Count - first.Count))
            player.Offers.Add(Recruit.Make(world, kind, world.Dice.Next(rules.MostTrained + 1), [.. player.Legends, .. player.Offers]));
        player.OffersEnd = world.Now.AddSeconds(Offers.SecondsToRefresh);
    }
}
