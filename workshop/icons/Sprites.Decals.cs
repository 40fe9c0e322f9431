using SkiaSharp;
using static Motifs;
using static Shapes;

// What lies flat on the ground for a while, drawn from above like the marks.
static partial class Sprites
{
    const string LiesStill = "lies still, fades after 8 s";

    const string Painted = "painted by a player; lies still, fades after 20 s";

    static void AddDecals()
    {
        Add("decal-scorch", 3, "ground", LiesStill, DecalScorch);
        Add("decal-crack", 3, "ground", LiesStill, DecalCrack);
        Add("decal-frost", 3, "ground", "lies still, fades after 3 s", DecalFrost);
        Add("decal-slime", 3, "ground", "lies still, bubbles; fades after 4 s", DecalSlime);
    }

    static void DecalScorch(Drawing a)
    {
        var r = new Random(8);
        SKPath bl(float k, int n, float v)
        {
            var p = Circle(0, 0, k);
            for (int i = 0; i < n; i++)
            {
                float q = i * MathF.PI * 2 / n + (float)r.NextDouble() * .3f,
                    d = k * .86f + (float)r.NextDouble() * v;
                p = p.Union(Circle(MathF.Cos(q) * d, MathF.Sin(q) * d, k * .2f + (float)r.NextDouble() * k * .16f));
            }
            return p;
        }
        a.Fill(Circle(0, 0, 38), a.Radial((0, "#3A2530", .65f), (.6f, "#3A2530", .28f), (1, "#3A2530", 0)));
        a.Fill(bl(21, 12, 5), "#3A2530", .5f);
        a.Fill(bl(14, 9, 4), "#2A1A24", .55f);
        for (int i = 0; i < 9; i++)
        {
            float q = i * 40 + (float)r.NextDouble() * 20;
            using (a.At(0, 0, 1, q))
                a.Fill(Sliver(5, 1.8f).Moved(31, 0), "#3A2530", .5f);
        }
        foreach (var (x, y) in new[] { (-8f, 3f), (6f, -6f), (9f, 8f) })
            a.Fill(Circle(x, y, 1.7f), "#FF8A2B", .9f);
    }

    static void DecalCrack(Drawing a)
    {
        var r = new Random(12);
        SKPath arm(float g, float len, float w)
        {
            var l = new List<SKPoint>();
            var rr = new List<SKPoint>();
            float x = 0,
                y = 0,
                d = g * MathF.PI / 180;
            int n = 5;
            for (int i = 0; i <= n; i++)
            {
                float t = i / (float)n,
                    h = w * (1 - t) * (i == 0 ? 1 : .75f + (float)r.NextDouble() * .5f);
                l.Add(new(x - MathF.Sin(d) * h, y + MathF.Cos(d) * h));
                rr.Add(new(x + MathF.Sin(d) * h, y - MathF.Cos(d) * h));
                float z = d + (i % 2 == 0 ? .45f : -.45f) * (.6f + (float)r.NextDouble() * .6f);
                x += MathF.Cos(z) * len / n;
                y += MathF.Sin(z) * len / n;
            }
            rr.Reverse();
            var p = new SKPath();
            p.MoveTo(l[0]);
            foreach (var q in l.Skip(1).Concat(rr))
                p.LineTo(q);
            p.Close();
            return p;
        }
        var all = Rounded("M-5 -3L1 -5.5L6 -3L5 3L0 5.5L-6 3Z", 1);
        foreach (
            var (g2, ln, w) in new[]
            {
                (-22f, 40f, 3.4f),
                (38f, 36f, 3f),
                (92f, 36f, 3.2f),
                (150f, 38f, 3f),
                (205f, 38f, 3.4f),
                (268f, 36f, 3.2f),
                (65f, 20f, 1.8f),
                (232f, 22f, 1.8f),
                (318f, 24f, 2f),
            }
        )
            all = all.Union(arm(g2, ln, w));
        a.Fill(all.Moved(.9f, 1.3f), "#F3E2C0", .65f);
        a.Fill(all, "#4A3638", .92f);
        a.Fill(all.Within(all.Moved(1.4f, 1.8f)), "#2E1F2A", .9f);
    }

