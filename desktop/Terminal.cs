using System.Runtime.InteropServices;

namespace Quorvale.Desktop;

// Where the program's log can be read.
static partial class Terminal
{
    const int Output = -11;

    const uint File = 1,
        Pipe = 3,
        Starter = uint.MaxValue;

    // Windows gives no terminal to a program with a window, not even the one that it was started from. This takes it, if there is one
    // and the log doesn't go elsewhere.
    public static void Join()
    {
        if (OperatingSystem.IsWindows() && GetFileType(GetStdHandle(Output)) is not (File or Pipe))
            _ = AttachConsole(Starter);
    }

    [LibraryImport("kernel32")]
    private static partial nint GetStdHandle(int number);

    [LibraryImport("kernel32")]
    private static partial uint GetFileType(nint file);

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(uint process);
}
