using System.ComponentModel;
using System.Diagnostics;
using static Raylib_cs.Raylib;

namespace Engine;

/// <summary>The game in a real window.</summary>
public sealed class WindowHost : Host
{
    // In longer frames input is polled several times, so that quick successive actions are not merged.
    const float LongFrame = 0.03f;

    // Seconds of waiting in which a collection has room.
    const double RoomToCollect = 0.01;

    // Seconds from the program's start to the window. More, and the machine's clock was set meanwhile.
    const double LongestStart = 60;

    readonly long start; // a time stamp of the stopwatch
    readonly WindowGraphics graphics = new();
    readonly WindowInput input = new();
    readonly Action poll,
        runFrame;
    Vector2 screenSize;
    double lastFrame,
        nextFrame;
    bool isMinimised,
        keepsScreenOn,
        hasFocus = true;
    string? picturePath;

    /// <summary>The game's clocks count from the start of the program, or from now if it isn't given.</summary>
    public WindowHost(string title, int width, int height, DateTime? programStart = null)
    {
        double age = programStart is { } begun ? (DateTime.UtcNow - begun).TotalSeconds : 0;
        start = Stopwatch.GetTimestamp() - (long)(Math.Clamp(age, 0, LongestStart) * Stopwatch.Frequency);
        (poll, runFrame) = (Poll, RunFrame);
        LargeBlocks.GiveBack();
        RaylibLog.Open();
        SoundDevice.Open();
        Window.Open(title, new(width, height));
        if (OperatingSystem.IsLinux())
            X11.IgnoreErrors();
        screenSize = Window.Pixels;
        Begin(() => DateTime.UtcNow, Now);
    }

    double Now() => Stopwatch.GetElapsedTime(start).TotalSeconds;

    public override bool HasWindow => true;
    public override Vector2 ScreenSize => screenSize;
    public override IGraphics Graphics => graphics;

    public override string Clipboard
    {
        get => !OperatingSystem.IsLinux() || X11.HasClipboard() ? GetClipboardText_() ?? "" : "";
        set
        {
            SetClipboardText(value);
            if (OperatingSystem.IsLinux())
                X11.OwnClipboard();
        }
    }

    /// <summary>Sets the window's icon from a content drawing, which is rasterised in the background.</summary>
    public void SetIcon(string path) => Background.Run(() => Window.DrawIcon(path), Window.SetIcon);

    /// <summary>Runs one more frame and saves it as a PNG file.</summary>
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

    public override void KeepScreenOn()
    {
        if (!keepsScreenOn)
            ScreenSleep.Prevent();
        keepsScreenOn = true;
    }

    /// <summary>Runs one frame; false once the window is to be closed.</summary>
    public bool Frame()
    {
        HeldWindow.Await(poll, meanwhile: runFrame);
        RunFrame();
        AwaitNextFrame();
        return !IsClosing;
    }

    void RunFrame()
    {
        double now = Now();
        Loop.Frame(now - lastFrame, this);
        lastFrame = now;
    }

    void AwaitNextFrame()
    {
        double now = Now();
        nextFrame = Math.Max(nextFrame + 1.0 / TargetFrameRate, now);
        if (nextFrame > now + RoomToCollect)
            Garbage.CollectNew();
        double left = nextFrame - Now();
        if (left > 0)
            WaitTime(left);
    }

    public void Close()
    {
        World.Broadcast(c => c.Quitting());
        Preferences.Save();
        Preferences.FinishSaving();
        SoundDevice.Close();
        CloseWindow();
        // let requests sent on quitting finish
        Http.AwaitAnswers(longestSeconds: 1);
    }

    internal override void ReadInput()
    {
        if (Window.Pixels is { X: > 0, Y: > 0 } size) // on some systems a minimised window has no size
            screenSize = size;
        input.Read(screenSize);
        bool isAltEnter = Input.IsHeldRaw(Keys.Alt) && Input.Take(Keys.Enter); // consumed, so that Enter does not also open the chat
        if (isAltEnter || Input.Take(Keys.F11))
            Window.IsFullScreen = !Window.IsFullScreen;
        BroadcastWindowChanges();
    }

    void Poll()
    {
        input.Poll();
        if (WindowShouldClose()) // Raylib resets this flag at the next poll
            IsClosing = true;
    }

    void BroadcastWindowChanges()
    {
        if (IsWindowMinimized() != isMinimised)
        {
            isMinimised = !isMinimised;
            World.Broadcast(c => c.Paused(isMinimised));
        }
        if (IsWindowFocused() != hasFocus)
        {
            hasFocus = !hasFocus;
            Window.FollowFocus(hasFocus);
            World.Broadcast(c => c.Focused(hasFocus));
        }
    }

    internal override void Draw()
    {
        if (isMinimised)
            return; // skip only the drawing: a match keeps running
        base.Draw();
        PollInLongFrame();
        graphics.Draw(Painter, (int)screenSize.X, (int)screenSize.Y);
        if (picturePath != null)
            Window.SavePicture(picturePath);
        PollInLongFrame();
        SwapScreenBuffer();
    }

    void PollInLongFrame()
    {
        if (Time.RealStep > LongFrame && HeldWindow.IsFree)
            Poll();
    }
}
