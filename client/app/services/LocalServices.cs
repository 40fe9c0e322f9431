/// Stand-ins for services that a desktop lacks: files in the player's folder.
public static class LocalServices
{
    public static void Open(string folder)
    {
        GooglePlayGamesManager.Service = new LocalGamesService(Path.Combine(folder, "cloud"));
        RemoteSettings.Open(Path.Combine(folder, "remote.json"));
    }
}
