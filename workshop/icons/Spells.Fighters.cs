/*
 * Draws the icons for the spells of the legends who fight at close quarters, and registers them
 * with their names and texts. Each legend's method passes Add a painting function for each spell,
 * either a method below or a lambda around a single motif. Painting goes from back to front, so
 * trails, shadows and bursts that belong behind a weapon must be drawn before it.
 */
using static Motifs;
using static Shapes;
using static Things;

// Spells of the legends who fight at close quarters.
static partial class Spells
{
    static void Fighter()
    {
        Add("shieldBash", "Shield Bash", "Stuns the foe in front of him.", ShieldBash);
        Add("whirlingBlade", "Whirling Blade", "Cuts everyone around him.", WhirlingBlade);
        Add("valiantCharge", "Valiant Charge", "Rushes forward and knocks foes aside.", ValiantCharge);
    }

    static void ShieldBash(Drawing a)
    {
        Burst(a, 11, -4, 19, 9, Pale, 10);
        a.Fill(Star(13, 8, 9, .8f, 11, -4, 10), "#FF8A2B");
        // Everything in this block shares the shift and the tilt of -14. The inner frame only
        // scales to .8, so the cloth lies on the gold shield and leaves an even-looking golden
        // rim.
        using (a.At(-7, 4, 1, -14))
        {
            a.Part(ShieldShape, Gold, -1, 0, 0);
            using (a.At(0, 0, .8f, 0))
                a.Part(ShieldShape, Cloth, 1.3f);
            a.Part(Star(9.5f, 4, 8, .6f, 0, 0), Gold, 1.2f, 1.2f, .8f);
        }
    }

    static void WhirlingBlade(Drawing a)
    {
        // One trail goes behind the sword and one in front, so the blade seems to pass through the
        // circle. They cover 120 to 290 and -50 to 100, which leaves a gap of 20 at each end, as
        // -50 is the same as 310.
        Trail(a, 0, 0, 20, 120, 290, 6, Sky);
        Sword(a, 0, 0, .86f, 45);
        Trail(a, 0, 0, 20, -50, 100, 6.5f, Sky);
    }

    static void ValiantCharge(Drawing a)
    {
        // Union joins the three strokes to one shape, so they are painted as a single part.
        a.Part(Stroke("M-27 3H-17M-30 11H-16", 4).Union(Stroke("M-25 19H-13", 4)), Cream, 1.3f, 0, 0);
        Helm(a, 3, 2, .96f);
    }

    static void Giant()
    {
        Add("stoneFist", "Stone Fist", "A fist of rock bursts out of the ground and throws a foe up.", StoneFist);
        Add("speedTotem", "Speed Totem", "Sets up a stone that makes allies near it faster.", SpeedTotem);
        Add("earthquake", "Earthquake", "Shakes the ground and slows all foes around.", Earthquake);
    }

    static void StoneFist(Drawing a)
    {
        Fist(a, 0, -9, 1.12f, 0, new("#B4ADC4", "#776F90", "#E2DCEC"), new("#A49CB6", "#6F6888", "#D3CBE2"));
        // Repeats the place and the scale of the fist above, so that the moss sits on its
        // knuckles. If the fist moves or grows, this frame must change with it.
        using (a.At(0, -9, 1.12f, 0))
        {
            a.Fill(
                Shape(
                    "M-16.5 -11C-17 -15 -12 -16 -9.5 -13.5C-6 -16.5 -1 -16 -.5 -11C-2 -9 -4 -12 -5.5 -10C-7.5 -7.5 -9 -11 -11 -9C-13 -6.5 -16 -7.5 -16.5 -11Z"
                ),
                "#6CC455"
            );
            a.Line("M-14.5 -11.8C-13 -13.5 -11 -13.3 -10 -12", "#B9EE8F", 1.6f);
        }
        a.Part(Shape("M-20 16L-15 10L-10 14L-6 9L0 13L6 9L10 14L15 10L20 16L16 21Q0 24 -16 21Z"), new("#A8693C", "#6E3F20", "#D2935C"));
        foreach (var (x, y, z) in new[] { (-21f, 4f, .2f), (21f, 3f, .24f) })
            Rock(a, x, y, z);
    }

