/// <summary>The town's counters of loot boxes and keys, which are there only while the player has some.</summary>
sealed class GemsDisplay : SingleComponent<GemsDisplay>
{
    // Per second.
    const float TokenEasing = 2;

    public required SceneObject lootBoxPanel,
        keyPanel;
    public required Counter basicLootBoxText,
        keyText;

    // Gone while a menu is open, which may have a purse of its own.
    public required SceneObject otherCurrenciesPanel;

    public float legendTokens,
        goalLegendTokens;

    bool isFirst = true;

    protected override void Activated() => this.Watch(UpdateGems, State.profile);

    void UpdateGems()
    {
        if (State.profile.t is not { } profile)
            return;
        goalLegendTokens = profile.LegendTokens ?? 0;
        if (isFirst)
            legendTokens = goalLegendTokens;
        isFirst = false;
    }

    protected override void Step()
    {
        int boxes = CurrencyQueueController.lootBoxCurrencyQueue.GetAmountToShow(),
            keys = BuildingRecord.Keys;
        lootBoxPanel.Active = boxes > 0;
        basicLootBoxText.Amount = boxes;
        keyPanel.Active = keys >= 1 && LootBoxMenu.instance?.IsShowing() != true;
        keyText.Amount = keys;
        if (TownController.instance is { } town)
            otherCurrenciesPanel.Active = !town.IsAMenuShowing();
        legendTokens = float.Lerp(legendTokens, goalLegendTokens, MathF.Min(1, TokenEasing * Time.Step));
    }
}
