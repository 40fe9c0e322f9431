using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

// Shapes on the ground and the seeded random numbers that scatter things.
partial class Ground
{
    const float Squash = .668f;
    static readonly CultureInfo Plain = CultureInfo.InvariantCulture;

    static string Tenths(double v) => Math.Round(v, 1).ToString(Plain);

    static uint Hash(int x, int y, int s)
    {
        unchecked
        {
            uint h = (uint)(x * 374761393 + y * 668265263 + s * 974711);
            h = (h ^ (h >> 13)) * 1274126177;
            return h ^ (h >> 16);
        }
    }

    public static double Noise(double x, double y, int s)
    {
        int xi = (int)Math.Floor(x),
            yi = (int)Math.Floor(y);
        double fx = x - xi,
            fy = y - yi;
        fx = fx * fx * (3 - 2 * fx);
        fy = fy * fy * (3 - 2 * fy);
        double v(int a, int b) => Hash(a, b, s) / 4294967295.0 * 2 - 1;
        return (v(xi, yi) * (1 - fx) + v(xi + 1, yi) * fx) * (1 - fy) + (v(xi, yi + 1) * (1 - fx) + v(xi + 1, yi + 1) * fx) * fy;
    }

    class Dice
    {
        uint state;

        public Dice(int x)
        {
            state = (uint)x * 2654435761u + 1;
        }

        public double Next()
        {
            state ^= state << 13;
            state ^= state >> 17;
            state ^= state << 5;
            return state / 4294967296.0;
        }

        public double Between(double a, double b) => a + (b - a) * Next();

        public int Index(int n) => (int)(Next() * n);
    }

    public static List<(double x, double y)> Curve((double x, double y)[] p, double step = .4)
    {
        var o = new List<(double, double)>();
        for (int i = 0; i < p.Length - 1; i++)
        {
            var a = p[Math.Max(0, i - 1)];
            var b = p[i];
            var c = p[i + 1];
            var d = p[Math.Min(p.Length - 1, i + 2)];
            int n = (int)Math.Ceiling(Math.Sqrt((c.x - b.x) * (c.x - b.x) + (c.y - b.y) * (c.y - b.y)) / step);
            for (int k = 0; k < n; k++)
            {
                double t = k / (double)n,
                    t2 = t * t,
                    t3 = t2 * t;
                double f(double A, double B, double C, double D) =>
                    .5 * (2 * B + (C - A) * t + (2 * A - 5 * B + 4 * C - D) * t2 + (3 * B - A - 3 * C + D) * t3);
                o.Add((f(a.x, b.x, c.x, d.x), f(a.y, b.y, c.y, d.y)));
            }
        }
        o.Add(p[^1]);
        return o;
    }

    // world units (y up) -> picture pixels, 100 per unit (y down)
    static SKPoint Pixel(double x, double y) => new((float)(x * 100), (float)(-y * 100));

    static SKPath Band(List<(double x, double y)> c, double w)
    {
        using var b = new SKPath();
        for (int i = 0; i < c.Count; i++)
        {
            var q = new SKPoint((float)(c[i].x * 100), (float)(-c[i].y * 100 / Squash));
            if (i == 0)
                b.MoveTo(q);
            else
                b.LineTo(q);
        }
        using var p = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = (float)(w * 100),
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        var r = p.GetFillPath(b);
        r = r.Simplify();
        r.Transform(SKMatrix.CreateScale(1, Squash));
        return r;
    }

    static SKPath Disc(double x, double y, double r)
    {
        var p = new SKPath();
        p.AddOval(
            new SKRect(
                (float)((x - r) * 100),
                (float)(-y * 100 - r * 100 * Squash),
                (float)((x + r) * 100),
                (float)(-y * 100 + r * 100 * Squash)
            )
        );
        return p;
    }

    static SKPath Area(IEnumerable<(double x, double y)> c)
    {
        var b = new SKPath();
        bool f = true;
        foreach (var q in c)
        {
            if (f)
                b.MoveTo(Pixel(q.x, q.y));
            else
                b.LineTo(Pixel(q.x, q.y));
            f = false;
        }
        b.Close();
        return b;
    }

