/// <summary>How prices and amounts are written: "1,500", "x3".</summary>
static class Amounts
{
    public static string Grouped(int amount) => amount.ToString("#,##0", Languages.Numbers);

    public static string Times(int amount) => "x" + Grouped(amount);
}
