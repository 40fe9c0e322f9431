// What opens when a player taps a building.
static class TownDoors
{
    /// <summary>
    /// The menus behind `instance?` are looked up when the returned action runs, so a tap does
    /// nothing while that instance is null. A name without its own case goes to BuildingInterior
    /// unchanged.
    /// </summary>
    public static Action Of(Json building) =>
        building["name"].Text switch
        {
            "altar" => () => TownController.instance?.PlayButtonTown(),
            "tailor" => () => SkinLegendSelectMenu.instance?.ShowMenu(),
            "market" => MarketMenu.Enter,
            "loot-platform" => () => LootBoxMenu.instance?.ShowMenu(),
            "social-hall" => () => SocialHall.instance?.ShowMenu(),
            "hall-of-fame" => () => HallOfFame.instance?.ShowMenu(),
            var name => () => BuildingInterior.Enter(name!),
        };
}
