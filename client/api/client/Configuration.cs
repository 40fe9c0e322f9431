namespace Quorvale.Api.Client;

// The server and the credentials that requests use.
public static class Configuration
{
    // Replaced at login by a client for the game's server.
    public static ApiClient DefaultApiClient { get; set; } = new("http://127.0.0.1");

    // By header name; "Authorization" holds the login token while there is one.
    public static Dictionary<string, string> ApiKey { get; } = [];

    // Put in front of the key, separated by a space.
    public static Dictionary<string, string> ApiKeyPrefix { get; } = [];

    public const string ISO8601_DATETIME_FORMAT = "o";

    // Of dates in paths.
    public static string DateTimeFormat
    {
        get;
        set => field = string.IsNullOrEmpty(value) ? ISO8601_DATETIME_FORMAT : value;
    } = ISO8601_DATETIME_FORMAT;

    // Where answers that are read as files go.
    public static string TempFolderPath
    {
        get;
        set
        {
            if (!string.IsNullOrEmpty(value))
                Directory.CreateDirectory(value);
            field = string.IsNullOrEmpty(value) || Path.EndsInDirectorySeparator(value) ? value : value + Path.DirectorySeparatorChar;
        }
    } = Path.GetTempPath();

    public static string ToDebugReport() =>
        $"""
            OS: {Environment.OSVersion}
            .NET: {Environment.Version}
            API version: 0.0.1
            Package version: 1.0.0
            """;
}
