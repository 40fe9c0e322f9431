using System.Runtime.InteropServices;
using static Raylib_cs.Raylib;

namespace Engine;

// Where on a monitor a window's content has room: what task bars, panels and the window's own frame leave free.
static partial class Desk
{
    // X11: the desktop draws the frame, and tells its size only later. In points; those of common desktops are smaller.
    const int TallestTitleBar = 40,
        WidestEdge = 8;

    // macOS: the share of the monitor's height that the menu bar and a title bar take above, and the Dock below.
    const float MacBars = 0.085f;

    // Windows: the monitor that shows most of the window.
    const uint NearestMonitor = 2;

    // Windows: a window is raised, without its size, place and focus being changed, and without waiting for its program.
    const uint OnlyRaise = 0x1 | 0x2 | 0x10 | 0x4000;

    // X11: a property of any type.
    const nint AnyType = 0;

    // In the monitor's coordinates, y down.
    public static Box RoomFor(nint window, int monitor)
    {
        var whole = new Box(GetMonitorPosition(monitor), new(GetMonitorWidth(monitor), GetMonitorHeight(monitor)));
        if (OperatingSystem.IsWindows())
            return WindowsRoom(window) ?? whole;
        if (OperatingSystem.IsMacOS())
            return Without(whole, whole.Height * MacBars, 0, whole.Height * MacBars);
        return X11WorkArea() is { } area ? Within(whole, area, GetWindowScaleDPI().Y) : whole;
    }

    // Windows puts a window that has just ceased to be topmost above all others, also above the one that has the focus now.
    public static void ShowFocused()
    {
        if (OperatingSystem.IsWindows())
            _ = SetWindowPos(GetForegroundWindow(), 0, 0, 0, 0, 0, OnlyRaise);
    }

    // X11: some desktops tell the work area of one monitor only, and some none at first. Where it is of no use, all is free.
    internal static Box Within(in Box monitor, in Box workArea, float scale)
    {
        var free = Box.Common(monitor, workArea);
        return free.Area > monitor.Area / 2 ? Without(free, TallestTitleBar * scale, WidestEdge * scale, WidestEdge * scale) : monitor;
    }

    static Box Without(in Box box, float top, float side, float bottom) =>
        new(box.Min + new Vector2(side, top), box.Size - new Vector2(2 * side, top + bottom));

    static Box? WindowsRoom(nint window)
    {
        var monitor = new MonitorInfo { Size = Marshal.SizeOf<MonitorInfo>() };
        if (!GetMonitorInfoW(MonitorFromWindow(window, NearestMonitor), ref monitor))
            return null;
        if (!GetWindowRect(window, out var outer) || !GetClientRect(window, out var content))
            return null;
        float side = (outer.Width - content.Width) / 2f; // the lower edge is as wide
        var free = monitor.Work;
        return Without(new(free.Left, free.Top, free.Width, free.Height), outer.Height - content.Height - side, side, side);
    }

    // Null without a window manager, as on a virtual screen: there windows have no frames, and nothing else needs room.
    static unsafe Box? X11WorkArea()
    {
        nint display = X11.XOpenDisplay(0);
        if (display == 0)
            return null;
        nint* areas = null; // left, top, width and height of each virtual desktop
        try
        {
            nint name = X11.XInternAtom(display, "_NET_WORKAREA", 1);
            if (name == 0)
                return null;
            int failure = XGetWindowProperty(
                display,
                X11.XDefaultRootWindow(display),
                name,
                offset: 0,
                length: 4,
                delete: 0,
                AnyType,
                out _,
                out _,
                out nint count,
                out _,
                out areas
            );
            return failure == 0 && count == 4 ? new(areas[0], areas[1], areas[2], areas[3]) : null;
        }
        finally
        {
            if (areas != null)
                _ = XFree(areas);
            _ = X11.XCloseDisplay(display);
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Edges
    {
        public int Left,
            Top,
            Right,
            Bottom;

        public readonly int Width => Right - Left;
        public readonly int Height => Bottom - Top;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct MonitorInfo
    {
        public int Size;
        public Edges Whole,
            Work;
        public uint Flags;
    }

    [LibraryImport("user32")]
    private static partial nint MonitorFromWindow(nint window, uint otherwise);

    [LibraryImport("user32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool GetMonitorInfoW(nint monitor, ref MonitorInfo info);

    [LibraryImport("user32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool GetWindowRect(nint window, out Edges outer);

    [LibraryImport("user32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool GetClientRect(nint window, out Edges content);

    [LibraryImport("user32")]
    private static partial nint GetForegroundWindow();

    [LibraryImport("user32")]
    private static partial int SetWindowPos(nint window, nint after, int left, int top, int width, int height, uint changes);

    [LibraryImport(X11.Library)]
    private static unsafe partial int XGetWindowProperty(
        nint display,
        nint window,
        nint property,
        nint offset,
        nint length,
        int delete,
        nint wantedType,
        out nint type,
        out int format,
        out nint count,
        out nint left,
        out nint* content
    );

    [LibraryImport(X11.Library)]
    private static unsafe partial int XFree(void* memory);
}
