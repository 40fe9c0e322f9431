/*
 * Chooses a font for each character and keeps what it has loaded for the rest of the run. For
 * tries Inter in the wanted weight, then the remembered substitutes, then the system fonts already
 * loaded, and only then searches the system. That search asks Skia first and, on Linux, `fc-match`
 * after it.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Text;
using SkiaSharp;

namespace Engine;

// The game's fonts: Inter in its weights, with system fonts as a fallback.
static class Fonts
{
    static readonly Dictionary<Weight, Font> weights = [];
    static readonly Dictionary<Rune, Font> substitutes = [];
    static readonly List<Font> systemFonts = [];

    public static Font Get(Weight weight)
    {
        if (weights.TryGetValue(weight, out var known))
            return known;
        string path = Path.Combine(AppContext.BaseDirectory, "fonts", $"Inter-{weight}.ttf");
        // Throws before anything is stored, so a later call tries the file again.
        var data = SKData.Create(path) ?? throw new FileNotFoundException($"Could not read the font {path}");
        return weights[weight] = new(SKTypeface.FromData(data), data, 0);
    }

    // Inter if it has the character, else a system font, else Inter's missing-glyph box.
    public static Font For(Weight weight, Rune letter)
    {
        var inter = Get(weight);
        // Control characters such as line breaks skip the search, as Font.Shape gives them no
        // width anyway.
        if (letter.Value < ' ' || inter.Has(letter))
            return inter;
        // A failed search is remembered as well, so a character that no font has doesn't start a
        // process each time it is shown.
        return substitutes.TryGetValue(letter, out var known) ? known : substitutes[letter] = Substitute(letter) ?? inter;
    }

    /// <summary>
    /// Reusing a loaded font saves a search and a new Number, for which GlyphCache's key has eight
    /// bits.
    /// </summary>
    static Font? Substitute(Rune letter) => systemFonts.Find(f => f.Has(letter)) ?? FindInSystem(letter);

    static Font? FindInSystem(Rune letter)
    {
        if ((SKFontManager.Default.MatchCharacter(letter.Value) ?? AskLinux(letter)) is not { } face)
            return null;
        using var stream = face.OpenStream(out int index);
        var font = new Font(face, SKData.Create(stream), index);
        // `fc-match` answers with its closest font even if that lacks the character, so the match
        // has to be checked.
        if (!font.Has(letter))
            return null;
        systemFonts.Add(font);
        return font;
    }

    // This build of Skia has no fontconfig, so ask `fc-match` instead.
    static SKTypeface? AskLinux(Rune letter)
    {
        if (!OperatingSystem.IsLinux())
            return null;
        try
        {
            // The index comes first so that the split into two parts leaves spaces in the path
            // alone. The character is given in hexadecimal, such as 4e2d.
            string[] question = ["--format=%{index} %{file}", $"sans:bold:charset={letter.Value:x}"];
            using var search = Process.Start(new ProcessStartInfo("fc-match", question) { RedirectStandardOutput = true })!;
            string[] answer = search.StandardOutput.ReadToEnd().Split(' ', 2);
            return answer.Length == 2 && int.TryParse(answer[0], out int index) ? SKTypeface.FromFile(answer[1], index) : null;
        }
        catch (Win32Exception)
        {
            return null; // fc-match is not installed
        }
    }
}
