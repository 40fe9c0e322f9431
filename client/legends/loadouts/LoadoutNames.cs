static class LoadoutNames
{
    const string New = "Team ";

    // The server calls a new loadout "Team 2", which is translated until the player names it.
    public static string ShownName(this Loadout loadout) =>
        loadout.Name is { } name && name.StartsWith(New, StringComparison.Ordinal) && int.TryParse(name[New.Length..], out int number)
            ? string.Format(Localization.Localize("Team {0}"), number)
            : loadout.Name ?? "";
}
