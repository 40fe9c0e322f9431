// The player's legends that took part in the match; they come in one after the other.
sealed class LegendRewardsController : Component
{
    /// <summary>
    /// Five cards of 150 take 750 of the 900 that the scene gives the row, which leaves at most
    /// 37.5 for each of the four gaps.
    /// </summary>
    const int MostCards = 5;
    const float SecondsBetweenCards = 0.5f;

    public required RowList<LegendRewardCard> avatarCardsLayout;

    public static SceneObject Create(Place place)
    {
        var row = Lists.Fixed(Place.Fill(), new Row { Spacing = Space.Wide, Align = new(0.5f) });
        return new("Legend rewards", place)
        {
            new LegendRewardsController { avatarCardsLayout = new(row, LegendRewardCard.Create) },
            row,
        };
    }

    public void SetUp()
    {
        if (State.matchRedeemRewardData?.Rewards is not { } rewards)
            return;
        var legends = State.champions.t;
        // Drops lines without a legend or with one the player doesn't hold, so the lookup by key
        // below can't fail. The limit comes after the filter, so dropped lines use up no card.
        var lines = rewards.Where(line => line.ChampionKey != null && legends.ContainsKey(line.ChampionKey)).Take(MostCards);
        avatarCardsLayout.Show(lines, (card, line) => card.Load(legends[line.ChampionKey!], line));
        // The index starts at 0, so the first card comes in after 0.5 seconds and a fifth after
        // 2.5.
        foreach (var (index, card) in avatarCardsLayout.Shown.Index())
            Run(ShowDelayedCard(card, (index + 1) * SecondsBetweenCards));
    }

    static IEnumerable<Wait> ShowDelayedCard(LegendRewardCard card, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        card.Reveal();
    }
}
