using System.Globalization;

namespace Quorvale.Server;

static class Dates
{
    // A fixed-length format, so that dates can be sorted as strings.
    public static string ToText(this DateTimeOffset time) =>
        time.UtcDateTime.ToString("yyyy-MM-ddTHH:mm:ss.fffZ", CultureInfo.InvariantCulture);

    public static DateTimeOffset ToTime(this string text) => DateTimeOffset.Parse(text, CultureInfo.InvariantCulture);
}
