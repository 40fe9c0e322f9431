using System.Runtime.InteropServices;

namespace Quorvale.Desktop;

// What the program can't start without, checked before anything needs it: the runtime would say it in a page.
static class Requirements
{
    // In the order in which they are likely to be missing.
    static readonly string[] libraries = ["raylib", "libSkiaSharp", "libHarfBuzzSharp"];

    static readonly string[] folders = ["content", "fonts", "tables"];

    // When it was started from within the archive, for instance.
    const string Incomplete = "The game's files are missing. Unpack its whole folder and start it there.";

    // Throws an `IOException` that tells the player what to do.
    public static void Check()
    {
        if (!folders.All(folder => Directory.Exists(Path.Combine(AppContext.BaseDirectory, folder))))
            throw new IOException(Incomplete);
        if (IsSet("WAYLAND_DISPLAY") && !IsSet("DISPLAY"))
            throw new IOException("Under Wayland the game needs XWayland. Install it and log in again.");
        foreach (string library in libraries)
            if (!NativeLibrary.TryLoad(library, typeof(Requirements).Assembly, null, out _))
                throw new IOException(
                    OperatingSystem.IsWindows()
                        ? Incomplete
                        : "The game can't run here. It needs Windows 10 or Linux with glibc 2.35 (as in Debian 12 and Ubuntu 22.04) on a 64-bit Intel or AMD processor, or macOS 15.",
                    new DllNotFoundException($"{library} can't be loaded.")
                );
    }

    static bool IsSet(string variable) => Environment.GetEnvironmentVariable(variable) is { Length: > 0 };
}
