using System.Diagnostics;

namespace Engine;

/// <summary>Keeps other programs out of a folder. The system releases it when this program ends, even if it is killed.</summary>
public sealed class FolderLock : IDisposable
{
    readonly FileStream file;

    /// <summary>Waits for a program that is just closing, at most this many seconds.</summary>
    public FolderLock(string folder, double patience = 0)
    {
        var waited = Stopwatch.StartNew();
        while ((file = TryOpen(folder)!) == null)
        {
            if (waited.Elapsed.TotalSeconds >= patience)
                throw new DataFolderException(
                    "Another game or server is using the folder {0}. Close it, or choose another folder with --data.",
                    folder
                );
            Thread.Sleep(50);
        }
    }

    public void Dispose() => file.Dispose();

    static FileStream? TryOpen(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (CanWrite(folder))
        {
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw DataFolderException.CannotWrite(folder);
        }
    }

    // Systems report a file in use and one that can't be written as the same exception.
    static bool CanWrite(string folder)
    {
        try
        {
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
