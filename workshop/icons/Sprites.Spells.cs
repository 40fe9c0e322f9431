/*
 * Draws the pictures that spells put into the world and registers each under a key. Four methods,
 * AddSpellGround, AddSpellWays, AddSpellThings and AddSpellAir, pass Add a key, a scale, a layer,
 * a note on how the picture moves and a delegate that draws it. Some pictures go to Add directly,
 * others through Stand, which sets the line widths to suit the scale before it draws. In a drawing
 * later shapes cover earlier ones, so the order of calls is part of the picture.
 */
using System.Text;
using static Motifs;
using static Shapes;
using static Things;

// What spells put into the world.
static partial class Sprites
{
    static readonly Tone Dirt = new("#A8693C", "#6E3F20", "#D2935C");

    static void AddSpellGround()
    {
        Add("ring-side", 1, "ground", "edge of a spell in the colour of its side; radius 1, still", RingSide, 0, true);
        Add(
            "dusk",
            1,
            "ground",
            "darkens the ground below a great spell, so that its light stands out; radius 1, still",
            a => a.Fill(Circle(0, 0, 160), a.Radial((0, "#1B1030", .42f), (.7f, "#1B1030", .56f), (1, "#1B1030", .78f))),
            0
        );
        Add("ring-great", 1, "ground", "edge of a great spell in the colour of its side; radius 1, still", RingGreat, 0, true);
        Add("rays", 1, "ground", "light that a great spell throws over the ground; turns slowly", Rays, 0, true);
        Add("rift", 1, "ground", "light out of the broken ground; still", Rift, 0, true);
    }

    static void RingSide(Drawing a)
    {
        a.Fill(Circle(0, 0, 160), a.Radial((0, "#FFFFFF", 0), (.78f, "#FFFFFF", .05f), (1, "#FFFFFF", .36f)));
        // This band runs from 153 to 160.6 and the white one after it from 154.6 to 159, which
        // leaves a dark rim of 1.6 on either side.
        a.Fill(Circle(0, 0, 160.6f).Without(Circle(0, 0, 153)), "#3A3550", .25f);
        a.Fill(Circle(0, 0, 159).Without(Circle(0, 0, 154.6f)), "#FFFFFF");
    }

    static void RingGreat(Drawing a)
    {
        a.Fill(Circle(0, 0, 160).Without(Circle(0, 0, 146)), Ink, .9f);
        a.Fill(Circle(0, 0, 158).Without(Circle(0, 0, 149)), "#FFFFFF");
    }

    static void Rays(Drawing a)
    {
        for (int i = 0; i < 14; i++)
        {
            // Broad and narrow rays take turns. The count of 14 is even, so the narrow last ray
            // meets the broad first one; an odd count would put two broad rays side by side.
            float half = i % 2 == 0 ? 8 : 4.5f;
            // An even ray gives "M0 0L-16 -146H16Z", an odd one reaches 9 to each side. Its point
            // is at the origin, so the turn of about 25.7 degrees a step swings it round the
            // centre.
            string ray = FormattableString.Invariant($"M0 0L{-half * 2} -146H{half * 2}Z");
            using (a.At(0, 0, 1, i * 360 / 14f))
                a.Fill(Shape(ray), a.Linear(0, 0, 0, 1, (0, "#FFFFFF", 0), (.4f, "#FFFFFF", .5f), (1, "#FFFFFF", .9f)));
        }
        a.Fill(Circle(0, 0, 110), a.Radial((0, "#FFFFFF", .9f), (.45f, "#FFFFFF", .45f), (1, "#FFFFFF", 0)));
    }

