using Quorvale.Api.Model;

namespace Quorvale.Server;

// An HTTP method, a path such as "/user/{userKey}", and the handler that answers it.
sealed class Route
{
    Route(string method, string path, Func<Call, object?> handle, Type answerType)
    {
        Method = method;
        Path = path;
        Handle = handle;
        AnswersWithStatus = answerType == typeof(StatusResponse);
        if (answerType != typeof(Document) && ApiJson.Default.GetTypeInfo(answerType) == null)
            throw new InvalidOperationException($"{method} {path} answers with a {answerType.Name}, which has no line in ApiJson.cs");
    }

    public string Method { get; }
    public string Path { get; }
    public Func<Call, object?> Handle { get; }

    // If so, a `Refusal` is sent as 200 with `success` false and its message. Every other route refuses with 409 and plain text.
    public bool AnswersWithStatus { get; }

    public static Route Get<TAnswer>(string path, Func<Call, TAnswer> handle) => new("GET", path, call => handle(call), typeof(TAnswer));

    public static Route Post<TAnswer>(string path, Func<Call, TAnswer> handle) => new("POST", path, call => handle(call), typeof(TAnswer));
}
