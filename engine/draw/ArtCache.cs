using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>A disk cache of rasterised drawings, which makes later starts quick.</summary>
public static class ArtCache
{
    // Increase this when a code change alters the rasterised output or the files.
    const int Version = 2;

    const long MaxBytes = 500 << 20;

    // Null disables the cache.
    static string? folder;

    /// <summary>Enables the cache, or disables it without a path. Deletes files unused for a month, and the oldest ones beyond the size limit.</summary>
    public static void Open(string? path)
    {
        folder = path;
        Background.Run(Tidy, int.MaxValue);
    }

    public static Pixels Get(IDrawing drawing, float density) => Get($"{drawing.Stamp}|{density:R}", () => drawing.Rasterise(density));

    /// <summary><c>key</c> must change with whatever the pixels depend on.</summary>
    public static Pixels Get(string key, Func<Pixels> make)
    {
        if (folder == null)
            return make();
        string path = Path.Combine(folder, Digest($"{Version}|{key}"));
        if (Read(path) is { } kept)
            return kept;
        var made = make();
        Write(path, made);
        return made;
    }

    internal static string Digest(string key) => Convert.ToHexString(SHA1.HashData(Encoding.UTF8.GetBytes(key)));

    static Pixels? Read(string path)
    {
        try
        {
            if (!File.Exists(path))
                return null;
            using var file = new BinaryReader(new ZLibStream(File.OpenRead(path), CompressionMode.Decompress));
            int width = file.ReadInt32(),
                height = file.ReadInt32();
            var data = new byte[checked(width * height * 4)];
            file.BaseStream.ReadExactly(data);
            // the end holds a checksum: after a power cut a file may have its length, but not its content
            return file.BaseStream.ReadByte() < 0 ? new(width, height, data) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or OverflowException)
        {
            return null; // incomplete or damaged: rasterise it again
        }
    }

    static void Write(string path, Pixels pixels)
    {
        try
        {
            Directory.CreateDirectory(folder!);
            string temporary = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}"; // a second game may write it too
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
        }
    }

    static void Tidy()
    {
        if (!Directory.Exists(folder))
            return;
        long size = 0;
        foreach (var file in new DirectoryInfo(folder).GetFiles().Where(f => f.Exists).OrderByDescending(f => f.LastAccessTimeUtc))
            if ((size += file.Length) > MaxBytes || file.LastAccessTimeUtc < DateTime.UtcNow.AddDays(-30))
                file.Delete();
    }
}