    static void DecalFrost(Drawing a)
    {
        a.Fill(Circle(0, 0, 38), a.Radial((0, "#DDF7FF", .85f), (.7f, "#BFEFFF", .45f), (1, "#BFEFFF", 0)));
        for (int i = 0; i < 6; i++)
            using (a.At(0, 0, 1, i * 60))
                a.Line("M0 0V-31M-8 -25L0 -17L8 -25M-5 -14L0 -9L5 -14", "#FFFFFF", 3, .95f);
    }

    static void DecalSlime(Drawing a)
    {
        Splat(a, "#5FAE35", 5);
        using (a.At(0, 0, .84f, 0))
            Splat(a, "#8ADB4B", 5);
        foreach (var (x, y, r) in new[] { (-7f, -6f, 4.4f), (6f, 4f, 5.4f), (4f, -10f, 2.6f) })
        {
            a.Fill(Circle(x, y, r), "#D3F79B", .9f);
            a.Fill(Circle(x + .6f, y + .8f, r - 1), "#A8E868");
        }
    }

    static void AddSprays()
    {
        Add("spray-crown", 3, "ground", Painted, SprayCrown);
        Add("spray-heart", 3, "ground", Painted, SprayHeart);
        Add("spray-skull", 3, "ground", Painted, SpraySkull);
        Add("spray-star", 3, "ground", Painted, SprayStar);
    }

    static void SprayCrown(Drawing a)
    {
        Splat(a, "#5A46B1", 11);
        a.Fill(Rounded("M-13 -7L-6 -1L0 -12L6 -1L13 -7L10.5 10H-10.5Z", 1.6f), "#FFD35C");
    }

    static void SprayHeart(Drawing a)
    {
        Splat(a, "#C63F92", 14);
        a.Fill(HeartShape.Stretched(.66f, .66f).Moved(0, 1), "#FFE0F0");
    }

    static void SpraySkull(Drawing a)
    {
        Splat(a, "#2A1A33", 21);
        using (a.At(0, 0, .68f, 0))
        {
            a.Fill(
                Shape(
                    "M0 -19C11 -19 18 -12 18 -3C18 3 15 6.5 11 8.5V14Q11 18.5 7 18.5H-7Q-11 18.5 -11 14V8.5C-15 6.5 -18 3 -18 -3C-18 -12 -11 -19 0 -19Z"
                ),
                "#FFF6EA"
            );
            a.Fill(
                Ellipse(-7.5f, -1.5f, 4.8f, 5.4f).Union(Ellipse(7.5f, -1.5f, 4.8f, 5.4f)).Union(Rounded("M0 3.5L2.8 8.5H-2.8Z", .8f)),
                "#2A1A33"
            );
        }
    }

    static void SprayStar(Drawing a)
    {
        Splat(a, "#1C6FC4", 33);
        a.Fill(Star(14, 6.6f, 5, 2, 0, 1), "#FFF6EA");
    }

    static void Splat(Drawing a, string colour, int seed)
    {
        var r = new Random(seed);
        var p = Circle(0, 0, 19);
        for (int i = 0; i < 11; i++)
        {
            float g = i * MathF.PI * 2 / 11 + (float)r.NextDouble() * .3f,
                d = 17 + (float)r.NextDouble() * 6,
                q = 2.6f + (float)r.NextDouble() * 3.6f;
            p = p.Union(Circle(MathF.Cos(g) * d, MathF.Sin(g) * d, q));
            if (i % 3 == 0)
                p = p.Union(Circle(MathF.Cos(g) * (d + 8), MathF.Sin(g) * (d + 8), q * .45f));
        }
        a.Fill(p, colour, .92f);
    }
}
