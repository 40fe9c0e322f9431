// Keeps one menu's fill method subscribed to its records and to the language. Menus get one through `Watch`.
sealed class Watcher(Component menu, Action fill, IStatePoller[] pollers, bool evenWhileClosed) : Component
{
    /// <summary>
    /// Null while nothing is subscribed; otherwise the combined actions that end the subscriptions,
    /// one for each poller.
    /// </summary>
    Action? stopListening;

    public bool Calls(Action method) => method == fill;

    public void Listen()
    {
        // Both `Activated` and `Watching.Start` call this; without the guard a poller could call
        // `Refill` twice for one record.
        if (stopListening != null)
            return;
        foreach (var poller in pollers)
            stopListening += poller.Listen(Refill);
    }

    void StopListening()
    {
        stopListening?.Invoke();
        stopListening = null;
    }

    void Refill()
    {
        if (menu.IsRunning || evenWhileClosed && menu.Exists())
            fill();
    }

    protected override void Activated()
    {
        Listen();
        LanguageSelectMenu.OnLanguageChanged += Refill;
    }

    protected override void Deactivated()
    {
        LanguageSelectMenu.OnLanguageChanged -= Refill;
        // The language is dropped on closing in either case, but a watcher with `evenWhileClosed`
        // keeps its records until `Destroyed`.
        if (!evenWhileClosed)
            StopListening();
    }

    protected override void Destroyed() => StopListening();
}
