using Quorvale;

// The player's legends that took part in the match; they come in one after the other.
sealed class LegendRewardsController : Component
{
    const float SecondsBetweenCards = 0.5f;

    public required LegendRewardCard[] cards;

    public static SceneObject Create(Place place)
    {
        var cards = Several.Of(5, LegendRewardCard.Create);
        var panel = new SceneObject("Legend rewards", place)
        {
            new LegendRewardsController { cards = [.. cards.Select(card => card.Find<LegendRewardCard>()!)] },
            new Row { Spacing = 22, Align = new(0.5f) },
        };
        foreach (var card in cards)
            panel.Add(card);
        return panel;
    }

    public void SetUp()
    {
        int used = 0;
        foreach (var card in cards)
            card.Owner.Active = false;
        foreach (var reward in State.matchRedeemRewardData?.Rewards ?? [])
            if (used < cards.Length && reward.ChampionKey is { } key && State.champions.t.TryGetValue(key, out var legend))
            {
                cards[used].Load(legend, reward);
                Run(ShowDelayedCard(cards[used], ++used * SecondsBetweenCards));
            }
    }

    static IEnumerable<Wait> ShowDelayedCard(LegendRewardCard card, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        card.Reveal();
    }
}
