// A purchase booked on the cached records before the server has answered, so that the screen answers at once.
sealed class AdvancePayment(Profile profile, int cost, List<string> owned, string key)
{
    // Null if the cached gems do not cover the price.
    public static AdvancePayment? Make(ILook look, List<string> owned)
    {
        if (State.profile.t is not { Gems: { } gems } profile || look is not { Cost: { } cost, Key: { } key } || gems < cost)
            return null;
        profile.Gems -= cost;
        owned.Add(key);
        CurrencyQueueController.SetTotals();
        return new(profile, cost, owned, key);
    }

    // Undoes the booking. While the server is out of reach, no new records would correct it.
    public void TakeBack()
    {
        profile.Gems += cost;
        owned.Remove(key);
        CurrencyQueueController.SetTotals();
    }
}
