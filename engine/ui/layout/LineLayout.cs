namespace Engine;

/// <summary>The base of <c>Row</c> and <c>Column</c>: lays out children along one axis.</summary>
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
                var request = Sizing.Of(item, axis);
                float size = request.Flexible > 0 ? Room(axis) : request.Preferred;
                Put(item, axis, (Room(axis) - size) * Alignment(axis), size, request.IsSet);
            }
    }

    void ArrangeInLine()
    {
        float min = 0,
            preferred = 0,
            flexible = 0;
        foreach (var item in items)
        {
            var request = Sizing.Of(item, main);
            min += request.Min;
            preferred += request.Preferred;
            flexible += request.Flexible;
        }
        float left = Room(main) - Gaps - preferred,
            // what is missing is taken from those that can shrink
            shrink = left < 0 && preferred > min ? MathF.Min(1, -left / (preferred - min)) : 0,
            grow = left > 0 && flexible > 0 ? left / flexible : 0,
            start = left > 0 && flexible == 0 ? left * Alignment(main) : 0;
        foreach (var item in items)
        {
            var request = Sizing.Of(item, main);
            float size = request.Preferred - (request.Preferred - request.Min) * shrink + request.Flexible * grow;
            Put(item, main, start, size, request.IsSet);
            start += size + Spacing;
        }
    }
}
