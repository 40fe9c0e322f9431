// What the player does in the interface, as the level scripts report it to the server.
static class Milestones
{
    // Seconds until the cards of the player's legends are there, and between two reports of the same thing.
    public const float CardsAreReady = 0.5f,
        Throttle = 1;

    public static bool IsCasting => Hud.instance?.controlSpellCast?.castRangeIndicator.Owner.IsActive == true;

    public static void ReportShop()
    {
        if (CommandHud.instance?.isShopping == true)
            LevelManager.SendLevelMessage("hasOpenedShop", Throttle);
        if (Shop.instance is { selectedKey: not -1 })
            LevelManager.SendLevelMessage("hasSelectedItem", Throttle);
        if (Shop.instance?.Category is "Weapons" or "Magical Items")
            LevelManager.SendLevelMessage("hasSelectedCategory", Throttle);
    }

    public static void KeepShopOpen()
    {
        if (CommandHud.instance is { isShopping: false } hud)
            hud.OpenShop();
    }

    public static void HookUnitCards()
    {
        foreach (var card in Hud.instance?.hudUnitSelectMenu?.unitCards ?? [])
            card.selectUnitButton.Action += () => LevelManager.SendLevelMessage("hasSelectedALegend", card.id, 0);
    }
}
