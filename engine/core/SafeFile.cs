using System.Text;

namespace Engine;

/// <summary>Reads and writes the player's files, the latter atomically. A <c>FolderLock</c> keeps other programs from writing the same file.</summary>
/// <remarks>A virus scanner or a backup may hold a file for a moment, and is waited for.</remarks>
public static class SafeFile
{
    // Together a second.
    const int Attempts = 20,
        Pause = 50; // milliseconds

    // What the game reads this way is small.
    const int MostBytes = 16 << 20;

    /// <summary>Null if nothing has that name. What can't be a text of the game's, as a folder, throws an exception that says so.</summary>
    public static string? Read(string path)
    {
        if (!Path.Exists(path))
            return null;
        if (Directory.Exists(path))
            throw new IOException($"{path} is a folder");
        if (new FileInfo(path).Length > MostBytes)
            throw new IOException($"{path} is too large");
        string text = "";
        WhenFree(() => text = File.ReadAllText(path));
        return text;
    }

    /// <summary>Only its owner can read a secret file.</summary>
    public static void Write(string path, string text, bool isSecret = true) => Write(path, Encoding.UTF8.GetBytes(text), isSecret);

    public static void Write(string path, ReadOnlySpan<byte> content, bool isSecret = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string temporary = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (isSecret && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        File.Delete(temporary);
        try
        {
            using (var stream = new FileStream(temporary, options))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            // the folder has taken the whole content, so only another program can still be in the way
            WhenFree(() => File.Move(temporary, path, overwrite: true));
        }
        catch
        {
            File.Delete(temporary); // a full disk needs the room
            throw;
        }
    }

    static void WhenFree(Action use)
    {
        for (int left = Attempts; ; left--)
            try
            {
                use();
                return;
            }
            catch (Exception error) when (left > 0 && MayPass(error))
            {
                Thread.Sleep(Pause);
            }
    }

    // Windows refuses a file that is in use as it does one without the right to it.
    static bool MayPass(Exception error) => error is IOException || (error is UnauthorizedAccessException && OperatingSystem.IsWindows());
}
