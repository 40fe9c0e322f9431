using System.Runtime.InteropServices;

namespace Engine;

// Asks the system what the keys type, so that their letters are known before the player has typed any.
static partial class KeyboardLayout
{
    // Windows: from a scan code to the system's own number of the key; and to leave alone what was typed so far.
    const uint ToKey = 1,
        WithoutTrace = 4;

    // X11: the keyboard that all programs share, and where the state of its modifiers has the layout's number.
    const uint Shared = 0x100;
    const int LayoutBits = 13;

    // X11 counts scan codes from here.
    const int FirstCode = 8;

    // X11 has old numbers for the letters of some scripts. Latin ones are numbered as in Unicode.
    static readonly (long First, string Letters)[] scripts =
    [
        (0x6A1, "ђѓёєѕіїјљњћќґўџ"),
        (0x6C0, "юабцдефгхийклмнопярстужвьызшэщчъ"),
        (0x7E1, "αβγδεζηθικλμνξοπρσςτυφχψω"),
    ];

    // X11 marks the numbers of all other letters with this one.
    const long Unicode = 0x1000000;

    // For each key from Q on, in the order of `Keys`, what it types, or 0. Null if the system can't be asked.
    public static string? Read() =>
        OperatingSystem.IsWindows() ? AskWindows()
        : OperatingSystem.IsLinux() ? AskX11()
        : null;

    static string Each(Func<uint, char> letterOf) => string.Concat(Keyboard.American.Select((_, i) => letterOf((uint)Keys.Q + (uint)i)));

    static unsafe string AskWindows()
    {
        nint layout = GetKeyboardLayout(0);
        return Each(scanCode =>
        {
            byte* held = stackalloc byte[256];
            char* typed = stackalloc char[8];
            uint key = MapVirtualKeyExW(scanCode, ToKey, layout);
            return ToUnicodeEx(key, scanCode, held, typed, 8, WithoutTrace, layout) == 1 ? *typed : '\0';
        });
    }

    // A connection of its own, because one that stays open would have to be told of every change.
    static unsafe string? AskX11()
    {
        nint display = X11.XOpenDisplay(0);
        if (display == 0)
            return null;
        byte* state = stackalloc byte[32]; // more than it has
        _ = XkbGetState(display, Shared, state);
        uint layout = (uint)*state << LayoutBits;
        string typed = Each(scanCode =>
            XkbLookupKeySym(display, (byte)(scanCode + FirstCode), layout, out _, out nint symbol) != 0 ? LetterOf(symbol) : '\0'
        );
        _ = X11.XCloseDisplay(display);
        return typed;
    }

    static char LetterOf(long symbol)
    {
        foreach (var (first, letters) in scripts)
            if (symbol >= first && symbol < first + letters.Length)
                return letters[(int)(symbol - first)];
        return symbol is < 0x100 or (> Unicode and < Unicode + char.MaxValue) ? (char)symbol : '\0';
    }

    [LibraryImport("user32")]
    private static partial nint GetKeyboardLayout(uint thread);

    [LibraryImport("user32")]
    private static partial uint MapVirtualKeyExW(uint code, uint kind, nint layout);

    [LibraryImport("user32")]
    private static unsafe partial int ToUnicodeEx(uint key, uint scanCode, byte* held, char* typed, int room, uint flags, nint layout);

    [LibraryImport(X11.Library)]
    private static unsafe partial int XkbGetState(nint display, uint keyboard, byte* state);

    [LibraryImport(X11.Library)]
    private static partial int XkbLookupKeySym(nint display, byte code, uint modifiers, out uint used, out nint symbol);
}