    static SKPath Union(params SKPath[] a)
    {
        var r = a[0];
        foreach (var b in a[1..])
            r = r.Op(b, SKPathOp.Union);
        return r;
    }

    static SKPath Without(SKPath a, SKPath b) => a.Op(b, SKPathOp.Difference);

    static SKPath Common(SKPath a, SKPath b) => a.Op(b, SKPathOp.Intersect);

    static SKPath Moved(SKPath a, double dx, double dy)
    {
        var r = new SKPath(a);
        r.Transform(SKMatrix.CreateTranslation((float)dx, (float)dy));
        return r;
    }

    // soft wobbling edge: sample, push along the normal by noise, join by curves
    static SKPath Rough(SKPath a, double amp, int seed, double step = 34, double scale = 130, double min = 250)
    {
        var o = new SKPath { FillType = SKPathFillType.EvenOdd };
        using var m = new SKPathMeasure(a, false);
        do
        {
            float L = m.Length;
            if (L < min)
                continue;
            int n = Math.Max(8, (int)(L / step));
            var pts = new SKPoint[n];
            for (int i = 0; i < n; i++)
            {
                m.GetPositionAndTangent(L * i / n, out var q, out var t);
                double d = (Noise(q.X / scale, q.Y / scale, seed) + .45 * Noise(q.X / (scale * .36), q.Y / (scale * .36), seed + 1)) * amp;
                pts[i] = new((float)(q.X - t.Y * d), (float)(q.Y + t.X * d));
            }
            SKPoint M(int i, int j) => new((pts[i % n].X + pts[j % n].X) / 2, (pts[i % n].Y + pts[j % n].Y) / 2);
            o.MoveTo(M(n - 1, 0));
            for (int i = 0; i < n; i++)
                o.QuadTo(pts[i], M(i, i + 1));
            o.Close();
        } while (m.NextContour());
        return o;
    }

