using System.Runtime.InteropServices;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Shaper = HarfBuzzSharp.Font;

namespace Engine;

// One weight of a typeface.
sealed class Font : IShared
{
    static readonly Feature[] features =
    [
        new(new Tag('c', 'a', 'l', 't'), 0), // else "->" would become an arrow and "3x4" a product
        new(new Tag('t', 'n', 'u', 'm'), 1), // digits of equal width
    ];
    static readonly Buffer buffer = new();
    static int count;

    readonly Shaper shaper;
    readonly SKData data; // the shaper reads from it as long as it lives

    public Font(SKTypeface face, SKData data, int index)
    {
        Face = face;
        this.data = data;
        shaper = new(new Face(new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly), index));
        shaper.SetFunctionsOpenType();
    }

    public SKTypeface Face { get; }

    public int Number { get; } = count++;

    public bool Has(Rune letter) => shaper.TryGetNominalGlyph((uint)letter.Value, out _);

    // Adds the glyphs for a part of a text.
    public void Shape(ReadOnlySpan<char> text, int start, int length, int run, float size, List<Glyph> glyphs)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        hb_shape(shaper.Handle, buffer.Handle, features[0], IsClock(text.Slice(start, length)) ? 2u : 1);
        var shapes = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        float unit = size / Face.UnitsPerEm;
        for (int i = 0; i < shapes.Length; i++)
        {
            int letter = (int)shapes[i].Cluster;
            bool isBreak = text[letter] < ' ';
            glyphs.Add(
                new()
                {
                    Id = (ushort)shapes[i].Codepoint,
                    Letter = letter,
                    Run = run,
                    IsBreak = isBreak,
                    Width = isBreak ? 0 : places[i].XAdvance * unit,
                    Shift = new Vector2(places[i].XOffset, places[i].YOffset) * unit,
                }
            );
        }
    }

    // Clock times get tabular digits, so that they don't jitter as they count.
    static bool IsClock(ReadOnlySpan<char> text) => text.Contains(':') && !text.ContainsAnyExcept("0123456789:");

    // Called directly because the managed wrapper copies the features on every call.
    [DllImport("libHarfBuzzSharp")]
    static extern void hb_shape(nint font, nint buffer, in Feature features, uint count);
}
