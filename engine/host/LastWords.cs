using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells the player why the game ends: on standard error, and on Windows, where nobody sees that, in a message box too.</summary>
public static partial class LastWords
{
    // The box has a red sign and comes to the front.
    const uint Style = 0x10 | 0x10000;

    // More letters would make it higher than the screen.
    const int MostInBox = 800;

    /// <summary>Finds the player's language for a text.</summary>
    public static Func<string, string> Translate { get; set; } = text => text;

    /// <summary>The details are for whoever mends it, and are not translated.</summary>
    public static void Say(string text, string details = "")
    {
        string all = $"{InPlayersLanguage(text)}\n{details}".TrimEnd();
        Log.TryWrite(() => Console.Error, all);
        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, all[..Math.Min(all.Length, MostInBox)], AppDomain.CurrentDomain.FriendlyName, Style);
    }

    static string InPlayersLanguage(string text)
    {
        try
        {
            return Translate(text);
        }
        catch (Exception) // the translations may be what is damaged
        {
            return text;
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint style);
}
