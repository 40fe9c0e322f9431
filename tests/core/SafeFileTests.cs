/*
 * Blocks a file for 120 ms while SafeFile reads or writes it on another thread, and checks that
 * the call waits and then succeeds instead of failing at once.
 */
namespace Tests;

public sealed class SafeFileTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string File => Path.Combine(folder, "file");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task What_another_program_holds_for_a_moment_is_read_and_written_after_it()
    {
        SafeFile.Write(File, "old");
        // FileShare.None refuses every other opening until the stream is disposed.
        var scanner = new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.None);
        var reading = Task.Run(() => SafeFile.Read(File));
        await Task.Delay(120);
        Assert.False(reading.IsCompleted);
        scanner.Dispose();
        Assert.Equal("old", await reading);

        System.IO.File.Delete(File);
        Directory.CreateDirectory(File); // nothing can take its place, as that of a file in use on Windows
        var writing = Task.Run(() => SafeFile.Write(File, "new"));
        await Task.Delay(120);
        Assert.False(writing.IsCompleted);
        Directory.Delete(File);
        await writing;
        Assert.Equal("new", SafeFile.Read(File));
        // The file is the folder's only entry, so the delayed write has left no temporary file
        // behind.
        Assert.Equal([File], Directory.GetFileSystemEntries(folder));
    }
}
