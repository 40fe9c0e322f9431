using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>The words of the tuning tables, translated when they are shown.</summary>
static partial class TableWords
{
    /// <summary>A text of a record in the tuning tables, in the player's language where there is a translation; empty if absent.</summary>
    public static string Words(this Json record, string field) => Translate(record[field].Text ?? "");

    /// <summary>What an item does: "+10% attack speed", with each gain on a line of its own, or a sentence.</summary>
    public static string Effects(this Json item) =>
        string.Join('\n', (item["statsDescription"].Text ?? "").Unescape().Split('\n').Select(Translate));

    /// <summary>Writes words of the tables into a paragraph. Without words it takes no room.</summary>
    public static void Write(this Label paragraph, string words)
    {
        paragraph.Owner.Active = words != "";
        paragraph.Text = words.Unescape();
    }

    /// <summary>The text with "{0}", "{1}" in place of its numbers, which can thus change without a new translation.</summary>
    public static string TermOf(string text)
    {
        int next = 0;
        return Numbers().Replace(text, _ => $"{{{next++}}}");
    }

    /// <summary>Resolves what the tables write with a backslash. One before a character without a meaning of its own is dropped.</summary>
    public static string Unescape(this string text) =>
        Escapes().Replace(text, escape => escape.Groups["known"].Success ? Regex.Unescape(escape.Value) : escape.Value[1..]);

    static string Translate(string text) =>
        string.Format(Localization.Localize(TermOf(text)), [.. Numbers().Matches(text).Select(number => Written(number.Value))]);

    static string Written(string number) => decimal.Parse(number, CultureInfo.InvariantCulture).ToString("#,##0.###", Languages.Numbers);

    [GeneratedRegex(@"\d+(\.\d+)?")]
    private static partial Regex Numbers();

    [GeneratedRegex(@"\\(?:(?<known>[nrt]|u[0-9a-fA-F]{4})|.)")]
    private static partial Regex Escapes();
}
