/*
 * Reads an SVG in two steps: Open takes the view box from the start of the text, and the first
 * Draw parses the whole file. The result is kept, even if it is the magenta area that Read records
 * for a broken file, so a failed file isn't tried again. The lock lets several threads draw the
 * same object while only one parses it.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using SkiaSharp;
using Svg.Model.Services;

namespace Engine;

/// <summary>A vector drawing on disk. Opening it reads only its size; it is parsed when first drawn.</summary>
public sealed partial class SvgFile : IDrawing
{
    readonly Lock gate = new();
    SKPicture? drawing;

    SvgFile(string path, Box box)
    {
        Path = path;
        Box = box;
    }

    public string Path { get; }

    /// <summary>The view box, y up.</summary>
    public Box Box { get; }

    /// <summary>
    /// Worked out once, so a later change to the file doesn't alter it.
    /// </summary>
    public string Stamp => field ??= $"{Path}|{File.GetLastWriteTimeUtc(Path).Ticks}";

    public static SvgFile? Open(string path)
    {
        Span<char> head = stackalloc char[1024];
        // Only the first 1024 characters are searched, so the viewBox must be complete within
        // them.
        using (var reader = new StreamReader(path))
            head = head[..reader.ReadBlock(head)];
        if (ReadBox(head.ToString()) is { } box)
            return new(path, box);
        Log.WarnOnce($"{path}: no viewBox");
        return null;
    }

    internal static Box? ReadBox(string svg)
    {
        var match = ViewBox().Match(svg);
        if (!match.Success)
            return null;
        float Number(int group) => float.Parse(match.Groups[group].Value, CultureInfo.InvariantCulture);
        // SVG's y points down, so the lower edge is negated to become the origin: "10 20 100 50"
        // gives y = -70 and height 50.
        return new(Number(1), -Number(2) - Number(4), Number(3), Number(4));
    }

    [GeneratedRegex("""viewBox="\s*(\S+)[\s,]+(\S+)[\s,]+(\S+)[\s,]+([^\s"]+)""")]
    private static partial Regex ViewBox();

    public void Draw(SKCanvas canvas)
    {
        lock (gate)
            drawing ??= Read();
        canvas.DrawPicture(drawing);
    }

    SKPicture Read()
    {
        try
        {
            if (SvgPicture.Of(SvgService.Open(Path)) is { } picture)
                return picture;
        }
        catch (Exception error) when (error is XmlException or FormatException or IOException)
        {
            Log.WarnOnce($"{Path}: {error.Message}");
        }
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(Box.Width, Box.Height)).DrawColor(SKColors.Magenta); // makes a broken file obvious
        return recorder.EndRecording();
    }
}
