/// <summary>
/// Builds the news window: a strip of story cards with a row of links below it. The card list goes
/// to `LatestNewsMenu`, which fills it from the news state.
/// </summary>
static class LatestNewsScreen
{
    const float LinkWidth = 260,
        LinksHeight = 52;

    public static SceneObject Create()
    {
        var strip = Lists.Strip(Place.Center(0, 0), Space.Medium);
        strip.Add(Lists.BarBelow(Place.Fill(0, -18, 0, 0)));
        var cards = new RowList<NewsCard>(strip, NewsCard.Create, empty: "No news today. Even the geese are quiet.");
        var menu = new SceneObject("News", Place.Fill())
        {
            new LatestNewsMenu { title = "Latest news", cards = cards },
            Stacks.Column("Page", Place.Fill(), Space.Medium, [strip.Wide().Tall(), .. Links()]),
        };
        return Frames.Window("News", 954, 634, "news", menu);
    }

    /// <summary>
    /// A link whose address is empty is left out. Without any link nothing is yielded, so the page
    /// has no empty row and no spacing for one. The caller spreads the result into the column,
    /// which is why it is a sequence of none or one.
    /// </summary>
    static IEnumerable<SceneObject> Links()
    {
        var links = new List<SceneObject>();
        if (Addresses.CommunityInvite != "")
            links.Add(DiscordButton.Create(Place.Center(LinkWidth, LinksHeight)));
        if (Addresses.RoadMap != "")
        {
            var button = Buttons.Second("ROAD MAP", Place.Center(LinkWidth, LinksHeight), icon: "flag");
            button.Add(new OpenLink { link = Addresses.RoadMap });
            links.Add(button);
        }
        if (links.Count > 0)
            yield return Stacks.Row("Links", Place.Center(0, LinksHeight), Space.Medium, [.. links]).Wide();
    }
}
