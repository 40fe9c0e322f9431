using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

// Writes what is painted on the ground into its picture.
partial class Ground
{
    void Fill(SKPath path, string colour, double opacity = 1)
    {
        string rule = path.FillType == SKPathFillType.EvenOdd ? "evenodd" : "nonzero";
        svg.Append($"<path d=\"{PathData(path)}\" fill=\"{colour}\" fill-rule=\"{rule}\"{Faded(opacity)}/>\n");
    }

    void Line(SKPath path, string colour, double width, double opacity = 1) =>
        svg.Append(
            $"<path d=\"{PathData(path)}\" fill=\"none\" stroke=\"{colour}\" stroke-width=\"{Tenths(width)}\" stroke-linejoin=\"round\" stroke-linecap=\"round\"{Faded(opacity)}/>\n"
        );

    static string Faded(double opacity) => opacity < 1 ? $" opacity=\"{Hundredths(opacity)}\"" : "";

    // Scalloped turf hangs over every edge that drops towards the viewer.
    void TurfOverEdge(SKPath area, double height, Dice dice, Func<double, double, string> colour, Func<double, double, bool> grows)
    {
        using var edge = new SKPathMeasure(area, false);
        do
        {
            float length = edge.Length;
            if (length < 250)
                continue;
            int count = (int)(length / 30);
            var points = new SKPoint[count];
            var hangs = new bool[count];
            for (int i = 0; i < count; i++)
            {
                edge.GetPositionAndTangent(length * i / count, out points[i], out var tangent);
                hangs[i] =
                    Math.Abs(tangent.X) > .22
                    && area.Contains(points[i].X, points[i].Y + 9)
                    && !area.Contains(points[i].X, points[i].Y - 9)
                    && grows(points[i].X / 100, -points[i].Y / 100);
            }
            int start = Array.IndexOf(hangs, false);
            if (start < 0)
                start = 0;
            var stretch = new List<SKPoint>();
            for (int k = 0; k <= count; k++)
            {
                int i = (start + k) % count;
                if (hangs[i] && k < count)
                {
                    stretch.Add(points[i]);
                    continue;
                }
                if (stretch.Count > 3)
                    HangTurf(stretch, height, dice, colour);
                stretch.Clear();
            }
        } while (edge.NextContour());
    }

    void HangTurf(List<SKPoint> turf, double height, Dice dice, Func<double, double, string> colour)
    {
        if (turf[0].X > turf[^1].X)
            turf.Reverse();
        int a = 0;
        while (a < turf.Count - 2)
        {
            int b = Math.Min(turf.Count - 1, a + 8 + dice.Index(7));
            if (turf.Count - 1 - b < 4)
                b = turf.Count - 1;
            var fringe = new StringBuilder($"M{Tenths(turf[a].X)} {Tenths(turf[a].Y - 7)}");
            for (int i = a + 1; i <= b; i++)
            {
                double e = Math.Min(1, Math.Min(i - a, b - i + 1) / 2.0),
                    d = height * dice.Between(.7, 1.5) * (.55 + .45 * e);
                fringe.Append(
                    $"Q{Tenths((turf[i - 1].X + turf[i].X) / 2)} {Tenths((turf[i - 1].Y + turf[i].Y) / 2 + d)} {Tenths(turf[i].X)} {Tenths(turf[i].Y + (i == b ? -7 : 1))}"
                );
            }
            for (int i = b - 1; i > a; i--)
                fringe.Append($"L{Tenths(turf[i].X)} {Tenths(turf[i].Y - 13)}");
            var middle = turf[(a + b) / 2];
            svg.Append(
                $"<path d=\"{fringe}Z\" fill=\"#558B43\"/><path d=\"{fringe}Z\" fill=\"{colour(middle.X / 100, -middle.Y / 100)}\" transform=\"translate(0 -6)\"/>\n"
            );
            a = b;
        }
    }

