namespace Quorvale.Api.Client;

// Where requests go and who they speak for.
public static class Configuration
{
    // The login replaces it by a client of the game's server.
    public static ApiClient DefaultApiClient { get; set; } = new("http://127.0.0.1");

    // By header name; "Authorization" holds the login token while there is one.
    public static Dictionary<string, string> ApiKey { get; } = [];

    // Stands before the key, with a blank between them.
    public static Dictionary<string, string> ApiKeyPrefix { get; } = [];
}
