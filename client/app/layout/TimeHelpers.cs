/*
 * Turns the server's date texts into a rough age, a length of time or a day for the player. The
 * methods all parse through Read, which gives UTC or null, so that dates with different offsets
 * can be compared.
 */
using System.Globalization;

// Formats the server's dates. An unreadable date gives an empty string.
public static class TimeHelpers
{
    public static string TimeAgo(string? date)
    {
        if (Read(date) is not { } then)
            return "";
        var past = Time.Utc - then;
        // The largest unit that has passed wins and the rest is dropped: 47 hours give 1 day. A
        // date in the future falls through to "Just now".
        return past.Days >= 1 ? Ago("{0} days ago", past.Days)
            : past.Hours >= 1 ? Ago("{0} hours ago", past.Hours)
            : past.Minutes >= 1 ? Ago("{0} minutes ago", past.Minutes)
            : Localization.Localize("Just now");

        static string Ago(string term, int count) => string.Format(CultureInfo.InvariantCulture, Localization.Localize(term), count);
    }

    // "05:09" or "1:05:09"
    public static string TimeDifference(string? dateStarted, string? dateFinished)
    {
        if (Read(dateStarted) is not { } start || Read(dateFinished) is not { } finish)
            return "";
        var span = finish - start;
        // Total hours, so that days are not lost: 26 hours, 5 minutes and 9 seconds give
        // "26:05:09".
        int hours = (int)span.TotalHours;
        return (hours >= 1 ? $"{hours}:" : "") + $"{span:mm\\:ss}";
    }

    // The day as the player's language writes it, such as "24/12/2026".
    public static string Day(string? date) => Read(date)?.ToLocalTime().ToString(Languages.DayFormat, CultureInfo.InvariantCulture) ?? "";

    public static DateTime? Read(string? date)
    {
        // A date without an offset counts as UTC; one with an offset is converted, so 12:00+02:00
        // becomes 10:00.
        if (DateTimeOffset.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time))
            return time.UtcDateTime;
        // A missing date is normal and stays silent; other unreadable text is logged.
        if (!string.IsNullOrEmpty(date))
            Log.WarnOnce($"\"{date}\" is no date");
        return null;
    }
}