    static void Rift(Drawing a)
    {
        // The fixed seed repeats the same cracks at each run. One call of Next more or less shifts
        // the numbers after it and so changes the picture.
        var dice = new Random(7);
        var way = new StringBuilder();
        for (int arm = 0; arm < 9; arm++)
        {
            float angle = arm * 40 + dice.Next(-9, 9);
            way.Append("M0 0");
            for (int bend = 1; bend <= 5; bend++)
            {
                // A bend strays from the angle of its arm, not from the bend before. Next leaves
                // out its upper bound, so arm and bend together stray by -20 to 18 degrees, and
                // neighbours 40 degrees apart can't cross. The fifth bend lies 140 from the
                // centre.
                var (sin, cos) = MathF.SinCos((angle + dice.Next(-11, 11)) * MathF.PI / 180);
                way.Append(FormattableString.Invariant($"L{cos * bend * 28:0.#} {sin * bend * 28:0.#}"));
            }
        }
        a.Line(way.ToString(), "#FFFFFF", 17, .3f);
        a.Line(way.ToString(), "#FFFFFF", 7);
    }

    static void AddSpellWays()
    {
        Add("cast-way", 1, "ground", "the way of a spell that is on its way; 1 long, 1 to each side", CastWay, 0, true);
        Add("way-great", 1, "ground", "the way of a great spell; 1 long, 1 to each side", WayGreat, 0, true);
        Add("way-light", 1, "ground", "light that a great spell leaves on its way; 1 long, 1 to each side", WayLight, 0);
        Add("cast-cone", 1, "ground", "the same, wider and wider", CastCone, 0, true);
    }

    static void CastWay(Drawing a)
    {
        a.Fill(
            Box(0, -160, 160, 320),
            a.Linear(0, 0, 0, 1, (0, "#FFFFFF", .42f), (.3f, "#FFFFFF", .12f), (.7f, "#FFFFFF", .12f), (1, "#FFFFFF", .42f))
        );
        foreach (float y in new[] { -160f, 152f })
            a.Fill(Box(0, y, 160, 8), "#FFFFFF");
    }

    static void WayGreat(Drawing a)
    {
        // Clear at the start of the way and full from a quarter of its length on. The boxes below
        // share one x range, so their fades line up.
        string Ahead(string colour, float opacity) => a.Linear(0, 0, 1, 0, (0, colour, 0), (.25f, colour, opacity), (1, colour, opacity));

        a.Fill(Box(0, -160, 160, 320), Ahead("#FFFFFF", .3f));
        foreach (float y in new[] { -160f, 130f })
        {
            a.Fill(Box(0, y, 160, 30), Ahead(Ink, .9f));
            a.Fill(Box(0, y + 5, 160, 20), Ahead("#FFFFFF", 1));
        }
    }

    static void WayLight(Drawing a)
    {
        // soft all round: it lies on any ground, and both ends can be seen
        a.Fill(Box(0, -142, 160, 284), a.Radial((0, "#1B1030", .7f), (.6f, "#1B1030", .45f), (1, "#1B1030", 0)));
        a.Fill(Box(0, -70, 160, 140), a.Radial((0, "#FFFFFF", 1), (.35f, "#FFD35C", .9f), (.7f, "#FFB03A", .3f), (1, "#FFB03A", 0)));
        // Each streak has its tip at x = 150, is widest half a length behind it and ends two
        // lengths behind it. A length of 60 gives x = 120 and x = 30; with 74 the tail is at x =
        // 2, so more than 75 would reach back past the start of the way.
        foreach (var (y, length) in new[] { (-96f, 60f), (-58f, 74f), (62f, 66f), (98f, 52f) })
            a.Fill(
                Shape(
                    $"M{Num(150 - length * 2)} {Num(y)}L{Num(150 - length / 2)} {Num(y - 6)}L150 {Num(y)}L{Num(150 - length / 2)} {Num(y + 6)}Z"
                ),
                "#FFFFFF",
                .8f
            );
    }

    static void CastCone(Drawing a)
    {
        // The curve passes midway between its chord at x = 146 and its control point at x = 176,
        // so the far end bulges to x = 161, close to the 160 of the other ways.
        const string cone = "M2 0L146 -146Q176 0 146 146Z";
        a.Fill(Shape(cone), a.Linear(0, 0, 1, 0, (0, "#FFFFFF", .08f), (1, "#FFFFFF", .42f)));
        a.Line(cone, "#FFFFFF", 6);
    }

