using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>A disk cache of rasterised drawings, which makes later starts quick.</summary>
public static class ArtCache
{
    // Increase this when a code change alters the rasterised output.
    const int Version = 1;

    const long MaxBytes = 500 << 20;

    // Null disables the cache.
    static string? folder;

    /// <summary>Enables the cache. Deletes files unused for a month, and the oldest ones beyond the size limit.</summary>
    public static void Open(string path)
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
            using var file = new BinaryReader(File.OpenRead(path));
            int width = file.ReadInt32(),
                height = file.ReadInt32();
            var data = new byte[checked(width * height * 4)];
            using var packed = new DeflateStream(file.BaseStream, CompressionMode.Decompress);
            packed.ReadExactly(data);
            return new(width, height, data);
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
            using (var file = new BinaryWriter(File.Create(temporary)))
            {
                file.Write(pixels.Width);
                file.Write(pixels.Height);
                using var packed = new DeflateStream(file.BaseStream, CompressionLevel.Fastest);
                packed.Write(pixels.Data);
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
