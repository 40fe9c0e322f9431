/// <summary>Closes the most recently opened menu as its close button would, unless it requires an answer.</summary>
sealed class EscapeKey : Component
{
    protected override void Step()
    {
        if (!Input.WasPressed(Keys.Escape))
            return;
        if (Owner.FindBelow<RatingAndReviewMenu>() is { } question)
        {
            question.CloseMenu();
            return;
        }
        var last = Menu.openMenus.FindLast(menu => menu is OverlayMenu && !menu.ignoreCloseAll);
        if (last is OverlayMenu { currentMenu.isClosableByTapBlocker: true } frame)
            frame.CloseButton();
        else if (last == null && Menu.openMenus is [.., { closeButton.Active: true } room])
            room.CloseMenu();
    }
}
