using Quorvale.Api;
using Quorvale.Api.Model;
using Quorvale.Ui;

// What one legend did in a match. A press tells all about the legend.
sealed class LegendMatchSummaryCard : Component
{
    public required Label legendName,
        statsText;
    public required Image legendPortrait;
    public required Button button;

    string? legendKey;

    public static SceneObject Create(Place place)
    {
        var portrait = new Image { KeepsAspect = true, IsTouchable = false };
        var name = Texts.Written(Place.Fill(64, 6, 90, 6));
        var stats = Texts.Name("", Place.Right(16, 0, 80, 24), TextAlign.Right, Palette.Gold);
        var button = new QuorvaleButton();
        return new("Legend", place)
        {
            Kit.Piece("row"),
            button,
            new LegendMatchSummaryCard
            {
                legendName = name.Label,
                statsText = stats.Label,
                legendPortrait = portrait,
                button = button,
            },
            new SceneObject("Portrait", Place.Left(8, 0, 46, 46)) { portrait },
            name,
            stats,
        };
    }

    // It shows itself once the server has told who the legend is.
    public void Init(Match match, string? legendKey)
    {
        Owner.Active = false;
        this.legendKey = legendKey;
        if (legendKey != null)
            ChampionApi.GetChampion(
                legendKey,
                legend =>
                {
                    if (legend != null && this.legendKey == legendKey && !IsDestroyed)
                        Show(match, legend);
                }
            );
    }

    void Show(Match match, Champion legend)
    {
        Owner.Active = true;
        legendPortrait.Picture = AssetCache.GetProfile(legend.ChampionClass);
        legendName.Text = legend.Name ?? "";
        var deeds = match.LegendStatistics?.FindLast(statistics => statistics.LegendKey == legend.Key);
        statsText.Text = deeds == null ? "" : $"{deeds.Kills}/{deeds.Deaths}/{deeds.Assists}";
        button.Action = () => ChampionMenu.instance?.Load(legend, isSpendingGems: false, isAbleToSwapThroughLegends: false);
    }
}
