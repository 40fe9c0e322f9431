/*
 * Registers the weapon items and draws their icons. AddWeapons pairs each item's data with a
 * drawing method, which paints upright around x 0, blade towards negative y, inside a placement
 * scope from Leaning or At that sets the weapon on the icon. Parts are laid from back to front, so
 * guards, plates and pommels hide the ends of blades and grips. CurvedDagger and Guard hold the
 * shapes that several weapons share.
 */
using static Motifs;
using static Shapes;

// Steel and red grips, later gold and fire.
static partial class Items
{
    const string Weapons = "weapons";

    /// <summary>
    /// The fifth argument lists the ids of earlier items, and an id may be repeated: twinDaggers
    /// takes dagger twice.
    /// </summary>
    static void AddWeapons()
    {
        Add(Weapons, 1, "dagger", "Dagger", "", Dagger);
        Add(Weapons, 1, "shortSword", "Short Sword", "", ShortSword);
        Add(Weapons, 1, "handAxe", "Hand Axe", "", HandAxe);
        Add(Weapons, 2, "twinDaggers", "Twin Daggers", "dagger dagger", TwinDaggers);
        Add(Weapons, 2, "knightSword", "Knight's Sword", "shortSword", KnightSword);
        Add(Weapons, 2, "warAxe", "War Axe", "handAxe", WarAxe);
        Add(Weapons, 3, "emberBlade", "Ember Blade", "knightSword twinDaggers", EmberBlade);
        Add(Weapons, 4, "dawnbringer", "Dawnbringer", "emberBlade warAxe", Dawnbringer);
    }

    static void Dagger(Drawing a)
    {
        using (Leaning(a))
            CurvedDagger(a, Iron, DeepGold);
    }

    static void ShortSword(Drawing a)
    {
        using (Leaning(a))
        {
            Grip(a, 12, 21, 2.7f, Crimson);
            Blade(a, 12, -20, 5.2f, Iron, 7);
            // Blade and grip meet at y 12. The crossguard covers y 9 to 14.2 and hides that seam,
            // so it comes after both.
            a.Part(Box(-10.5f, 9, 21, 5.2f, 2.4f), Iron, -1, 1.4f, .8f);
            a.Part(Circle(0, 22, 3.1f), Iron);
        }
    }

    static void HandAxe(Drawing a)
    {
        using (Leaning(a))
        {
            a.Part(Box(-2.7f, -20, 5.4f, 43, 2.2f), Wood, -1, 1.4f, .8f);
            Grip(a, 11, 21, 2.9f, Crimson);
            var head = Shape("M-4 -17H4L15 -20C19 -13 19 -5 15 1L4 -3H-4Z");
            a.Part(head, Iron, -1, 0, 1);
            // The white strip runs along the curved cutting edge and reuses its outer curve from
            // the head, so the two paths have to change together.
            a.Fill(Shape("M15 -20C19 -13 19 -5 15 1L11.5 -.3C14.5 -6 14.5 -13 11.5 -19Z"), "#FFFFFF", .9f);
            a.Fill(Shape("M-4 -7H4L13 -3.5L15 1L4 -3H-4Z"), Iron.Shade);
        }
    }

    static void TwinDaggers(Drawing a)
    {
        // The two daggers cross at 45 degrees either way. The last argument of -1 mirrors this
        // one, so that the curved blades are mirror images; the second dagger lies on top at the
        // crossing.
        using (a.At(24, 24, 1.14f, -45, -1))
            CurvedDagger(a, Steel, Gold);
        using (a.At(24, 24, 1.14f, 45))
            CurvedDagger(a, Steel, Gold);
    }

    static void KnightSword(Drawing a)
    {
        using (Leaning(a))
        {
            Grip(a, 13, 22, 2.8f, Crimson);
            Blade(a, 12, -25, 5.8f, Steel, 8, true);
            Guard(a, 9.5f, 13, 5.4f, Gold);
            a.Part(Circle(0, 23.5f, 3.4f), Gold);
            Stone(a, 0, 11.5f, 2.7f, Red, 1.1f);
        }
    }

    static void WarAxe(Drawing a)
    {
        using (Leaning(a))
        {
            a.Part(Box(-2.8f, -22, 5.6f, 46, 2.2f), Wood, -1, 1.4f, .8f);
            Grip(a, 12, 22, 3, Crimson);
            // One half of the axe head is described, starting at x 2, and s mirrors it for the
            // other side. The sign also picks the bevel: shade where s is 1, white where it is -1.
            foreach (var s in new[] { -1f, 1f })
                using (a.At(0, 0, 1, 0, s))
                {
                    a.Part(Shape("M2 -16L14 -21.5C20 -13 20 -4 14 4L2 -2Z"), Steel, -1, 1.6f, 0);
                    a.Fill(Shape("M14 -21.5C20 -13 20 -4 14 4L11 2.8C15.5 -5 15.5 -12 11 -20.2Z"), s > 0 ? Steel.Shade : "#FFFFFF", .9f);
                }
            // Covers the roots of both blades, which run from y -16 to -2 at x 2 and -2, and has
            // its middle at y -9, where the stone goes.
            a.Part(Box(-4.5f, -17.5f, 9, 17, 2.4f), Gold, -1, 1.6f, .9f);
            Stone(a, 0, -9, 2.8f, Red, 1.1f);
        }
    }

