using System.Text;
using Quorvale.Server;

namespace Tests;

public sealed class StorageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("storage").FullName;

    string File => Path.Combine(folder, "world.jsonl");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    Storage Open() => new(folder, (key, _) => Assert.NotEqual("broken", key));

    [Fact]
    public void A_change_that_was_cut_short_never_happened()
    {
        byte[] whole = [.. "{}\n{\"ada\":1,\"bo\":1}\n{\"ada\":2,\"bo\":2}\n{\"ada\":null,\"bo\":3}\n"u8];
        int firstLine = whole.IndexOf((byte)'\n') + 1;
        var seen = new HashSet<string>();
        for (int length = whole.Length; length >= firstLine; length--)
        {
            System.IO.File.WriteAllBytes(File, whole[..length]);
            using var storage = Open();
            seen.Add(string.Join(' ', storage.Documents.Select(document => document.Key + Encoding.UTF8.GetString(document.Value))));
        }
        Assert.Equal(["bo3", "ada2 bo2", "ada1 bo1", ""], seen);
    }

    // The first line is written whole, so nothing but damage can shorten it.
    [Theory]
    [InlineData("")]
    [InlineData("{\"ada\":1}")]
    [InlineData("{\"ada\":1}\n{\"bo\"?1}\n{\"ada\":2}\n")]
    [InlineData("{\"ada\":1,\"broken\":1}\n")]
    public void A_damaged_file_is_left_as_it_is_and_its_last_good_copy_serves_once_it_is_gone(string damaged)
    {
        using (var storage = Open())
            storage.Write(new() { ["ada"] = "7"u8.ToArray() });
        System.IO.File.WriteAllText(File, damaged);
        for (int start = 0; start < 2; start++)
            Assert.Contains(File, Assert.Throws<DataFolderException>(Open).Message);
        Assert.Equal(damaged, System.IO.File.ReadAllText(File));

        System.IO.File.Delete(File);
        using var restored = Open();
        Assert.Equal("7"u8, restored.Documents["ada"]);
    }

    [Fact]
    public void A_folder_belongs_to_one_server()
    {
        using var storage = Open();
        Assert.Throws<DataFolderException>(Open);
    }

    [Fact]
    public void The_file_does_not_grow_for_ever()
    {
        using var storage = Open();
        byte[] text = Encoding.UTF8.GetBytes($"\"{new string('a', 100_000)}\"");
        for (int i = 0; i < 200; i++)
            storage.Write(new() { ["ada"] = text });
        Assert.InRange(new FileInfo(File).Length, text.Length, 60 * text.Length);
    }
}
