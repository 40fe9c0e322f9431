/*
 * Holds a colour as unpremultiplied floats, which may exceed 1 until Pack turns them into the 32
 * bits of a vertex. Text comes in through TryParse, on which Parse and the conversion from string
 * rely.
 */
using System.Globalization;

namespace Engine;

/// <summary>An RGBA colour with channels from 0 to 1. With <c>Glow</c> 1 it is blended additively.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1, float Glow = 0)
{
    public static readonly Color White = new(1, 1, 1),
        Black = new(0, 0, 0),
        Clear = new(1, 1, 1, 0);

    /// <summary>"#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Parse(string text)
    {
        // Bad text gives magenta and a warning instead of an exception, because TryParse sets the
        // colour before it checks anything.
        if (!TryParse(text, out var color))
            Log.WarnOnce($"\"{text}\" is no colour");
        return color;
    }

    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = new(1, 0, 1);
        if (text.Length is not (7 or 9) || text[0] != '#')
            return false;
        if (!uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint bits))
            return false;
        // Six digits get an opaque alpha byte: #FF8000 becomes 0xFF8000FF, the layout of eight
        // digits.
        if (text.Length == 7)
            bits = bits << 8 | 0xFF;
        color = new((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }

    public static implicit operator Color(string text) => Parse(text);

    public Color Fade(float share) => this with { A = A * share };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A, Math.Max(a.Glow, b.Glow));

    public static Color Mix(Color a, Color b, float share) =>
        new(
            a.R + (b.R - a.R) * share,
            a.G + (b.G - a.G) * share,
            a.B + (b.B - a.B) * share,
            a.A + (b.A - a.A) * share,
            a.Glow + (b.Glow - a.Glow) * share
        );

    // The vertex format: premultiplied, one byte per channel. An alpha of 0 makes the colour additive.
    internal uint Pack()
    {
        float a = Math.Clamp(A, 0, 1) * 255;
        // Red lands in the lowest byte. Opaque white gives 0xFFFFFFFF, and with Glow 1 it gives
        // 0x00FFFFFF.
        return Byte(R * a) | Byte(G * a) << 8 | Byte(B * a) << 16 | Byte(a * (1 - Glow)) << 24;
    }

    /// <summary>
    /// Adding a half rounds to the nearest number, and the clamp keeps channels above 1 from
    /// spilling into the next byte.
    /// </summary>
    static uint Byte(float value) => (uint)Math.Clamp(value + 0.5f, 0, 255);
}
