using System.Text.RegularExpressions;

// The time until new offers, for the tavern's dark panel: the numbers in gold, the units in the player's language.
static partial class OfferTime
{
    public static string Text(int seconds)
    {
        string text = Helpers.FormatTimeFromSeconds(seconds, abbreviate: false).TrimStart().Replace("\"black\"", "yellow");
        return Units().Replace(text, unit => Localization.Localize(unit.Value));
    }

    [GeneratedRegex(@"(?<=</color> )\w+")]
    private static partial Regex Units();
}
