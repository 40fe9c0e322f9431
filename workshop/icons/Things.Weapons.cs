/*
 * Draws weapons and shots, with the business end towards negative y before any turn. Most methods
 * open a frame with At and then work from back to front, so that guards, bands and sockets drawn
 * late hide where blade, grip and shaft meet. Shading goes on the right half, which is set in the
 * weapon's own frame and therefore turns with it. Optional tones fall back to a usual one when
 * they are null.
 */
using static Motifs;
using static Shapes;

// Weapons and shots, pointing up.
static partial class Things
{
    public static void Arrow(
        Drawing a,
        float x,
        float y,
        float scale,
        float degrees,
        Tone? head = null,
        Tone? feathers = null,
        Tone? shaft = null
    )
    {
        head ??= Steel;
        feathers ??= Red;
        using (a.At(x, y, scale, degrees))
        {
            a.Part(Stroke("M0 22V-14", 3.8f), shaft ?? Wood, -1, 1.1f, 0);
            // Both feathers come from one path, flipped for the left. Only the right one, q > 0,
            // gets the width of 1.6 in place of 0, which sets the two sides apart.
            foreach (var q in new[] { -1f, 1f })
                a.Part(Rounded("M0 12L7 17V26L0 22Z", 1).Stretched(q, 1), feathers, -1, q > 0 ? 1.6f : 0, .8f);
            var point = Rounded("M0 -27L8.5 -11L0 -14.5L-8.5 -11Z", .9f);
            a.Part(point, head, -1, 0, 0);
            // The box covers x from 0 to 12 and so picks the right half of the point; Within keeps
            // the shade inside its outline.
            a.Fill(point.Within(Box(0, -30, 12, 30)), head.Shade);
            a.Fill(point.Within(Shape("M0 -27L-8.5 -11L-3 -13Z")), head.Light);
        }
    }

    public static void BurningArrow(Drawing a)
    {
        using (a.At(0, 0, 1, 45))
        {
            a.Part(Stroke("M0 24V-8", 3.8f), Wood, -1, 1.1f, 0);
            foreach (var q in new[] { -1f, 1f })
                a.Part(Rounded("M0 14L7 19V28L0 24Z", 1).Stretched(q, 1), Pink, -1, q > 0 ? 1.6f : 0, .8f);
            // The flame goes between shaft and point: it wraps the shaft, while the pale point
            // drawn next stays visible in front of it.
            Flame(a, 0, -12, .82f);
            a.Part(Rounded("M0 -20L5 -7L0 -9.5L-5 -7Z", .7f), Cream, 1.2f, 0, 0);
        }
    }

    public static void Bow(Drawing a, float x, float y, float scale, float degrees, Tone? tone = null)
    {
        using (a.At(x, y, scale, degrees))
        {
            // The string is drawn back to y = 13, while the bow's arch is at y = -9. Ink 3.6 wide
            // under a light line of 1.6 leaves a border of 1 on each side, and the wood then
            // covers both ends.
            a.Line("M-21 6L0 13L21 6", Ink, 3.6f);
            a.Line("M-21 6L0 13L21 6", "#FFF6EA", 1.6f);
            a.Part(Stroke("M-22 7C-19 -7 -9 -9 0 -9S19 -7 22 7", 5.4f), tone ?? Wood, -1, 1.6f, .9f);
            a.Part(Box(-4.5f, -12.5f, 9, 7, 2.4f), Gold, 1.3f, 1.3f, .8f);
        }
    }

    public static void Sword(Drawing a, float x, float y, float scale, float degrees, Tone? blade = null, Tone? grip = null)
    {
        using (a.At(x, y, scale, degrees))
        {
            Grip(a, 13, 22, 2.8f, grip ?? Cloth);
            Blade(a, 12, -25, 5.6f, blade ?? Steel, 8, true);
            // The guard spans y = 8.5 to 14.1 and covers the joint of blade and grip, so it has to
            // follow both.
            a.Part(Box(-11.5f, 8.5f, 23, 5.6f, 2.6f), Gold, -1, 1.6f, .9f);
            a.Part(Circle(0, 23.5f, 3.2f), Gold);
        }
    }

    public static void BrokenSword(Drawing a, float x, float y, float scale, float degrees)
    {
        using (a.At(x, y, scale, degrees))
        {
            Grip(a, 13, 22, 3, Crimson);
            var lower = Shape("M-6 12V-6L-1 -2L2 -7L6 -3V12Z");
            a.Part(lower, Steel, -1, 0, 0);
            a.Fill(lower.Within(Box(0, -12, 10, 30)), Steel.Shade);
            // The broken-off piece has its own frame inside that of the sword: moved to (7, -17)
            // and tilted by 24 degrees. Its shade is cut in that frame and so tilts along, and
            // moving the piece takes only this line.
            using (a.At(7, -17, 1, 24))
            {
                var upper = Shape("M0 -14L6 -6V7L2 3L-1 8L-6 5V-6Z");
                a.Part(upper, Steel, -1, 0, 0);
                a.Fill(upper.Within(Box(0, -16, 10, 30)), Steel.Shade);
            }
            a.Part(Box(-11.5f, 8.5f, 23, 5.8f, 2.6f), Gold, -1, 1.6f, .9f);
            a.Part(Circle(0, 23, 3.3f), Gold);
        }
    }

