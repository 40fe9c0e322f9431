namespace Quorvale;

// Formats durations.
public static class Helpers
{
    // Rich text such as "1 hours  2 minutes", with the numbers in black. Seconds are dropped.
    public static string FormatTimeFromSeconds(int seconds, bool abbreviate)
    {
        int hours = seconds / 3600;
        string text = hours < 1 ? "" : Black(hours) + (abbreviate ? " H" : " hours");
        return $"{text}  {Black(seconds % 3600 / 60)}{(abbreviate ? " M" : " minutes")}";
    }

    // " 1:05"
    public static string FormatTimeFromSecondsCompact(int seconds) => $" {seconds / 60}:{seconds % 60:00}";

    static string Black(int number) => $"<color=\"black\">{number}</color>";
}
