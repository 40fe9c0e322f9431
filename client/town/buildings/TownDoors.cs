// What opens when a player taps a building.
static class TownDoors
{
    public static Action Of(Json building) =>
        building["name"].Text switch
        {
            "altar" => () => TownController.instance?.PlayButtonTown(),
            "tailor" => () => SkinLegendSelectMenu.instance?.ShowMenu(),
            "market" => MarketMenu.Enter,
            "loot-platform" => () => LootBoxMenu.instance?.ShowMenu(),
            var name when building["interior"].Exists => () => BuildingInterior.Enter(name!),
            _ => () => StayClosed(building["icon"].Text!),
        };

    // For buildings that have no content yet.
    public static void StayClosed(string icon) => MessagePrompt.ShowMessage("The paint is still wet. Come back soon!", Kit.IconNamed(icon));
}
