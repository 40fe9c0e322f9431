using System.Net.Http.Headers;
using System.Runtime.CompilerServices;
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Sends every request to the REST server. Each request ends in exactly one of its callbacks, on the main thread.
public abstract class Endpoint(ApiClient? apiClient)
{
    /// <summary>The failure message of a request that got no answer begins with this; the system's reason follows.</summary>
    public const string TransportError = "Request Finished with Error!";

    protected static readonly HttpMethod GET = HttpMethod.Get;
    protected static readonly HttpMethod POST = HttpMethod.Post;

    const float TimeoutSeconds = 5;

    // Not used for sending: requests always go to the default client's server.
    public ApiClient ApiClient { get; set; } = apiClient ?? Configuration.DefaultApiClient;

    public void SetBasePath(string basePath) => ApiClient.BasePath = basePath;

    public string GetBasePath() => ApiClient.BasePath;

    // The default failure callback.
    protected static void Ignore(int statusCode, string message) { }

    // Sends one request. T is the type of the answer; the body is a record or a stream to upload.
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
        // a few GETs require a record that is never sent
        if (method == POST)
            request.Content = content;
        if (withToken)
            ApiClient.UpdateParamsForAuth(request.Headers, "Bearer");
        var ended = PendingCalls.BeginOne();
        Http.Send(request, TimeoutSeconds, answer => ended + Finish(answer, done, failed));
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

    // Parses the answer off the main thread and returns the action to run on it.
    internal static Action Finish<T>(HttpAnswer answer, Action<T?> done, Action<int, string> failed)
        where T : class
    {
        if (answer.End != HttpEnd.Finished)
            return () => Fail(answer, failed);
        var callback = Read(answer, done, failed);
        return () =>
        {
            ApiClient.Heartbeat(ApiClient.Now);
            callback();
        };
    }

    static void Fail(HttpAnswer answer, Action<int, string> failed)
    {
        ApiClient.certificateFault = (answer.Error as CertificateException)?.Message;
        // a time-out is flagged only after the callback has run, and even if the callback throws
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
            Log.ErrorOnce($"An answer is no {typeof(T).Name}: {error.Message}");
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
        string text = $"{TransportError} {answer.Error.Message}";
        Log.Error(text);
        return text;
    }
}
