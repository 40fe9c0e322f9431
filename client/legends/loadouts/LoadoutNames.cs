static class LoadoutNames
{
    // The server calls a new loadout "Team 2", which is translated until the player names it.
    public static string ShownName(this Loadout loadout) =>
        int.TryParse(loadout.Name?.Split(' ')[^1], out int number) && loadout.Name == $"Team {number}"
            ? string.Format(Localization.Localize("Team {0}"), number)
            : loadout.Name ?? "";
}
