/*
 * Registers projectiles, thrown things and a running rabbit, and paints those that need more than
 * one call to a shared motif. AddShots ties each key to its note and painter; MagicBolt and
 * TowerBolt take a Tone, so that each side gets the same shape in its own colour, and
 * RunningRabbit takes a flag for its two frames. The painters work from back to front: glow, body,
 * shade cut to the body with Within, then highlights. Trails and tails reach towards negative x.
 */
using static Motifs;
using static Shapes;
using static Things;

// What flies through the air. It points right.
static partial class Sprites
{
    static void AddShots()
    {
        Add("arrow", 2.7f, "air", TurnToFlight, a => Arrow(a, 0, 0, 1, 90, Gem, Pink));
        Add("arrow-fire", 2.7f, "air", TurnToFlight + "; leaves embers", ArrowFire);
        Add("cannonball", 2.6f, "air", "straight up and down in its arc; rolls 300° a second", Cannonball);
        Add("rocket", 2.7f, "air", TurnToFlight + "; leaves smoke", a => Rocket(a, 0, 0, 1, 90));
        Add("card", 1.9f, "air", "turns 720° a second; scale x through −1 shows card-back", a => Card(a, 0, 0, 1, 0, Red));
        // Each sign is built once, before the lambda that shrinks it to .36: the star's radius of
        // 19 becomes 6.84, well inside a card 20 wide.
        foreach (
            var (face, sign) in new[]
            {
                ("heart", HeartShape),
                ("star", Star(19, 8.5f)),
                ("leaf", Shape("M0 -20C16 -8 14 12 0 20C-14 12 -16 -8 0 -20Z")),
            }
        )
            Add(
                "card-" + face,
                1.9f,
                "air",
                "another face of card",
                a =>
                {
                    a.Part(Box(-10, -15, 20, 30, 3.4f), Cream, -1, 1.7f, 0);
                    a.Fill(
                        sign.Stretched(.36f, .36f),
                        face == "heart" ? Red.Base
                            : face == "star" ? Blue.Base
                            : Green.Base
                    );
                }
            );
        Add("card-back", 1.9f, "air", "the other side of card", a => Card(a, 0, 0, 1, 0, Gold, true));
        Add("seed", 2.1f, "air", "rolls 540° a second", Seed);
        Add("rabbit-1", 2.6f, "world", "runs right: rabbit-1 in the air, rabbit-2 on the ground, 0.12 s each", a => RunningRabbit(a, true));
        Add("rabbit-2", 2.6f, "world", "see rabbit-1", a => RunningRabbit(a, false));
        Add("bolt-own", 2.3f, "air", TurnToFlight, a => MagicBolt(a, Blue));
        Add("bolt-enemy", 2.3f, "air", TurnToFlight, a => MagicBolt(a, Red));
        Add("tower-bolt-own", 2.7f, "air", TurnToFlight, a => TowerBolt(a, Blue));
        Add("tower-bolt-enemy", 2.7f, "air", TurnToFlight, a => TowerBolt(a, Red));
        Add("flare", 2.4f, "air", "flickers: size 0.9 to 1.1, 12 times a second; leaves smoke", Flare);
        Add("bolt-heal", 2.3f, "air", TurnToFlight, a => MagicBolt(a, new("#74E07A", "#2F9A55", "#DDFFCF")));
        Add("throwing-star", 2.2f, "air", "turns 1080° a second", ThrowingStar);
        Add("boulder", 2.6f, "air", "rolls 360° a second; lands with hit-stone and debris", a => Rock(a, 0, 0, 1.1f, 8));
        Add("brew", 2.3f, "air", "wobbles: width 0.92 to 1.08, 5 times a second", Brew);
        Add("thorn", 2.2f, "air", TurnToFlight, Thorn);
    }

    static void ArrowFire(Drawing a)
    {
        a.Fill(Circle(14, 0, 20), a.Radial((0, "#FF9A2B", .55f), (.5f, "#FF9A2B", .22f), (1, "#FF9A2B", 0)));
        a.Part(Stroke("M-24 0H10", 3.8f), Wood, -1, 1.1f, 0);
        // The same feather is drawn twice, mirrored across the shaft; only the lower one gets the
        // 1.6.
        foreach (var q in new[] { -1f, 1f })
            a.Part(Rounded("M-14 0L-19 -7H-28L-24 0Z", 1).Stretched(1, q), Red, -1, q > 0 ? 1.6f : 0, .8f);
        // Turned by -90, what pointed up now points left, so the flame streams back from the head.
        // The ember's shift of 6.8 down becomes a shift forward, towards the head.
        using (a.At(16, 0, .74f, -90))
        {
            a.Part(FlameShape, Fire, -1, 2, 1.2f);
            a.Fill(FlameShape.Stretched(.6f, .58f).Moved(.4f, 6.8f), Ember.Base);
        }
        // The head is drawn last, so that the flame doesn't cover its point.
        a.Part(Rounded("M28 0L13 -7L16 0L13 7Z", .8f), Cream, 1.3f, 1.4f, 0);
    }

