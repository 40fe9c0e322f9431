/*
 * Finds the first point beyond a position and lets the subclass's Mix blend it with the point
 * before; positions outside the points get the value of the nearest end.
 */
namespace Engine;

/// <summary>A piecewise linear function over 0 to 1, written as a list of its points.</summary>
/// <remarks>Without points it is <c>empty</c> everywhere.</remarks>
public abstract class Ramp<T>(T empty) : System.Collections.IEnumerable, IShared
{
    private protected readonly List<(float At, T Value)> points = [];

    /// <summary>
    /// Points must be added in rising order, as the search stops at the first one beyond the
    /// position.
    /// </summary>
    public void Add(float at, T value) => points.Add((at, value));

    public T this[float at]
    {
        get
        {
            for (int i = 0; i < points.Count; i++)
                if (at < points[i].At)
                {
                    if (i == 0)
                        return points[0].Value;
                    var (from, to) = (points[i - 1], points[i]);
                    // Between points at 0.2 and 0.6, position 0.3 gives a share of 0.25.
                    return Mix(from.Value, to.Value, (at - from.At) / (to.At - from.At));
                }
            return points.Count == 0 ? empty : points[^1].Value;
        }
    }

    private protected abstract T Mix(T from, T to, float share);

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => points.GetEnumerator();
}
