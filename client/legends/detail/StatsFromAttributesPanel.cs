/// <summary>The stats in battle that a legend's attributes add up to.</summary>
sealed class StatsFromAttributesPanel : Component
{
    public required RowList<StatFromAttributesCard> cards;

    public static SceneObject Create(Place place)
    {
        var cards = new RowList<StatFromAttributesCard>(
            Lists.Fixed(Place.Fill(Space.Small, Space.Small, Space.Small, Space.Small), new Column { Align = new(0.5f, 1) }),
            StatFromAttributesCard.Create,
            empty: "Train this legend to make it stronger."
        );
        return new("Stats", place)
        {
            Kit.Piece("panel-inset"),
            new StatsFromAttributesPanel { cards = cards },
            cards.Element,
        };
    }

    /// <summary>
    /// Stats that gain nothing get no card. If none is left, the list shows its hint to train
    /// instead.
    /// </summary>
    public void Init(Champion champion) =>
        cards.Show(DetermineStats(champion).Where(stat => stat.Value > 0), (card, stat) => card.Init(champion, stat.Key, stat.Value));

    /// <summary>The gain of each stat, in the order of the legend's attributes.</summary>
    public static OrderedDictionary<string, float> DetermineStats(Champion champion)
    {
        // Adding to a key that is present keeps its position, so a stat stands where the first
        // attribute that feeds it has put it.
        OrderedDictionary<string, float> totals = [];
        foreach (var attribute in champion.Stats ?? [])
        {
            // An attribute without a current value counts as zero.
            float gain = new AttributeLevel(attribute.Current ?? 0).Gain;
            var coefficients = Tuner.GetAttributeParameter(attribute.Name ?? "", "stats");
            // Several attributes can feed one stat. With gains of 10 and 4 and coefficients of 0.5
            // and 2, its total goes from 0 to 5 and then to 13.
            foreach (string stat in coefficients.Keys)
                totals[stat] = totals.GetValueOrDefault(stat) + coefficients[stat].Number * gain;
        }
        return totals;
    }
}
