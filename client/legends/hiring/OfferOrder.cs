// The order in which offers are shown: the cheapest first.
static class OfferOrder
{
    // The legend whom newcomers are told to hire.
    const string Archer = "elvenArcher";

    public static void Sort(List<Champion> offers, bool isArcherFirst)
    {
        offers.Sort((first, second) => Rank(first).CompareTo(Rank(second)));

        (bool, int) Rank(Champion legend) => (isArcherFirst && legend.ChampionClass != Archer, legend.CoinCost ?? 0);
    }
}
