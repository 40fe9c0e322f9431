namespace Engine;

/// <summary>A colour gradient over 0 to 1: <c>new Gradient { { 0, "#FFD35C" }, { 1, Color.Clear } }</c>.</summary>
public sealed class Gradient : System.Collections.IEnumerable, IShared
{
    readonly List<(float At, Color Color)> points = [];

    public void Add(float at, Color color) => points.Add((at, color));

    public Color this[float at]
    {
        get
        {
            for (int i = 0; i < points.Count; i++)
                if (at < points[i].At)
                {
                    if (i == 0)
                        return points[0].Color;
                    var (from, to) = (points[i - 1], points[i]);
                    return Color.Mix(from.Color, to.Color, (at - from.At) / (to.At - from.At));
                }
            return points.Count == 0 ? Color.White : points[^1].Color;
        }
    }

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => points.GetEnumerator();
}
