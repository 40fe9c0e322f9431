using System.ComponentModel;
using System.Diagnostics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine;

/// The game in a real window.
public sealed class WindowHost : Host
{
    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly WindowGraphics graphics;
    int targetFrameRate = 60;
    double lastFrame;
    bool wasMinimised,
        hadFocus = true;

    public WindowHost(string title, int width, int height, bool isFullScreen = false)
    {
        LibraryLog.Open();
        SoundDevice.Open();
        // it also runs while it is minimised: matches go on
        SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        InitWindow(width, height, title);
        FitToScreen();
        SetExitKey(KeyboardKey.Null);
        SetWindowMinSize(640, 360);
        SetTargetFPS(targetFrameRate);
        graphics = new();
        Begin(DateTime.UtcNow - watch.Elapsed, () => watch.Elapsed.TotalSeconds);
        IsFullScreen = isFullScreen;
    }

    public override bool HasWindow => true;
    public override Vector2 ScreenSize => new(GetRenderWidth(), GetRenderHeight());
    public override IGraphics Graphics => graphics;

    public override string Clipboard
    {
        get => GetClipboardText_() ?? "";
        set => SetClipboardText(value);
    }

    public override int TargetFrameRate
    {
        get => targetFrameRate;
        set => SetTargetFPS(targetFrameRate = value);
    }

    /// Without borders over the whole screen, so that other windows stay one key away.
    public override bool IsFullScreen
    {
        get => IsWindowState(ConfigFlags.BorderlessWindowMode);
        set
        {
            if (value != IsFullScreen)
                ToggleBorderlessWindowed();
        }
    }

    static void FitToScreen()
    {
        var (screen, window) = (GetCurrentMonitor(), new Vector2(GetScreenWidth(), GetScreenHeight()));
        var size = Vector2.Min(window, new(GetMonitorWidth(screen), GetMonitorHeight(screen)));
        if (size != window)
            SetWindowSize((int)size.X, (int)size.Y);
    }

    /// Keeps what the window shows as a PNG file.
    public void SavePicture(string path)
    {
        var image = LoadImageFromScreen();
        ExportImage(image, path);
        UnloadImage(image);
    }

    public override void OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
            return;
        try
        {
            Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true });
        }
        catch (Win32Exception error)
        {
            Log.Warning($"No browser shows {uri}: {error.Message}");
        }
    }

    /// Runs one frame; false once the window is to be closed.
    public bool Frame()
    {
        double now = watch.Elapsed.TotalSeconds;
        Loop.Frame(now - lastFrame, this);
        lastFrame = now;
        return !WindowShouldClose();
    }

    public void Close()
    {
        World.Tell(c => c.Quitting());
        Preferences.Save();
        SoundDevice.Close();
        CloseWindow();
        // what was sent on quitting must still leave
        Http.AwaitAnswers(longestSeconds: 1);
    }

    internal override void ReadInput()
    {
        WindowInput.Read(ScreenSize);
        bool isAltEnter = Input.IsHeldRaw(Keys.Alt) && Input.WasPressedRaw(Keys.Enter);
        if (isAltEnter)
            Input.SetKey(Keys.Enter, isDown: true); // held by now: it is to open no chat
        if (isAltEnter || Input.WasPressedRaw(Keys.F11))
            IsFullScreen = !IsFullScreen;
        bool isMinimised = IsWindowMinimized(),
            hasFocus = IsWindowFocused();
        if (isMinimised != wasMinimised)
            World.Tell(isMinimised ? c => c.Paused(true) : c => c.Paused(false));
        if (hasFocus != hadFocus)
            World.Tell(hasFocus ? c => c.Focused(true) : c => c.Focused(false));
        (wasMinimised, hadFocus) = (isMinimised, hasFocus);
    }

    internal override void Draw()
    {
        base.Draw();
        WindowInput.Listen();
        BeginDrawing();
        graphics.Draw(Painter, GetRenderWidth(), GetRenderHeight());
        WindowInput.Listen();
        EndDrawing();
    }
}
