namespace Engine;

/// <summary>Smooth, repeatable noise.</summary>
public static class Noise
{
    /// <summary>Perlin noise from 0 to 1; 0.5 wherever both coordinates are whole numbers.</summary>
    public static float At(float x, float y)
    {
        float left = MathF.Floor(x),
            bottom = MathF.Floor(y);
        int column = (int)left,
            row = (int)bottom;
        (x, y) = (x - left, y - bottom);
        float across = Ease.Smoother(x),
            low = float.Lerp(Slope(column, row, x, y), Slope(column + 1, row, x - 1, y), across),
            high = float.Lerp(Slope(column, row + 1, x, y - 1), Slope(column + 1, row + 1, x - 1, y - 1), across);
        return 0.5f + float.Lerp(low, high, Ease.Smoother(y)) * MathF.Sqrt(0.5f);
    }

    // The contribution of a grid corner's gradient at this offset from it.
    static float Slope(int column, int row, float x, float y)
    {
        uint mix = (uint)column * 0x9E3779B1 + (uint)row * 0x85EBCA77;
        mix = (mix ^ mix >> 15) * 0x2C1B3C6D;
        mix = (mix ^ mix >> 12) * 0x297A2D39;
        var (sin, cos) = MathF.SinCos((mix >> 8) * (MathF.Tau / (1 << 24)));
        return cos * x + sin * y;
    }
}
