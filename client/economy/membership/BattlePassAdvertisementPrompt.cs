/// <summary>Recommends the membership, for a reason that the caller gives.</summary>
public sealed class BattlePassAdvertisementPrompt : SingleMenu<BattlePassAdvertisementPrompt>
{
    public required Label text;

    /// <summary>Takes English text, translates it and puts the values in.</summary>
    public static void ShowMessage(string message, params object[] values)
    {
        if (instance is not { } prompt)
            return;
        prompt.text.Text = string.Format(Localization.Localize(message), values);
        prompt.ShowMenu();
    }

    public void GoToStore()
    {
        CloseMenu();
        InAppPurchaseMenu.Show();
    }
}
