// The platform's services, and files in the player's folder for those that a desktop lacks.
public static class LocalServices
{
    public static void Open(string folder)
    {
        GooglePlayGamesManager.Service = new LocalGamesService(Path.Combine(folder, "cloud"));
        QuorvaleNotifications.gameNotificationsManager = new DesktopNotifications();
        RemoteSettings.Open(Path.Combine(folder, "remote.json"));
    }
}
