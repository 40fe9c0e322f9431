// The layer in which gains fly. It is always active and lies over all menus, since a flight pays only when it lands.
static class CurrencyFlights
{
    public static SceneObject Create(SceneObject hud)
    {
        var flight = Kit.Icon("coin", Place.Center(40, 40));
        flight.Add(new CurrencyAnimation { image = flight.Image, look = flight.Add<Group>() });
        return new("Flights", Place.Fill())
        {
            new CurrencyQueueController
            {
                coinIcon = Kit.IconNamed("coin"),
                gemIcon = Kit.IconNamed("gem"),
                chestIcon = Kit.IconNamed("loot-box"),
                battlePointIcon = Kit.IconNamed("battle-points"),
                chanceCoinArriveSound = 0.4f,
                chanceGemArriveSound = 0.4f,
                flightTemplate = flight,
                lootBoxDestinationTransform = hud.FindBelow<LootBoxLandingPad>(withInactive: true)!.Owner,
                battlePointsDestinationTransform = hud.FindBelow<BattleSeasonTownBar>(withInactive: true)!.Owner,
            },
            flight,
        };
    }
}
