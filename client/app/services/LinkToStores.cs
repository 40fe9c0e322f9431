// Opens the store page, where players download and review the game.
public static class LinkToStores
{
    public static void OpenLink() => Host.Current.OpenAddress(Addresses.Store);
}
