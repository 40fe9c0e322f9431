using System.Buffers;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// A store of JSON documents that survives being killed at any moment.
// Each line of the file is one change, holding the complete documents that it touched, by key. An incomplete last line is ignored.
sealed class Storage : IDisposable
{
    const int RoomForChanges = 4 << 20;

    readonly string path;
    readonly Dictionary<string, byte[]> documents = [];
    readonly FileStream inUse;
    FileStream file;
    long end;
    long tooLong;

    public Storage(string folder)
    {
        Directory.CreateDirectory(folder);
        path = Path.Combine(folder, "world.jsonl");
        // a lock file, since two servers would overwrite each other; the operating system releases it when the process dies
        inUse = new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        try
        {
            if (File.Exists(path))
                ReadAll();
            Compact();
            file = Open();
        }
        catch
        {
            inUse.Dispose();
            throw;
        }
    }

    public IReadOnlyDictionary<string, byte[]> Documents => documents;

    // Writes the change atomically. A null document is deleted.
    public void Write(Dictionary<string, byte[]?> change)
    {
        if (file.Length != end)
            file.SetLength(end); // drop what is left of a failed write
        file.Position = end;
        file.Write(Line(change));
        end = file.Position;
        Apply(change);
        if (end > tooLong)
            TidyUp();
    }

    public void Dispose()
    {
        file.Flush(flushToDisk: true);
        file.Dispose();
        inUse.Dispose();
    }

    void TidyUp()
    {
        // some operating systems can't replace a file that is open
        file.Dispose();
        try
        {
            Compact();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} keeps its old lines for now: {error.Message}");
        }
        file = Open();
    }

    void ReadAll()
    {
        var rest = File.ReadAllBytes(path).AsMemory();
        for (int number = 1, length; (length = rest.Span.IndexOf((byte)'\n')) >= 0; number++, rest = rest[(length + 1)..])
        {
            try
            {
                using var line = JsonDocument.Parse(rest[..length]);
                Apply(line.RootElement.EnumerateObject().ToDictionary(document => document.Name, Content));
            }
            catch (Exception error) when (error is JsonException or InvalidOperationException)
            {
                throw new InvalidDataException($"{path}, line {number}: {error.Message}");
            }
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

    // Rewrites the file with only the latest version of each document.
    void Compact() => SafeFile.Write(path, Encoding.UTF8.GetString(Line(documents!)));

    FileStream Open()
    {
        var opened = new FileStream(path, FileMode.Open, FileAccess.Write, FileShare.Read, bufferSize: 0);
        end = opened.Length;
        tooLong = end * 2 + RoomForChanges;
        return opened;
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
