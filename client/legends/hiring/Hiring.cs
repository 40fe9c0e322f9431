static class Hiring
{
    /// <summary>Fetches the records that a hire or the purchase of a legend changes.</summary>
    public static void PollWhatChanged()
    {
        State.champions.Update(true);
        State.offers.Update(true);
        State.profile.Update(true);
    }

    /// <summary>Says why a request has failed. If only the answer was lost, the records tell of what has happened.</summary>
    public static void Failed(int status, string message)
    {
        PollWhatChanged();
        MessagePrompt.ShowMessage(message);
    }
}