    static void Cannonball(Drawing a)
    {
        Ball(a, 0, 0, 12.5f);
        a.Line("M-8 3A9 9 0 0 0 -1 9", "#7A6892", 2);
    }

    static void Seed(Drawing a)
    {
        a.Part(Shape("M0 -12C8 -11 11 -4 10.5 2C10 9 6 12 0 12S-10 9 -10.5 2C-11 -4 -8 -11 0 -12Z"), Wood, -1, 2.4f, 1.3f);
        a.Line("M-4 -6C-6 -2 -5 4 -2.5 8M4 -6C6 -2 5 4 2.5 8", Wood.Shade, 1.8f);
        // The two leaves stand on top of the seed, tilted almost equally to the left and right.
        Leaf(a, -3, -14, .42f, -50);
        Leaf(a, 4, -14, .42f, 48);
    }

    static void Flare(Drawing a)
    {
        a.Fill(Circle(0, 0, 26), a.Radial((0, "#FFB03A", .8f), (.5f, "#FF8A2B", .3f), (1, "#FF8A2B", 0)));
        // Both stars have 8 points and the same last argument of 10, so their points line up; the
        // inner one is about .7 of the size and leaves an even rim.
        a.Part(Star(15, 8.5f, 8, 1, 0, 0, 10), Fire, -1, 1.8f, 0);
        a.Fill(Star(10.5f, 6, 8, .7f, 0, 0, 10), "#FFD35C");
        a.Fill(Circle(0, 0, 4.6f), "#FFFFFF");
    }

    static void ThrowingStar(Drawing a)
    {
        for (int i = 0; i < 4; i++)
            using (a.At(0, 0, 1, i * 90))
            {
                var p = Rounded("M0 -17C1 -11 4 -7 7 -5.5L0 2L-6 -5C-3 -8 -1 -11 0 -17Z", .8f);
                a.Part(p, Steel, -1, 0, 0);
                // Within keeps the shade inside the blade, since the triangle itself is wider than
                // the steel. It darkens the side right of the middle, and turning the drawing
                // carries it round to each blade.
                a.Fill(p.Within(Shape("M0 -19L10 -6L0 2Z")), Steel.Shade);
            }
        // Covers the middle, where the four blades overlap.
        a.Part(Circle(0, 0, 4.6f), Cloth, 1.3f, 1.2f, .7f);
    }

    static void Brew(Drawing a)
    {
        a.Part(Shape("M-18 0C-10 -3 -8 -9 1 -9.5A9.5 9.5 0 0 1 1 9.5C-6 9.5 -6 4 -18 0Z"), Poison, -1, 2.2f, 1.3f);
        a.Fill(Circle(3, -3, 3), Poison.Light);
        // Two drops trail behind the tail, the farther one smaller.
        a.Part(Circle(-17, -7, 3), Poison, 1.3f, .9f, .6f);
        a.Part(Circle(-23, 2, 2.2f), Poison, 1.3f, .7f, .5f);
    }

    static void Thorn(Drawing a)
    {
        var p = Rounded("M22 0L-8 -6L-16 0L-8 6Z", 1);
        a.Part(p, Poison, -1, 0, 0);
        // The box starts at y 0, so only the lower half is darkened. Its ends lie beyond the thorn
        // and are cut away.
        a.Fill(p.Within(Box(-20, 0, 50, 10)), Poison.Shade);
        // -60 and -120 lie 30° either side of -90, so the leaves mirror each other across the
        // thorn.
        Leaf(a, -16, -4, .4f, -60);
        Leaf(a, -16, 4, .4f, -120);
    }

    static void MagicBolt(Drawing a, Tone t)
    {
        var p = Shape("M-30 0C-18 -3 -12 -10 2 -10A10 10 0 0 1 2 10C-12 10 -18 3 -30 0Z");
        // The halo is the bolt's outline made larger: 14 against 10 at the head, and a tail to -42
        // against -30. It is clear at the tail and strongest in front.
        a.Fill(
            Shape("M-42 0C-22 -5 -12 -14 4 -14A14 14 0 0 1 4 14C-12 14 -22 5 -42 0Z"),
            a.Linear(0, 0, 1, 0, (0, t.Base, 0), (1, t.Base, .5f))
        );
        a.Part(p, t, 1.5f, 2, 1.2f);
        a.Fill(Shape("M-14 0C-8 -2 -4 -5.5 3 -5.5A5.5 5.5 0 0 1 3 5.5C-4 5.5 -8 2 -14 0Z"), t.Light);
        a.Part(Star(10.5f, 4.2f, 4, .8f, 4, 0), Cream, 1.3f, 1.2f, 0);
    }