    public static void Katana(Drawing a, float x, float y, float scale, float degrees, float stretch = 1)
    {
        using (a.At(x, y, scale, degrees, stretch))
        {
            Grip(a, 10, 23, 2.7f, Cloth);
            var blade = Shape("M-3.3 10C-4 -5 -2 -18 5 -27C6.5 -16 4 -3 3.3 10Z");
            a.Part(blade, Steel, -1, 0, 0);
            // The left edge of this cut follows the curve of the blade, so the shade stays a strip
            // along the right side up to the tip at (5, -27).
            a.Fill(blade.Within(Shape("M5 -27C1.5 -16 .5 -3 .5 10H9V-27Z")), Steel.Shade);
            a.Part(Box(-6.5f, 7, 13, 4.6f, 2.1f), Gold, -1, 1.3f, .8f);
        }
    }

    public static void Axe(Drawing a, float x, float y, float scale, float degrees)
    {
        using (a.At(x, y, scale, degrees))
        {
            a.Part(Stroke("M0 24V-20", 5), Wood, -1, 1.3f, .8f);
            // Here the whole frame is flipped through the stretch argument, so both the blade and
            // its cutting edge need just one path. The edge is shaded on the right and white on
            // the left.
            foreach (var q in new[] { -1f, 1f })
                using (a.At(0, 0, 1, 0, q))
                {
                    a.Part(Shape("M2 -16L14 -21.5C20 -13 20 -4 14 4L2 -2Z"), Steel, -1, 1.6f, 0);
                    a.Fill(Shape("M14 -21.5C20 -13 20 -4 14 4L11 2.8C15.5 -5 15.5 -12 11 -20.2Z"), q > 0 ? Steel.Shade : "#FFFFFF", .9f);
                }
            // Covers x from -4.6 to 4.6, and with it the shaft and the inner ends of both blades,
            // which start at x = 2.
            a.Part(Box(-4.6f, -17.5f, 9.2f, 17, 2.2f), Gold, -1, 1.5f, .9f);
            Stone(a, 0, -9, 3, Gem, 1.2f);
        }
    }

    // cannon, muzzle up
    public static void Cannon(Drawing a, float x, float y, float scale, float degrees, Tone? tone = null)
    {
        tone ??= Navy;
        using (a.At(x, y, scale, degrees))
        {
            // Drawn first, so the barrel, which ends at y = 18, leaves only the lowest 4 units of
            // the knob in view.
            a.Part(Circle(0, 17, 5), Gold, -1, 1.4f, .8f);
            a.Part(Shape("M-10 -14L-11.5 9C-11.5 16 -6 18 0 18S11.5 16 11.5 9L10 -14Z"), tone, -1, 3, 1.3f);
            a.Part(Box(-13, -20, 26, 7.5f, 3), tone, -1, 2, 1.1f);
            a.Part(Box(-12.5f, 4, 25, 4.8f, 2), Gold, 1.3f, 1.3f, .8f);
            a.Fill(Ellipse(0, -18, 8, 2.2f), Ink);
        }
    }

    /// <summary>
    /// Opens no frame: place and all measures come straight from x, y and radius, so the ball looks
    /// alike at each size. At radius 10 the highlight lies 3.6 left of and 4.2 above the centre,
    /// and it turns about its own middle, which leaves it there.
    /// </summary>
    public static void Ball(Drawing a, float x, float y, float radius, Tone? tone = null)
    {
        tone ??= Black;
        a.Part(Circle(x, y, radius), tone, -1, radius * .24f, radius * .1f);
        a.Fill(
            Ellipse(x - radius * .36f, y - radius * .42f, radius * .26f, radius * .18f).Turned(-35, x - radius * .36f, y - radius * .42f),
            "#FFFFFF",
            .9f
        );
    }

    public static void Rocket(Drawing a, float x, float y, float scale, float degrees, Tone? tone = null, bool flame = true)
    {
        tone ??= Red;
        using (a.At(x, y, scale, degrees))
        {
            // Comes before fins and hull so that they cover the root of the flame; the 180 degrees
            // turn it downwards.
            if (flame)
                Flame(a, 0, 21, .62f, null, null, 180);
            foreach (var q in new[] { -1f, 1f })
                a.Part(Rounded("M5 3L14 12V18L5 14Z", 1).Stretched(q, 1), tone);
            a.Part(Shape("M0 -24C7 -17 9 -8 8.5 2L7 15H-7L-8.5 2C-9 -8 -7 -17 0 -24Z"), Cream, -1, 2.2f, 1.1f);
            // The nose starts at the hull's tip and follows its sides down to y = -10.5, so a
            // change to the hull's curve needs the same change here.
            a.Part(Shape("M0 -24C4.5 -19.5 6.5 -15 7.6 -10.5Q0 -7.5 -7.6 -10.5C-6.5 -15 -4.5 -19.5 0 -24Z"), tone, 1.2f, 1.4f, .9f);
            Stone(a, 0, -1.5f, 3.3f, Sky, 1.2f);
            a.Part(Box(-6.5f, 12, 13, 4.4f, 1.4f), Iron, 1.2f, 1.2f, .7f);
        }
    }
}
