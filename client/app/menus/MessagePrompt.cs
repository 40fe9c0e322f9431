/// <summary>A dialog for messages and errors that the player must dismiss.</summary>
public sealed class MessagePrompt : SingleMenu<MessagePrompt>
{
    const int MaxLength = 300;

    static string queuedMessage = "";

    public required Label text;
    public required Image image;
    public required Button okayButton;
    public required SceneObject buyMoreGems,
        buyMoreCoins,
        notNow;

    /// <summary>Takes English text and translates it. A message about too few gems or coins gets a button to the shop.</summary>
    public static void ShowMessage(string message, Picture? imageToShow = null, Action? buttonAction = null)
    {
        Log.Info($"Show message: {message}");
        if (instance == null)
            queuedMessage = message;
        else
            instance.Show(message, imageToShow, buttonAction);
    }

    /// <summary>Shows the last message that arrived before the prompt existed.</summary>
    public static void ShowQueuedMessage()
    {
        if (instance == null || queuedMessage == "")
            return;
        ShowMessage(queuedMessage);
        queuedMessage = "";
    }

    void Show(string message, Picture? picture, Action? action)
    {
        bool needsGems = Says(KnownRefusals.NotEnoughGems),
            needsCoins = !needsGems && (Says(KnownRefusals.NotEnoughCoins) || Says("not enough legend coins"));
        buyMoreGems.Active = needsGems;
        buyMoreCoins.Active = needsCoins;
        notNow.Active = needsGems || needsCoins;
        okayButton.Owner.Active = !notNow.Active;
        okayButton.Action = CloseMenu + action;
        text.Text = Format(message);
        image.Owner.Active = picture != null;
        image.Picture = picture;
        if (notNow.Active)
            SoundManager.PlaySoundInterface("NotEnoughCurrency");
        ShowMenu();

        bool Says(string words) => message.Contains(words, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>A message in the player's language. A server's reason follows a colon and is translated separately.</summary>
    /// <remarks>It may be empty, or a whole web page.</remarks>
    internal static string Format(string message)
    {
        if (message.StartsWith(Endpoint.TransportError)) // the rest is for the log
            return Localization.Localize("The server does not answer…");
        var parts = message.Split(": ").Where(part => !string.IsNullOrWhiteSpace(part)).Select(Localization.LocalizeIfKnown);
        string words = string.Join(": ", parts.DefaultIfEmpty(Localization.Localize("This did not work. Please try again.")))
            .ReplaceLineEndings(" ");
        return (words.Length > MaxLength ? words[..MaxLength] + "…" : words).Replace("\"", "");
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
