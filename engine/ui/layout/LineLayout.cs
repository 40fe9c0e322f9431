namespace Engine;

/// <summary>Children side by side, the first on the left.</summary>
public sealed class Row() : LineLayout(0);

/// <summary>Children one below the other, the first at the top.</summary>
public sealed class Column() : LineLayout(1);

public abstract class LineLayout : Layout
{
    readonly int main;

    private protected LineLayout(int main) => this.main = main;

    public float Spacing
    {
        get;
        set => Change(ref field, value);
    }

    float Gaps => Spacing * Math.Max(0, items.Count - 1);

    private protected override float Measure(int axis)
    {
        float size = 0;
        foreach (var item in items)
        {
            float wanted = Sizing.Of(item, axis).Preferred;
            size = axis == main ? size + wanted : MathF.Max(size, wanted);
        }
        return axis == main ? size + Gaps : size;
    }

    private protected override void Arrange(int axis)
    {
        if (axis == main)
            ArrangeInLine();
        else
            foreach (var item in items)
            {
                var wish = Sizing.Of(item, axis);
                float size = wish.Flexible > 0 ? Room(axis) : wish.Preferred;
                Put(item, axis, (Room(axis) - size) * Lean(axis), size, wish.IsSet);
            }
    }

    void ArrangeInLine()
    {
        float min = 0,
            preferred = 0,
            flexible = 0;
        foreach (var item in items)
        {
            var wish = Sizing.Of(item, main);
            min += wish.Min;
            preferred += wish.Preferred;
            flexible += wish.Flexible;
        }
        float left = Room(main) - Gaps - preferred,
            // what is missing is taken from those that can shrink
            shrink = left < 0 && preferred > min ? MathF.Min(1, -left / (preferred - min)) : 0,
            grow = left > 0 && flexible > 0 ? left / flexible : 0,
            start = left > 0 && flexible == 0 ? left * Lean(main) : 0;
        foreach (var item in items)
        {
            var wish = Sizing.Of(item, main);
            float size = wish.Preferred - (wish.Preferred - wish.Min) * shrink + wish.Flexible * grow;
            Put(item, main, start, size, wish.IsSet);
            start += size + Spacing;
        }
    }
}
