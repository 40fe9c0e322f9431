using System.Text.RegularExpressions;

static partial class TableWords
{
    /// <summary>A text of a record in the tuning tables, in the player's language where there is a translation; empty if absent.</summary>
    public static string Words(this Json record, string field) => Localization.Localize(record[field].Text ?? "");

    /// <summary>Resolves what the tables write with a backslash. One before a character without a meaning of its own is dropped.</summary>
    public static string Unescape(this string text) =>
        Escapes().Replace(text, escape => escape.Groups["known"].Success ? Regex.Unescape(escape.Value) : escape.Value[1..]);

    [GeneratedRegex(@"\\(?:(?<known>[nrt]|u[0-9a-fA-F]{4})|.)")]
    private static partial Regex Escapes();
}
