// The page where players get the game and say what they think of it.
public static class LinkToStores
{
    public static void OpenLink() => Host.Current.OpenAddress(Addresses.Store);
}
