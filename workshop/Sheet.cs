using Engine;
using SkiaSharp;

// A picture in pixels, to draw and write on and to save as a PNG.
sealed class Sheet : IDisposable
{
    public static readonly SKColor Ink = SKColor.Parse("#2A1A33");

    readonly SKSurface surface;

    public Sheet(int width, int height) => surface = SKSurface.Create(new SKImageInfo(width, height));

    public SKCanvas Canvas => surface.Canvas;

    // A drawing of the art folder, as many pixels wide as told, or in its own size.
    public static Sheet Of(string svg, int? width = null)
    {
        var drawing = SvgFile.Open(svg) ?? throw new InvalidDataException($"{svg} has no viewBox");
        var size = drawing.Box.Size;
        float scale = width / size.X ?? 1;
        var sheet = new Sheet((int)MathF.Round(size.X * scale), (int)MathF.Round(size.Y * scale));
        sheet.Canvas.Scale(scale);
        drawing.Draw(sheet.Canvas);
        return sheet;
    }

    // White with a dark edge; y is the baseline.
    public void Label(string text, float x, float y, SKTextAlign align = SKTextAlign.Left)
    {
        using var font = new SKFont(Fonts.Get(Weight.Bold).Face, 13);
        using var edge = new SKPaint
        {
            Color = Ink,
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = 4,
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        Canvas.DrawText(text, x, y, align, font, edge);
        Canvas.DrawText(text, x, y, align, font, white);
    }

    public byte[] Png()
    {
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    public void Save(string file)
    {
        File.WriteAllBytes(file, Png());
        Console.WriteLine(file);
    }

    public void Dispose() => surface.Dispose();
}