    static void AddSpellThings()
    {
        Stand("stone-fist", 6.4f, "pops out of the ground, stays for a moment, sinks back", StoneFist);
        Stand("rock-spike", 3.6f, "pops out of the ground, crumbles", RockSpike);
        Stand("totem-stone", 5, "pops out of the ground and stands", a => Totem(a, 0, -20, 1, Granite, Amber, Green));
        Stand("totem-wood", 5, "pops out of the ground and stands", a => Totem(a, 0, -20, 1, Wood, Gold, Red));
        Stand("root", 5, "pops out of the ground, curls round a leg", RootSprite);
        Stand("hex-doll", 4, "pops up over whom it means, trembles under its pin", HexDoll, "air");
        Stand("spirit-mask", 6, "rises over its caster, grows, fades", a => Mask(a, 0, 0, 1), "air");
        Stand("hush", 2.6f, "stands over a silenced head", Hush, "air");
    }

    static void StoneFist(Drawing a)
    {
        // Set 18 up, the fist has the foot of its cuff at y = 3, where the clods drawn after it
        // hide the edge.
        Fist(a, 0, -18, 1, 0, new("#B4ADC4", "#776F90", "#E2DCEC"), new("#A49CB6", "#6F6888", "#D3CBE2"));
        foreach (var (x, y, r) in new[] { (-15f, 2f, 4.5f), (-8f, 4f, 5.5f), (1f, 5f, 6f), (10f, 4f, 5.2f), (16f, 2f, 4f) })
            a.Part(Ellipse(x, y, r, r * .7f), Dirt);
    }

    static void RockSpike(Drawing a)
    {
        var p = Rounded("M0 -30L8 -12L9 2Q0 5 -9 2L-8 -10Z", 1);
        a.Part(p, Granite, -1, 0, 0);
        // The facet shapes reach past the spike; Within cuts them to its outline, so no colour
        // spills over.
        a.Fill(p.Within(Shape("M0 -30L10 -12V8H1L2 -10Z")), Granite.Shade);
        a.Fill(p.Within(Shape("M0 -30L-9 -10L-4 -12Z")), Granite.Light);
    }

    static void RootSprite(Drawing a)
    {
        Root(a, 0, -20, 1, 0);
        foreach (var (x, y, r) in new[] { (-6f, 1f, 4f), (1f, 2.5f, 4.8f), (8f, 1f, 3.6f) })
            a.Part(Ellipse(x, y, r, r * .7f), Dirt);
    }

    static void HexDoll(Drawing a)
    {
        var cloth = new Tone("#D9A96A", "#A06B38", "#F5D6A0");
        foreach (float q in new[] { -1f, 1f })
        {
            a.Part(Stroke($"M{Num(q * 5)} 3L{Num(q * 14)} 8", 8), cloth);
            a.Part(Stroke($"M{Num(q * 4)} 11L{Num(q * 5.5f)} 19", 8), cloth);
        }
        a.Part(Box(-8, -2, 16, 17, 5), cloth);
        a.Part(Circle(0, -10, 10.5f), cloth);
        a.Line("M-6.5 -13L-2.5 -9M-2.5 -13L-6.5 -9M2.5 -13L6.5 -9M6.5 -13L2.5 -9M-4 -4.5H4", Ink, 1.8f);
        a.Line("M17 -17L3 6", Ink, 3.6f);
        a.Line("M17 -17L3 6", "#E5EDF6", 1.7f);
        a.Part(Circle(17.5f, -18, 4), Plum);
    }

    static void Hush(Drawing a)
    {
        a.Part(Box(-17, -15, 34, 25, 9).Union(Shape("M-6 6L-2 19L8 7Z")), Cream);
        a.Line("M-7 -9L7 4M7 -9L-7 4", "#8F56D8", 5);
    }

