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
}
