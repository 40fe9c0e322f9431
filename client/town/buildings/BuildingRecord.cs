// Looks up a building's state and texts by its name.
static class BuildingRecord
{
    // Preference key for the number of keys that the player has already seen.
    public const string AcknowledgedKeys = "lastNumberOfUnlockKeys";

    public static bool IsUnlocked(string building) =>
        State.progression.HasState() && State.progression.t.UnlockedBuildings?.Contains(building) == true;

    // Keys that the player can still spend.
    public static int Keys => State.progression.t.Keys ?? 0;

    // After the server has unlocked a building. The player need not be told again of the keys that are left.
    public static void KeySpent()
    {
        Preferences.Set(AcknowledgedKeys, Keys - 1);
        Preferences.Save();
        State.progression.Update(true);
        SoundManager.PlaySoundInterface("unlock-a-building");
    }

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
