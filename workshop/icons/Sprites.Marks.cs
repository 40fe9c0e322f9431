/*
 * Registers and paints the flat sprites that lie under units, effects and aiming. AddRings,
 * AddMarks and AddUnitMarks pair each key with its painter, and most painters lay white shapes
 * over a dark, half-clear rim, which must be filled first or it would dull the white. Repeated
 * pieces are drawn once at the top and turned round the centre by At, whose using block puts the
 * drawing back before the next turn. Outer radii follow GameUnit, but many inner ones are fixed
 * numbers and would not move with it.
 */
using SkiaSharp;
using static Motifs;
using static Shapes;

// Rings and marks on the ground. They are drawn from above with a radius of 1 game unit:
// the game turns them, then squeezes them to 0.668 of their height.
static partial class Sprites
{
    static void AddRings()
    {
        Add("ring-shock", 1, "ground", "grows from 0.2 to 1 in 0.3 s, fades in the last half", RingShock, 0, true);
        Add("ring-magic", 1, "ground", "turns 60° a second; appears in 0.2 s", RingMagic, 0, true);
        Add("ring-dust", 1, "ground", "grows from 0.4 to 1 in 0.35 s and fades", RingDust);
        Add(
            "ring-light",
            1,
            "ground",
            "glow under a legend; pulses between 60 and 100 % opacity",
            a => a.Fill(Circle(0, 0, GameUnit), a.Radial((0, "#FFFFFF", .7f), (.55f, "#FFFFFF", .32f), (1, "#FFFFFF", 0))),
            0,
            true
        );
    }

    static void RingShock(Drawing a)
    {
        // The wide band is nearly clear on its inner side and strongest at .88, just inside the
        // rim, so the wave seems to push outwards. The thin ring then gives it a sharp front.
        a.Fill(Ring(GameUnit, 90), a.Radial((0, "#FFFFFF", 0), (.5f, "#FFFFFF", .02f), (.88f, "#FFFFFF", .5f), (1, "#FFFFFF", .1f)));
        a.Fill(Ring(GameUnit - 8, 9), "#FFFFFF", .95f);
    }

    static void RingMagic(Drawing a)
    {
        a.Fill(Circle(0, 0, GameUnit), a.Radial((0, "#FFFFFF", .25f), (.7f, "#FFFFFF", .1f), (1, "#FFFFFF", .35f)));
        a.Fill(Ring(GameUnit, 7), "#FFFFFF", .95f);
        a.Fill(Ring(GameUnit - 26, 3.5f), "#FFFFFF", .8f);
        // Eight places 45° apart: even steps get a star, odd ones a diamond. The diamond spans 8
        // to 26 inside the rim, which just fills the band between the two rings.
        for (int i = 0; i < 8; i++)
            using (a.At(0, 0, 1, i * 45))
            {
                if (i % 2 == 0)
                    a.Fill(Star(17, 6, 4, .8f, 0, -GameUnit + 46), "#FFFFFF", .95f);
                else
                    a.Fill(Rounded($"M0 {-GameUnit + 8}L7 {-GameUnit + 17}L0 {-GameUnit + 26}L-7 {-GameUnit + 17}Z", .8f), "#FFFFFF", .95f);
            }
        a.Fill(Ring(92, 3), "#FFFFFF", .6f);
    }

    static void RingDust(Drawing a)
    {
        // The outer At turns to the puff's place; the inner one moves out and turns back by the
        // same angle, so every puff stays upright. Step 2 sits at 51.4°, 120 out, at scale 1.98.
        // Step 13 has variant 1 and step 0 variant 0, so even at the seam no neighbours look
        // alike.
        for (int i = 0; i < 14; i++)
            using (a.At(0, 0, 1, i * 360f / 14))
            {
                using (a.At(0, -130 + (i % 3) * 5, 1.5f + (i % 3) * .24f, -i * 360f / 14))
                    Puff(a, i % 3, "#EBD9B8", "#CDB28A", "#F9EFDA", .9f);
            }
    }

