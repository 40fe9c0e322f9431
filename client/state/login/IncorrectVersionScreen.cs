// Blocks the screen until the player updates the game.
static class IncorrectVersionScreen
{
    public static SceneObject Create()
    {
        // Made before the window because the button needs its method; the same object is then
        // added to the scene below.
        var menu = new IncorrectVersionMenu();
        var update = Buttons.Main("UPDATE", Place.Center(260, 68), menu.UpdateButton);
        // Without a store address there is nothing to open, so the button is hidden and only the
        // message remains.
        update.Active = Addresses.Store != "";
        // The canvas order is 501, one above the 500 that the title takes while connecting, so the
        // title cannot cover this.
        return new("Refused version", Place.Fill())
        {
            new Canvas { Order = InFrontWhileConnecting.Front + 1 },
            menu,
            new Image { Color = Palette.Darkness },
            new SceneObject("Window", Place.Center(500, 0))
            {
                Kit.Piece("window-plain"),
                new Column
                {
                    Fit = Fit.Height,
                    Align = new(0.5f, 1),
                    Spacing = 16,
                    Padding = new(32, 32, 32, 28),
                },
                Kit.Icon("refresh", Place.Center(72, 72)),
                Texts.Heading("Time for an update", Place.Center(436, 30), TextAlign.Center),
                Texts.Paragraph("There is a newer version of the game. Get it to play on!", TextAlign.Center, Palette.Second),
                update,
            },
        };
    }
}
