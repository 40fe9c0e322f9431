using SkiaSharp;
using Svg;
using Svg.Skia;

namespace Engine;

// Turns a parsed vector drawing into what the drawing library draws. The parsed one is not kept, as it takes many times the memory.
static class SvgPicture
{
    public static SKPicture? Of(SvgDocument? parsed)
    {
        if (parsed == null)
            return null;
        AvoidLayers(parsed);
        return new SKSvg().FromSvgDocument(parsed);
    }

    // An opacity takes a layer as large as the whole picture, which is ten times the work. A shape that is only filled, or only outlined,
    // looks the same with paler paint. A group, which counts as a shape here, does not: its parts would shine through one another.
    static void AvoidLayers(SvgElement element)
    {
        if (element is SvgPathBasedElement { Opacity: < 1 } shape and not SvgGroup && (IsNone(shape.Fill) || IsNone(shape.Stroke)))
        {
            shape.FillOpacity *= shape.Opacity;
            shape.StrokeOpacity *= shape.Opacity;
            shape.Opacity = 1;
        }
        foreach (var child in element.Children)
            AvoidLayers(child);
    }

    static bool IsNone(SvgPaintServer? paint) => paint == null || paint == SvgPaintServer.None;
}
