// Formats amounts of gold.
static class Money
{
    public static string Written(int gold) => gold.ToString("#,##0", Languages.Numbers);
}
