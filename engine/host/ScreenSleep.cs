using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

// Asks the system to leave the screen on until this program ends. Systems that can't do it go on as they are.
static partial class ScreenSleep
{
    // Windows: both last until they are set anew, and concern the screen.
    const uint Continuous = 0x80000000,
        DisplayRequired = 2;

    // Linux: the desktops' common service for it.
    const string Service = "org.freedesktop.ScreenSaver",
        Path = "/org/freedesktop/ScreenSaver";

    const int SessionBus = 0,
        Text = 's';

    public static void Prevent()
    {
        if (OperatingSystem.IsWindows())
            _ = SetThreadExecutionState(Continuous | DisplayRequired); // for as long as this thread lives
        else if (OperatingSystem.IsMacOS())
            Try(() => Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]).Dispose());
        else
            Task.Run(() => Try(AskDesktop)); // it may take its time
    }

    static void Try(Action ask)
    {
        try
        {
            ask();
        }
        catch (Exception error) when (error is Win32Exception or DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info($"The screen may darken by itself: {error.Message}");
        }
    }

    // The wish holds as long as the connection, which is therefore never closed.
    static unsafe void AskDesktop()
    {
        nint bus = dbus_bus_get_private(SessionBus, 0);
        if (bus == 0)
            return;
        dbus_connection_set_exit_on_disconnect(bus, 0); // the game goes on without the desktop's services
        nint request = dbus_message_new_method_call(Service, Path, Service, "Inhibit");
        long* end = stackalloc long[16]; // more than the library's iterator needs
        dbus_message_iter_init_append(request, end);
        foreach (string words in (string[])[AppDomain.CurrentDomain.FriendlyName, "A game is running"])
        {
            nint text = Marshal.StringToCoTaskMemUTF8(words);
            _ = dbus_message_iter_append_basic(end, Text, &text);
            Marshal.FreeCoTaskMem(text);
        }
        _ = dbus_connection_send(bus, request, 0);
        dbus_connection_flush(bus);
        dbus_message_unref(request);
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);

    [LibraryImport("libdbus-1.so.3")]
    private static partial nint dbus_bus_get_private(int bus, nint error);

    [LibraryImport("libdbus-1.so.3")]
    private static partial void dbus_connection_set_exit_on_disconnect(nint connection, int exits);

    [LibraryImport("libdbus-1.so.3", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint dbus_message_new_method_call(string service, string path, string face, string method);

    [LibraryImport("libdbus-1.so.3")]
    private static unsafe partial void dbus_message_iter_init_append(nint message, long* end);

    [LibraryImport("libdbus-1.so.3")]
    private static unsafe partial int dbus_message_iter_append_basic(long* end, int type, nint* value);

    [LibraryImport("libdbus-1.so.3")]
    private static partial int dbus_connection_send(nint connection, nint message, nint serial);

    [LibraryImport("libdbus-1.so.3")]
    private static partial void dbus_connection_flush(nint connection);

    [LibraryImport("libdbus-1.so.3")]
    private static partial void dbus_message_unref(nint message);
}
