// The hall of legends: a table before the hall's pillars and banners.
static class ChampionsScreen
{
    /// <summary>
    /// The eight columns of a row take 236 + 7 * 92 for the cells and 7 * 4 for the gaps, 908 in
    /// all. A further or wider column has to fit what Width leaves after the side margins.
    /// AroundRows comes to 64 + 36 = 100.
    /// </summary>
    const float Width = 960,
        AroundRows = ChampionsHallHeaderCard.Height + 36;

    public static SceneObject Create()
    {
        // Both lists are made before the menu, since it takes the scroll views out of their
        // elements to keep the header in step with the rows.
        var headers = new RowList<ChampionsHallHeaderCard>(
            Lists.Strip(Place.Top(0, Space.Medium, Width - 2 * Space.Large, ChampionsHallHeaderCard.Height), HallColumn.Gap),
            ChampionsHallHeaderCard.Create
        );
        var rows = new RowList<ChampionsHallCard>(Lists.Column(Place.Fill(6, 6, 6, 6)), ChampionsHallCard.Create);
        // The height of 0 is only a start: ChampionsMenu.Step sets it through HeightFor.
        var table = new SceneObject("Legends", Place.Top(0, Space.Medium, Width, 0))
        {
            new ChampionsMenu
            {
                title = "Legends",
                rows = rows,
                headers = headers,
                content = rows.Element.Find<ScrollView>()!,
                header = headers.Element.Find<ScrollView>()!,
            },
            Kit.Piece("panel"),
            headers.Element,
            new SceneObject("Well", Place.Fill(10, ChampionsHallHeaderCard.Height + Space.Large, 10, 10))
            {
                Kit.Piece("panel-inset"),
                rows.Element,
            },
        };
        var screen = Frames.Screen("Hall of legends", table);
        screen.FindChild("Backdrop")!.Add(Backdrop.Layer(Pictures.Get("art/stage/back-legend-rewards.svg")));
        return screen;
    }

    // The table is as high as its rows, as far as the screen has room.
    public static float HeightFor(int rows, float room) =>
        MathF.Min(AroundRows + rows * (ChampionsHallCard.Height + Space.Tiny), room - 2 * Space.Medium);
}
