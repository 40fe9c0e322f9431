using System.Globalization;

// Gold as players read it.
static class Money
{
    public static string Written(int gold) => gold.ToString("#,##0", CultureInfo.InvariantCulture);
}
