using System.Buffers;
using System.Runtime.InteropServices;
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// A store of JSON documents that survives being killed at any moment.
// Each line of the file is one change, holding the complete documents that it touched, by key. The first line, with all documents so far,
// is written whole; of the others, an incomplete last one is ignored.
sealed class Storage : IDisposable
{
    const int RoomForChanges = 4 << 20;

    readonly string path;

    // The file as it was when it was last rewritten. It takes the place of one that is gone.
    readonly string copy;

    readonly Dictionary<string, byte[]> documents = [];

    // Documents that the full disk did not take, although they had to change.
    readonly Dictionary<string, byte[]?> unwritten = [];

    readonly FolderLock inUse;
    FileStream file;
    long end;
    long tooLong;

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
        }
        catch
        {
            inUse.Dispose();
            throw;
        }
    }

    public IReadOnlyDictionary<string, byte[]> Documents => documents;

    // Writes the change atomically. A null document is deleted. If the disk takes nothing, the change has not happened and this throws;
    // one that `mustHold` is kept nevertheless, and written with the next.
    public void Write(Dictionary<string, byte[]?> change, bool mustHold = false)
    {
        foreach (var (key, content) in unwritten)
            change.TryAdd(key, content);
        try
        {
            Append(Line(change));
            unwritten.Clear();
        }
        catch (Exception error) when (mustHold)
        {
            Log.Error($"What has just happened is not stored yet: {error.Message}");
            foreach (var (key, content) in change)
                unwritten[key] = content;
        }
        Apply(change);
        if (end > tooLong)
        {
            file.Dispose(); // some operating systems can't replace a file that is open
            file = Compacted();
        }
    }

    public void Dispose()
    {
        if (unwritten.Count > 0)
            Write([], mustHold: true);
        file.Dispose();
        Compacted().Dispose(); // now the copy holds everything, and whatever shortens the file is damage
        inUse.Dispose();
    }

    void Append(ReadOnlySpan<byte> line)
    {
        if (file.Length != end)
            file.SetLength(end); // drop what is left of a failed write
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
            for (int number = 1, length; (length = all.AsSpan((int)end).IndexOf((byte)'\n')) >= 0; end += length + 1)
            {
                part = $"line {number++}";
                using var line = JsonDocument.Parse(all.AsMemory((int)end, length));
                Apply(line.RootElement.EnumerateObject().ToDictionary(document => document.Name, Content));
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
            throw new DataFolderException(
                "The accounts in {0} are damaged. To play on with their last good copy, move this file away.",
                source
            );
        }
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
            SafeFile.Write(path, line);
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