    static void SpeedTotem(Drawing a)
    {
        Totem(a, 0, 0, 1, Granite, Amber, Green);
        // The outer leaves hang lower: at x -8 and 8, y is -20.5 + 8 * .25 = -18.5, in the middle
        // -20.5. The radius is .8 of w, so 4 outside and 4.8 in the middle.
        foreach (var (x, w) in new[] { (-8f, 5f), (0f, 6f), (8f, 5f) })
            a.Part(Circle(x, -20.5f + MathF.Abs(x) * .25f, w * .8f), Green, 1.2f, 1.3f, .8f);
    }

    static void Earthquake(Drawing a)
    {
        // The tall middle rock comes last in the list, so it stands in front of the two that lean
        // outwards. The earth is drawn after the loop and hides the feet of all three.
        foreach (var (x, s, r) in new[] { (-13f, .8f, -22f), (13f, .86f, 20f), (0f, 1.16f, -2f) })
            using (a.At(x, 12, s, r))
            {
                var p = Rounded("M0 -30L8 -12L9 6H-9L-8 -10Z", 1);
                a.Part(p, Granite, -1, 0, 0);
                // The shade is drawn larger than the rock, and Within cuts it to the outline, so
                // only its inner edge has to be exact.
                a.Fill(p.Within(Shape("M0 -30L10 -12V8H1L2 -10Z")), Granite.Shade);
                a.Fill(p.Within(Shape("M0 -30L-9 -10L-4 -12Z")), Granite.Light);
            }
        a.Part(Shape("M-22 12L-14 9L-8 13L0 9L9 13L15 9L22 13L19 19Q0 23 -19 19Z"), new("#A8693C", "#6E3F20", "#D2935C"));
    }

    static void Ogre()
    {
        Add("bareFists", "Bare Fists", "Puts the stones away and fights with fast fists.", a => Fist(a, 0, 0, 1.04f, 0, Troll, Cream));
        Add("boulderToss", "Boulder Toss", "Hurls a rock that stuns where it lands.", BoulderToss);
        Add("warBellow", "War Bellow", "Roars so loud that foes lose their strength.", WarBellow);
    }

    static void BoulderToss(Drawing a)
    {
        a.Part(Stroke("M-20 4L-8 -2M-21 13L-9 8M-14 19L-4 15", 3.8f), Cream, 1.3f, 0, 0);
        Rock(a, 5, -4, 1.02f, 0, new("#A9A3B8", "#6F6888", "#DAD4E6"));
    }

    static void WarBellow(Drawing a)
    {
        // A q of -1 mirrors the frame, so the arc from -34 to 34 on the right appears on the left
        // as well.
        foreach (var q in new[] { -1f, 1f })
            using (a.At(0, 0, 1, 0, q))
            {
                a.Part(Arc(0, 0, 21, -34, 34, 4.2f), Ember, 1.3f, 1, .6f);
            }
        a.Part(Shape("M-14 -11C-8 -16 8 -16 14 -11C17 0 13 15 0 16C-13 15 -17 0 -14 -11Z"), Troll, -1, 1.8f, 1);
        a.Fill(Shape("M-11 -8C-6 -12 6 -12 11 -8C13 0 10 11 0 12C-10 11 -13 0 -11 -8Z"), "#5A1830");
        a.Fill(Ellipse(0, 8, 6.5f, 3.4f), "#FF7A86");
        a.Fill(Shape("M-9 -9.5L-6 -4.5L-3 -11L0 -5.5L3 -11L6 -4.5L9 -9.5Q0 -13 -9 -9.5Z"), "#FFF6EA");
        // Stretched by -1 turns the tusk over to the other side: its x from 5 to 11.5 becomes -5
        // to -11.5. The tusks come last, so they lie over the mouth and the lip.
        foreach (var q in new[] { -1f, 1f })
            a.Part(Rounded("M5 12L7.5 -2L11.5 6.5Z", .7f).Stretched(q, 1), Bone, 1.2f, .9f, 0);
    }

