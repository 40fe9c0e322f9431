// One reward of an opened loot box on its platform: coins, gems, a skin or an emote.
sealed partial class RewardCard : Component
{
    const int CoinsPerParticle = 10,
        MostParticles = 100;

    // Pictures a second of a tumbling coin.
    const float TumbleRate = 18;

    // Everything that appears at the card's turn. The platform must be inside, or it would start to spin at once.
    public required SceneObject content;
    public required LootboxPlatformRarity rewardPlatform;

    // The panel shows either a card with the amount or, for a skin or emote that the legend had already, the refund.
    public required SceneObject currencyPanel,
        refund;
    public required Card currencyCard;
    public required Image currencyTypeImage,
        refundCurrencyImage;
    public required Label currencyText,
        refundCurrencyText;
    public required Picture coinSprite,
        gemSprite;
    public required Particles[] currencyBurstEffects;
    public required Picture[] gemsMat;
    public required Picture[][] coinsMats;

    public LootBoxReward? reward;
    public OpenLootBoxMenu? lootBoxMenu;

    // Prepares the card for the reward at this position. Nothing of it shows until its platform has settled.
    public void Load(LootBoxReward won, int position, OpenLootBoxMenu menu)
    {
        reward = won;
        lootBoxMenu = menu;
        look = null;
        currencyPanel.Active = false;
        skinPanel.Active = false;
        rewardPlatform.ResetPlatform(position);
        ResetMusic();
        actionButton.IsInteractable = false;

        string? currencySound = LoadCurrency(won);
        string type = won.RewardType ?? "";
        if (type.Contains("coin") || type.Contains("gem"))
        {
            rewardPlatform.SetItem(currencyPanel, Tuner.GetRewardRarity(type, "rarity").Text, currencySound, menu.shaker);
            ShowRarity(currencyCard);
        }
        else if (type.Contains("skin"))
            LoadSkin(won, currencySound);
        else if (type.Contains("emote"))
            LoadEmote(won, currencySound);
    }

    // Returns the currency's sound, or null if the reward carries none.
    string? LoadCurrency(LootBoxReward won)
    {
        bool isGem = won.Gems >= 1;
        if (!isGem && won.Coins is not >= 1)
            return null;
        SetCurrencyBurst(isGem, isGem ? won.Gems : won.Coins);
        return isGem ? "RecieveGems" : "RecieveCoins";
    }

    void ShowRarity(Card card)
    {
        card.Rarity = rewardPlatform.itemRarity.ToString().ToLowerInvariant();
        card.IsChosen = rewardPlatform.itemRarity == LootboxPlatformRarity.Rarity.Legendary;
    }

    public void SetCurrencyBurst(bool isGem, int? amount)
    {
        currencyTypeImage.Picture = isGem ? gemSprite : coinSprite;
        currencyCard.Owner.Active = true;
        refund.Active = false;
        int sum = amount ?? 0,
            pieces = isGem ? sum : sum / CoinsPerParticle,
            count = Math.Min(pieces / (2 * currencyBurstEffects.Length), MostParticles);
        currencyText.Text = Amounts.Grouped(sum);
        foreach (var (i, effect) in currencyBurstEffects.Index())
            effect.Settings = effect.Settings with
            {
                Pictures = isGem ? gemsMat : coinsMats[i % coinsMats.Length],
                PictureRate = isGem ? 0 : TumbleRate,
                Bursts = [(0, count, count)],
            };
    }

    public void GiveAsRefund()
    {
        refundCurrencyImage.Picture = currencyTypeImage.Picture;
        refundCurrencyText.Text = currencyText.Text;
        currencyCard.Owner.Active = false;
        refund.Active = true;
    }

    // Hides the music button until the reveal.
    public void Show() => musicButton.Active = false;
}
