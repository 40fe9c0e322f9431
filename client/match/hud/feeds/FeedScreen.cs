/// Where the news of a match and the players' words appear.
static class FeedScreen
{
    const float ChatWidth = 440;

    public static IEnumerable<SceneObject> Create(Hud hud, Game game)
    {
        SceneObject kills = KillBanner.Create(),
            news = InfoFeed.Create(Place.BottomLeft(134, 252, 320, 170)),
            message = ServerMessagePanel.Create(),
            said = ChatOutputPanel.Create(ChatWidth),
            quick = ChatPanel.Create();
        game.killFeed = kills.Find<KillFeed>();
        game.infoFeed = news.Find<InfoFeed>();
        hud.chatPanel = quick;
        hud.messageOverlay = message.Find<ServerMessagePanel>();
        hud.chatOutputPanel = said.Find<ChatOutputPanel>();
        return [kills, message, Chat.Create(Place.Bottom(0, 75, ChatWidth, 140), said), new("News", Place.Fill()) { new NearMiddle(), news, quick }];
    }
}
