using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// What the drawing library says about itself. We pass on little of it.
static unsafe class LibraryLog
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
        // without a window it would go on and crash: this is the last moment to end in good order
        Console.Error.WriteLine("No window can be opened here: there is no display, or it has no OpenGL 3.3.");
        Environment.Exit(1);
    }
}
