using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// Receives Raylib's log and forwards only shader errors and failures to open the window.
static unsafe class RaylibLog
{
    // No OpenGL at all, none of this version, none for this screen, or a driver that fails; and whatever else keeps a window from opening.
    static readonly string[] noWindow =
    [
        "GLFW: Error: 65542",
        "GLFW: Error: 65543",
        "GLFW: Error: 65545",
        "GLFW: Error: 65544 Description: GLX",
        "GLFW: Error: 65544 Description: WGL",
        "GLFW: Failed",
    ];

    public static void Open()
    {
        SetTraceLogCallback(&Listen);
        SetTraceLogLevel(TraceLogLevel.Warning);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Listen(int level, sbyte* text, sbyte* values)
    {
        string said = Logging.GetLogMessage((nint)text, (nint)values);
        if (said.StartsWith("SHADER"))
            Log.Warning(said);
        // once the window is open, the same words tell of an empty clipboard or an unplugged monitor, with which the game goes on
        if (IsWindowReady() || !noWindow.Any(said.StartsWith))
            return;
        // Raylib would carry on without a window and crash, so exit here with a clear message
        LastWords.Say(
            "The game cannot open its window: there is no display, or it has no OpenGL 3.3. A newer driver for the graphics card may help."
        );
        Environment.Exit(1);
    }
}
