/// <summary>Asks before gems are spent.</summary>
public sealed class ConfirmPurchaseMenu : SingleMenu<ConfirmPurchaseMenu>
{
    public required Label description,
        price;
    public required Button button;
    public required Showcase showcase;

    /// <summary>The text is shown as it is. Leaving without pressing the price runs nothing.</summary>
    public static void Show(string text, int gems, Action? action, Picture? picture = null)
    {
        if (instance is not { } menu)
            return;
        menu.ShowMenu();
        menu.description.Text = text;
        menu.price.Text = string.Format(Localization.Localize("{0} GEMS"), Amounts.Grouped(gems));
        menu.button.Action = action + menu.CloseMenu;
        menu.showcase.Show(picture, Showcase.Blue);
        menu.showcase.Owner.Active = picture != null;
    }
}
