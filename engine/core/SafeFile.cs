using System.Text;

namespace Engine;

/// <summary>Writes files atomically. A <c>FolderLock</c> keeps other programs from writing the same file.</summary>
public static class SafeFile
{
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
            File.Move(temporary, path, overwrite: true);
        }
        catch
        {
            File.Delete(temporary); // a full disk needs the room
            throw;
        }
    }
}