    // Rock columns hang from an edge, whose points run from left to right.
    void Cliff(List<(double x, double y)> edge, double height, string colour, Dice dice, bool isGrey)
    {
        string[] lights = isGrey ? new[] { "#B3ACC0", "#A79FB6", "#BEB8C9" } : new[] { "#BBA48F", "#AF9783", "#C6B19C" };
        string[] darks = isGrey ? new[] { "#7B7392", "#70688A" } : new[] { "#84695D", "#785E55" };
        string line = isGrey ? "#463D58" : "#4E3C42";
        var columns = new List<(double y, string column)>();
        int i = 0;
        while (i < edge.Count - 1)
        {
            int n = 1 + dice.Index(3);
            int j = Math.Min(edge.Count - 1, i + n);
            var a = edge[i];
            var b = edge[j];
            double ax = a.x * 100,
                ay = -a.y * 100,
                bx = b.x * 100,
                by = -b.y * 100;
            double deep = height * dice.Between(.86, 1.12),
                drop = Math.Max(ay, by);
            double mx = ax + (bx - ax) * dice.Between(.42, .66),
                my = ay + (by - ay) * (mx - ax) / (bx - ax + .01);
            double lower = dice.Between(6, 16);
            string light = lights[dice.Index(3)],
                dark = darks[dice.Index(2)];
            bool faceRight = by < ay - 6;
            string left =
                    $"M{Tenths(ax)} {Tenths(ay - 20)}L{Tenths(mx)} {Tenths(my - 20)}L{Tenths(mx + 3)} {Tenths(my + deep + lower)}L{Tenths(ax + 3)} {Tenths(ay + deep)}Z",
                right =
                    $"M{Tenths(mx)} {Tenths(my - 20)}L{Tenths(bx)} {Tenths(by - 20)}L{Tenths(bx - 2)} {Tenths(by + deep)}L{Tenths(mx + 3)} {Tenths(my + deep + lower)}Z",
                whole =
                    $"M{Tenths(ax)} {Tenths(ay - 20)}L{Tenths(bx)} {Tenths(by - 20)}L{Tenths(bx - 2)} {Tenths(by + deep)}L{Tenths(mx + 3)} {Tenths(my + deep + lower)}L{Tenths(ax + 3)} {Tenths(ay + deep)}Z";
            double q = dice.Between(.35, .7);
            string column =
                $"<path d=\"{whole}\" fill=\"{colour}\" stroke=\"{line}\" stroke-width=\"7\" stroke-linejoin=\"round\"/><path d=\"{left}\" fill=\"{(faceRight ? colour : light)}\"/><path d=\"{right}\" fill=\"{dark}\"/>";
            column +=
                $"<path d=\"M{Tenths(ax + 4)} {Tenths(ay + 30)}L{Tenths(ax + (mx - ax) * .45)} {Tenths(my + 26)}L{Tenths(ax + (mx - ax) * .4)} {Tenths(ay + deep * q)}L{Tenths(ax + 6)} {Tenths(ay + deep * q * .8)}Z\" fill=\"{(faceRight ? light : "#DAD4DE")}\" opacity=\"0.6\"/><path d=\"M{Tenths(ax + 8)} {Tenths(ay + deep * q)}L{Tenths(mx)} {Tenths(my + deep * (q + .06))}L{Tenths(bx - 6)} {Tenths(by + deep * (q - .05))}\" fill=\"none\" stroke=\"{line}\" stroke-width=\"3\" opacity=\"0.4\"/>";
            columns.Add((drop, column));
            i = j;
        }
        foreach (var c in columns.OrderBy(c => c.y))
            svg.Append(c.column).Append('\n');
        GrassOverCliff(edge, dice);
    }

    void GrassOverCliff(List<(double x, double y)> edge, Dice dice)
    {
        var grass = new StringBuilder();
        for (int q = 0; q < edge.Count; q++)
        {
            double x = edge[q].x * 100,
                y = -edge[q].y * 100;
            if (q == 0)
                grass.Append($"M{Tenths(x)} {Tenths(y - 30)}");
            else
            {
                double px = edge[q - 1].x * 100,
                    py = -edge[q - 1].y * 100;
                double hangs = dice.Between(24, 50);
                grass.Append($"Q{Tenths((x + px) / 2)} {Tenths((y + py) / 2 + hangs)} {Tenths(x)} {Tenths(y + 6)}");
            }
        }
        for (int q = edge.Count - 1; q >= 0; q--)
            grass.Append($"L{Tenths(edge[q].x * 100)} {Tenths(-edge[q].y * 100 - 30)}");
        svg.Append($"<path d=\"{grass}Z\" fill=\"#4E8542\"/>\n<path d=\"{grass}Z\" fill=\"#6FAE54\" transform=\"translate(0 -9)\"/>\n");
    }

    static readonly CultureInfo Plain = CultureInfo.InvariantCulture;

    static string PathData(SKPath path) =>
        Regex.Replace(path.ToSvgPathData(), @"-?\d+\.\d+(e-?\d+)?", m => Tenths(double.Parse(m.Value, Plain)));

    static string Tenths(double value) => Math.Round(value, 1).ToString(Plain);

    static string Hundredths(double value) => Math.Round(value, 2).ToString(Plain);
}