    static void Minotaur()
    {
        Add("hornCharge", "Horn Charge", "Storms ahead and tosses the first foe.", a => Bull(a, 0, 0, 1));
        Add("axeWhirl", "Axe Whirl", "Spins his axe and draws foes close.", AxeWhirl);
        Add("groundStomp", "Ground Stomp", "Stamps so hard that foes leap into the air.", GroundStomp);
    }

    static void AxeWhirl(Drawing a)
    {
        // Only the base colour of this copy differs from Red; shade and light stay. The second
        // trail must use the same copy, or the two halves of the swing won't match.
        Trail(a, 0, 0, 21, 125, 275, 6, Red with { Base = "#FF8A7A" });
        Axe(a, 0, 0, .86f, 35);
        Trail(a, 0, 0, 21, -40, 95, 6, Red with { Base = "#FF8A7A" });
    }

    static void GroundStomp(Drawing a)
    {
        a.Part(Ellipse(0, 15, 24, 8.5f).Without(Ellipse(0, 15, 18.5f, 5.4f)), Ember, 1.3f, 1, 0);
        Hoof(a, 0, -1, .98f);
        foreach (var (x, y, s) in new[] { (-20f, -1f, .24f), (20f, -3f, .28f), (-17f, -12f, .18f), (17f, -14f, .16f) })
            Rock(a, x, y, s);
    }

    static void BlueNinja()
    {
        Add("throwingStar", "Throwing Star", "A quick star that bounces to a second foe.", ThrowingStar);
        Add("shadowStep", "Shadow Step", "Vanishes and strikes from behind the target.", ShadowStep);
        Add("bladeDance", "Blade Dance", "A flurry of cuts; each one heals him a little.", BladeDance);
    }

    static void ThrowingStar(Drawing a)
    {
        a.Part(Stroke("M-23 -4L-15 -6M-22 6L-14 4", 3.8f), Sky, 1.3f, 0, 0);
        using (a.At(4, 0, 1, 18))
        {
            // The turns add up with the 18 of the outer frame, so the four points lie at 18, 108,
            // 198 and 288. The hub is drawn after the loop to cover the place where they meet.
            for (int i = 0; i < 4; i++)
                using (a.At(0, 0, 1, i * 90))
                {
                    var p = Rounded("M0 -22C1 -14 5 -9 9 -7L0 2L-8 -6C-4 -10 -1 -14 0 -22Z", .8f);
                    a.Part(p, Steel, -1, 0, 0);
                    a.Fill(p.Within(Shape("M0 -24L12 -8L0 2Z")), Steel.Shade);
                }
            a.Part(Circle(0, 0, 6), Cloth, 1.4f, 1.5f, .9f);
            a.Fill(Circle(0, 0, 2.2f), Ink);
        }
    }

    static void ShadowStep(Drawing a)
    {
        // The shadow is first shrunk and then moved, so it shifts by the full 12. The other way
        // round the shift would shrink too, to 12 * .85 = 10.2.
        a.Part(
            Shape("M0 -19C12 -19 17 -11 17 0C17 12 11 19 0 19S-17 12 -17 0C-17 -11 -12 -19 0 -19Z").Stretched(.85f, .85f).Moved(-12, 1),
            Shadow,
            -1,
            2,
            1
        );
        Hood(a, 5, 0, .96f, Cloth);
        a.Part(Shape("M-10 13Q5 21 20 12L21 18Q5 26 -10 19Z"), new("#F2713A", "#B8431F", "#FFB088"), -1, 1.5f, .9f);
    }

    static void BladeDance(Drawing a)
    {
        // The trail spans 195 to 345, evenly about the top at 270, and is drawn first so that both
        // blades cross over it.
        Trail(a, 0, 2, 21, 195, 345, 5, Sky, .5f);
        Katana(a, 0, 0, .92f, -42, -1);
        Katana(a, 0, 0, .92f, 42);
    }
}
