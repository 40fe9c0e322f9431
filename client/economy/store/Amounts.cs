using System.Globalization;

// How the store writes its numbers.
static class Amounts
{
    public static string Grouped(int amount) => amount.ToString("#,##0", CultureInfo.InvariantCulture);

    public static string Times(int amount) => "x" + Grouped(amount);
}
