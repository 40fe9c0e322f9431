using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>A disk cache of rasterised drawings, which makes later starts quick.</summary>
public static class ArtCache
{
    // Increase this when a code change alters the rasterised output or the files.
    const int Version = 3;

    const long MaxBytes = 500 << 20;

    // For so long a file is kept after its last use.
    static readonly TimeSpan longestRest = TimeSpan.FromDays(30);

    // A file's date tells its last use as exactly as this.
    static readonly TimeSpan day = TimeSpan.FromDays(1);

    // Null disables the cache.
    static string? folder;

    /// <summary>Enables the cache, or disables it without a path. Deletes files unused for a month, and the oldest ones beyond the size limit.</summary>
    public static void Open(string? path)
    {
        folder = path;
        Background.Run(Tidy, int.MaxValue);
    }

    public static Pixels Get(IDrawing drawing, float density) => Get(KeyOf(drawing, density), () => drawing.Rasterise(density));

    /// <summary><c>key</c> must change with whatever the pixels depend on.</summary>
    public static Pixels Get(string key, Func<Pixels> make)
    {
        if (folder == null)
            return make();
        string path = PathOf(key);
        if (Read(path) is { } kept)
            return kept;
        var made = make();
        Write(path, made);
        return made;
    }

    /// <summary>Draws what isn't there yet.</summary>
    public static void Fill(IDrawing drawing, float density)
    {
        if (folder != null && !File.Exists(PathOf(KeyOf(drawing, density))))
            Get(drawing, density).Dispose();
    }

    static string KeyOf(IDrawing drawing, float density) => $"{drawing.Stamp}|{density:R}";

    static string PathOf(string key) => Path.Combine(folder!, Digest($"{Version}|{key}"));

    internal static string Digest(string key) => Convert.ToHexString(SHA1.HashData(Encoding.UTF8.GetBytes(key)));

    static Pixels? Read(string path)
    {
        Pixels? pixels = null;
        try
        {
            if (!File.Exists(path))
                return null;
            using var file = new BinaryReader(new ZLibStream(File.OpenRead(path), CompressionMode.Decompress));
            pixels = new(file.ReadInt32(), file.ReadInt32());
            file.BaseStream.ReadExactly(pixels.Data);
            // the end holds a checksum: after a power cut a file may have its length, but not its content
            if (file.BaseStream.ReadByte() < 0)
            {
                NoteUse(path);
                return pixels;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or OverflowException)
        {
            // incomplete or damaged: it is rasterised again
        }
        pixels?.Dispose();
        return null;
    }

    // Many systems don't keep the date of the last reading, so a file's own date tells it.
    static void NoteUse(string path)
    {
        try
        {
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(path) > day)
                File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // it is in use by another game, which notes it, or can't be changed here at all
        }
    }

    static void Write(string path, Pixels pixels)
    {
        string temporary = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}"; // a second game may write it too
        try
        {
            Directory.CreateDirectory(folder!);
            using (var file = new BinaryWriter(new ZLibStream(File.Create(temporary), CompressionLevel.Fastest)))
            {
                file.Write(pixels.Width);
                file.Write(pixels.Height);
                file.Write(pixels.Data);
            }
            File.Move(temporary, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.WarnOnce($"Pictures cannot be kept in {folder}: every start draws them anew");
            Discard(temporary); // a full disk needs the room
        }
    }

    static void Discard(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // in use, so that it goes another time; or nothing may be written here, and nothing is there
        }
    }

    static void Tidy()
    {
        if (!Directory.Exists(folder))
            return;
        long size = 0;
        foreach (var file in new DirectoryInfo(folder).GetFiles().Where(f => f.Exists).OrderByDescending(f => f.LastWriteTimeUtc))
            if ((size += file.Length) > MaxBytes || DateTime.UtcNow - file.LastWriteTimeUtc > longestRest)
                Discard(file.FullName);
    }
}
