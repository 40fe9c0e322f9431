using System.Diagnostics.CodeAnalysis;
using System.Net.Http.Headers;
using System.Text.Json;
using Quorvale.Analytics;
using Quorvale.Api.Model;

namespace Quorvale.Api.Client;

// A REST server's address, how records travel to it, and whether it can be reached.
public class ApiClient
{
    public const double TIME_INACTIVE_TO_BE_CLASSED_INACTIVE = 22;
    public const double TIME_TILL_HEARTBEAT = 7;

    // The last request ended without an answer.
    public static bool wasLastMessageTimeout;

    // When an answer of any status last arrived, and when the server was last pinged; on the clock of `Now`.
    public static double lastSuccessfullResponseTime;
    public static double lastHeartbeat;

    public ApiClient(string basePath) => BasePath = basePath;

    // Scheme, host and perhaps a path, without a slash at the end. Tokens leave this machine only encrypted.
    public string BasePath
    {
        get;
        set =>
            field = new Uri(value) is { Scheme: "https" } or { Scheme: "http", IsLoopback: true }
                ? value.TrimEnd('/')
                : throw new ArgumentException($"The server {value} must be addressed with https");
    }

    // Seconds of the clock that the signs of life are told by.
    public static double Now => Time.Utc.Ticks / (double)TimeSpan.TicksPerSecond;

    // An endpoint can be made with an address alone.
    public static implicit operator ApiClient(string basePath) => new(basePath);

    public static void Heartbeat(double time)
    {
        wasLastMessageTimeout = false;
        lastSuccessfullResponseTime = time;
        Tracker.Track(Event.api_received_first_heartbeat, TrackType.FIRST_EVENT_OF_SESSION);
    }

    public static void ReportTimeout() => wasLastMessageTimeout = true;

    // Also pings a server that has been silent for long.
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

    // "Bearer" among the settings asks for the login token.
    public static void UpdateParamsForAuth(HttpRequestHeaders headerParams, params ReadOnlySpan<string> authSettings)
    {
        // the checking way of adding a header would trim "Basic " while there is no token
        if (authSettings.Contains("Bearer"))
            headerParams.TryAddWithoutValidation("Authorization", GetApiKeyWithPrefix("Authorization"));
    }

    // An argument as it stands in a path, before it is escaped.
    public static string ParameterToString(object? value) =>
        value switch
        {
            DateTime time => time.ToString("o"),
            IEnumerable<string> texts => string.Join(',', texts),
            _ => $"{value}",
        };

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

    // A text is handed over as it came; an empty body holds no record.
    public static T? Deserialize<T>(string content)
        where T : class
    {
        if (content is T text)
            return text;
        return content == "" ? null : (T?)JsonSerializer.Deserialize(content, typeof(T), ApiJson.Default);
    }

    // Reads the stream at once, so that its owner may close it.
    public static HttpContent ParameterToFile(string name, Stream stream)
    {
        var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        string fileName = stream is FileStream file ? Path.GetFileName(file.Name) : "no_file_name_provided";
        return new MultipartFormDataContent { { new ByteArrayContent(bytes.ToArray()), name, fileName } };
    }
}