    static void AddMarks()
    {
        Add("mark-range", 1, "ground", "radius 1: scale it to the range; still", MarkRange, 0, true);
        Add("mark-zone", 1, "ground", "radius 1: scale it to the area; turns 20° a second", MarkZone, 0, true);
        Add("mark-cone", 1, "ground", "radius 1: show a sector as wide as the cone", MarkCone, 0, true);
        Add("mark-line", 1, "ground", "shot to the right: stretch this from the legend to mark-line-head", MarkLine, 0, true);
        Add("mark-line-head", 1, "ground", "joins the right end of mark-line; never stretched", MarkLineHead, 0, true);
        Add(
            "mark-path",
            1,
            "ground",
            "one step of a way, drawn twice as long as it is shown: repeated along the way and moving on",
            MarkPath,
            0,
            true
        );
    }

    static void MarkRange(Drawing a)
    {
        a.Fill(Circle(0, 0, GameUnit), a.Radial((0, "#FFFFFF", .04f), (.78f, "#FFFFFF", .07f), (1, "#FFFFFF", .34f)));
        // Measured inwards from the outer radius, the dark ring covers GameUnit + 1.6 to GameUnit
        // - 5 and the white one GameUnit to GameUnit - 3.4, which leaves a dark rim of 1.6 on both
        // sides. Change radius and width together to keep it even.
        a.Fill(Ring(GameUnit + 1.6f, 6.6f), "#3A3550", .42f);
        a.Fill(Ring(GameUnit, 3.4f), "#FFFFFF");
        for (int i = 0; i < 24; i++)
            using (a.At(0, 0, 1, i * 15))
                a.Fill(Box(-6, -GameUnit + 8, 12, 2.6f, 1.3f), "#FFFFFF", .8f);
    }

    static void MarkZone(Drawing a)
    {
        a.Fill(Circle(0, 0, GameUnit), a.Radial((0, "#FFFFFF", .22f), (.7f, "#FFFFFF", .3f), (1, "#FFFFFF", .55f)));
        a.Fill(Ring(GameUnit, 13), "#3A3550", .42f);
        a.Fill(Ring(GameUnit - 3, 7), "#FFFFFF");
        for (int i = 0; i < 4; i++)
            using (a.At(0, 0, 1, 45 + i * 90))
            {
                // The triangle's base lies 24 inside the rim and its tip 54 inside, so it points
                // at the centre. The start at 45° puts the four on the diagonals.
                var q = Rounded($"M-22 {-GameUnit + 24}H22L0 {-GameUnit + 54}Z", 3);
                DarkEdge(a, q, 3);
                a.Fill(q, "#FFFFFF");
            }
        a.Fill(Ring(37, 12), "#3A3550", .42f);
        a.Fill(Ring(34, 6), "#FFFFFF", .95f);
        a.Fill(Circle(0, 0, 8), "#FFFFFF");
    }

    /// <summary>
    /// Paints a whole disc; cutting the sector out of it is left to whoever shows the sprite.
    /// </summary>
    static void MarkCone(Drawing a)
    {
        a.Fill(Circle(0, 0, GameUnit), a.Radial((0, "#FFFFFF", .2f), (.5f, "#FFFFFF", .3f), (1, "#FFFFFF", .62f)));
        a.Fill(Ring(GameUnit + 1.6f, 9), "#3A3550", .42f);
        a.Fill(Ring(GameUnit, 5), "#FFFFFF");
        foreach (var r in new[] { 62f, 108f })
            a.Fill(Ring(r, 4), "#FFFFFF", .6f);
    }

    static void MarkLine(Drawing a)
    {
        // Nothing here changes along x, so stretching the line only makes it longer. The fill is
        // weakest in the middle, which keeps the ground visible between the borders.
        a.Fill(Box(0, -34, GameUnit, 68), a.Linear(0, 0, 0, 1, (0, "#FFFFFF", .6f), (.5f, "#FFFFFF", .26f), (1, "#FFFFFF", .6f)));
        // The white borders cover -36 to -30 and 30 to 36, with 3 of dark on each side.
        // MarkLineHead relies on these numbers.
        foreach (var y in new[] { -36f, 30f })
        {
            a.Fill(Box(0, y - 3, GameUnit, 12), "#3A3550", .42f);
            a.Fill(Box(0, y, GameUnit, 6), "#FFFFFF");
        }
    }