    static void AddSpellAir()
    {
        Stand("meteor", 5, "falls at a slant, its tail pointing back", Meteor, "sky");
        Add("arrow-moon", 2.5f, "air", "points right; turn it to its way of flight", ArrowMoon, 1.8f);
        Add("lightning", 3, "sky", "strikes from above: there at once, gone after 0.15 s", Lightning);
        Add(
            "step",
            2,
            "air",
            "up for better, turned for worse; in any colour",
            a => a.Part(Rounded("M0 -11L12 2V9L0 -3L-12 9V2Z", 1.4f), Cream, -1, 1.4f, 0),
            1.8f,
            true
        );
        Add(
            "gust",
            2.6f,
            "air",
            "a streak of air; stands where it was left",
            a => a.Fill(Sliver(30, 3), a.Linear(0, 0, 1, 0, (0, "#FFFFFF", 0), (.5f, "#FFFFFF", .9f), (1, "#FFFFFF", 0)))
        );
    }

    static void Meteor(Drawing a)
    {
        a.Fill(
            Shape("M-15 6C-16 -14 -9 -26 -10 -52C-3 -40 -2 -32 0 -26C3 -36 5 -44 9 -56C9 -40 12 -28 14 -18C17 -8 16 0 15 6Z"),
            "#FF7A2B"
        );
        a.Fill(Shape("M-9 6C-10 -10 -5 -18 -5 -34C-1 -26 0 -20 1 -16C3 -22 5 -28 7 -34C8 -22 11 -8 9 6Z"), "#FFC53D");
        // Drawn after both flames, whose lower ends at y = 6 it covers. The tail points straight
        // up here; the slant of the fall is not part of the drawing.
        Rock(a, 0, 6, .9f, 12, new("#7E5A6A", "#4A3046", "#C58A80"));
    }

    static void ArrowMoon(Drawing a)
    {
        a.Fill(Circle(14, 0, 34), a.Radial((0, "#8FD6FF", .6f), (.5f, "#8FD6FF", .22f), (1, "#8FD6FF", 0)));
        a.Fill(Sliver(52, 7).Moved(-34, 0), a.Linear(0, 0, 1, 0, (0, "#BDE6FF", 0), (1, "#E8F7FF", .95f)));
        // Taking away the same circle moved 13 to the left leaves a crescent 13 thick at y = 0,
        // which bulges to the right, the way of flight.
        a.Part(Circle(6, 0, 21).Without(Circle(-7, 0, 21)), new("#E8F7FF", "#8FC7FF", "#FFFFFF"), 1.4f, 2.4f, 1.2f);
        a.Part(Rounded("M22 -7L42 0L22 7L26 0Z", 1), new("#E8F7FF", "#8FC7FF", "#FFFFFF"), 1.4f, 1.4f, 0);
    }

    static void Lightning(Drawing a)
    {
        // The bolt ends at the origin, so the picture is placed by the point it strikes. It is
        // filled from the widest layer to the narrowest, as each covers the middle of the one
        // before.
        const string way = "M10 -190L-14 -128L8 -120L-18 -62L10 -54L0 0L22 -66L-2 -74L26 -130L4 -138L26 -190Z";
        a.Fill(Shape(way).Grown(9), "#7CCBFF", .35f);
        a.Fill(Shape(way).Grown(3.5f), "#BDE6FF", .9f);
        a.Fill(Shape(way), "#FFFFFF");
    }

    // Lines as thin as those of the figures among which these stand.
    static void Stand(string key, float scale, string moves, Action<Drawing> draw, string layer = "world") =>
        Add(
            key,
            scale,
            layer,
            moves,
            a =>
            {
                (a.InkWidth, a.ShadeWidth, a.LightWidth) = (5 / scale, 12 / scale, 6 / scale);
                // The widths have to be set before the drawing runs. They are divided by the scale
                // so that enlarging brings them back to 5, 12 and 6: at scale 5 they are 1, 2.4
                // and 1.2. The scale must not be zero.
                draw(a);
            },
            9 / scale
        );
}
