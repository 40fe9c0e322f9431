/*
 * Fills a picture with magenta squares of 8 pixels, light and dark by turns, with each side held
 * to 1 to 256 pixels.
 */
namespace Engine;

static class Placeholder
{
    /// <summary>A conspicuous checkerboard that replaces a missing picture.</summary>
    public static Pixels For(Box box, float density)
    {
        int width = Math.Clamp((int)(box.Width * density), 1, 256),
            height = Math.Clamp((int)(box.Height * density), 1, 256);
        var pixels = new Pixels(width, height);
        var data = pixels.Data;
        for (int i = 0; i < width * height; i++)
        {
            // With width 20, i = 29 is column 9, row 1: 1 + 0 is odd, so it is dark.
            bool isLight = (i % width / 8 + i / width / 8) % 2 == 0;
            (data[i * 4], data[i * 4 + 1], data[i * 4 + 2], data[i * 4 + 3]) = (255, 0, isLight ? (byte)255 : (byte)120, 255);
        }
        return pixels;
    }
}
