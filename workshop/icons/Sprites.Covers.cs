/*
 * Registers the large sprites that wrap a figure or pass over it, with the shards of broken ice,
 * and draws each as a still picture. AddCovers gives Add a name, a number, the layer "air" or
 * "ground", a note on how the sprite moves, and the drawing callback. The motion is told only in
 * the note; nothing here animates. The big covers are centred on 0 0 and mostly see-through in the
 * middle, so that the legend inside stays visible.
 */
using SkiaSharp;
using static Motifs;
using static Shapes;

// What covers or surrounds a legend, and the shadow of a cloud.
static partial class Sprites
{
    static void AddCovers()
    {
        Add(
            "bubble",
            1,
            "air",
            "round a legend, turns with nothing; a hit: scale 1.05 for 0.1 s; bursts to 1.3 and fades in 0.15 s",
            Bubble
        );
        Add("iron-shell", 1, "air", "round a legend that steel protects", IronShell);
        Add("fire-tongues", 1.6f, "air", "at a fire breather's mouth; mirror it to the left", FireTongues, 0);
        // Drawn in white and added with true at the end, the argument the side hits call tint, so
        // its colour is given later.
        Add("cloud-shadow", 1, "ground", "drifts over the land", CloudShadow, 0, true);
        Add("ice-block", 1, "air", "over a frozen legend: drops in with a jolt; breaks into ice-1 to ice-3", IceBlock);
        // The names come out as ice-1 to ice-3, which the note of ice-block refers to. Each pass
        // of the loop has its own n and d, so every callback keeps its own outline even when it
        // runs after the loop.
        foreach (
            var (n, d) in new[] { (1, "M-9 -12L7 -14L13 3L2 14L-12 6Z"), (2, "M-6 -12L10 -4L4 12L-9 7Z"), (3, "M0 -13L6 4L-1 11L-7 2Z") }
        )
            Add(
                "ice-" + n,
                2.4f,
                "air",
                FliesOff,
                a =>
                {
                    var p = Rounded(d, 1);
                    a.Part(p, Ice, 1.1f, 2.4f, 1.3f);
                    a.Line("M-4 -4L1 -8", "#FFFFFF", 1.6f);
                },
                1.8f
            );
        Add("iron-sheen", 1, "air", "crosses an ironskin legend from left to right in 0.4 s, every 2 s; clip it to the figure", IronSheen);
    }

    static void Bubble(Drawing a)
    {
        // The stops rise from .05 in the middle to .9 at the rim, which makes a hollow ball and
        // leaves the figure clear.
        a.Fill(
            Ellipse(0, 0, 150, 172),
            a.Radial((0, "#8FD6FF", .05f), (.62f, "#8FD6FF", .14f), (.86f, "#5FB9FF", .4f), (.97f, "#D5F2FF", .85f), (1, "#FFFFFF", .9f))
        );
        // The gleam is cut for a circle and stretched by 1.13 in height to follow the ellipse,
        // which is 172 to 150, about 1.15. Angles 196 to 262 put it at the upper left; the fainter
        // one below, at 20 to 74, answers it at the lower right.
        a.Fill(Swoosh(0, 0, 122, 196, 262, 16, .5f).Stretched(1, 1.13f), "#FFFFFF", .92f);
        a.Fill(Ellipse(-34, -148, 9, 6.5f).Turned(-14, -34, -148), "#FFFFFF", .92f);
        a.Fill(Swoosh(0, 0, 126, 20, 74, 9, .5f).Stretched(1, 1.13f), "#FFFFFF", .5f);
        for (int i = 0; i < 5; i++)
        {
            // The two arrays are read in pairs by i, so both need an entry for each pass: the
            // first facet lies at 62 -96.
            float x = new[] { 62f, 92f, 40f, 100f, 74f }[i],
                y = new[] { -96f, -52f, -58f, 10f, -20f }[i];
            a.Fill(Rounded("M0 -17L15 -8.5V8.5L0 17L-15 8.5V-8.5Z", 2).Moved(x, y), "#FFFFFF", .13f);
        }
    }

