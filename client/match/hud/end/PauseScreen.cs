// Builds the pause menu.
static class PauseScreen
{
    /// <summary>
    /// The content is 680 - 48 = 632 wide, which leaves 24 on each side when centred.
    /// </summary>
    const float Width = 680,
        Inner = Width - 48,
        PageHeight = 268,
        ButtonHeight = 56;

    // `developers` is the page that only they see.
    public static SceneObject Create(Game game, SceneObject developers)
    {
        // The title starts empty because the pages write it, see below.
        SceneObject title = Texts.Heading("", Place.Fill()),
            rates = Controls.DropDown(Place.Right(16, 1, 150, 42), PauseMenu.ChangeTargetFPS, new("30"), new("60")),
            graphics = GraphicsSettingsMenu.Create(),
            resign = Buttons.Danger("RESIGN", Place.Center(220, ButtonHeight), PauseMenu.ResignButton),
            restart = Buttons.Second("RESTART", Place.Center(220, ButtonHeight), PauseMenu.RestartButton),
            question = AreYouSureScreen.Create(),
            content = new("Pages", Place.Center(Inner, PageHeight));
        graphics.Add(FrameRateRow(rates));
        List<(string Term, SceneObject Page)> pages =
        [
            ("GAMEPLAY", GameplaySettingsMenu.Create()),
            ("GRAPHICS", graphics),
            ("SOUND", SoundSettingsMenu.Create()),
        ];
        // Without developer access the page is never attached, so it gets no tab either.
        if (QuorvaleSettings.IsDevModeAccess())
            pages.Add(("DEV", developers));
        foreach (var (term, page) in pages)
        {
            // The pages share one title label, and each carries a component that writes its own
            // translated term there. The invariant capitals don't depend on the device's culture,
            // which under Turkish rules would turn "i" into a dotted capital.
            page.Add(new Translated(term, words => title.Label.Text = words.ToUpperInvariant()));
            content.Add(page);
        }
        // The drop-down and the question are found inside objects built above, so those must exist
        // first. The search for the question includes inactive objects, so it is found while
        // hidden.
        var menu = new PauseMenu
        {
            resignButtonText = resign.Label,
            restartButton = restart,
            dropDown = rates.FindBelow<DropDown>()!,
            question = question.FindBelow<AreYouSureMenu>(withInactive: true)!,
        };
        SceneObject tabs = Tabs.Create(Place.Center(Inner, 46), [.. pages]),
            waysOut =
                new("Ways Out", Place.Center(Inner, ButtonHeight))
                {
                    new Row { Spacing = 16, Align = new(0.5f) },
                    restart,
                    resign,
                };
        game.pauseMenu = menu.Create("Pause", Width, "settings", title, tabs, content, waysOut);
        // As a child of the menu, the question can show only while the menu is active.
        // PauseMenu.PressEscape relies on this when it looks for the question under an active
        // menu.
        game.pauseMenu.Add(question);
        return game.pauseMenu;
    }

    static SceneObject FrameRateRow(SceneObject rates) =>
        Lists.Row(
            "Frame Rate",
            60,
            Kit.Icon("speed", Place.Left(14, 1, 36, 36)),
            Texts.Name("Frame rate", Place.Fill(62, 0, 180, 4)),
            rates
        );
}
