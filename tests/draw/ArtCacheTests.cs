/*
 * Checks that ArtCache keeps pictures as files, draws damaged ones anew and removes those long
 * unused. Each test opens the cache on its own temporary folder. Dispose first opens it on null,
 * so that the folder is no longer in use when it is deleted.
 */
namespace Tests;

public sealed class ArtCacheTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("pictures").FullName;

    public void Dispose()
    {
        ArtCache.Open(null);
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(1)]
    public void A_file_that_has_lost_its_content_is_drawn_anew(double left)
    {
        ArtCache.Open(folder);
        int drawn = 0;
        byte[] noise = new byte[64 * 64 * 4];
        new Random(1).NextBytes(noise);
        Assert.Equal(noise, Get());
        string path = Directory.GetFiles(folder).Single();
        byte[] file = File.ReadAllBytes(path);
        // Zeroes the end of the file without changing its length: 0.5 keeps the first half, 1
        // keeps everything.
        file.AsSpan((int)(left * file.Length)).Clear();
        File.WriteAllBytes(path, file);
        for (int i = 0; i < 2; i++)
            Assert.Equal(noise, Get());
        // One drawing fills the cache and a damaged file costs a second one. The last Get must
        // find the repaired file, or there would be a third.
        Assert.Equal(left == 1 ? 1 : 2, drawn);

        byte[] Get() =>
            ArtCache
                .Get(
                    "noise",
                    () =>
                    {
                        drawn++;
                        var pixels = new Pixels(64, 64);
                        noise.CopyTo(pixels.Data);
                        return pixels;
                    }
                )
                .Data.ToArray();
    }

    // Reading changes no date on many systems.
    [Fact]
    public void What_is_read_stays_and_what_is_not_goes_after_a_month()
    {
        ArtCache.Open(folder);
        foreach (string key in new[] { "used", "forgotten" })
            Get(key);
        foreach (string file in Directory.GetFiles(folder))
            File.SetLastWriteTimeUtc(file, new(2000, 1, 1));
        // Must renew the file's date itself; "forgotten" keeps the year 2000 and goes after the
        // next Open.
        Get("used");
        ArtCache.Open(folder);
        Waiting.Await(() => Directory.GetFiles(folder).Length < 2);
        // The maker throws, so this passes only if the picture comes from its file.
        Get("used", () => throw new InvalidOperationException("It is gone"));

        static void Get(string key, Func<Pixels>? make = null) => ArtCache.Get(key, make ?? (() => new Pixels(1, 1))).Dispose();
    }
}
