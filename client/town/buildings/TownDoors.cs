/// What opens when a player taps a building. Nothing for those that only look good.
static class TownDoors
{
    public static Action? Of(Json building) =>
        building["name"].Text switch
        {
            "altar" => () => TownController.instance?.PlayButtonTown(),
            "market" => InAppPurchaseMenu.Show,
            var name when building["interior"].Exists => () => BuildingInterior.Enter(name!),
            _ => null,
        };
}
