// Places on the web beside the game's server.
static class Addresses
{
    // Where players get the game.
    public const string Store = "https://quorvale.example/get";

    public const string RoadMap = "https://quorvale.example/roadmap";

    // Answers with a document that counts who is there. Empty: there is no such chat.
    public static string CommunityChat { get; set; } = "";
}
