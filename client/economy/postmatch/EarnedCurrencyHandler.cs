// Lets a pop-up's animation hand its gain over to the counter.
sealed class EarnedCurrencyHandler(EarnedCurrencyHandler.CurrencyType currencyType, PostMatchCurrencyDisplay currencyDisplay)
{
    public enum CurrencyType
    {
        Coins,
        Gems,
        Rank,
    }

    public void EventFire()
    {
        if (currencyType == CurrencyType.Coins)
            currencyDisplay.StartCoinsGainTransition();
        else if (currencyType == CurrencyType.Gems)
            currencyDisplay.StartGemsGainTransition();
        else
            currencyDisplay.StartRankedChangeTransition();
    }
}