    static void IronShell(Drawing a)
    {
        SKPath rim = Ellipse(0, 0, 150, 172),
            band = Box(-190, -9, 380, 18);
        a.Fill(
            rim,
            a.Radial((0, "#C9D6E6", .02f), (.6f, "#9FB2CC", .12f), (.84f, "#7F93B4", .42f), (.95f, "#DCE6F2", .9f), (1, "#56678A", 1))
        );
        // The band is 380 long, more than the 300 of the shell, so once turned it still crosses
        // the whole shell and the rim trims its ends.
        foreach (float tilt in new[] { -28f, 28f })
            a.Fill(rim.Within(band.Turned(tilt, 0, 0)), a.Radial((0, "#DCE6F2", 0), (.55f, "#DCE6F2", .1f), (1, "#EEF4FB", .8f)));
        // Rivets stand every 30 degrees on an ellipse of 138 by 159, about .92 of the rim. The
        // first is at 138 0, the fourth at 0 159. The light dot is set 1.5 up and to the left, so
        // a dark edge is left at the lower right.
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            a.Fill(Circle(cos * 138, sin * 159, 7.5f), "#56678A").Fill(Circle(cos * 138 - 1.5f, sin * 159 - 1.5f, 4.5f), "#F4F8FF");
        }
        a.Fill(Swoosh(0, 0, 122, 196, 262, 14, .5f).Stretched(1, 1.13f), "#FFFFFF", .9f);
    }

    static void FireTongues(Drawing a)
    {
        var p = Rounded("M-8 -12L34 -30L24 -14L64 -18L40 -2L74 4L38 10L60 26L22 16L30 32L-8 14Z", 3);
        // The halo goes under the flame and the smaller, paler copies over it. In another order
        // the larger fills would hide the smaller.
        a.Fill(p.Grown(6), "#FF8A2B", .35f);
        a.Fill(p, "#FF8A2B");
        a.Fill(p.Stretched(.66f, .62f), "#FFD35C");
        a.Fill(p.Stretched(.36f, .34f), "#FFF8DC");
    }

    static void CloudShadow(Drawing a)
    {
        // Each puff fades to nothing at its rim, so no circle shows an edge. Where puffs overlap
        // they add up and the middle grows denser.
        foreach (var (x, y, r) in new[] { (0f, 0f, 130f), (-110f, 20f, 95f), (105f, -14f, 105f), (30f, 62f, 90f), (-50f, -60f, 80f) })
            a.Fill(Circle(x, y, r), a.Radial((0, "#FFFFFF", .5f), (.55f, "#FFFFFF", .4f), (1, "#FFFFFF", 0)));
    }

    static void IceBlock(Drawing a)
    {
        var p = Rounded("M-70 -150L10 -172L84 -136L118 -30L108 96L60 128H-66L-112 92L-118 -20Z", 6);
        a.Fill(p, a.Linear(0, 0, .4f, 1, (0, "#E3F9FF", .62f), (1, "#6FC3EE", .72f)));
        // The facets reach past the block, here to x 130 where the block ends at 118, and Within
        // trims them so that they meet its edge exactly.
        a.Fill(p.Within(Shape("M84 -140L50 -30L64 132H130V-140Z")), "#3F9CDB", .42f);
        a.Fill(p.Within(Shape("M-74 -154L12 -176L-6 -96L-70 -60L-122 -22Z")), "#FFFFFF", .5f);
        a.Fill(p.Within(Shape("M-60 60L50 -30L64 130H-70Z")), "#8FE3FF", .28f);
        // This repeats the outline of p by hand, without the rounding. Change both strings
        // together.
        a.Line("M-70 -150L10 -172L84 -136L118 -30L108 96L60 128H-66L-112 92L-118 -20Z", "#FFFFFF", 6, .95f);
        a.Line("M-92 -34L-52 -104M-78 -14L-60 -46", "#FFFFFF", 8, .9f);
        foreach (
            var (x, y, w, h, r) in new[]
            {
                (-104f, 112f, 22f, 46f, -24f),
                (104f, 112f, 22f, 50f, 22f),
                (-62f, 124f, 18f, 32f, -8f),
                (58f, 126f, 20f, 34f, 10f),
            }
        )
            using (a.At(x, y, 1, r))
            {
                // A shard is built from its half width and height: 22 and 46 give a tip at -46,
                // shoulders at 9.2 and a foot at 27.6 that is 11 wide to either side. The two
                // fills below shade its right half and light its left face.
                var q = Rounded($"M0 {-h}L{w} {h * .2f}L{w * .5f} {h * .6f}H{-w * .5f}L{-w} {h * .2f}Z", 2);
                a.Fill(q, "#BFEFFF", .96f);
                a.Fill(q.Within(Box(0, -h, w, h * 2)), "#6FBDE8", .9f);
                a.Fill(q.Within(Shape($"M0 {-h}L{-w} {h * .2f}L{-w * .3f} 0Z")), "#FFFFFF", .95f);
            }
    }

    /// <summary>
    /// The band leans by 40 over a height of 340 and is clear at both sides, so it enters and
    /// leaves without an edge.
    /// </summary>
    static void IronSheen(Drawing a) =>
        a.Fill(Shape("M-30 -170H30L-10 170H-70Z"), a.Linear(0, 0, 1, 0, (0, "#FFFFFF", 0), (.5f, "#FFFFFF", .85f), (1, "#FFFFFF", 0)));
}
