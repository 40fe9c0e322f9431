/// <summary>
/// Turns seconds since 1970 in UTC into local time, fractions included.
/// </summary>
sealed class MatchHistoryMenu : Menu
{
    // Local time.
    public static DateTime UnixTimeStampToDateTime(double seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();
}
