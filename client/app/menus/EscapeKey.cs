/// <summary>Closes the most recently opened menu as its close button would, unless it requires an answer.</summary>
sealed class EscapeKey : Component
{
    protected override void Step()
    {
        if (!Input.WasPressedAtAll(Keys.Escape))
            return;
        var last = Menu.openMenus.FindLast(menu => !menu.ignoreCloseAll && (menu is OverlayMenu || menu.closeButton != null));
        if (Owner.FindBelow<RatingAndReviewMenu>() is { } question)
            question.CloseMenu();
        else if (last is OverlayMenu { currentMenu.isClosableByTapBlocker: true } frame)
            frame.CloseButton();
        else if (last is not OverlayMenu and { closeButton.Active: true })
            last.CloseMenu();
        else
            return;
        ButtonSound.Play();
    }
}