    static void TowerBolt(Drawing a, Tone t)
    {
        // The stops are parts of the shape's width, from -56 to 25: .62 falls near -6, at the back
        // of the bolt's body, and the glow thins again towards the front.
        a.Fill(
            Shape("M-56 0C-30 -8 -14 -17 8 -17A17 17 0 0 1 8 17C-14 17 -30 8 -56 0Z"),
            a.Linear(0, 0, 1, 0, (0, t.Base, 0), (.62f, t.Base, .55f), (.85f, t.Light, .5f), (1, t.Light, .12f))
        );
        foreach (var y in new[] { -8.5f, 8.5f })
            a.Fill(Sliver(11, 1.7f).Moved(-24, y), t.Light, .9f);
        var p = Rounded("M-22 0L-6 -10H8L24 0L8 10H-6Z", 1.2f);
        a.Part(p, t, 1.6f, 0, 0);
        // The facets are laid over the plain body: lower half dark, a mixed tone along the middle,
        // the upper edge light. The upper one rises to -11 while the body ends at -10, so it needs
        // Within to stay inside.
        a.Fill(p.Within(Box(-30, 0, 60, 12)), t.Shade);
        a.Fill(Shape("M-19 0L-5 -4H9L22 0L8 4H-5Z"), Mix(t.Base, t.Light, .5f));
        a.Fill(p.Within(Shape("M-22 0L-6 -11H8L9 -4H-5Z")), t.Light);
        a.Line("M-3 -7H5", "#FFFFFF", 1.8f);
    }

    // Seen from the side as it runs right: stretched out or gathered.
    static void RunningRabbit(Drawing a, bool stretched)
    {
        var fur = new Tone("#FFF6EA", "#CDBBDD", "#FFFFFF");
        // The tail and the far legs come before the body, which hides where they join it; the near
        // legs follow after it.
        a.Part(Circle(-17, stretched ? -1 : 0, 4.6f), fur, 1.4f, 1.2f, .6f);
        if (stretched)
        {
            a.Part(Stroke("M-10 5L-20 10", 5.4f), fur, 1.4f, 1, .5f);
            a.Part(Stroke("M8 6L18 9", 4.8f), fur, 1.4f, 1, .5f);
        }
        else
        {
            a.Part(Stroke("M-8 8L-1 13", 5.4f), fur, 1.4f, 1, .5f);
            a.Part(Stroke("M8 8L4 13", 4.8f), fur, 1.4f, 1, .5f);
        }
        // The stretched body is longer and lower, 15 by 8.5 against 13 by 10, so the rabbit keeps
        // about the same bulk in both frames.
        a.Part(Ellipse(-3, 2, stretched ? 15 : 13, stretched ? 8.5f : 10), fur, -1, 2.2f, 1.1f);
        if (stretched)
        {
            a.Part(Stroke("M-7 6L-17 13", 5.4f), fur, 1.4f, 1, .5f);
            a.Part(Stroke("M6 7L15 13", 4.8f), fur, 1.4f, 1, .5f);
        }
        else
        {
            a.Part(Stroke("M-9 8L1 12.5", 6), fur, 1.4f, 1.1f, .5f);
        }
        // The ears lie back in the leap and rise by 22° when gathered: -62 becomes -40, and -46
        // becomes -24. The head is drawn after them and covers their roots.
        foreach (var (rx, d) in new[] { (9f, -62f), (11.5f, -46f) })
            using (a.At(rx, -9, 1, stretched ? d : d + 22))
            {
                a.Part(Ellipse(0, -8, 3.6f, 10), fur, 1.4f, 1, .6f);
                a.Fill(Ellipse(.3f, -7.5f, 1.5f, 6.5f), "#FFB5CC");
            }
        a.Part(Circle(13, -4, 9), fur, -1, 1.9f, 1);
        a.Fill(Ellipse(16, -5.5f, 1.7f, 2.3f), Ink);
        a.Fill(Circle(21.5f, -2.5f, 1.5f), "#FF7FA8");
        a.Fill(Ellipse(14, -.5f, 2, 1.3f), "#FFB5CC", .8f);
    }
}
