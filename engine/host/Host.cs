namespace Engine;

/// What the machine gives: a window or none, input, a clock. The one loop runs on each host alike.
public abstract class Host
{
    public static Host Current { get; private set; } = new NoHost();

    /// Width and height of the window's content in pixels of the screen.
    public abstract Vector2 ScreenSize { get; }

    /// Without one nothing needs to be made into pixels.
    public virtual bool HasWindow => false;

    public virtual bool IsFullScreen { get; set; }

    /// Text on the clipboard, empty without one.
    public virtual string Clipboard { get; set; } = "";

    /// 60, or 30 to save power.
    public int TargetFrameRate { get; set; } = 60;

    /// Below 1 the pictures of the world are made smaller than they are shown, for slow machines.
    public float Detail { get; set; } = 1;

    public virtual IGraphics Graphics { get; } = new NoGraphics();

    /// Shows an address of the web in the user's browser.
    public virtual void OpenAddress(string address) => Log.Info($"Would open {address}");

    internal virtual void ReadInput() { }

    protected Painter Painter { get; } = new();

    internal virtual void Draw() => Picturing.Paint(Painter);

    /// Makes this the host and starts everything anew.
    protected void Begin(DateTime utc, Func<double> seconds)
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
        Letters.Reset();
        Time.Start(utc, seconds);
        Current = this;
    }

    sealed class NoHost : Host
    {
        public override Vector2 ScreenSize => new(1280, 720);
    }
}
