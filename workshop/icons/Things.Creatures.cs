/*
 * Draws animals, a fist, a hoof, a hood, a helm, a mask and a wisp, each as one method that puts
 * its figure on a given Drawing. A method opens a frame with At, which moves, scales and in some
 * cases turns what follows, and then draws round the origin from back to front. The frame lasts as
 * long as its using block, so a shape drawn after the block would lose place and size. Paired
 * features come from a loop over q = -1 and q = 1, which mirrors a shape written for the right
 * side.
 */
using static Motifs;
using static Shapes;

// Animals, and the heads, hands and feet of legends.
static partial class Things
{
    public static void Rabbit(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            foreach (var q in new[] { -1f, 1f })
            {
                // Each ear gets a frame of its own inside that of the head, so one pair of
                // ellipses serves both, leaning 10 degrees to opposite sides.
                using (a.At(q * 5.5f, -13, 1, q * 10))
                {
                    a.Part(Ellipse(0, -7, 4.6f, 12), Cream);
                    a.Fill(Ellipse(.3f, -6, 2, 8), "#FFB5CC");
                }
            }
            a.Part(Ellipse(0, 4, 13, 11.5f), Cream, -1, 2.2f, 1.2f);
            a.Fill(Ellipse(-5, 2.5f, 1.9f, 2.5f).Union(Ellipse(5, 2.5f, 1.9f, 2.5f)), Ink);
            a.Fill(Ellipse(0, 7, 1.9f, 1.4f), "#FF7FA8");
            a.Fill(Ellipse(-9, 7, 2.2f, 1.5f).Union(Ellipse(9, 7, 2.2f, 1.5f)), "#FFB5CC", .8f);
        }
    }

    public static void Snail(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            var skin = new Tone("#FFD79A", "#D99A5C", "#FFF0CF");
            a.Part(Stroke("M12 2L10 -9M17 2L19 -8", 3.6f), skin, 1.3f, .8f, 0);
            a.Part(Shape("M-20 16C-18 10 0 12 7 8C8 2 11 -1 15 -1C20 -1 21 4 19 9C17 15 12 17 6 17H-18Q-21 17 -20 16Z"), skin, -1, 1.8f, 1);
            // The shell comes after the body and hides its back; the spiral and the eye need to
            // follow, or they would be covered.
            a.Part(Circle(-4, 0, 13.5f), Sky, -1, 2.6f, 1.4f);
            a.Line("M-4 0.5C-2 -4 4 -1 2 4C-1 9 -10 7 -10 0C-10 -7 -2 -10 4 -7", Ink, 2.2f, .85f);
            a.Fill(Circle(15.5f, 4.5f, 1.6f), Ink);
        }
    }

    public static void Bull(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            var fur = new Tone("#B9643F", "#7C3B27", "#E08E62");
            var hair = new Tone("#5B3B52", "#3B2438", "#84607A");
            // Horns and ears come before the head, which covers their inner ends. Their paths are
            // written for the right side, and Stretched with q = -1 flips them to the left.
            foreach (var q in new[] { -1f, 1f })
            {
                a.Part(Shape("M8 -9C16 -8 19 -13 17.5 -22C26 -15 25 0 9 -1Z").Stretched(q, 1), Bone, -1, 1.8f, 1);
                // Only the left horn wears a gold band. It has to follow the horn in the same pass
                // to lie on top of it.
                if (q < 0)
                    a.Part(Shape("M11.5 -9.5L15.5 -10.5L18.5 -3.5L13.5 -1.5Z").Stretched(q, 1), Gold, 1.2f, 1, .6f);
                a.Part(Shape("M10 -1L21 2C18 8 13 8 9 5Z").Stretched(q, 1), fur, -1, 1.2f, .7f);
            }
            a.Part(Shape("M0 -14C8 -14 13 -9 12 -1L9 10C9 18 5 21 0 21S-9 18 -9 10L-12 -1C-13 -9 -8 -14 0 -14Z"), fur, -1, 2.4f, 1.2f);
            a.Part(Shape("M-9 9C-5 5.5 5 5.5 9 9C10.5 17 5 21 0 21S-10.5 17 -9 9Z"), new("#F0C09A", "#C08A68", "#FFE2C8"), 1.2f, 1.7f, .9f);
            a.Fill(Ellipse(-3.8f, 12, 1.7f, 2).Union(Ellipse(3.8f, 12, 1.7f, 2)), Ink);
            foreach (var q in new[] { -1f, 1f })
            {
                a.Fill(Rounded("M2 2L10 -2.5V4L5 5.5Z", .8f).Stretched(q, 1), "#FFF6EA");
                a.Fill(Circle(q * 5.8f, 2.2f, 1.5f), Ink);
                // The brow is text and not a shape that could be stretched, so q goes into its x
                // values: for q = -1 it runs from -1.5 to -10.5, rising outwards.
                a.Line($"M{Num(q * 1.5f)} 1.5L{Num(q * 10.5f)} -3.5", Ink, 2.4f);
            }
            // United first, so that the curls get one common outline. The fourth circle fills the
            // middle and hangs down to y = -3 as a forelock over the head.
            a.Part(
                Circle(-7, -11, 5.2f).Union(Circle(0, -14.5f, 6.6f)).Union(Circle(7, -11, 5.2f)).Union(Circle(0, -8, 5)),
                hair,
                -1,
                2,
                1.1f
            );
            // The ring starts on the muzzle at y = 16.5 and hangs to about y = 22, just below the
            // chin at 21.
            a.Part(Stroke("M-3.2 16.5C-3.2 24 3.2 24 3.2 16.5", 2.7f), Gold, 1.2f, .8f, 0);
        }
    }

    public static void Hoof(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            a.Part(Shape("M-8 -25H10C10 -16 8 -10 9 -4H-10C-7 -11 -8 -17 -8 -25Z"), new("#B9643F", "#7C3B27", "#E08E62"), -1, 2.4f, 1.2f);
            // The inner edge of each half starts at x = 1, so the mirrored pair leaves a split of
            // 2 in the middle of the hoof.
            foreach (var q in new[] { -1f, 1f })
                a.Part(
                    Shape("M1 2C6 1 11 2 13 5C15 9 16 13 16 17Q9 20 1.5 18Z").Stretched(q, 1),
                    new("#B4ADC4", "#776F90", "#E2DCEC"),
                    1.4f,
                    2,
                    1.2f
                );
            // The ragged fringe comes last, as it hides the seam between the leg, which ends at y
            // = -4, and the hoof, which starts at about y = 2.
            a.Part(
                Shape("M-11 -6Q0 -10 11 -6L15 5L10 4L8 9L4 4.5L0 10L-4 4.5L-8 9L-10 4L-15 5Z"),
                new("#7A5070", "#50304A", "#A67C9A"),
                -1,
                2,
                1.1f
            );
        }
    }

    public static void Fist(Drawing a, float x, float y, float scale, float degrees, Tone skin, Tone cuff)
    {
        using (a.At(x, y, scale, degrees))
        {
            a.Part(Box(-10.5f, 10, 21, 11, 2.6f), cuff);
            a.Part(Box(-16, -8, 32, 22, 7), skin);
            // The fingers are 8.8 wide but only 8.5 apart, so neighbours overlap by .3. Counting
            // down draws them from right to left, and each lies over the one to its right; the
            // leftmost, from x = -17 to -8.2, ends on top.
            for (int i = 3; i >= 0; i--)
                a.Part(Box(-17 + i * 8.5f, -15, 8.8f, 19, 4.2f), skin, -1, 1.7f, 1.1f);
            // The thumb goes over palm and fingers, turned by 7 degrees about a point near its own
            // middle so that it stays in place.
            a.Part(Box(-14, 1.5f, 21, 9.4f, 4.7f).Turned(-7, -3, 6), skin, -1, 1.8f, 1.1f);
        }
    }

    public static void Hood(Drawing a, float x, float y, float scale, Tone tone)
    {
        using (a.At(x, y, scale, 0))
        {
            // The knot's ends start at x = 12, inside the hood's edge at 17, so the hood drawn
            // next hides where they begin.
            a.Part(Shape("M12 -6L24 -11L21 -4L25 2L12 1Z"), tone, -1, 1.5f, .8f);
            a.Part(Shape("M0 -19C12 -19 17 -11 17 0C17 12 11 19 0 19S-17 12 -17 0C-17 -11 -12 -19 0 -19Z"), tone, -1, 3, 1.4f);
            a.Part(Box(-13, -7, 26, 11, 5), Skin, 1.3f, 1.3f, 0);
            a.Fill(Ellipse(-5.5f, -1.3f, 2.1f, 2.7f).Union(Ellipse(5.5f, -1.3f, 2.1f, 2.7f)), Ink);
            a.Line("M-9 -5.5L-3 -3.8M9 -5.5L3 -3.8", Ink, 1.8f);
        }
    }

    public static void Helm(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            a.Part(
                Shape("M2 -14C-4 -27 -18 -24 -22 -12C-17 -15 -15 -14 -13 -13C-17 -11 -18 -8 -18 -4C-12 -9 -6 -10 2 -10Z"),
                new("#FF9A2E", "#D9601A", "#FFD08A"),
                -1,
                2,
                1.2f
            );
            a.Part(Shape("M0 -15C11 -15 16 -8 16 2V15Q16 18 12 18H-9Q-15 18 -15 11V0C-15 -10 -9 -15 0 -15Z"), Steel, -1, 2.8f, 1.3f);
            // The slit runs to x = 16.5, past the helm's edge at 16, so it is open on the right
            // and the helm looks that way.
            a.Fill(Rounded("M0 3H16.5V9H9V13H0Z", 1.2f), Ink);
            a.Part(Box(-15.5f, -3.5f, 32.5f, 5.4f, 2.2f), Gold, 1.3f, 1.3f, .8f);
            // Reaches down to y = -3, half a unit into the band that starts at -3.5, so no steel
            // shows between them.
            a.Part(Shape("M0 -15.5H5V-3H0Z"), Gold, 1.2f, 1, .7f);
        }
    }

    public static void Mask(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            // From the outside in, so that the middle feather ends on top. All turn about y = -6,
            // and the face drawn later covers their lower ends.
            foreach (var degrees in new[] { -52f, 52f, -27f, 27f, 0f })
                using (a.At(0, -6, 1, degrees))
                {
                    var feather = Shape("M0 -27C6 -20 6 -13 3.5 -6H-3.5C-6 -13 -6 -20 0 -27Z");
                    a.Part(feather, Teal, 1.3f, 0, .9f);
                    // The box ends at y = -19, so the feather's top 8 units, from -27, take the
                    // second colour; Within keeps it inside the feather's outline.
                    a.Fill(feather.Within(Box(-9, -30, 18, 11)), "#FFA23A");
                    a.Line("M0 -20V-8", Ink, 1.1f, .55f);
                }
            a.Part(Shape("M0 -15C10 -15 15 -10 14 0C13 11 8 20 0 21C-8 20 -13 11 -14 0C-15 -10 -10 -15 0 -15Z"), MaskClay, -1, 2.8f, 1.3f);
            a.Fill(
                Shape(
                    "M-12 -7C-6 -12 -2 -10 0 -8C2 -10 6 -12 12 -7C12 -4 9 -6 5 -6C2.5 -5.5 3 0 3.5 5H-3.5C-3 0 -2.5 -5.5 -5 -6C-9 -6 -12 -4 -12 -7Z"
                ),
                "#FFF3DC"
            );
            foreach (var q in new[] { -1f, 1f })
            {
                a.Fill(Ellipse(q * 7.3f, -.5f, 4.2f, 4.8f), Ink);
                a.Fill(Circle(q * 7.3f, -.2f, 2.3f), "#A8F04E");
            }
            a.Fill(Box(-7.5f, 10, 15, 4.6f, 2), Ink);
            foreach (var q in new[] { -1f, 1f })
                a.Part(Rounded("M4 13L6.5 3.5L9 12Z", .7f).Stretched(q, 1), Bone, 1.1f, .9f, 0);
        }
    }

    public static void Wisp(Drawing a, float x, float y, float scale, float degrees, Tone? tone = null)
    {
        tone ??= Gem;
        using (a.At(x, y, scale, degrees))
        {
            a.Part(
                Shape("M0 13A10.5 10.5 0 0 1 -10.5 2C-10.5 -6 -3 -8 0 -19C4 -10 10.5 -6 10.5 2A10.5 10.5 0 0 1 0 13Z"),
                tone,
                -1,
                2,
                1.2f
            );
            // Both circles share the centre y = 3, so the glow grows brighter inwards; with the
            // order changed, the larger one would hide the white.
            a.Fill(Circle(0, 3, 5.2f), tone.Light);
            a.Fill(Circle(0, 3, 2.6f), "#FFFFFF");
        }
    }
}
