/*
 * Cuts, damages or blocks the files in a storage folder and checks what a newly opened Storage
 * makes of them. In world.jsonl the first line holds the documents at the start and each further
 * line is one change, a JSON object from key to new value, where null removes the document.
 * Content turns the result into a short text to compare. A folder serves one storage at a time, so
 * each has to be disposed before the next opens, except where the refusal is the point.
 */
using System.Text;
using Quorvale.Server;

namespace Tests;

public sealed class StorageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("storage").FullName;

    /// <summary>
    /// Hides System.IO.File inside this class, which is why that one is written out in full.
    /// </summary>
    string File => Path.Combine(folder, "world.jsonl");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Sorted by key, with each value right behind its key: documents ada = 2 and bo = 2 give "ada2
    /// bo2".
    /// </summary>
    static string Content(Storage storage) =>
        string.Join(
            ' ',
            storage.Documents.OrderBy(document => document.Key).Select(document => document.Key + Encoding.UTF8.GetString(document.Value))
        );

    /// <summary>
    /// The callback throws for the key "broken", so a line can be valid JSON and still be refused
    /// for what it holds.
    /// </summary>
    Storage Open() => new(folder, (key, _) => Assert.NotEqual("broken", key));

    [Fact]
    public void A_change_that_was_cut_short_never_happened()
    {
        byte[] whole = [.. "{}\n{\"ada\":1,\"bo\":1}\n{\"ada\":2,\"bo\":2}\n{\"ada\":null,\"bo\":3}\n"u8];
        int firstLine = whole.IndexOf((byte)'\n') + 1;
        var seen = new HashSet<string>();
        // Takes one more byte off the end each time, down to the first line alone.
        for (int length = whole.Length; length >= firstLine; length--)
        {
            System.IO.File.WriteAllBytes(File, whole[..length]);
            using var storage = Open();
            seen.Add(Content(storage));
        }
        // The states go back by whole changes. A mixture such as "ada2 bo1" would mean that half a
        // line had been applied.
        Assert.Equal(["bo3", "ada2 bo2", "ada1 bo1", ""], seen);

        // a disk may write the end of a line first
        whole.AsSpan(whole.Length - 20, 10).Clear();
        // The last line is 20 bytes long with its line break, and its first ten are now zero. The
        // break is still there, so it can't serve as proof that the line is complete.
        System.IO.File.WriteAllBytes(File, whole);
        using var afterPowerCut = Open();
        Assert.Equal("ada2 bo2", Content(afterPowerCut));
    }

    // The first line is written whole, so nothing but damage can shorten it.
    [Theory]
    [InlineData("", "ada7 bo7")]
    [InlineData("{\"ada\":1}", "ada7 bo7")]
    [InlineData("{\"ada\":7\0\"bo\":7}\n{\"ada\":8}\n", "ada8 bo7")]
    [InlineData("{\"ada\":7,\"bo\":7}\n{\"ada\":8}\n{\"ada\":9,\"bo\"?9}\n", "ada8 bo7")]
    [InlineData("{\"ada\":7,\"bo\":7}\n{\"ada\":8,\"bo\":8}\n\0\0\n{\"bo\":null}\n{\"cy\":1}\n", "ada8 cy1")]
    [InlineData("{\"ada\":7,\"bo\":7}\n{\"ada\":8,\"broken\":1}\n{\"bo\":9}\n", "ada7 bo9")]
    public void A_damaged_file_is_left_as_it_is_and_all_that_is_sound_in_it_serves_once_it_is_gone(string damaged, string sound)
    {
        using (var storage = Open())
            storage.Write(new() { ["ada"] = "7"u8.ToArray(), ["bo"] = "7"u8.ToArray() });
        // The copy exists by now. Its date lies far ahead of the other file's, and that must not
        // spoil the outcome.
        System.IO.File.SetLastWriteTimeUtc(Path.Combine(folder, "world-copy.jsonl"), new(2050, 1, 1)); // by a wrong clock
        System.IO.File.WriteAllText(File, damaged);
        // Twice, because the first refusal must not leave anything behind that lets the second
        // start through.
        for (int start = 0; start < 2; start++)
            Assert.Contains(File, Assert.Throws<DataFolderException>(Open).Message);
        Assert.Equal(damaged, System.IO.File.ReadAllText(File));

        System.IO.File.Delete(File);
        using var restored = Open();
        // The result can hold more than the copy did: where the damaged file has a sound line with
        // ada 8, "ada8 bo7" takes 8 from that line and bo from the copy. As the file is deleted by
        // now, the refused starts must have saved such lines elsewhere.
        Assert.Equal(sound, Content(restored));
    }

    [Fact]
    public void Without_a_good_copy_the_player_is_told_so()
    {
        Open().Dispose();
        foreach (string file in Directory.GetFiles(folder, "*.jsonl"))
            System.IO.File.WriteAllText(file, "\0\n");
        Assert.Contains("no good copy", Assert.Throws<DataFolderException>(Open).Message);
        System.IO.File.Delete(File);
        // Just one file is left, the ruined copy, and the advice has to name it.
        string copy = Directory.GetFiles(folder, "*.jsonl").Single();
        string advice = Assert.Throws<DataFolderException>(Open).Message;
        Assert.Contains(copy, advice);
        Assert.Contains("no good copy", advice);
        System.IO.File.Delete(copy);
        // With both files gone the folder counts as new and opens again.
        Open().Dispose();
    }

    [Fact]
    public void A_folder_belongs_to_one_server()
    {
        using var storage = Open();
        Assert.Throws<DataFolderException>(Open);
    }

    [Fact]
    public void A_file_that_can_not_be_opened_for_a_while_takes_all_changes_afterwards()
    {
        byte[] text = Encoding.UTF8.GetBytes($"\"{new string('a', 100_000)}\"");
        int written = 0;
        using (var storage = Open())
        {
            // A folder in the file's place makes opening it fail, while the storage itself stays
            // in use.
            System.IO.File.Delete(File);
            Directory.CreateDirectory(File);
            Assert.Throws<DataFolderException>(() =>
            {
                for (; written < 100; written++) // until the file is rewritten
                    storage.Write(new() { ["ada"] = text, ["bo"] = Encoding.UTF8.GetBytes($"{written}") });
            });
            Directory.Delete(File);
            storage.Write(new() { ["cy"] = "1"u8.ToArray() });
        }
        using var next = Open();
        // The write that throws does not advance the counter, so if it fails at 5, the last good
        // one was bo4. That change must survive although its file was deleted, together with the
        // one written after the trouble.
        Assert.EndsWith($"bo{written - 1} cy1", Content(next));
    }

    [Fact]
    public void The_file_does_not_grow_for_ever()
    {
        using var storage = Open();
        byte[] text = Encoding.UTF8.GetBytes($"\"{new string('a', 100_000)}\"");
        // Appending alone would make about 20 MB of 200 writes. The limit of 60 texts, about 6 MB,
        // holds only if the file is rewritten now and then without the outdated lines.
        for (int i = 0; i < 200; i++)
            storage.Write(new() { ["ada"] = text });
        Assert.InRange(new FileInfo(File).Length, text.Length, 60 * text.Length);
    }
}
