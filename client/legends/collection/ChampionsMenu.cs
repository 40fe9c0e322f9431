/// <summary>The hall: all of the player's legends in a table that sorts by any column.</summary>
sealed partial class ChampionsMenu : SingleMenu<ChampionsMenu>
{
    public required RowList<ChampionsHallCard> rows;
    public required RowList<ChampionsHallHeaderCard> headers;

    // The header follows the rows sideways.
    public required ScrollView content,
        header;

    // The title of the column; none for the server's order.
    string? sortColumn;
    bool descending = true;

    /// <summary>
    /// Each opening starts again without a sort column. Setup then runs on the champions' state, so
    /// new records rebuild the table while the chosen sort stays.
    /// </summary>
    protected override void Activated()
    {
        sortColumn = null;
        descending = true;
        this.WatchAlways(Setup, State.champions);
    }

    protected override void Destroyed() => State.champions.RemoveAllListeners();

    protected override void Step()
    {
        // The height is worked out on each step, so the table follows both the number of legends
        // and a change in the parent's size.
        Owner.Place!.Size = Owner.Place.Size with { Y = ChampionsScreen.HeightFor(State.champions.t.Count, Owner.Parent!.Size.Y) };
        // Only the sideways position is copied, as the header must stay put while the rows scroll
        // up and down. Until the opening animation is over, both views are held at their start
        // instead.
        if (IsOverlayAnimationComplete())
            header.Position = new(content.Position.X, 0);
        else
        {
            header.Position = Vector2.Zero;
            content.Position = new(0, 1);
        }
    }

    /// <summary>
    /// The order matters: Fill first puts the rows in the order of the records, then they are
    /// sorted, and only then is the final order read back for the stripes and the headers.
    /// </summary>
    public void Setup()
    {
        rows.Show(State.champions.t.Values.Index(), (row, legend) => Fill(row, legend.Item, legend.Index));
        content.Content.SortChildren(Compare);
        var shown = rows.Shown.OrderBy(row => row.Owner.SiblingIndex).ToList();
        // Stripes go by the place after sorting; by record they would end up next to each other at
        // random.
        foreach (var (position, row) in shown.Index())
            row.background.Enabled = position % 2 == 0;
        // The headers are made from the cells of the first row, so their columns match the rows.
        // Without legends there are no headers.
        headers.Show(
            shown.FirstOrDefault()?.championFields ?? [],
            (card, field) =>
            {
                card.Show(field, isSortedBy: field.Title() == sortColumn, descending);
                card.button.Action = () => UpdateSortColumn(field.Title());
            }
        );
    }

    static void Fill(ChampionsHallCard row, Champion legend, int position)
    {
        row.Owner.SiblingIndex = position;
        row.ShowPortrait(legend);
        // the table has room for these, by `ChampionsScreen.Width`
        row.championFields =
        [
            new NameField(legend),
            new RatingField(legend),
            new GamesWonField(legend),
            new GamesLostField(legend),
            new WinPercentage(legend),
            new KillsField(legend),
            new DeathsField(legend),
            new AssistField(legend),
        ];
        row.RenderFields();
        row.button.Action = () => ChampionMenu.instance?.Load(legend, isSpendingGems: false, isAbleToSwapThroughLegends: true);
    }

    /// <summary>Sorts by the column with this title, or turns the order round if it already does.</summary>
    public void UpdateSortColumn(string columnTitle)
    {
        // A new column starts descending. Tapping WINS three times gives descending, ascending,
        // descending.
        descending = columnTitle != sortColumn || !descending;
        sortColumn = columnTitle;
        Setup();
    }

    /// <summary>
    /// Gives null for a row without a card and for a null title, which no cell has.
    /// </summary>
    public static ChampionField? GetChampionField(SceneObject row, string? title) =>
        row.Find<ChampionsHallCard>()?.championFields.Find(field => field.Title() == title);

    /// <summary>
    /// With 10 wins against 4 the field gives 1, and descending turns it into -1, so the 10 comes
    /// first. Without a sort column the rows count as equal.
    /// </summary>
    int Compare(SceneObject first, SceneObject second) =>
        GetChampionField(first, sortColumn) is { } a && GetChampionField(second, sortColumn) is { } b
            ? a.Compare(a, b) * (descending ? -1 : 1)
            : 0;
}
