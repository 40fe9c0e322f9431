static class TableWords
{
    /// <summary>A text of a record in the tuning tables, in the player's language where there is a translation; empty if absent.</summary>
    public static string Words(this Json record, string field) => Localization.Localize(record[field].Text ?? "");
}
