// Stores the cloud saves in a local folder.
sealed class LocalGamesService(string folder) : IGamesService
{
    public bool IsSignedIn { get; private set; }

    public void SignIn(Action done)
    {
        IsSignedIn = true;
        done();
    }

    public void Read(string name, Action<string> done)
    {
        // Stays null only if reading failed, since a null from `SafeFile.Read` becomes an empty
        // string. `done` runs outside `Try`, so that a file error in the callback is not reported
        // as one of the saved games.
        string? content = null;
        Try(() => content = SafeFile.Read(FileOf(name)) ?? "");
        if (content != null)
            done(content);
    }

    public void Write(string name, string content) => Try(() => SafeFile.Write(FileOf(name), content));

    string FileOf(string name) => Path.Combine(folder, name + ".json");

    /// <summary>
    /// Logs file and permission errors and returns normally; other exceptions reach the caller.
    /// </summary>
    static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The saved games are out of reach: {error.Message}");
        }
    }
}
