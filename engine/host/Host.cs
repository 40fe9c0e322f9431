namespace Engine;

/// <summary>The platform that the game runs on: it supplies the window (if any), input and the clock.</summary>
public abstract class Host
{
    public static Host Current { get; private set; } = new NoHost();

    /// <summary>Width and height of the window's content in pixels of the screen.</summary>
    public abstract Vector2 ScreenSize { get; }

    /// <summary>Without a window nothing is rasterised.</summary>
    public virtual bool HasWindow => false;

    /// <summary>Text on the clipboard, empty without one.</summary>
    public virtual string Clipboard { get; set; } = "";

    /// <summary>Set it, from any thread, to make the current frame the last.</summary>
    public bool IsClosing { get; set; }

    /// <summary>60, or 30 to save power.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>Below 1, world pictures are rasterised at a lower resolution, for slow machines.</summary>
    public float Detail { get; set; } = 1;

    public virtual IGraphics Graphics { get; } = new NoGraphics();

    /// <summary>Opens a web address in the user's browser.</summary>
    public virtual void OpenAddress(string address) => Log.Info($"Would open {address}");

    /// <summary>Keeps the screen from darkening while nobody touches mouse or keys, until the program ends.</summary>
    public virtual void KeepScreenOn() { }

    internal virtual void ReadInput() { }

    protected Painter Painter { get; } = new();

    internal virtual void Draw() => FrameRenderer.Paint(Painter);

    /// <summary>Makes this the current host and resets all engine state.</summary>
    protected void Begin(Func<DateTime> utc, Func<double> seconds)
    {
        World.Clear();
        Scenes.Reset();
        MainThread.Clear();
        Loop.Reset();
        Log.Reset();
        Input.Reset();
        Interface.Reset();
        Sound.Reset();
        Pictures.Reset();
        Atlas.Reset();
        RigModels.Reset();
        GlyphCache.Reset();
        Time.Start(utc, seconds);
        Current = this;
    }

    sealed class NoHost : Host
    {
        public override Vector2 ScreenSize => new(1280, 720);
    }
}
