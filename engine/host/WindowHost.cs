using System.ComponentModel;
using System.Diagnostics;
using static Raylib_cs.Raylib;

namespace Engine;

/// <summary>The game in a real window.</summary>
public sealed class WindowHost : Host
{
    // A frame that takes longer may hold several things that the player does, one after the other.
    const float LongFrame = 0.03f;

    readonly long start; // a time stamp of the stopwatch
    readonly WindowGraphics graphics = new();
    readonly WindowInput input = new();
    Vector2 screenSize;
    double lastFrame,
        nextFrame;
    bool isMinimised,
        hasFocus = true;
    string? picturePath;

    /// <summary>The game's clocks count from the start of the program, which has been running for <c>age</c>.</summary>
    public WindowHost(string title, int width, int height, TimeSpan age = default)
    {
        start = Stopwatch.GetTimestamp() - (long)(age.TotalSeconds * Stopwatch.Frequency);
        LibraryLog.Open();
        SoundDevice.Open();
        Window.Open(title, new(width, height));
        screenSize = Window.Pixels;
        Begin(DateTime.UtcNow.AddSeconds(-Now()), Now);
    }

    double Now() => Stopwatch.GetElapsedTime(start).TotalSeconds;

    public override bool HasWindow => true;
    public override Vector2 ScreenSize => screenSize;
    public override IGraphics Graphics => graphics;

    public override string Clipboard
    {
        get => GetClipboardText_() ?? "";
        set => SetClipboardText(value);
    }

    public override bool IsFullScreen
    {
        get => Window.IsFullScreen;
        set => Window.IsFullScreen = value;
    }

    /// <summary>The frame under way is the last. May be set on any thread.</summary>
    public bool IsClosing { get; set; }

    /// <summary>Shows a drawing of the content in the title bar and the task bar, as soon as it is made.</summary>
    public void SetIcon(string path) => Background.Run(() => Window.DrawIcon(path), Window.SetIcon);

    /// <summary>Runs one more frame and keeps it as a PNG file.</summary>
    public void SavePicture(string path)
    {
        picturePath = path;
        Frame();
        picturePath = null;
    }

    public override void OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
            return;
        try
        {
            Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception error)
        {
            Log.Warning($"No browser shows {uri}: {error.Message}");
        }
    }

    /// <summary>Runs one frame; false once the window is to be closed.</summary>
    public bool Frame()
    {
        double now = Now();
        Loop.Frame(now - lastFrame, this);
        lastFrame = now;
        AwaitNextFrame();
        return !IsClosing;
    }

    void AwaitNextFrame()
    {
        double now = Now();
        nextFrame = Math.Max(nextFrame + 1.0 / TargetFrameRate, now);
        if (nextFrame > now)
            WaitTime(nextFrame - now);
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
        Listen();
        if (Window.Pixels is { X: > 0, Y: > 0 } size) // on some systems a minimised window has no size
            screenSize = size;
        input.Read(screenSize);
        bool isAltEnter = Input.IsHeldRaw(Keys.Alt) && Input.Take(Keys.Enter); // it is to open no chat
        if (isAltEnter || Input.Take(Keys.F11))
            IsFullScreen = !IsFullScreen;
        TellChanges();
    }

    void Listen()
    {
        input.Listen();
        if (WindowShouldClose()) // the library forgets it when it is asked for news again
            IsClosing = true;
    }

    void TellChanges()
    {
        if (IsWindowMinimized() != isMinimised)
        {
            isMinimised = !isMinimised;
            World.Tell(c => c.Paused(isMinimised));
        }
        if (IsWindowFocused() != hasFocus)
        {
            hasFocus = !hasFocus;
            Window.FollowFocus(hasFocus);
            World.Tell(c => c.Focused(hasFocus));
        }
    }

    internal override void Draw()
    {
        if (isMinimised)
            return; // the game goes on, for a match does not wait
        base.Draw();
        ListenInLongFrame();
        graphics.Draw(Painter, (int)screenSize.X, (int)screenSize.Y);
        if (picturePath != null)
            Window.SavePicture(picturePath);
        ListenInLongFrame();
        SwapScreenBuffer();
    }

    void ListenInLongFrame()
    {
        if (Time.RealStep > LongFrame)
            Listen();
    }
}
