using System.Buffers.Binary;
using System.Diagnostics;
using System.Globalization;
using SkiaSharp;

namespace Quorvale.Desktop;

// A screen without a monitor, with a mouse and a keyboard of its own, so that a game can be played on it while somebody works on the machine.
sealed class VirtualScreen : IDisposable
{
    static readonly string[] tools = ["Xvfb", "xdotool"];

    readonly int width,
        height;
    readonly string memory; // the folder in which the screen's pixels lie as a file
    readonly Process server;

    public VirtualScreen(string folder, int width, int height)
    {
        (this.width, this.height) = (width, height);
        memory = Directory.CreateDirectory(Path.Combine(folder, "screen")).FullName;
        string[] options = ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp", "-noreset", "-fbdir", memory];
        server = Process.Start(new ProcessStartInfo("Xvfb", options) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        server.BeginErrorReadLine(); // its warnings must be read, or they would fill the pipe and stop it
        Display = $":{server.StandardOutput.ReadLine() ?? throw new IOException("Xvfb does not start")}";
    }

    public static bool IsPossible => OperatingSystem.IsLinux() && tools.All(IsInstalled);

    // As the environment variable DISPLAY has it.
    public string Display { get; }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }

    // Points count from the upper left corner.
    public void Point(int x, int y) => Do("mousemove", Text(x), Text(y));

    public void Click(int x, int y) => Do("mousemove", Text(x), Text(y), "click", "1");

    public void HoldButton() => Do("mousedown", "1");

    public void ReleaseButton() => Do("mouseup", "1");

    // Keys have the names of X: Escape, Return, space, a.
    public void Key(string name) => Do("key", name);

    public void Type(string text) => Do("type", "--delay", "0", "--", text);

    // Saves what a player would see.
    public void SavePicture(string path)
    {
        byte[] file = File.ReadAllBytes(Path.Combine(memory, "Xvfb_screen0")); // a header, the colours of a palette, the pixels
        int Field(int number) => BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(number * sizeof(int)));
        const int headerSize = 0,
            bytesPerLine = 12,
            colours = 19,
            colourSize = 12;
        int lineSize = Field(bytesPerLine),
            start = Field(headerSize) + Field(colours) * colourSize;
        using var picture = new SKBitmap(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        for (int y = 0; y < height; y++)
            file.AsSpan(start + y * lineSize, width * sizeof(int)).CopyTo(picture.GetPixelSpan()[(y * picture.RowBytes)..]);
        using var target = File.Create(path);
        picture.Encode(target, SKEncodedImageFormat.Png, 100);
    }

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    void Do(params string[] command)
    {
        var start = new ProcessStartInfo("xdotool", command) { Environment = { ["DISPLAY"] = Display } };
        using var tool = Process.Start(start)!;
        tool.WaitForExit();
    }

    static bool IsInstalled(string program) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':').Any(folder => File.Exists(Path.Combine(folder, program)));
}
