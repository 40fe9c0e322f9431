// Sets up the platform's services; those that a desktop lacks use files in the player's folder.
public static class LocalServices
{
    public static void Open(string folder)
    {
        GooglePlayGamesManager.Service = new LocalGamesService(Path.Combine(folder, "cloud"));
        QuorvaleNotifications.gameNotificationsManager = new DesktopNotifications();
        RemoteSettings.Open(Path.Combine(folder, "remote.json"));
        Addresses.Read();
    }
}
