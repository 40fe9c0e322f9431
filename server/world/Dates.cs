using System.Globalization;

namespace Quorvale.Server;

static class Dates
{
    // Always as long, so that dates sort as texts.
    public static string ToText(this DateTimeOffset time) =>
        time.UtcDateTime.ToString("yyyy-MM-ddTHH:mm:ss.fffZ", CultureInfo.InvariantCulture);

    public static DateTimeOffset ToTime(this string text) => DateTimeOffset.Parse(text, CultureInfo.InvariantCulture);
}
