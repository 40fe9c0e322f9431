using Quorvale;

// Looks up a building's state and texts by its name.
static class BuildingRecord
{
    // Preference key for the number of keys that the player has already seen.
    public const string AcknowledgedKeys = "lastNumberOfUnlockKeys";

    public static bool IsUnlocked(string building) =>
        State.progression.HasState() && State.progression.t.UnlockedBuildings?.Contains(building) == true;

    // Keys that the player can still spend.
    public static int Keys => State.progression.t.Keys ?? 0;

    public static string? TitleOf(string building) => TextOf(building, "title");

    public static string? DescriptionOf(string building) => TextOf(building, "description");

    static string? TextOf(string building, string field)
    {
        var text = Tuner.data["buildings"][building][field].Text;
        if (text == null)
            Log.WarnOnce($"The tuning tables have no {field} for the building \"{building}\"");
        return text;
    }
}
