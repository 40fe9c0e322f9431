/*
 * Registers ground marks and player sprays and draws them from plain fills. Ragged outlines come
 * from a Random with a fixed seed, so a picture comes out the same each time it is drawn. The
 * numbers are taken in sequence, so adding, dropping or moving a NextDouble call reshapes whatever
 * is drawn after it from the same Random. Bumps, arms and drops are joined into one path before
 * they are filled, because separate see-through fills would show darker where they overlap.
 */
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
        // Both blots and the slivers draw from this one Random, three numbers for each bump and
        // one for each sliver. Another bump count in the first blot therefore changes everything
        // after it.
        var dice = new Random(8);
        SKPath Blot(float radius, int bumps, float spread)
        {
            var blot = Circle(0, 0, radius);
            for (int i = 0; i < bumps; i++)
            {
                // With a radius of 21 and a spread of 5 the bumps sit 18.1 to 23.1 from the middle
                // and are 4.2 to 7.6 in radius. Even the farthest and smallest reaches back to
                // 18.9, inside the disc, so none breaks loose.
                float angle = i * MathF.PI * 2 / bumps + (float)dice.NextDouble() * .3f,
                    away = radius * .86f + (float)dice.NextDouble() * spread;
                blot = blot.Union(
                    Circle(MathF.Cos(angle) * away, MathF.Sin(angle) * away, radius * .2f + (float)dice.NextDouble() * radius * .16f)
                );
            }
            return blot;
        }
        a.Fill(Circle(0, 0, 38), a.Radial((0, "#3A2530", .65f), (.6f, "#3A2530", .28f), (1, "#3A2530", 0)));
        a.Fill(Blot(21, 12, 5), "#3A2530", .5f);
        a.Fill(Blot(14, 9, 4), "#2A1A24", .55f);
        for (int i = 0; i < 9; i++)
        {
            // Degrees here, not radians as in Blot. Steps of 40 with up to 20 added keep
            // neighbours at least 20 degrees apart.
            float angle = i * 40 + (float)dice.NextDouble() * 20;
            using (a.At(0, 0, 1, angle))
                a.Fill(Sliver(5, 1.8f).Moved(31, 0), "#3A2530", .5f);
        }
        foreach (var (x, y) in new[] { (-8f, 3f), (6f, -6f), (9f, 8f) })
            a.Fill(Circle(x, y, 1.7f), "#FF8A2B", .9f);
    }

    static void DecalCrack(Drawing a)
    {
        var dice = new Random(12);
        // Walks outwards from 0 0 in zigzag steps, gathers points on both sides of the way and
        // closes them into one tapering crack.
        SKPath Arm(float degrees, float length, float width)
        {
            var left = new List<SKPoint>();
            var right = new List<SKPoint>();
            float x = 0,
                y = 0,
                angle = degrees * MathF.PI / 180;
            int steps = 5;
            for (int i = 0; i <= steps; i++)
            {
                // The width shrinks to 0 at i 5, so both sides meet in a point. A width of 3.4
                // gives 2.72 at i 1, which the dice turn into 2.04 to 3.4. The root keeps its full
                // width and takes no number from the dice.
                float share = i / (float)steps,
                    half = width * (1 - share) * (i == 0 ? 1 : .75f + (float)dice.NextDouble() * .5f);
                left.Add(new(x - MathF.Sin(angle) * half, y + MathF.Cos(angle) * half));
                right.Add(new(x + MathF.Sin(angle) * half, y - MathF.Cos(angle) * half));
                // The bend is measured from the arm's own heading and not from the last step, so
                // left and right turns cancel out and the arm keeps its course. Each turn is .27
                // to .54 radians, so an arm of length 40 gets about 34 to 38 far.
                float bend = angle + (i % 2 == 0 ? .45f : -.45f) * (.6f + (float)dice.NextDouble() * .6f);
                x += MathF.Cos(bend) * length / steps;
                y += MathF.Sin(bend) * length / steps;
            }
            // The outline runs out along the left side and back along the right. Without the
            // reversal it would jump from the tip to the root and cross itself.
            right.Reverse();
            var crack = new SKPath();
            crack.MoveTo(left[0]);
            foreach (var point in left.Skip(1).Concat(right))
                crack.LineTo(point);
            crack.Close();
            return crack;
        }
        // The arms all start at 0 0, under this small plate, which hides their blunt roots.
        var all = Rounded("M-5 -3L1 -5.5L6 -3L5 3L0 5.5L-6 3Z", 1);
        foreach (
            var (degrees, length, width) in new[]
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
            all = all.Union(Arm(degrees, length, width));
        // Three layers give depth: a pale lip shifted to the lower right, the crack itself, then a
        // darker core. The core is the crack cut with a shifted copy of itself, so a brown edge
        // stays along the upper left.
        a.Fill(all.Moved(.9f, 1.3f), "#F3E2C0", .65f);
        a.Fill(all, "#4A3638", .92f);
        a.Fill(all.Within(all.Moved(1.4f, 1.8f)), "#2E1F2A", .9f);
    }

    static void DecalFrost(Drawing a)
    {
        a.Fill(Circle(0, 0, 38), a.Radial((0, "#DDF7FF", .85f), (.7f, "#BFEFFF", .45f), (1, "#BFEFFF", 0)));
        // One arm with two pairs of barbs, repeated every 60 degrees, makes a six-armed crystal.
        for (int i = 0; i < 6; i++)
            using (a.At(0, 0, 1, i * 60))
                a.Line("M0 0V-31M-8 -25L0 -17L8 -25M-5 -14L0 -9L5 -14", "#FFFFFF", 3, .95f);
    }

    static void DecalSlime(Drawing a)
    {
        // The same seed gives the same outline twice, so the second, at .84, leaves an even darker
        // border. Give both calls the same seed.
        Splat(a, "#5FAE35", 5);
        using (a.At(0, 0, .84f, 0))
            Splat(a, "#8ADB4B", 5);
        foreach (var (x, y, r) in new[] { (-7f, -6f, 4.4f), (6f, 4f, 5.4f), (4f, -10f, 2.6f) })
        {
            a.Fill(Circle(x, y, r), "#D3F79B", .9f);
            // The inner circle is 1 smaller and shifted by exactly 1, since .6 and .8 make a
            // length of 1. It touches the bubble's edge at the lower right and leaves a light
            // crescent at the upper left.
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
            // Eyes and nose are painted, not cut out, and look like holes because they repeat the
            // colour of the splat. Change the two colours together.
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

    /// <summary>
    /// Draws a disc of radius 19 with eleven drops round it; the seed alone decides the outline, so
    /// each spray passes its own.
    /// </summary>
    static void Splat(Drawing a, string colour, int seed)
    {
        var dice = new Random(seed);
        var splat = Circle(0, 0, 19);
        for (int i = 0; i < 11; i++)
        {
            // A drop sits 17 to 23 out and is 2.6 to 6.2 in radius. Most melt into the disc, but
            // one at 23 with 2.6 ends at 20.4 and floats free.
            float angle = i * MathF.PI * 2 / 11 + (float)dice.NextDouble() * .3f,
                away = 17 + (float)dice.NextDouble() * 6,
                size = 2.6f + (float)dice.NextDouble() * 3.6f;
            splat = splat.Union(Circle(MathF.Cos(angle) * away, MathF.Sin(angle) * away, size));
            // Drops 0, 3, 6 and 9 throw a droplet 8 further out. Behind a small drop it stands
            // apart; behind one of 6.2 it touches. Nothing reaches beyond about 34 from the
            // middle.
            if (i % 3 == 0)
                splat = splat.Union(Circle(MathF.Cos(angle) * (away + 8), MathF.Sin(angle) * (away + 8), size * .45f));
        }
        a.Fill(splat, colour, .92f);
    }
}
