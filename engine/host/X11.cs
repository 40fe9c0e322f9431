using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

// Keeps other programs on a Linux desktop from ending the game or holding it up.
static unsafe partial class X11
{
    public const string Library = "libX11.so.6";

    const int SelectionNotify = 31, // the event with the answer of the clipboard's owner
        Longs = 24; // the size of an event

    // Milliseconds.
    const int Patience = 1000,
        Pause = 2;

    // The window in whose name the game owns the clipboard.
    static nint own;

    // Otherwise a failed request ends the game: when a program asks for the clipboard's text, for instance, and is gone before it comes.
    public static void IgnoreErrors() => _ = XSetErrorHandler(&Ignore);

    // To be called when the game has copied something.
    public static void OwnClipboard()
    {
        nint display = XOpenDisplay(0);
        if (display == 0)
            return;
        own = XGetSelectionOwner(display, XInternAtom(display, "CLIPBOARD", 0));
        _ = XCloseDisplay(display);
    }

    // False if the program that owns the clipboard hangs: reading from it would never end.
    public static bool HasClipboard()
    {
        nint display = XOpenDisplay(0);
        if (display == 0)
            return false;
        nint clipboard = XInternAtom(display, "CLIPBOARD", 0),
            formats = XInternAtom(display, "TARGETS", 0);
        bool isThere = XGetSelectionOwner(display, clipboard) == own;
        if (!isThere)
        {
            nint asking = XCreateSimpleWindow(display, XDefaultRootWindow(display), 0, 0, 1, 1, 0, 0, 0);
            _ = XConvertSelection(display, clipboard, formats, formats, asking, 0);
            nint* answer = stackalloc nint[Longs];
            for (int waited = 0; !isThere && waited < Patience; waited += Pause)
            {
                Thread.Sleep(Pause);
                isThere = XCheckTypedWindowEvent(display, asking, SelectionNotify, answer) != 0;
            }
        }
        _ = XCloseDisplay(display);
        return isThere;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;

    [LibraryImport(Library)]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [LibraryImport(Library)]
    public static partial nint XOpenDisplay(nint name);

    [LibraryImport(Library)]
    public static partial int XCloseDisplay(nint display);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport(Library)]
    private static partial nint XGetSelectionOwner(nint display, nint selection);

    [LibraryImport(Library)]
    public static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Library)]
    private static partial nint XCreateSimpleWindow(
        nint display,
        nint parent,
        int x,
        int y,
        uint width,
        uint height,
        uint borderWidth,
        nint border,
        nint background
    );

    [LibraryImport(Library)]
    private static partial int XConvertSelection(nint display, nint selection, nint target, nint property, nint requestor, nint time);

    [LibraryImport(Library)]
    private static partial int XCheckTypedWindowEvent(nint display, nint window, int type, nint* answer);
}
