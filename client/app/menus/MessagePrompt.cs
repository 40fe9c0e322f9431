/// <summary>The one message that waits for the player, also when something did not work.</summary>
public sealed class MessagePrompt : SingleMenu<MessagePrompt>
{
    const int MostLetters = 300;

    static string queuedMessage = "";

    public required Label text;
    public required Image image;
    public required Button okayButton;
    public required SceneObject buyMoreGems,
        buyMoreCoins;

    /// <summary>Takes the English text and translates it: by its words it knows what the player is short of.</summary>
    public static void ShowMessage(string message, Picture? imageToShow = null, Action? buttonAction = null)
    {
        Log.Info($"Show message: {message}");
        if (instance == null)
            queuedMessage = message;
        else
            instance.Show(message, imageToShow, buttonAction);
    }

    /// <summary>What was to be said before there was a prompt; only the last of it.</summary>
    public static void ShowQueuedMessage()
    {
        if (instance == null || queuedMessage == "")
            return;
        ShowMessage(queuedMessage);
        queuedMessage = "";
    }

    void Show(string message, Picture? picture, Action? action)
    {
        bool needsGems = Says("not enough gems"),
            needsCoins = !needsGems && (Says("not enough coins") || Says("not enough legend coins"));
        buyMoreGems.Active = needsGems;
        buyMoreCoins.Active = needsCoins;
        okayButton.Owner.Active = !needsGems && !needsCoins;
        okayButton.Action = CloseMenu + action;
        text.Text = Written(message);
        image.Owner.Active = picture != null;
        image.Picture = picture;
        ShowMenu();

        bool Says(string words) => message.Contains(words, StringComparison.OrdinalIgnoreCase);
    }

    // A server's reason stands behind a colon and is translated by itself. There may be none, or a whole page of the web.
    static string Written(string message)
    {
        var parts = message.Split(": ").Where(part => !string.IsNullOrWhiteSpace(part)).Select(part => Localization.Localize(part));
        string words = string.Join(": ", parts.DefaultIfEmpty(Localization.Localize("This did not work. Please try again.")));
        return (words.Length > MostLetters ? words[..MostLetters] + "…" : words).Replace("\"", "");
    }

    protected override void Step()
    {
        if (Input.WasPressed(Keys.Enter) && okayButton.Owner.Active && overlayMenu!.IsShowing())
            okayButton.Click();
    }

    public void BuyMoreCoinsButton()
    {
        CloseMenu();
        InAppPurchaseMenu.ShowOnCoins();
    }

    public void BuyMoreGemsButton()
    {
        CloseMenu();
        InAppPurchaseMenu.Show();
    }
}
