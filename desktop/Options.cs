using System.Text.RegularExpressions;
using Quorvale.Api.Client;

namespace Quorvale.Desktop;

// The parsed command line.
sealed partial class Options
{
    public const string Usage = "Quorvale [--server ADDRESS] [--data DIR] [--windowed WxH] [--scene NAME [FILE]] [--passcode CODE]";

    // The REST server's address. When null, the game starts a server of its own.
    public string? Server { get; private set; }

    // Where settings and the local server's accounts are kept, instead of the user's own folders.
    public string? Data { get; private set; }

    public (int Width, int Height) Size { get; private set; } = (1280, 720);

    // When set, the game quits after a few seconds and saves a screenshot to this file.
    public string? Picture { get; private set; }

    public bool IsBench { get; private set; }

    // The only thing to measure, or null for all.
    public string? BenchPart { get; private set; }

    // What developers type to open their menus. Without one the menus stay closed.
    public string? Passcode { get; private set; }

    // The developers' scene in which the game starts instead of its own first one, and the file that the scene shows.
    public (string Name, string? File)? Scene { get; private set; }

    // Throws a `FormatException` that says what is wrong.
    public static Options Read(string[] arguments)
    {
        var options = new Options();
        for (int i = 0; i < arguments.Length; i++)
        {
            string name = arguments[i];
            string Value() =>
                ++i < arguments.Length && arguments[i] != "" ? arguments[i] : throw new FormatException($"{name} needs a value");
            switch (name)
            {
                case "--server":
                    options.Server = ReadAddress(Value());
                    break;
                case "--data":
                    options.Data = Path.GetFullPath(Value());
                    break;
                case "--windowed":
                    options.Size = ReadSize(Value());
                    break;
                case "--picture":
                    options.Picture = Value();
                    break;
                case "--scene":
                    options.Scene = (Value(), i + 1 < arguments.Length && !arguments[i + 1].StartsWith("--") ? Value() : null);
                    break;
                case "--passcode":
                    options.Passcode = Value();
                    break;
                case "--bench":
                    options.IsBench = true;
                    options.BenchPart = arguments.ElementAtOrDefault(++i);
                    break;
                default:
                    throw new FormatException($"\"{name}\" is not known");
            }
        }
        return options;
    }

    static string ReadAddress(string text)
    {
        if (!Uri.TryCreate(text, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
            throw new FormatException($"\"{text}\" is no address such as http://127.0.0.1:8080");
        if (!ApiClient.IsSafe(address))
            throw new FormatException($"A server on another machine takes https, as in https://{address.Authority}");
        return address.AbsoluteUri.TrimEnd('/'); // spelt alike, since each server has its own account
    }

    static (int, int) ReadSize(string text) =>
        SizeForm().Match(text) is { Success: true } match
            ? (int.Parse(match.Groups[1].Value), int.Parse(match.Groups[2].Value))
            : throw new FormatException($"\"{text}\" is no size such as 1280x720");

    [GeneratedRegex(@"^([1-9][0-9]{2,4})x([1-9][0-9]{2,4})$")]
    private static partial Regex SizeForm();
}
