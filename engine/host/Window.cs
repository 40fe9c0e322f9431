using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

// The window's size, place and icon on the desktop.
static class Window
{
    const int IconSize = 64;

    static readonly Vector2 smallest = new(640, 360);

    // The content size in physical pixels.
    public static Vector2 Pixels => new(GetRenderWidth(), GetRenderHeight());

    // The content size in desktop points, which differ from pixels only on macOS.
    public static Vector2 Points => new(GetScreenWidth(), GetScreenHeight());

    // Borderless rather than exclusive full screen, so that switching windows stays quick.
    public static bool IsFullScreen
    {
        get => IsWindowState(ConfigFlags.BorderlessWindowMode);
        set
        {
            if (value != IsFullScreen)
                ToggleBorderlessWindowed();
        }
    }

    // On a high-density screen it gets more pixels than `size` says, and fewer where it has no room for them.
    public static void Open(string title, Vector2 size)
    {
        // on other systems Raylib's own scaling breaks mouse positions when the window is resized
        bool isScaledBySystem = OperatingSystem.IsMacOS();
        var scaling = isScaledBySystem ? ConfigFlags.HighDpiWindow : 0;
        SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | scaling);
        InitWindow((int)size.X, (int)size.Y, title);
        SetExitKey(KeyboardKey.Null);
        SetWindowMinSize((int)smallest.X, (int)smallest.Y);
        Fit(isScaledBySystem ? size : size * GetWindowScaleDPI());
    }

    // The whole window is to be seen with its frame, or it could be neither moved nor closed. Too large a picture keeps its shape.
    static unsafe void Fit(Vector2 wanted)
    {
        var room = Desk.RoomFor((nint)GetWindowHandle(), GetCurrentMonitor());
        float share = MathF.Min(1, MathF.Min(room.Width / wanted.X, room.Height / wanted.Y));
        var size = Vector2.Round(wanted * share);
        var corner = Vector2.Round(room.Center - size / 2);
        if (size != Points)
            SetWindowSize((int)size.X, (int)size.Y);
        SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    // In full screen the window is topmost to cover the task bar, but only while it has the focus.
    public static void FollowFocus(bool hasFocus)
    {
        if (IsFullScreen && hasFocus)
            SetWindowState(ConfigFlags.TopmostWindow);
        else if (IsFullScreen)
        {
            ClearWindowState(ConfigFlags.TopmostWindow);
            Desk.ShowFocused();
        }
    }

    // Safe on any thread.
    public static Pixels? DrawIcon(string path) =>
        Resources.Find(path) is { } file && SvgFile.Open(file) is { } drawing ? ArtCache.Get(drawing, IconSize / drawing.Box.Width) : null;

    public static unsafe void SetIcon(Pixels? drawn)
    {
        using var icon = drawn;
        if (icon == null)
            return;
        fixed (byte* data = icon.Data)
            SetWindowIcon(
                new()
                {
                    Data = data,
                    Width = icon.Width,
                    Height = icon.Height,
                    Mipmaps = 1,
                    Format = PixelFormat.UncompressedR8G8B8A8,
                }
            );
    }

    // Must be called before the buffers are swapped.
    public static void SavePicture(string path)
    {
        var image = LoadImageFromScreen();
        ExportImage(image, path);
        UnloadImage(image);
    }
}