    static SKPath Grown(SKPath a, double w)
    {
        using var p = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = (float)(w * 2),
            StrokeJoin = SKStrokeJoin.Round,
        };
        return Union(a, p.GetFillPath(a).Simplify());
    }

    static string PathData(SKPath p) => Regex.Replace(p.ToSvgPathData(), @"-?\d+\.\d+(e-?\d+)?", m => Tenths(double.Parse(m.Value, Plain)));

    void Fill(SKPath p, string c, double op = 1) =>
        svg.Append(
            $"<path d=\"{PathData(p)}\" fill=\"{c}\" fill-rule=\"{(p.FillType == SKPathFillType.EvenOdd ? "evenodd" : "nonzero")}\"{(op < 1 ? $" opacity=\"{Hundredths(op)}\"" : "")}/>\n"
        );

    static string Hundredths(double v) => Math.Round(v, 2).ToString(Plain);

    void Line(SKPath p, string c, double w, double op = 1) =>
        svg.Append(
            $"<path d=\"{PathData(p)}\" fill=\"none\" stroke=\"{c}\" stroke-width=\"{Tenths(w)}\" stroke-linejoin=\"round\" stroke-linecap=\"round\"{(op < 1 ? $" opacity=\"{Hundredths(op)}\"" : "")}/>\n"
        );

    static SKPath Blob(double x, double y, double rx, double ry, int seed, int n = 12, double j = .16)
    {
        var r = new Dice(seed);
        var o = new SKPath();
        var pts = new SKPoint[n];
        for (int i = 0; i < n; i++)
        {
            double a = i * Math.PI * 2 / n,
                q = 1 + r.Between(-j, j);
            pts[i] = new((float)(x + Math.Cos(a) * rx * q), (float)(y + Math.Sin(a) * ry * q));
        }
        SKPoint M(int i, int k) => new((pts[i % n].X + pts[k % n].X) / 2, (pts[i % n].Y + pts[k % n].Y) / 2);
        o.MoveTo(M(n - 1, 0));
        for (int i = 0; i < n; i++)
            o.QuadTo(pts[i], M(i, i + 1));
        o.Close();
        return o;
    }

    record Piece(string Name, double X, double Y, double Scale, bool Mirrored);

    static readonly Regex Mirrorable = new("^(tuft|edge|flower|clover|pebbles|wear|crack|leaves|ripple|fern)"); // only flat things without a light side are mirrored

    static void Put(List<Piece> l, string p, double x, double y, double s = 1, bool f = false) =>
        l.Add(new(p, Math.Round(x, 2), Math.Round(y, 2), Math.Round(s, 2), f && Mirrorable.IsMatch(p)));

    // scalloped turf hanging over every edge that drops towards the viewer
    void TurfOverEdge(SKPath reg, double h, Dice r, Func<double, double, string> col, Func<double, double, bool> ok)
    {
        using var m = new SKPathMeasure(reg, false);
        do
        {
            float L = m.Length;
            if (L < 250)
                continue;
            int n = (int)(L / 30);
            var q = new SKPoint[n];
            var u = new bool[n];
            for (int i = 0; i < n; i++)
            {
                m.GetPositionAndTangent(L * i / n, out q[i], out var t);
                u[i] =
                    Math.Abs(t.X) > .22
                    && reg.Contains(q[i].X, q[i].Y + 9)
                    && !reg.Contains(q[i].X, q[i].Y - 9)
                    && ok(q[i].X / 100, -q[i].Y / 100);
            }
            int s0 = Array.IndexOf(u, false);
            if (s0 < 0)
                s0 = 0;
            var run = new List<SKPoint>();
            for (int k = 0; k <= n; k++)
            {
                int i = (s0 + k) % n;
                if (u[i] && k < n)
                {
                    run.Add(q[i]);
                    continue;
                }
                if (run.Count > 3)
                    Emit(run);
                run.Clear();
            }
        } while (m.NextContour());
        void Emit(List<SKPoint> p)
        {
            if (p[0].X > p[^1].X)
                p.Reverse();
            int a = 0;
            while (a < p.Count - 2)
            {
                int b = Math.Min(p.Count - 1, a + 8 + r.Index(7));
                if (p.Count - 1 - b < 4)
                    b = p.Count - 1;
                var s = new StringBuilder($"M{Tenths(p[a].X)} {Tenths(p[a].Y - 7)}");
                for (int i = a + 1; i <= b; i++)
                {
                    double e = Math.Min(1, Math.Min(i - a, b - i + 1) / 2.0),
                        d = h * r.Between(.7, 1.5) * (.55 + .45 * e);
                    s.Append(
                        $"Q{Tenths((p[i - 1].X + p[i].X) / 2)} {Tenths((p[i - 1].Y + p[i].Y) / 2 + d)} {Tenths(p[i].X)} {Tenths(p[i].Y + (i == b ? -7 : 1))}"
                    );
                }
                for (int i = b - 1; i > a; i--)
                    s.Append($"L{Tenths(p[i].X)} {Tenths(p[i].Y - 13)}");
                var c = p[(a + b) / 2];
                svg.Append(
                    $"<path d=\"{s}Z\" fill=\"#558B43\"/><path d=\"{s}Z\" fill=\"{col(c.X / 100, -c.Y / 100)}\" transform=\"translate(0 -6)\"/>\n"
                );
                a = b;
            }
        }
    }

    static double DistanceTo(List<(double x, double y)> c, double x, double y)
    {
        double m = 1e9;
        foreach (var q in c)
        {
            double dx = q.x - x,
                dy = (q.y - y) / Squash;
            m = Math.Min(m, dx * dx + dy * dy);
        }
        return Math.Sqrt(m);
    }

    static double Distance(double ax, double ay, double x, double y) =>
        Math.Sqrt((ax - x) * (ax - x) + (ay - y) * (ay - y) / Squash / Squash);

    static List<(double x, double y)> Wobbling((double x, double y)[] p, int seed, double amp)
    {
        var c = Curve(p, .5);
        return c.Select(q => (q.x + Noise(q.x / 1.7, q.y / 1.7, seed) * amp, q.y + Noise(q.x / 1.7 + 9, q.y / 1.7, seed + 3) * amp))
            .ToList();
    }

    // rock columns hanging from an edge (points left to right)
    void Cliff(List<(double x, double y)> e, double h, string mid, Dice r, bool grey)
    {
        string[] li = grey ? new[] { "#B3ACC0", "#A79FB6", "#BEB8C9" } : new[] { "#BBA48F", "#AF9783", "#C6B19C" };
        string[] dk = grey ? new[] { "#7B7392", "#70688A" } : new[] { "#84695D", "#785E55" };
        string line = grey ? "#463D58" : "#4E3C42";
        var cols = new List<(double y, string s)>();
        int i = 0;
        while (i < e.Count - 1)
        {
            int n = 1 + r.Index(3);
            int j = Math.Min(e.Count - 1, i + n);
            var a = e[i];
            var b = e[j];
            double ax = a.x * 100,
                ay = -a.y * 100,
                bx = b.x * 100,
                by = -b.y * 100;
            double hh = h * r.Between(.86, 1.12),
                drop = Math.Max(ay, by);
            double mx = ax + (bx - ax) * r.Between(.42, .66),
                my = ay + (by - ay) * (mx - ax) / (bx - ax + .01);
            double k = r.Between(6, 16);
            string c1 = li[r.Index(3)],
                c2 = dk[r.Index(2)];
            bool faceRight = by < ay - 6;
            string l =
                    $"M{Tenths(ax)} {Tenths(ay - 20)}L{Tenths(mx)} {Tenths(my - 20)}L{Tenths(mx + 3)} {Tenths(my + hh + k)}L{Tenths(ax + 3)} {Tenths(ay + hh)}Z",
                d =
                    $"M{Tenths(mx)} {Tenths(my - 20)}L{Tenths(bx)} {Tenths(by - 20)}L{Tenths(bx - 2)} {Tenths(by + hh)}L{Tenths(mx + 3)} {Tenths(my + hh + k)}Z",
                o =
                    $"M{Tenths(ax)} {Tenths(ay - 20)}L{Tenths(bx)} {Tenths(by - 20)}L{Tenths(bx - 2)} {Tenths(by + hh)}L{Tenths(mx + 3)} {Tenths(my + hh + k)}L{Tenths(ax + 3)} {Tenths(ay + hh)}Z";
            double q = r.Between(.35, .7);
            string s =
                $"<path d=\"{o}\" fill=\"{mid}\" stroke=\"{line}\" stroke-width=\"7\" stroke-linejoin=\"round\"/><path d=\"{l}\" fill=\"{(faceRight ? mid : c1)}\"/><path d=\"{d}\" fill=\"{c2}\"/>";
            s +=
                $"<path d=\"M{Tenths(ax + 4)} {Tenths(ay + 30)}L{Tenths(ax + (mx - ax) * .45)} {Tenths(my + 26)}L{Tenths(ax + (mx - ax) * .4)} {Tenths(ay + hh * q)}L{Tenths(ax + 6)} {Tenths(ay + hh * q * .8)}Z\" fill=\"{(faceRight ? c1 : "#DAD4DE")}\" opacity=\"0.6\"/><path d=\"M{Tenths(ax + 8)} {Tenths(ay + hh * q)}L{Tenths(mx)} {Tenths(my + hh * (q + .06))}L{Tenths(bx - 6)} {Tenths(by + hh * (q - .05))}\" fill=\"none\" stroke=\"{line}\" stroke-width=\"3\" opacity=\"0.4\"/>";
            cols.Add((drop, s));
            i = j;
        }
        foreach (var c in cols.OrderBy(c => c.y))
            svg.Append(c.s).Append('\n');
        // grass hanging over the edge
        var sb = new StringBuilder();
        for (int q = 0; q < e.Count; q++)
        {
            double x = e[q].x * 100,
                y = -e[q].y * 100;
            if (q == 0)
                sb.Append($"M{Tenths(x)} {Tenths(y - 30)}");
            else
            {
                double px = e[q - 1].x * 100,
                    py = -e[q - 1].y * 100;
                double dd = r.Between(24, 50);
                sb.Append($"Q{Tenths((x + px) / 2)} {Tenths((y + py) / 2 + dd)} {Tenths(x)} {Tenths(y + 6)}");
            }
        }
        for (int q = e.Count - 1; q >= 0; q--)
            sb.Append($"L{Tenths(e[q].x * 100)} {Tenths(-e[q].y * 100 - 30)}");
        svg.Append($"<path d=\"{sb}Z\" fill=\"#4E8542\"/>\n<path d=\"{sb}Z\" fill=\"#6FAE54\" transform=\"translate(0 -9)\"/>\n");
    }
}
