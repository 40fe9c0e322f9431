/*
 * Opens a real window, draws a sprite of two colours and compares pixels from a saved picture of
 * the screen. Show creates the window if needed, with a camera and the sprite, and Look returns
 * one colour from each side of the middle. Other tests cover redrawing at new sizes, the room for
 * a window and the clipboard. Tests marked WindowFact are skipped on Linux without a display; the
 * host stays null where no window is needed.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tests;

// Checks the pixels that the graphics card draws in a real window.
public sealed class WindowTests : IDisposable
{
    // A test that needs a display.
    sealed class WindowFactAttribute : FactAttribute
    {
        public WindowFactAttribute()
        {
            // A Skip text makes xUnit report the test as skipped. An empty variable counts as no
            // display.
            if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "")
                Skip = "There is no display";
        }
    }

    const int Width = 640,
        Height = 360;

    readonly string picture = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName() + ".png");
    WindowHost? host;

    // Shows a sprite in the middle of the screen: a red and a blue square of 100 pixels each.
    Sprite Show(Material? material = null)
    {
        host ??= new("Test", Width, Height);
        // 3.6 units over 360 pixels make 100 pixels per unit, so the two texels become squares of
        // 100. Without smoothing their colours stay pure up to the edge.
        new SceneObject("Camera") { new Camera { HalfHeight = Height / 200f } }.Spawn();
        var texture = new PixelTexture(2, 1, isSmooth: false) { [0, 0] = "#800000", [1, 0] = "#000080" };
        texture.Apply();
        var sprite = new Sprite(texture.Cut(0, 0, 2, 1, new(0.5f))) { UnitsPerUnit = 1, Material = material };
        new SceneObject("Sprite") { sprite }.Spawn();
        return sprite;
    }

    // The colours to the left and to the right of the middle.
    (string Left, string Right) Look()
    {
        host!.SavePicture(picture);
        using var shown = SKBitmap.Decode(picture);
        // The mask drops the alpha, leaving six hex digits.
        string At(int x) => $"{(uint)shown.GetPixel(x, Height / 2) & 0xFFFFFF:X6}";
        // 25 pixels is a quarter of a square. With a tiling of 2 the colours change every 50
        // pixels, so this stays clear of the edges.
        return (At(Width / 2 - 25), At(Width / 2 + 25));
    }

    public void Dispose()
    {
        host?.Close();
        File.Delete(picture);
    }

    [WindowFact]
    public void A_picture_shines_and_flows_within_its_edges()
    {
        var material = new FlowMaterial();
        Show(material);
        Assert.Equal(("800000", "000080"), Look());
        // Half the picture's width, so the colours change places.
        material.Offset = new(-0.5f, 0);
        Assert.Equal(("000080", "800000"), Look());
        material.Offset = default;
        material.Light = new(3, 1, 1.5f);
        // 0x80 times 3 is capped at FF, and 0x80 times 1.5 is C0.
        Assert.Equal(("FF0000", "0000C0"), Look());
        material.Tiling = new(2, 1);
        // The left point lies at 0.375 of the width; doubled it is 0.75, which is blue. The right
        // one goes from 0.625 to 1.25, wraps to 0.25 and is red.
        Assert.Equal(("0000C0", "FF0000"), Look());
    }

    [WindowFact]
    public void A_picture_that_grows_is_drawn_in_one_size_after_the_other()
    {
        host = new("Test", Width, Height);
        var drawing = new CountedDrawing();
        var growing = new Picture("growing", drawing, Atlas.Interface);
        var first = growing.Prepare(1);
        // Asks for twelve sizes, from 1 to about 86, while the first drawing is under way. Only
        // that one and the final 50 may be drawn, hence two in all.
        for (float density = 1; density < 100; density *= 1.5f)
            growing.At(density);
        Assert.Same(first, growing.Prepare(1));
        Waiting.Await(() => growing.At(50)?.Density == 50, () => host.Frame());
        Assert.Equal(2, drawing.Times);
    }

    sealed class CountedDrawing : IDrawing
    {
        public int Times;

        public Box Box => new(0, 0, 2, 2);
        public string Stamp => "counted";

        /// <summary>
        /// Counts atomically, so that drawings on other threads are not lost.
        /// </summary>
        public void Draw(SKCanvas canvas) => Interlocked.Increment(ref Times);
    }

    [WindowFact]
    public void A_material_that_does_not_compile_is_drawn_plain_and_logged()
    {
        // The sink is static and shared, so the former one is kept here and put back.
        var sink = Log.Sink;
        var told = new List<string>();
        Log.Sink = (_, text) => told.Add(text);
        Show(new("void main() { wrong }"));
        Assert.Equal(("800000", "000080"), Look());
        Log.Sink = sink;
        Assert.Contains(told, text => text.Contains("does not compile"));
    }

    [WindowFact]
    public void A_camera_gives_its_picture_to_a_last_pass()
    {
        Show();
        var camera = Camera.Main!;
        // Mirrors the picture and moves green to red, blue to green and red to blue. The left side
        // thus shows the blue square as 008000, the right side the red one as 000080.
        camera.Finish = new("void main() { pixel = texture(picture, vec2(1.0 - uv.x, uv.y)).gbra; }");
        Assert.Equal(("008000", "000080"), Look());
        camera.Finish = null;
        Assert.Equal(("800000", "000080"), Look());
    }

    // Left, top, width and height of what an X11 desktop calls free, and of the room that this leaves on the right one of two monitors.
    [Theory]
    [InlineData(0, 0, 3840, 1080, 1928, 40, 1904, 1032)]
    [InlineData(1920, 30, 1920, 1000, 1928, 70, 1904, 952)]
    [InlineData(0, 30, 1920, 1050, 1920, 0, 1920, 1080)]
    [InlineData(0, 0, 0, 0, 1920, 0, 1920, 1080)]
    public void A_window_has_room_whatever_the_desktop_says(params int[] numbers)
    {
        // The first box is the desktop's free area, the second the expected room. It keeps 8 from
        // the sides and the bottom and 40 from the top: 30 + 40 = 70 in the second row. Where the
        // free area is empty or misses the monitor, the whole monitor is expected.
        var boxes = numbers.Chunk(4).Select(n => new Box(n[0], n[1], n[2], n[3])).ToArray();
        Assert.Equal(boxes[1], Desk.Within(new(1920, 0, 1920, 1080), boxes[0], scale: 1));
    }

    [WindowFact]
    public void A_clipboard_is_read_whoever_owns_it()
    {
        if (!OperatingSystem.IsLinux())
            return; // only X11 asks another program for the text
        host = new("Test", Width, Height);
        nint display = XOpenDisplay(0),
            clipboard = XInternAtom(display, "CLIPBOARD", 0);
        nint nobody = 0,
            hangs = XDefaultRootWindow(display); // this connection never answers
        foreach (nint owner in new[] { nobody, hangs })
        {
            _ = XSetSelectionOwner(display, clipboard, owner, 0);
            // Waits until the server has handled the change of owner, so that the host does not
            // still meet the previous one.
            _ = XSync(display, 0);
            // With no owner, or one that never replies, reading has to give up and return an empty
            // text.
            Assert.Equal("", host.Clipboard);
        }
        host.Clipboard = "Grüße";
        Assert.Equal("Grüße", host.Clipboard);
        _ = XCloseDisplay(display);
    }

    /// <summary>
    /// The runtime looks for the library only when a function is first called, so the early return
    /// above keeps other systems from needing it. A name of 0 means the display in the DISPLAY
    /// variable.
    /// </summary>
    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(nint name);

    [DllImport("libX11.so.6")]
    static extern nint XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport("libX11.so.6")]
    static extern nint XDefaultRootWindow(nint display);

    [DllImport("libX11.so.6")]
    static extern int XSetSelectionOwner(nint display, nint selection, nint owner, nint time);

    [DllImport("libX11.so.6")]
    static extern int XSync(nint display, int discards);

    [DllImport("libX11.so.6")]
    static extern int XCloseDisplay(nint display);
}
