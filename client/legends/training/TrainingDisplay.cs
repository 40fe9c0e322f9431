public class TrainingDisplay
{
    // "1d 3h", "2h 5m", "4m 9s" or "45s"
    public static string FormatTimeSpan(TimeSpan span) =>
        span.Days >= 1 ? $"{span.Days}d {span.Hours}h"
        : span.Hours >= 1 ? $"{span.Hours}h {span.Minutes}m"
        : span.Minutes >= 1 ? $"{span.Minutes}m {span.Seconds}s"
        : $"{span.Seconds}s";
}
