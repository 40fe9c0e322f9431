// What a unit's record in the tuning tables says about buying a legend of its class.
static class LegendClasses
{
    public static bool IsReleased(Json unit) => !unit.Has("isReleased") || unit["isReleased"].IsTrue;

    public static bool IsForSale(Json unit) => unit.Has("coinCost") && IsReleased(unit);

    public static string PriceText(Json unit) => Amounts.Grouped((int)unit["coinCost"].Number);
}
