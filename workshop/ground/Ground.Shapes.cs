using SkiaSharp;

// Outlines on the ground. Places are in game units, outlines in the pixels of the picture: 100 a unit, y downwards.
partial class Ground
{
    static List<(double x, double y)> Curve((double x, double y)[] points, double step = .4)
    {
        var curve = new List<(double, double)>();
        for (int i = 0; i < points.Length - 1; i++)
        {
            var a = points[Math.Max(0, i - 1)];
            var b = points[i];
            var c = points[i + 1];
            var d = points[Math.Min(points.Length - 1, i + 2)];
            int n = (int)Math.Ceiling(Math.Sqrt((c.x - b.x) * (c.x - b.x) + (c.y - b.y) * (c.y - b.y)) / step);
            for (int k = 0; k < n; k++)
            {
                double t = k / (double)n,
                    t2 = t * t,
                    t3 = t2 * t;
                double Spline(double A, double B, double C, double D) =>
                    .5 * (2 * B + (C - A) * t + (2 * A - 5 * B + 4 * C - D) * t2 + (3 * B - A - 3 * C + D) * t3);
                curve.Add((Spline(a.x, b.x, c.x, d.x), Spline(a.y, b.y, c.y, d.y)));
            }
        }
        curve.Add(points[^1]);
        return curve;
    }

    static List<(double x, double y)> Wobbling((double x, double y)[] points, int seed, double amplitude)
    {
        var curve = Curve(points, .5);
        return curve
            .Select(q => (q.x + Noise(q.x / 1.7, q.y / 1.7, seed) * amplitude, q.y + Noise(q.x / 1.7 + 9, q.y / 1.7, seed + 3) * amplitude))
            .ToList();
    }

    static SKPoint Pixel(double x, double y) => new((float)(x * 100), (float)(-y * 100));

    static SKPath Band(List<(double x, double y)> curve, double width)
    {
        using var line = new SKPath();
        for (int i = 0; i < curve.Count; i++)
        {
            var point = new SKPoint((float)(curve[i].x * 100), (float)(-curve[i].y * 100 / Squash));
            if (i == 0)
                line.MoveTo(point);
            else
                line.LineTo(point);
        }
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = (float)(width * 100),
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        var band = pen.GetFillPath(line);
        band = band.Simplify();
        band.Transform(SKMatrix.CreateScale(1, Squash));
        return band;
    }

    static SKPath Disc(double x, double y, double radius)
    {
        var disc = new SKPath();
        disc.AddOval(
            new SKRect(
                (float)((x - radius) * 100),
                (float)(-y * 100 - radius * 100 * Squash),
                (float)((x + radius) * 100),
                (float)(-y * 100 + radius * 100 * Squash)
            )
        );
        return disc;
    }

    static SKPath Area(IEnumerable<(double x, double y)> edge)
    {
        var area = new SKPath();
        bool isFirst = true;
        foreach (var point in edge)
        {
            if (isFirst)
                area.MoveTo(Pixel(point.x, point.y));
            else
                area.LineTo(Pixel(point.x, point.y));
            isFirst = false;
        }
        area.Close();
        return area;
    }

    static SKPath Union(params SKPath[] areas)
    {
        var all = areas[0];
        foreach (var area in areas[1..])
            all = all.Op(area, SKPathOp.Union);
        return all;
    }

    static SKPath Without(SKPath a, SKPath b) => a.Op(b, SKPathOp.Difference);

    static SKPath Common(SKPath a, SKPath b) => a.Op(b, SKPathOp.Intersect);

    static SKPath Moved(SKPath area, double dx, double dy)
    {
        var moved = new SKPath(area);
        moved.Transform(SKMatrix.CreateTranslation((float)dx, (float)dy));
        return moved;
    }

    static SKPath Grown(SKPath area, double by)
    {
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = (float)(by * 2),
            StrokeJoin = SKStrokeJoin.Round,
        };
        return Union(area, pen.GetFillPath(area).Simplify());
    }

    // Gives an area a soft wobbling edge: samples it, pushes it along the normal by noise and joins it by curves.
    static SKPath Rough(SKPath area, double amplitude, int seed, double step = 34, double scale = 130, double shortest = 250)
    {
        var rough = new SKPath { FillType = SKPathFillType.EvenOdd };
        using var edge = new SKPathMeasure(area, false);
        do
        {
            float length = edge.Length;
            if (length < shortest)
                continue;
            var corners = new SKPoint[Math.Max(8, (int)(length / step))];
            for (int i = 0; i < corners.Length; i++)
            {
                edge.GetPositionAndTangent(length * i / corners.Length, out var p, out var tangent);
                double coarse = Noise(p.X / scale, p.Y / scale, seed),
                    fine = Noise(p.X / (scale * .36), p.Y / (scale * .36), seed + 1),
                    push = (coarse + .45 * fine) * amplitude;
                corners[i] = new((float)(p.X - tangent.Y * push), (float)(p.Y + tangent.X * push));
            }
            AddSmooth(rough, corners);
        } while (edge.NextContour());
        return rough;
    }

    static SKPath Blob(double x, double y, double wide, double high, int seed, int cornerCount = 12, double unevenness = .16)
    {
        var dice = new Dice(seed);
        var corners = new SKPoint[cornerCount];
        for (int i = 0; i < cornerCount; i++)
        {
            double angle = i * Math.PI * 2 / cornerCount,
                reach = 1 + dice.Between(-unevenness, unevenness);
            corners[i] = new((float)(x + Math.Cos(angle) * wide * reach), (float)(y + Math.Sin(angle) * high * reach));
        }
        var blob = new SKPath();
        AddSmooth(blob, corners);
        return blob;
    }

    // A closed curve that touches the middles between the corners.
    static void AddSmooth(SKPath path, SKPoint[] corners)
    {
        int count = corners.Length;
        SKPoint Middle(int i, int j) =>
            new((corners[i % count].X + corners[j % count].X) / 2, (corners[i % count].Y + corners[j % count].Y) / 2);
        path.MoveTo(Middle(count - 1, 0));
        for (int i = 0; i < count; i++)
            path.QuadTo(corners[i], Middle(i, i + 1));
        path.Close();
    }

    static double Noise(double x, double y, int seed)
    {
        int xi = (int)Math.Floor(x),
            yi = (int)Math.Floor(y);
        double fx = x - xi,
            fy = y - yi;
        fx = fx * fx * (3 - 2 * fx);
        fy = fy * fy * (3 - 2 * fy);
        double Value(int a, int b) => Hash(a, b, seed) / 4294967295.0 * 2 - 1;
        return (Value(xi, yi) * (1 - fx) + Value(xi + 1, yi) * fx) * (1 - fy)
            + (Value(xi, yi + 1) * (1 - fx) + Value(xi + 1, yi + 1) * fx) * fy;
    }

    static uint Hash(int x, int y, int seed)
    {
        unchecked
        {
            uint hash = (uint)(x * 374761393 + y * 668265263 + seed * 974711);
            hash = (hash ^ (hash >> 13)) * 1274126177;
            return hash ^ (hash >> 16);
        }
    }
}
