public sealed partial class CurrencyQueueController
{
    public string gotGemsSound = "RecieveGems",
        gotCoinsSound = "RecieveCoins",
        gotChestsSound = "currencySwoosh",
        gemArriveSound = "GemPickup",
        coinArriveSound = "AddCoins",
        chestArriveSound = "NewLootbox";

    // Coins and gems land one a frame, and only some of them should be heard.
    public float chanceGemArriveSound = 1,
        chanceCoinArriveSound = 1,
        chanceChestArriveSound = 1;

    /// <summary>
    /// Quiet for the battle point queue: SoundsOf gives null for it, and the pattern below then
    /// skips the call.
    /// </summary>
    public void PlaySendSound(CurrencyQueue currency)
    {
        if (SoundsOf(currency) is { } sounds)
            SoundManager.PlaySoundInterface(sounds.Send);
    }

    /// <summary>
    /// Compares by reference with the static queues as they are now. A CurrencyQueue kept from
    /// before Created replaced them matches none and gives null, just as battlePointCurrentQueue
    /// does. The tuple is built at each call, so a changed name or chance counts at once.
    /// </summary>
    public (string Send, string Arrive, float Chance)? SoundsOf(CurrencyQueue currency) =>
        currency == coinsCurrencyQueue ? (gotCoinsSound, coinArriveSound, chanceCoinArriveSound)
        : currency == gemsCurrencyQueue ? (gotGemsSound, gemArriveSound, chanceGemArriveSound)
        : currency == lootBoxCurrencyQueue ? (gotChestsSound, chestArriveSound, chanceChestArriveSound)
        : null;
}
