using System.Runtime.CompilerServices;
using Quorvale.Api.Client;

namespace Quorvale.Api;

// An endpoint's path, written as an interpolated string: `$"/user/link/{code}"`. Each argument is escaped into one segment.
[InterpolatedStringHandler]
public ref struct Route
{
    // The compiler requires both parameters.
    public Route(int literalLength, int formattedCount) { }

    public string Path { get; private set; } = "";

    // The error message for the first invalid argument.
    public string? Fault { get; private set; }

    public static implicit operator Route(string path) => new() { Path = path };

    public void AppendLiteral(string text) => Path += text;

    public void AppendFormatted(object? argument, [CallerArgumentExpression(nameof(argument))] string name = "")
    {
        string text = ApiClient.ParameterToString(argument);
        if (argument == null)
            Fault ??= $"Missing required parameter '{name}'";
        else if (text is "." or ".." && !Path.Contains('?')) // escaping cannot stop these from changing the path
            Fault ??= $"Parameter '{name}' cannot be '{text}'";
        Path += ApiClient.EscapeString(text);
    }
}
