/// <summary>Buttons that send a request.</summary>
static class Sending
{
    /// <summary>Runs <c>send</c>. The button cannot be pressed until every request made there has been answered or has failed.</summary>
    public static void Send(this Button button, Action send)
    {
        if (button.IsBusy)
            return;
        button.IsBusy = true;
        DoubleClick.TakeSecond(button.Owner); // the answer may come between the two clicks
        PendingCalls.Track(send, () => button.IsBusy = false);
    }

    /// <summary>The failure callback of a choice that the screen shows already: says why it was turned down, and asks for what holds.</summary>
    public static void TakeBack(int status, string message)
    {
        if (status < ConnectToGameController.ServerError) // else the town shows that the server is silent
            MessagePrompt.ShowMessage(message);
        State.champions.Update(true); // and with them the loadout
        State.savedLoadouts.Update(true);
    }
}
