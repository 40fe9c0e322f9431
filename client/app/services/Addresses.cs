// Web addresses other than the game's server.
static class Addresses
{
    // Where players get the game.
    public const string Store = "https://quorvale.example/get";

    public const string RoadMap = "https://quorvale.example/roadmap";

    // Returns JSON with the number of users online. Empty if there is no such chat.
    public static string CommunityChat { get; set; } = "";
}
