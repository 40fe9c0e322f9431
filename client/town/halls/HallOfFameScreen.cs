/// <summary>
/// Builds the scene of the hall of fame and hands its parts to the HallOfFame menu, which fills
/// them once players arrive. Create makes the banners and the row list first, because the menu
/// takes them as required fields. The list and the loading note share one panel, and the menu shows
/// one of them at a time.
/// </summary>
static class HallOfFameScreen
{
    // Canvas units below the header: where the second and the third banner hang, and where the list begins.
    const float BannerTop = 4,
        ListTop = 288,
        ListWidth = 620;

    public static SceneObject Create()
    {
        // The order decides the rank: HallOfFame gives the first entry place 1, so gold must stay
        // first although it hangs in the middle.
        SceneObject[] banners =
        [
            HallOfFameCard.CreateBanner("gold", Place.Top(0, -14, 220 * 1.04f, 292), 1.04f),
            HallOfFameCard.CreateBanner("silver", Place.Top(-212, BannerTop, 220 * 0.9f, 258), 0.9f),
            HallOfFameCard.CreateBanner("bronze", Place.Top(212, BannerTop, 220 * 0.9f, 258), 0.9f),
        ];
        var rows = new RowList<HallOfFameCard>(
            Lists.Column(Place.Fill(10, 10, 8, 10)),
            HallOfFameCard.CreateRow,
            empty: "The next place is still free."
        );
        var loading = ListNotes.Loading();
        var place = Place.FullHeight(ListWidth, top: ListTop, bottom: 14);
        var menu = new SceneObject("Hall of fame", Place.Fill())
        {
            new HallOfFame
            {
                title = "Hall of Fame",
                loading = loading,
                banners = [.. banners.Select(banner => banner.Find<HallOfFameCard>()!)],
                cards = rows,
            },
            new SceneObject("Others", place) { Kit.Piece("panel"), rows.Element, loading },
            banners,
        };
        return Frames.Screen("Hall of fame", menu).WithBackdrop(BuildingInterior.CreateBackdrop("hall-of-fame"));
    }
}
