using System.Net.Http.Headers;
using System.Runtime.CompilerServices;
using Quorvale.Api.Client;

namespace Quorvale.Api;

// The one road of every call to the REST server. A call ends in exactly one of its callbacks, on the main thread.
public abstract class Endpoint(ApiClient? apiClient)
{
    protected static readonly HttpMethod GET = HttpMethod.Get;
    protected static readonly HttpMethod POST = HttpMethod.Post;

    const float LongestSeconds = 5;

    // Requests go to the default client's server, whatever an instance holds.
    public ApiClient ApiClient { get; set; } = apiClient ?? Configuration.DefaultApiClient;

    public void SetBasePath(string basePath) => ApiClient.BasePath = basePath;

    public string GetBasePath() => ApiClient.BasePath;

    // Stands in for the failure callback of a caller without one.
    protected static void Ignore(int statusCode, string message) { }

    // Sends one request. T is the record that answers; the body is a record too, or a file to upload.
    protected static void Call<T>(
        HttpMethod method,
        Route route,
        Action<T?> done,
        Action<int, string> failed,
        object? body = null,
        bool withToken = true,
        [CallerMemberName] string operation = "",
        [CallerArgumentExpression(nameof(body))] string? bodyName = null
    )
        where T : class
    {
        if (route.Fault != null)
            throw new ApiException(400, $"{route.Fault} when calling {operation}");
        if (bodyName != null)
            Require(body, bodyName, operation);

        var request = new HttpRequestMessage(method, Configuration.DefaultApiClient.BasePath + route.Path);
        var content = body == null ? null : Write(body);
        // a few GETs demand a record that never travels
        if (method == POST)
            request.Content = content;
        if (withToken)
            ApiClient.UpdateParamsForAuth(request.Headers, "Bearer");
        Http.Send(request, LongestSeconds, answer => Finish(answer, done, failed));
    }

    protected static void Require(
        object? argument,
        [CallerArgumentExpression(nameof(argument))] string name = "",
        [CallerMemberName] string operation = ""
    )
    {
        if (argument == null)
            throw new ApiException(400, $"Missing required parameter '{name}' when calling {operation}");
    }

    static HttpContent Write(object body) =>
        body is Stream file
            ? ApiClient.ParameterToFile("file_to_upload", file)
            : new StringContent(ApiClient.Serialize(body), new MediaTypeHeaderValue("application/json"));

    // Reads the answer beside the main thread; what it gives back runs there.
    internal static Action Finish<T>(HttpAnswer answer, Action<T?> done, Action<int, string> failed)
        where T : class
    {
        if (answer.End != HttpEnd.Finished)
            return () => Fail(answer, failed);
        var tell = Read(answer, done, failed);
        return () =>
        {
            ApiClient.Heartbeat(ApiClient.Now);
            tell();
        };
    }

    static void Fail(HttpAnswer answer, Action<int, string> failed)
    {
        // after a time-out the caller hears first; the trouble shows even when the caller raises
        if (answer.End is HttpEnd.Error or HttpEnd.Aborted)
            ApiClient.ReportTimeout();
        try
        {
            failed(500, Describe(answer));
        }
        finally
        {
            ApiClient.ReportTimeout();
        }
    }

    static Action Read<T>(HttpAnswer answer, Action<T?> done, Action<int, string> failed)
        where T : class
    {
        if (answer.Status is not (>= 200 and < 300 or 304))
            return () => failed(answer.Status, answer.Text);
        try
        {
            var record = ApiClient.Deserialize<T>(answer.Text);
            return () => done(record);
        }
        catch (Exception error)
        {
            Log.Error($"An answer is no {typeof(T).Name}: {error.Message}");
            return () => failed(500, error.Message);
        }
    }

    static string Describe(HttpAnswer answer)
    {
        if (answer.Error == null)
            return answer.End switch
            {
                HttpEnd.ConnectionTimedOut => "Connection Timed Out!",
                HttpEnd.TimedOut => "Processing the request Timed Out!",
                _ => "Request Aborted!",
            };
        string text = $"Request Finished with Error! {answer.Error.Message}";
        Log.Error(text);
        return text;
    }
}
