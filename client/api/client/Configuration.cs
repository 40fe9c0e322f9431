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
}
