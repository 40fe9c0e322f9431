using Quorvale;

static class Hiring
{
    /// <summary>Fetches the records that a hire or the purchase of a legend changes.</summary>
    public static void PollWhatChanged()
    {
        State.champions.Update(true);
        State.offers.Update(true);
        State.profile.Update(true);
    }
}
