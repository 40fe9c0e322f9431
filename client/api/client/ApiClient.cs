using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Quorvale.Api.Client;

// The REST server's address, the serialisation of records, and whether the server is reachable.
public class ApiClient
{
    // Menus make a row or a figure for each item of a list, so one that is endless would stop the game.
    const int MostItems = 500;

    public const double TIME_INACTIVE_TO_BE_CLASSED_INACTIVE = 22;
    public const double TIME_TILL_HEARTBEAT = 7;

    static readonly JsonSerializerOptions answers = new(ApiJson.Default.Options)
    {
        TypeInfoResolver = ApiJson.Default.WithAddedModifier(LimitLists),
    };

    // The last request ended without an answer.
    public static bool wasLastMessageTimeout;

    // Why the server's certificate was refused at the last request, in English.
    public static string? certificateFault;

    // When the last answer of any status arrived and when the server was last pinged, in seconds of `Now`.
    public static double lastSuccessfullResponseTime = double.NegativeInfinity;
    public static double lastHeartbeat = double.NegativeInfinity;

    public ApiClient(string basePath) => BasePath = basePath;

    // Scheme, host and optional path, without a trailing slash.
    public string BasePath
    {
        get;
        set =>
            field = IsSafe(new Uri(value))
                ? value.TrimEnd('/')
                : throw new ArgumentException($"The server {value} must be addressed with https");
    }

    // Plain http is for this machine only, as requests carry the token.
    public static bool IsSafe(Uri server) => server is { Scheme: "https" } or { Scheme: "http", IsLoopback: true };

    // Seconds that no setting of the machine's clock moves.
    public static double Now => Time.Ticks / (double)TimeSpan.TicksPerSecond;

    // Lets an endpoint be constructed from an address.
    public static implicit operator ApiClient(string basePath) => new(basePath);

    public static void Heartbeat(double time)
    {
        wasLastMessageTimeout = false;
        lastSuccessfullResponseTime = time;
        Tracker.Track(Event.api_received_first_heartbeat, TrackType.FIRST_EVENT_OF_SESSION);
    }

    public static void ReportTimeout() => wasLastMessageTimeout = true;

    public static bool WasLastMessageTimeout() => wasLastMessageTimeout;

    // Also pings the server when it has been silent for a while.
    public static bool IsOnline()
    {
        double now = Now;
        if (now - lastSuccessfullResponseTime > TIME_TILL_HEARTBEAT && now - lastHeartbeat > TIME_TILL_HEARTBEAT)
        {
            StatusApi.Get(_ => { });
            lastHeartbeat = now;
        }
        return now - lastSuccessfullResponseTime < TIME_INACTIVE_TO_BE_CLASSED_INACTIVE;
    }

    public static string GetApiKeyWithPrefix(string id)
    {
        string key = Configuration.ApiKey.GetValueOrDefault(id, "");
        return Configuration.ApiKeyPrefix.TryGetValue(id, out var prefix) ? $"{prefix} {key}" : key;
    }

    // Adds the login token if the settings contain "Bearer".
    public static void UpdateParamsForAuth(HttpRequestHeaders headerParams, params ReadOnlySpan<string> authSettings)
    {
        // without a token the value is only a prefix and a blank, which a validating Add would trim
        if (authSettings.Contains("Bearer"))
            headerParams.TryAddWithoutValidation("Authorization", GetApiKeyWithPrefix("Authorization"));
    }

    // Formats an argument for a path; the result is not escaped yet.
    public static string ParameterToString(object? value) =>
        value switch
        {
            DateTime time => time.ToString(Configuration.DateTimeFormat, CultureInfo.InvariantCulture),
            IEnumerable<string> texts => string.Join(',', texts),
            _ => $"{value}",
        };

    // For one segment of a path.
    public static string EscapeString(string text) => Uri.EscapeDataString(text);

    public static string Base64Encode(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    [return: NotNullIfNotNull(nameof(record))]
    public static string? Serialize(object? record)
    {
        try
        {
            return record == null ? null : JsonSerializer.Serialize(record, record.GetType(), ApiJson.Default);
        }
        catch (Exception error)
        {
            throw new ApiException(500, error.Message);
        }
    }

    // A string is returned unparsed, a stream reads from a new file; an empty body gives null. Lists lose their gaps and an endless rest.
    public static T? Deserialize<T>(string content)
        where T : class
    {
        if (content is T text)
            return text;
        if (typeof(T) == typeof(Stream))
            return (T)(object)ToFile(content);
        return content == "" ? null : (T?)JsonSerializer.Deserialize(content, typeof(T), answers);
    }

    static void LimitLists(JsonTypeInfo type)
    {
        if (type.Kind == JsonTypeInfoKind.Enumerable && type.ElementType?.IsClass == true)
            type.OnDeserialized = list =>
            {
                var items = (IList)list;
                if (items.Count > MostItems)
                    Log.WarnOnce($"The server sends more than {MostItems} items in one list; the rest is left out");
                while (items.Count > MostItems)
                    items.RemoveAt(items.Count - 1);
                for (int i = items.Count - 1; i >= 0; i--)
                    if (items[i] == null)
                        items.RemoveAt(i);
            };
    }

    static FileStream ToFile(string content)
    {
        string folder = Configuration.TempFolderPath is { Length: > 0 } chosen ? chosen : Path.GetTempPath();
        string path = Path.Combine(folder, $"{Guid.NewGuid()}");
        try
        {
            File.WriteAllText(path, content);
            return File.OpenRead(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new ApiException(500, error.Message);
        }
    }

    // Copies the stream at once, so that the caller may close it.
    public static HttpContent ParameterToFile(string name, Stream stream)
    {
        var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        string fileName = stream is FileStream file ? Path.GetFileName(file.Name) : "no_file_name_provided";
        return new MultipartFormDataContent { { new ByteArrayContent(bytes.ToArray()), name, fileName } };
    }
}