    static void MarkLineHead(Drawing a)
    {
        a.Fill(Rounded("M0 -33V-64L84 0L0 64V33Z", 5), "#FFFFFF", .5f);
        // The strokes start at -33 and end at 33, the middles of mark-line's borders, and their
        // widths of 12 and 6 equal its dark and white ones, so the two sprites meet without a
        // step. The path stays open on the left, or a bar would cross the joint.
        a.Line("M0 -33V-62L82 0L0 62V33", "#3A3550", 12, .42f);
        a.Line("M0 -33V-62L82 0L0 62V33", "#FFFFFF", 6);
        a.Fill(Rounded("M10 -26L44 0L10 26V10L22 0L10 -10Z", 2), "#FFFFFF");
    }

    static void MarkPath(Drawing a)
    {
        a.Fill(Box(0, -80, GameUnit, 160), "#FFFFFF", .1f);
        // The dark arrow is its own larger outline, reaching 136 where the white one ends at 121.
        a.Fill(Rounded("M22 -44H72L136 0L72 44H22L86 0Z", 8), "#3A3550", .42f);
        a.Fill(Rounded("M42 -35H69L121 0L69 35H42L94 0Z", 5), "#FFFFFF");
    }

    static void AddUnitMarks()
    {
        Add("mark-target", 1, "ground", "under the chosen foe; breathes between 0.94 and 1.04, once in 0.8 s", MarkTarget, 0, true);
        Add(
            "shadow",
            1,
            "ground",
            "under every unit, half as wide as its figure says",
            a => a.Fill(Circle(0, 0, GameUnit), "#FFFFFF"),
            0,
            true
        );
        Add(
            "mark-side",
            1,
            "ground",
            "the shadow of a legend, in the colour of its side; as high as a mark where a shadow is flatter",
            MarkSide,
            0,
            true
        );
        Add("mark-chosen", 1, "ground", "round the shadow of the chosen; still", MarkChosen, 0, true);
        Add(
            "mark-tap",
            1,
            "ground",
            "where the player pointed: the four arrows close in from 1.5 to 0.8 in 0.3 s, then it fades",
            MarkTap,
            0,
            true
        );
    }

    static void MarkTarget(Drawing a)
    {
        a.Fill(Circle(0, 0, GameUnit * .62f), "#FFFFFF", .26f);
        a.Fill(Ring(GameUnit * .62f + 4, 18), "#3A3550", .42f);
        a.Fill(Ring(GameUnit * .62f, 10), "#FFFFFF");
        for (int i = 0; i < 4; i++)
            using (a.At(0, 0, 1, 45 + i * 90))
            {
                // These triangles point inwards from fixed heights, while the ring follows
                // GameUnit: a change of one needs a look at the other.
                var q = Rounded("M-24 -140H24L0 -104Z", 4);
                DarkEdge(a, q);
                a.Fill(q, "#FFFFFF");
            }
    }

    static void MarkSide(Drawing a)
    {
        // Makes a shape 1.758 times as high. Squeezed to .38, a height of 100 then comes out as
        // 66.8, the same as a mark squeezed to .668.
        SKPath Flat(SKPath p) => p.Stretched(1, .668f / .38f);
        a.Fill(Flat(Circle(0, 0, GameUnit * 1.35f)), "#6A6488", .62f);
        a.Fill(Flat(Ring(GameUnit * 1.35f + 9, 50)), Ink, .9f);
        a.Fill(Flat(Ring(GameUnit * 1.35f, 32)), "#FFFFFF");
    }

    static void MarkChosen(Drawing a)
    {
        a.Fill(Ring(GameUnit * 1.3f + 9, 48), Ink, .9f);
        a.Fill(Ring(GameUnit * 1.3f, 30), "#FFFFFF");
    }

    static void MarkTap(Drawing a)
    {
        for (int i = 0; i < 4; i++)
            using (a.At(0, 0, 1, i * 90))
            {
                // The arrowhead's front edge is at -36 and its back at -82, so all four point at
                // the dot in the middle. Closing in is done by scaling the whole sprite.
                var q = Rounded("M-26 -82L0 -58L26 -82V-62L0 -36L-26 -62Z", 4);
                DarkEdge(a, q);
                a.Fill(q, "#FFFFFF");
            }
        DarkEdge(a, Circle(0, 0, 13));
        a.Fill(Circle(0, 0, 13), "#FFFFFF");
    }

    // Keeps the marks clear on bright grass.
    static void DarkEdge(Drawing a, SKPath mark, float width = 4.5f) => a.Fill(mark.Grown(width), "#3A3550", .42f);
}
