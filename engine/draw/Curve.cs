namespace Engine;

/// <summary>A piecewise linear function over 0 to 1: <c>new Curve { { 0, 1 }, { 0.5f, 1.2f }, { 1, 0 } }</c>.</summary>
public sealed class Curve : System.Collections.IEnumerable, IShared
{
    readonly List<(float At, float Value)> points = [];

    public void Add(float at, float value) => points.Add((at, value));

    public float this[float at]
    {
        get
        {
            for (int i = 0; i < points.Count; i++)
                if (at < points[i].At)
                {
                    if (i == 0)
                        return points[0].Value;
                    var (from, to) = (points[i - 1], points[i]);
                    return from.Value + (to.Value - from.Value) * (at - from.At) / (to.At - from.At);
                }
            return points.Count == 0 ? 0 : points[^1].Value;
        }
    }

    public float Peak => points.Max(p => p.Value);

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => points.GetEnumerator();
}
