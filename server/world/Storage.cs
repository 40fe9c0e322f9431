using System.Buffers;
using System.Runtime.InteropServices;
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// A store of JSON documents that survives being killed at any moment.
// Each line of the file is one change, holding the complete documents that it touched, by key. The first line, with all documents so far,
// is written whole; of the others, an incomplete last one is ignored. Zeros follow: room that is kept for a full disk. They also show
// through a last line of which a power cut has kept only the end.
sealed class Storage : IDisposable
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

    void ReadAll(string source, Action<string, byte[]> read)
    {
        byte[] all = File.ReadAllBytes(source);
        string part = "line 1";
        try
        {
            if (!all.Contains((byte)'\n'))
                throw new JsonException("It breaks off");
            int number = 1;
            foreach (var line in Lines(all))
            {
                part = $"line {number++}";
                if (end > 0 && line.Span.Contains((byte)0) && !all.AsSpan((int)end + line.Length + 1).Contains((byte)'\n'))
                    break;
                Apply(Change(line));
                end += line.Length + 1;
            }
            foreach (var (key, content) in documents)
            {
                part = key;
                read(key, content);
            }
        }
        catch (Exception error)
        {
            Log.Error($"{source}, {part}: {error.Message}");
            throw source == path && SaveToCopy(all, read)
                ? new DataFolderException(
                    "The accounts in {0} are damaged. To play on with their last good copy, move this file away.",
                    source
                )
                : new DataFolderException(
                    "The accounts in {0} are damaged, and there is no good copy. To begin anew, move this file away.",
                    source
                );
        }
    }

    // Brings the copy up to date with every sound line of the damaged file. What a broken line held is lost only if no later one holds it
    // too. Returns false if nothing is sound.
    bool SaveToCopy(byte[] damaged, Action<string, byte[]> read)
    {
        var emptyChange = "{}\n"u8; // marks a copy that has been brought up to date; dates can be those of a wrong clock
        documents.Clear();
        byte[] saved = File.Exists(copy) ? File.ReadAllBytes(copy) : [];
        ApplySound(saved, read);
        if (documents.Count > 0 && saved.AsSpan().EndsWith(emptyChange))
            return true; // by an earlier start, perhaps when less was damaged
        ApplySound(damaged, read);
        if (documents.Count == 0)
            return false;
        try
        {
            SafeFile.Write(copy, [.. Line(documents!), .. emptyChange]);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw DataFolderException.CannotWrite(Path.GetDirectoryName(path)!); // to move the file away now would lose what is sound in it
        }
    }

    void ApplySound(byte[] all, Action<string, byte[]> read)
    {
        foreach (var line in Lines(all))
        {
            try
            {
                var change = Change(line);
                foreach (var (key, content) in change)
                {
                    if (content != null)
                        read(key, content);
                }
                Apply(change);
            }
            catch (Exception error)
            {
                Log.Info($"A damaged line is left out: {error.Message}");
            }
        }
    }

    static IEnumerable<ReadOnlyMemory<byte>> Lines(byte[] all)
    {
        for (int start = 0, length; (length = all.AsSpan(start).IndexOf((byte)'\n')) >= 0; start += length + 1)
            yield return all.AsMemory(start, length);
    }

    static Dictionary<string, byte[]?> Change(ReadOnlyMemory<byte> line)
    {
        using var json = JsonDocument.Parse(line);
        return json.RootElement.EnumerateObject().ToDictionary(document => document.Name, Content);
    }

    static byte[]? Content(JsonProperty document) =>
        document.Value.ValueKind == JsonValueKind.Null ? null : JsonMarshal.GetRawUtf8Value(document.Value).ToArray();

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
