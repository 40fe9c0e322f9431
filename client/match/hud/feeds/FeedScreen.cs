// Builds the feeds: kills and server messages below the score, notifications and chat above the selected unit's profile.
static class FeedScreen
{
    public static SceneObject[] Create(Hud hud, Game game)
    {
        SceneObject kills = KillBanner.Create(),
            message = ServerMessagePanel.Create(),
            news = InfoFeed.Create(ProfilePanel.Width),
            said = ChatOutputPanel.Create(ProfilePanel.Width);
        game.killFeed = kills.Find<KillFeed>();
        game.infoFeed = news.Find<InfoFeed>();
        hud.messageOverlay = message.Find<ServerMessagePanel>();
        hud.chatOutputPanel = said.Find<ChatOutputPanel>();
        var words = Chat.Create(Place.Bottom(ProfilePanel.Middle, ProfilePanel.Top, ProfilePanel.Width, 0), news, said);
        return [StoryBanner.Create(kills, message), words];
    }
}
