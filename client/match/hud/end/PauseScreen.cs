/// How the pause menu is put together.
static class PauseScreen
{
    const float Width = 680,
        Height = 580,
        Edge = 24,
        Header = 66,
        TabHeight = 46,
        ButtonHeight = 56;

    public static SceneObject Create(Game game)
    {
        var title = Texts.Heading("", Place.Fill(79, 0, 76, 0));
        var rates = Controls.DropDown(Place.Right(16, 1, 150, 42), PauseMenu.ChangeTargetFPS, new("30"), new("60"));
        SceneObject graphics = GraphicsSettingsMenu.Create(),
            resign = Buttons.Danger("RESIGN", Place.Center(200, ButtonHeight), PauseMenu.ResignButton),
            restart = Buttons.Second("RESTART", Place.Center(200, ButtonHeight), PauseMenu.RestartButton),
            question = AreYouSureScreen.Create();
        graphics.Add(Lists.Row("Pictures a second", 56, Texts.Name("Pictures a second", Place.Fill(20, 0, 180, 4)), rates));
        List<(string Term, SceneObject Page)> pages = [("GAMEPLAY", GameplaySettingsMenu.Create()), ("GRAPHICS", graphics), ("SOUND", SoundSettingsMenu.Create())];
        if (QuorvaleSettings.IsDevModeAccess())
            pages.Add(("DEV", new("Dev", Place.Fill()) { Buttons.Second("AUTO WIN", Place.Top(0, 0, 200, ButtonHeight), PauseMenu.AutoWinCheatButton) }));
        var content = new SceneObject("Pages", Place.Fill(Edge, Header + 20 + TabHeight + 14, Edge, Edge + ButtonHeight + 16));
        foreach (var (term, page) in pages)
        {
            page.Add(new Translated(term, words => title.Label.Text = words.ToUpperInvariant()));
            content.Add(page);
        }
        var motions = Motions.Window();
        var window = new SceneObject("Window", Place.Center(Width, Height))
        {
            Kit.Piece("window"),
            new SceneObject("Header", Place.TopStrip(Header)) { Kit.Icon("pause", Place.Left(26, 0, 42, 42)), title },
            Buttons.Close(Place.TopRight(16, 10, 46, 46), game.ClosePauseMenu),
            Tabs.Create(Place.Top(0, Header + 20, Width - 2 * Edge, TabHeight), [.. pages]),
            content,
            new SceneObject("Ways Out", Place.Bottom(0, Edge, Width - 2 * Edge, ButtonHeight)) { new Row { Spacing = 16, Align = new(0.5f) }, restart, resign },
        };
        var menu = new PauseMenu
        {
            resignButtonText = resign.Label,
            restartButton = restart,
            dropDown = rates.FindBelow<DropDown>()!,
            motions = motions,
            question = question.FindBelow<AreYouSureMenu>(withInactive: true)!,
        };
        game.pauseMenu = new("Pause", Place.Fill())
        {
            new Canvas { Order = 20 },
            menu,
            motions,
            new SceneObject("Behind", Place.Fill()) { new Image { Color = Palette.Darkness }, new Button(game.ClosePauseMenu) },
            window,
            question,
        };
        game.pauseMenu.Active = false;
        return game.pauseMenu;
    }
}
