/// <summary>Recommends the membership, for a reason that the caller gives.</summary>
public sealed class BattlePassAdvertisementPrompt : SingleMenu<BattlePassAdvertisementPrompt>
{
    public required Label text;

    /// <summary>Takes English text and translates it.</summary>
    public static void ShowMessage(string message)
    {
        if (instance is not { } prompt)
            return;
        prompt.text.Text = Localization.Localize(message);
        prompt.ShowMenu();
    }

    public void GoToStore()
    {
        CloseMenu();
        InAppPurchaseMenu.Show();
    }
}
