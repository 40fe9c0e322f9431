// Teases the newest story on the title screen.
sealed class WelcomeScreenNews : Component
{
    /// <summary>
    /// A child object, so that the component's own object stays active and keeps looking for news
    /// while the panel is hidden.
    /// </summary>
    public required SceneObject panel;
    public required Label description;

    bool hasShownTheNews;

    public static SceneObject Create(Place place)
    {
        var title = Texts.Caption("Latest News", Place.Fill(80, 14, Space.Large, 42), color: Palette.Gold);
        var description = Texts.Name("", Place.Fill(80, 34, Space.Large, 12), size: 18);
        var news = new WelcomeScreenNews
        {
            panel = new("Newest story", Place.Fill())
            {
                Kit.Piece("panel-hud"),
                new QuorvaleButton(ShowNews),
                Kit.Icon("news", Place.Left(18, 0, 48, 48)),
                title,
                description,
            },
            description = description.Label,
        };
        return new("News", place) { news, news.panel };
    }

    /// <summary>
    /// Leaves the title screen first, as the news menu belongs to the town.
    /// </summary>
    static void ShowNews()
    {
        LoginConnectingOverlay.instance!.GoToTown();
        LatestNewsMenu.instance!.ShowMenu();
    }

    protected override void FirstStep() => panel.Active = false;

    protected override void Step()
    {
        // Waits while the news are missing or the list is empty, so the panel stays hidden until
        // then. After the first story it does nothing more.
        if (hasShownTheNews || State.allNews.t?.News is not [var latest, ..])
            return;
        // `Translated` is added once only, which `hasShownTheNews` ensures, and writes the title
        // through the callback.
        description.Owner.Add(new Translated(latest.Title ?? "", words => description.Text = words));
        panel.Active = hasShownTheNews = true;
    }
}
