/*
 * Turns tagged text into bare letters and a list of style changes. Read walks the text and hands
 * what stands between "<" and ">" to Apply, which opens or closes a style in the static stacks;
 * Read then builds the style in force from their tops. The stacks are shared and emptied at the
 * start of Read, so two calls must not overlap.
 */
using System.Globalization;

namespace Engine;

// How a stretch of letters looks. Without a colour of its own it has the block's.
readonly record struct TextStyle(Weight Weight, float Size, Color? Color);

// Parses the tags in a text. Invalid tags are shown literally.
static class RichText
{
    static readonly List<Color> colors = [];
    static readonly List<float> sizes = [];
    static int bolds;

    // `spans` gets every change of style with the number of its first letter.
    public static void Read(string text, in TextStyle plain, List<char> letters, List<(int Start, TextStyle Style)> spans)
    {
        colors.Clear();
        sizes.Clear();
        bolds = 0;
        for (int i = 0; i < text.Length; i++)
        {
            // Without a ">" further on, end is -1 and the "<" becomes a letter. When Apply refuses
            // a tag, just its "<" is added here and the rest is read on as text.
            int end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end < 0 || !Apply(text.AsSpan(i + 1, end - i - 1)))
            {
                letters.Add(text[i]);
                continue;
            }
            i = end;
            var style = new TextStyle(
                bolds > 0 ? Weight.Bold : plain.Weight,
                sizes.Count > 0 ? sizes[^1] : plain.Size,
                colors.Count > 0 ? colors[^1] : plain.Color
            );
            // "a<b>c</b>d" gives the letters "acd", a bold span from 1 and one with the plain
            // weight from 2.
            spans.Add((letters.Count, style));
        }
    }

    static bool Apply(ReadOnlySpan<char> tag)
    {
        switch (tag)
        {
            case "b":
                bolds++;
                return true;
            case "/b":
                return bolds > 0 && bolds-- > 0;
            case "/color":
                return Close(colors);
            case "/size":
                return Close(sizes);
        }
        // Without "=" the slice starts at 0, and both tests below fail.
        var value = tag[(tag.IndexOf('=') + 1)..].Trim("\"'");
        if (tag.StartsWith("color=") && TryReadColor(value, out var color))
            colors.Add(color);
        else if (tag.StartsWith("size=") && float.TryParse(value, CultureInfo.InvariantCulture, out float size) && size is > 0 and < 1000)
            sizes.Add(size);
        else
            return false;
        return true;
    }

    /// <summary>
    /// Falls back to the style opened before. With nothing open it returns false, so a stray
    /// closing tag is shown.
    /// </summary>
    static bool Close<T>(List<T> open)
    {
        if (open.Count == 0)
            return false;
        open.RemoveAt(open.Count - 1);
        return true;
    }

    static bool TryReadColor(ReadOnlySpan<char> text, out Color color)
    {
        string? hex = text switch
        {
            "white" => "#FFFFFF",
            "black" => "#000000",
            "grey" or "gray" => "#A9A3B8",
            "red" => "#FF5A4D",
            "orange" => "#FF9F40",
            "yellow" => "#FFD35C",
            "green" => "#9BF07A",
            "blue" => "#2FA8FF",
            "purple" => "#B98CFF",
            _ => null,
        };
        return Color.TryParse(hex ?? text, out color);
    }
}
