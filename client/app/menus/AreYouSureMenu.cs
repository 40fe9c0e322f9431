/// <summary>A question with two answers.</summary>
public sealed class AreYouSureMenu : SingleMenu<AreYouSureMenu>
{
    public required Label areYouSureText;
    public required Button noButton,
        yesButton;

    public static void Show(string areYouSureText, Action no, Action yes)
    {
        // Without a menu nothing is asked and neither action runs.
        if (instance is not { } menu)
            return;
        menu.ShowMenu();
        // Replaces the last question's answer. The caller's action runs first, then the menu
        // closes.
        menu.noButton.Action = no + menu.CloseMenu;
        menu.yesButton.Action = yes + menu.CloseMenu;
        menu.areYouSureText.Text = areYouSureText;
    }
}
