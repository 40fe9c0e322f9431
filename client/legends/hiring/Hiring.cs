static class Hiring
{
    /// <summary>Fetches the records that a hire or the purchase of a legend changes.</summary>
    public static void PollWhatChanged()
    {
        State.champions.Update(true);
        State.offers.Update(true);
        State.profile.Update(true);
    }

    /// <summary>For a request that got no answer, as it may have arrived all the same.</summary>
    public static void PollAfterFailure(int status, string message) => PollWhatChanged();
}
