using System.Text;
using Quorvale.Server;

namespace Tests;

public sealed class StorageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("storage").FullName;

    string File => Path.Combine(folder, "world.jsonl");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_change_that_was_cut_short_never_happened()
    {
        using (var storage = new Storage(folder))
        {
            storage.Write(new() { ["ada"] = "1"u8.ToArray(), ["bo"] = "1"u8.ToArray() });
            storage.Write(new() { ["ada"] = "2"u8.ToArray(), ["bo"] = "2"u8.ToArray() });
            storage.Write(new() { ["ada"] = null, ["bo"] = "3"u8.ToArray() });
        }
        byte[] whole = System.IO.File.ReadAllBytes(File);
        var seen = new HashSet<string>();
        for (int length = whole.Length; length >= 0; length--)
        {
            System.IO.File.WriteAllBytes(File, whole[..length]);
            using var storage = new Storage(folder);
            seen.Add(string.Join(' ', storage.Documents.Select(document => document.Key + Encoding.UTF8.GetString(document.Value))));
        }
        Assert.Equal(["bo3", "ada2 bo2", "ada1 bo1", ""], seen);
    }

    [Fact]
    public void A_folder_belongs_to_one_server()
    {
        using var storage = new Storage(folder);
        Assert.Throws<IOException>(() => new Storage(folder));
    }

    [Fact]
    public void The_file_does_not_grow_for_ever()
    {
        using var storage = new Storage(folder);
        byte[] text = Encoding.UTF8.GetBytes($"\"{new string('a', 100_000)}\"");
        for (int i = 0; i < 200; i++)
            storage.Write(new() { ["ada"] = text });
        Assert.InRange(new FileInfo(File).Length, text.Length, 60 * text.Length);
    }
}
