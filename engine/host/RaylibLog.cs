using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// Receives Raylib's log and forwards only shader errors and failures to open the window.
static unsafe class RaylibLog
{
    // No OpenGL at all, none of this version, none for this screen, and whatever else keeps a window from opening.
    static readonly string[] noWindow = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545", "GLFW: Failed"];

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
        if (!noWindow.Any(said.StartsWith))
            return;
        // Raylib would carry on without a window and crash, so exit here with a clear message
        Console.Error.WriteLine("No window can be opened here: there is no display, or it has no OpenGL 3.3.");
        Environment.Exit(1);
    }
}
