namespace Quorvale.Desktop;

// The folders and files that the program uses on this machine.
static class Folders
{
    // The folder with the local player's data.
    public static string Player(Options options) => options.Data ?? Path.Combine(Of(Environment.SpecialFolder.ApplicationData), "quorvale");

    // The player's settings, in a file that only the player can read.
    public static string Settings(Options options) => Path.Combine(Player(options), "settings.json");

    // The local server's accounts.
    public static string Accounts(Options options) =>
        Path.Combine(options.Data ?? Path.Combine(Of(Environment.SpecialFolder.LocalApplicationData), "quorvale"), "server");

    // The cache of rasterised pictures; safe to delete.
    public static string Cache()
    {
        string home =
            Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } set ? set
            : OperatingSystem.IsMacOS() ? Of(Environment.SpecialFolder.InternetCache) // which backups leave out
            : OperatingSystem.IsLinux() ? Path.Combine(Of(Environment.SpecialFolder.UserProfile), ".cache")
            : Of(Environment.SpecialFolder.LocalApplicationData);
        return Path.Combine(home, "quorvale", "pictures");
    }

    static string Of(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);
}
