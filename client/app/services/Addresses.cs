using Quorvale.Api.Client;

// Web addresses other than the game's server. The operators set them; where one is empty, no button leads there.
static class Addresses
{
    // Where players get and review the game.
    public static string Store { get; set; } = "";

    public static string RoadMap { get; set; } = "";

    // Where players join the community's chat.
    public static string CommunityInvite { get; set; } = "";

    // JSON with the number of the chat's users online; without an address of its own, the game's server counts them.
    public static string CommunityChat
    {
        get => field != "" ? field : Configuration.DefaultApiClient.BasePath + "/community/widget";
        set;
    } = "";

    // The game's pages in the stores for telephones.
    public static string AppleStore { get; set; } = "";
    public static string GooglePlay { get; set; } = "";

    // Followed by the name of a news story's picture.
    public static string NewsPictures => Configuration.DefaultApiClient.BasePath + "/news/pictures/";

    public static void Read()
    {
        Store = RemoteSettings.GetText("storePage");
        RoadMap = RemoteSettings.GetText("roadMap");
        CommunityInvite = RemoteSettings.GetText("communityInvite");
        CommunityChat = RemoteSettings.GetText("communityChat");
        AppleStore = RemoteSettings.GetText("appleStore");
        GooglePlay = RemoteSettings.GetText("googlePlay");
    }
}
