using System.Runtime.InteropServices;
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// Reads the file at the start. If it is damaged, all that is sound in it is saved.
sealed partial class Storage
{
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
}
