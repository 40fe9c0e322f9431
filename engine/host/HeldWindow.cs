using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;

namespace Engine;

// Keeps the game running while its title bar or edge is held. Windows then reads all events itself, and polling doesn't return
// before they are released; but it calls timers meanwhile.
static unsafe partial class HeldWindow
{
    const uint Interval = 10; // milliseconds, the shortest that Windows knows

    // Seconds. Polling takes so long only when something is held.
    const double LongPoll = 0.05;

    // The messages of mouse buttons on the window's frame.
    const uint FirstButton = 0xA1,
        LastButton = 0xA9;

    static Action? frame;
    static double pollStart;
    static bool hasTimer,
        isHeld; // true in the frames that run meanwhile
    static ExceptionDispatchInfo? failure;

    // Polls the events. While this takes long, frames are run.
    public static void Await(Action poll, Action meanwhile)
    {
        if (!OperatingSystem.IsWindows())
        {
            poll();
            return;
        }
        if (!hasTimer)
            hasTimer = SetTimer(0, 0, Interval, &RunFrame) != 0;
        pollStart = Seconds;
        frame = meanwhile;
        poll();
        frame = null;
        var failed = failure;
        failure = null;
        failed?.Throw();
    }

    // Whether events may be polled within a frame: not while Windows reads them itself, as they would be lost for the window's move,
    // nor when it is about to begin, as no other frame can run there.
    public static bool IsFree => !OperatingSystem.IsWindows() || (!isHeld && !IsFramePressed());

    static bool IsFramePressed()
    {
        byte* message = stackalloc byte[64]; // more than it needs
        return PeekMessageW(message, 0, FirstButton, LastButton, 0) != 0;
    }

    static double Seconds => Time.Ticks / (double)TimeSpan.TicksPerSecond;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static void RunFrame(nint window, uint message, nint timer, uint time)
    {
        if (frame is not { } run || failure != null || Seconds - pollStart < LongPoll)
            return;
        frame = null; // none may run within another
        isHeld = true;
        try
        {
            run();
        }
        catch (Exception error)
        {
            failure = ExceptionDispatchInfo.Capture(error); // it can't pass through the system's loop
        }
        isHeld = false;
        frame = run;
        // counts anew: if it were due again already, polling would never return
        _ = SetTimer(0, timer, Interval, &RunFrame);
    }

    [LibraryImport("user32")]
    private static partial int PeekMessageW(void* message, nint window, uint first, uint last, uint removes);

    [LibraryImport("user32")]
    private static partial nint SetTimer(
        nint window,
        nint timer,
        uint interval,
        delegate* unmanaged[Stdcall]<nint, uint, nint, uint, void> call
    );
}