    static void EmberBlade(Drawing a)
    {
        using (Leaning(a))
        {
            Grip(a, 13, 22, 2.9f, Crimson);
            var blade = Shape(
                "M1 -31C1 -24 8 -21 7 -13.5C10.5 -11 9.5 -5.5 7.5 -2.5C10 1 8.5 7 7 12H-7C-8.5 7 -9.5 2 -7.5 -2C-10 -6 -9 -10 -6.5 -13C-7.5 -19 -1.5 -23 1 -31Z"
            );
            a.Part(blade, Fire, -1, 0, 1.2f);
            // Cutting the blade with a box darkens its right side without a second outline. The
            // box may be larger than the blade, since what sticks out is dropped.
            a.Fill(blade.Within(Box(.5f, -34, 14, 48)), Fire.Shade, .8f);
            a.Fill(Shape("M.5 -21L4 -12V12H-4V-12Z"), "#FFD35C");
            a.Fill(Shape("M.5 -21L0 12H-4V-12Z"), "#FFF3C4");
            Guard(a, 10, 13.5f, 5.8f, Gold);
            a.Part(Circle(0, 23.5f, 3.4f), Gold);
            Stone(a, 0, 12, 3, Red, 1.1f);
        }
    }

    static void Dawnbringer(Drawing a)
    {
        using (Leaning(a, 23.5f, 24.5f))
        {
            Grip(a, 14, 22, 2.9f, Crimson);
            var blade = Shape("M0 -32L7.8 -19L6.2 -11L7.8 9H-7.8L-6.2 -11L-7.8 -19Z");
            a.Part(blade, new("#FFF0B8", "#F0A93A", "#FFFFFF"), -1, 0, 0);
            a.Fill(blade.Within(Box(0, -34, 14, 48)), "#FFBE45");
            a.Fill(Shape("M0 -24L2.8 -15V9H-2.8V-15Z"), "#FF6A3C");
            a.Fill(Shape("M0 -24V9H-2.8V-15Z"), "#FFA25A");
            a.Line("M-5.8 -18.5L-4.4 -12L-5.6 5", "#FFFFFF", 1.4f, .95f);
            // Stretching by -1 flips the wing itself, unlike WarAxe, which flips the drawing. The
            // wing roots at x 2 and -2 disappear under the plate drawn next.
            foreach (var s in new[] { -1f, 1f })
                a.Part(
                    Shape("M2 15C9 16 16 12 17.5 2C14 5 12 5.5 10 5.5C11.5 3.5 12 2 12 -1C9 4 5 6 2 7Z").Stretched(s, 1),
                    Gold,
                    -1,
                    1.8f,
                    1
                );
            a.Part(Rounded("M-5.5 6H5.5L7 11L0 17.5L-7 11Z", 1.4f), Gold);
            Stone(a, 0, 10.8f, 3.5f, Red, 1.2f);
            a.Part(Circle(0, 23.5f, 3.4f), Gold);
        }
        // The sparks come after the Leaning scope has ended, so their positions count from the
        // icon's corner and not from the middle of the sword.
        Spark(a, 10, 13, 5.5f);
        Spark(a, 41, 32, 4.2f);
    }

    /// <summary>
    /// Draws a dagger around the origin; the caller opens the scope that places it, and picks the
    /// tones for blade and hilt.
    /// </summary>
    static void CurvedDagger(Drawing a, Tone blade, Tone hilt)
    {
        Grip(a, 9, 18, 2.8f, Crimson);
        var shape = Shape("M-4.5 8V-3C-4.5 -10 -1 -15 6.5 -18C7 -10 6 -2 4.5 8Z");
        a.Part(shape, blade, -1, 0, 0);
        // This outline is rough on the right, reaching x 9, because Within trims it to the blade.
        a.Fill(shape.Within(Shape("M6.5 -18C2 -10 .5 -2 .5 8H9V-18Z")), blade.Shade);
        a.Line("M-3 5V-3C-3 -7.5 -1 -11 2 -13.5", "#FFFFFF", 1.5f, .9f);
        a.Part(Box(-7.5f, 5.5f, 15, 5, 2.3f), hilt, -1, 1.4f, .8f);
        a.Part(Circle(0, 19, 3.2f), hilt);
    }

    /// <summary>
    /// Builds a crossguard whose upper and lower edges both arch upwards. The middle of the upper
    /// edge lies at y - .55 * height and that of the lower one at y + .6 * height: with y 10 and
    /// height 5.8 that is 6.81 and 13.48. width is half the span, as the path runs from -width to
    /// width. Plain interpolation would write decimals in the current culture, where a comma would
    /// spoil the path, hence Num.
    /// </summary>
    static void Guard(Drawing a, float y, float width, float height, Tone tone) =>
        a.Part(
            Rounded(
                $"M{Num(-width)} {Num(y - height * .2f)}Q0 {Num(y - height * .9f)} {Num(width)} {Num(y - height * .2f)}L{Num(width - 1)} {Num(y + height)}Q0 {Num(y + height * .2f)} {Num(-width + 1)} {Num(y + height)}Z",
                1.4f
            ),
            tone
        );
}
