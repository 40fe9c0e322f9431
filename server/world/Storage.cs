using System.Buffers;
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// A store of JSON documents that survives being killed at any moment.
// Each line of the file is one change, holding the complete documents that it touched, by key. The first line, with all documents so far,
// is written whole; of the others, an incomplete last one is ignored. Zeros follow: room that is kept for a full disk. They also show
// through a last line of which a power cut has kept only the end.
sealed partial class Storage : IDisposable
{
    const int RoomForChanges = 4 << 20;

    // Enough for the ends of some dozens of matches.
    const int SpareRoom = 1 << 20;
    const int LeastSpareRoom = SpareRoom / 8;

    readonly string path;

    // The file as it was when it was last rewritten. It takes the place of one that is gone.
    readonly string copy;

    readonly Dictionary<string, byte[]> documents = [];

    // Documents that the full disk did not take, although they had to change.
    readonly Dictionary<string, byte[]?> unwritten = [];

    readonly FolderLock inUse;

    // Held while the disk is flushed, and while the file is replaced.
    readonly Lock flushing = new();

    // Null while something, such as a virus scanner, keeps it from being opened again.
    FileStream? file;
    long end;
    long tooLong;
    volatile int changesWritten;
    volatile int changesFlushed;

    // `read` gets each document, and throws if it is damaged.
    public Storage(string folder, Action<string, byte[]> read)
    {
        path = Path.Combine(folder, "world.jsonl");
        copy = Path.Combine(folder, "world-copy.jsonl");
        inUse = new(folder);
        try
        {
            string source = File.Exists(path) ? path : copy;
            if (File.Exists(source))
                ReadAll(source, read);
            file = Compacted();
            if (file.Length - end < LeastSpareRoom) // what is won now could not be kept
            {
                file.Dispose();
                throw DataFolderException.CannotWrite(folder);
            }
        }
        catch
        {
            inUse.Dispose();
            throw;
        }
    }

    public IReadOnlyDictionary<string, byte[]> Documents => documents;

    // Writes the change atomically. A null document is deleted. If the disk takes nothing, the change has not happened and this throws;
    // one that `mustHold` gets the spare room, and if that is used up it is kept nevertheless, and written with the next.
    public void Write(Dictionary<string, byte[]?> change, bool mustHold = false)
    {
        foreach (var (key, content) in unwritten)
            change.TryAdd(key, content);
        try
        {
            Append(Line(change), mustHold ? 0 : SpareRoom);
            unwritten.Clear();
        }
        catch (Exception error) when (mustHold)
        {
            Log.Error($"What has just happened is not stored yet: {error.Message}");
            foreach (var (key, content) in change)
                unwritten[key] = content;
        }
        Apply(change);
        changesWritten++;
        if (end > tooLong && !mustHold) // a battle that ends doesn't wait for it
        {
            lock (flushing)
            {
                file!.Dispose(); // some operating systems can't replace a file that is open
                file = null;
                try
                {
                    file = Compacted();
                }
                catch (Exception error) // the change has happened; the next one tries again
                {
                    Log.Warning($"{path} can't be opened now: {error.Message}");
                }
            }
        }
    }

    // Returns once all changes so far are safe from a power cut. A disk may take long for it, so other changes can be written meanwhile.
    public void Flush()
    {
        int mine = changesWritten;
        if (changesFlushed >= mine)
            return;
        lock (flushing)
        {
            if (changesFlushed >= mine)
                return; // together with somebody else's
            int changes = changesWritten;
            try
            {
                file?.Flush(flushToDisk: true);
            }
            catch (IOException error)
            {
                Log.Error($"{path} might not survive a power cut: {error.Message}");
            }
            changesFlushed = changes;
        }
    }

    public void Dispose()
    {
        if (unwritten.Count > 0)
            Write([], mustHold: true);
        lock (flushing)
        {
            file?.Dispose();
            file = Compacted(); // now the copy holds everything, and whatever shortens the file is damage
            file.Dispose();
            changesFlushed = changesWritten; // for answers that are still under way
        }
        inUse.Dispose();
    }

    // Leaves that much room behind the line.
    void Append(ReadOnlySpan<byte> line, int room)
    {
        if (file == null)
            lock (flushing)
                file = Compacted();
        long missing = end + line.Length + room - file.Length;
        if (missing > 0)
        {
            file.Position = file.Length;
            file.Write(new byte[missing]);
        }
        file.Position = end;
        file.Write(line);
        end = file.Position;
    }

    void Apply(Dictionary<string, byte[]?> change)
    {
        foreach (var (key, content) in change)
        {
            if (content == null)
                documents.Remove(key);
            else
                documents[key] = content;
        }
    }

    // Rewrites the file with only the latest version of each document, and opens it.
    FileStream Compacted()
    {
        try
        {
            var line = Line(documents!);
            SafeFile.Write(copy, line);
            SafeFile.Write(path, [.. line, .. new byte[SpareRoom]]);
            end = line.Length;
            unwritten.Clear();
        }
        catch (Exception error)
        {
            if (!File.Exists(path))
                throw DataFolderException.CannotWrite(Path.GetDirectoryName(path)!);
            Log.Warning($"{path} keeps its old lines for now: {error.Message}");
        }
        tooLong = end * 2 + RoomForChanges;
        return new(path, FileMode.Open, FileAccess.Write, FileShare.Read, bufferSize: 0);
    }

    static ReadOnlySpan<byte> Line(Dictionary<string, byte[]?> change)
    {
        var line = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(line))
        {
            json.WriteStartObject();
            foreach (var (key, content) in change)
            {
                json.WritePropertyName(key);
                json.WriteRawValue(content ?? "null"u8, skipInputValidation: true);
            }
            json.WriteEndObject();
        }
        line.Write("\n"u8);
        return line.WrittenSpan;
    }
}
