using System.Runtime.CompilerServices;
using Quorvale.Api.Client;

namespace Quorvale.Api;

// An endpoint's path, written as an interpolated text: `$"/user/link/{code}"`. Every argument becomes one segment of it.
[InterpolatedStringHandler]
public ref struct Route
{
    // The compiler asks for both numbers.
    public Route(int literalLength, int formattedCount) { }

    public string Path { get; private set; } = "";

    // What is wrong with the first unfit argument.
    public string? Fault { get; private set; }

    public static implicit operator Route(string path) => new() { Path = path };

    public void AppendLiteral(string text) => Path += text;

    public void AppendFormatted(object? argument, [CallerArgumentExpression(nameof(argument))] string name = "")
    {
        string text = ApiClient.ParameterToString(argument);
        if (argument == null)
            Fault ??= $"Missing required parameter '{name}'";
        else if (text is "." or ".." && !Path.Contains('?')) // no escape keeps these from walking up the path
            Fault ??= $"Parameter '{name}' cannot be '{text}'";
        Path += Uri.EscapeDataString(text);
    }
}
