/// Leaves the menu that was opened last, as its close button does, unless it wants an answer.
sealed class EscapeKey : Component
{
    protected override void Step()
    {
        if (!Input.WasPressed(Keys.Escape))
            return;
        var last = Menu.openMenus.FindLast(menu => menu is OverlayMenu);
        if (last is OverlayMenu { currentMenu.isClosableByTapBlocker: true } frame)
            frame.CloseButton();
    }
}
