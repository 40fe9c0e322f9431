// Blocks the screen until the player updates the game.
static class IncorrectVersionScreen
{
    public static SceneObject Create()
    {
        var menu = new IncorrectVersionMenu();
        var update = Buttons.Main("UPDATE", Place.Center(260, 68), menu.UpdateButton);
        // Without a store address the button is hidden, and the notice stands alone.
        update.Active = Addresses.Store != "";
        var text = Texts.Paragraph("There is a newer version of the game. Get it to play on!", TextAlign.Center, Palette.Second);
        // 501 is one above the order of 500 that the title screen takes while connecting, so the
        // notice stays in front.
        var notice = Frames.Notice("Refused version", InFrontWhileConnecting.Front + 1, 500, "refresh", "Time for an update", text, update);
        notice.Add(menu);
        return notice;
    }
}
