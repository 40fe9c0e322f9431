/// <summary>How a legend has fared in its matches.</summary>
sealed class LegendGameStatistics : Component
{
    /// <summary><c>statName</c> is the server's name of the statistic, <c>title</c> a term.</summary>
    public sealed record StatToDisplay(string statName, string title, string icon, string format = "####0", bool isAverage = true);

    /// <summary>
    /// Set once by Create, in the order in which the cards appear.
    /// </summary>
    public required StatToDisplay[] statsToDisplay;
    public required RowList<LegendGameStatisticsCard> cards;

    public static SceneObject Create(Place place, params StatToDisplay[] statsToDisplay)
    {
        var cards = new RowList<LegendGameStatisticsCard>(
            Lists.Fixed(Place.Fill(), new Row { Align = new(0.5f) }),
            LegendGameStatisticsCard.Create
        );
        return new("Statistics", place)
        {
            Kit.Piece("panel-inset"),
            new LegendGameStatistics { statsToDisplay = statsToDisplay, cards = cards },
            cards.Element,
        };
    }

    /// <summary>
    /// Gives null when the legend has no statistics or none of that name, which Init then shows as
    /// 0.
    /// </summary>
    public static AverageStatistic? GetStat(Champion champion, string name) => champion.Statistics?.Stats?.Find(stat => stat.Name == name);

    public void Init(Champion champion) =>
        cards.Show(
            statsToDisplay,
            (card, entry) =>
            {
                var stat = GetStat(champion, entry.statName);
                // An average divides by the number of entries: a value of 30 over 4 entries shows
                // 7.5. Without entries, or for a plain total, it divides by 1, which also rules
                // out a division by zero.
                double games = entry.isAverage && stat?.NumEntries is > 0 and var entries ? entries : 1;
                card.title.Text = Localization.Localize(entry.title) + (entry.isAverage ? $"/{Localization.Localize("Game")}" : "");
                card.value.Text = ((stat?.Value ?? 0) / games).ToString(entry.format, Languages.Numbers);
                card.icon.Picture = Kit.IconNamed(entry.icon);
                // The first card has nothing to its left to be parted from. Records compare by
                // their contents, so an exact copy of the first entry would lose its divider too.
                card.divider.Active = entry != statsToDisplay[0];
            }
        );
}
