// What one legend did in a match. A press tells all about the legend.
sealed class LegendMatchSummaryCard : Component
{
    const float Face = 58;

    // Inside the frame, which takes the rest of `Face`.
    public const float PortraitSize = 48;

    public required Label legendName,
        statsText;
    public required Image legendPortrait;
    public required Button button;

    string? legendKey;

    // `piece` is the kit's row in the colour of the legend's side.
    public static SceneObject Create(Place place, string piece)
    {
        var portrait = new Image { IsTouchable = false };
        var name = Texts.Written(Place.Fill(78, 6, 130, 6), size: 18);
        var stats = Texts.Name("", Place.Right(18, 1, 104, 28), TextAlign.Right, Palette.Gold, size: 20);
        var button = new QuorvaleButton();
        return new("Legend", place)
        {
            Kit.Piece(piece),
            button,
            new LegendMatchSummaryCard
            {
                legendName = name.Label,
                statsText = stats.Label,
                legendPortrait = portrait,
                button = button,
            },
            FramedFace.Create(Place.Left(6, 1, Face, Face), portrait, Kit.Piece("portrait")),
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
