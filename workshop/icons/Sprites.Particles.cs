/*
 * Registers small drifting, burning and falling sprites in four groups and holds the painters for
 * them. Simple ones are painted inside the lambda given to Add; the rest have a method of their
 * own. The three flames differ only in the outline they pass to GlowingFlame, while the smoke and
 * debris sprites share Puff and Rock with other arguments. Layers follow the order of calls, so
 * glows come first and highlights or covering pieces last.
 */
using static Motifs;
using static Shapes;
using static Things;

// Fire, smoke, sparks and other small things that rise, fly off or fall.
static partial class Sprites
{
    static void AddFireAndSmoke()
    {
        // The three outlines all have their foot at y 18, so the fire doesn't jump when the frames
        // change. Keep that height in a new frame.
        Add("flame-1", 3, "air", "stands; change between flame-1, 2, 3 every 0.09 s, mirror at will", Flame1);
        Add("flame-2", 3, "air", "see flame-1", Flame2);
        Add("flame-3", 3, "air", "see flame-1", Flame3);
        for (int i = 0; i < 3; i++)
        {
            // A for loop has a single i that its lambdas share; one that ran after the loop would
            // read 3. The copy gives each smoke its own number.
            int variant = i;
            Add(
                "smoke-" + (i + 1),
                3,
                "air",
                "drifts up, grows to 1.6, fades",
                a => Puff(a, variant, "#EDE6F4", "#C9BDDB", "#FFFFFF", .88f)
            );
        }
        Add("fire-puff", 3, "air", "part of a jet of flames: grows, fades", FirePuff);
        Add("smoke-dark", 3, "air", "drifts up, grows to 1.6, fades", a => Puff(a, 0, "#7A6A84", "#5A4A66", "#9C8CA4", .9f));
        Add("spark", 2.4f, "air", "flies off, shrinks", SparkSprite);
    }

    static void Flame1(Drawing a) =>
        GlowingFlame(
            a,
            "M-2 -21C1 -14 12 -9 12.5 3C12.8 12.5 7 18 0 18C-7 18 -12.8 12.5 -12.5 4C-12.3 -2 -9 -5 -7.5 -10C-5.5 -7.5 -4.5 -5.5 -4 -3.5C-1.5 -8 -1 -14 -2 -21Z"
        );

    static void Flame2(Drawing a) =>
        GlowingFlame(
            a,
            "M3 -23C2 -15 8 -11 8.5 -5C10 -7 10.5 -9 10 -12C13 -7 13.5 -1 13 4C12 13 7 18 0 18S-12.5 13 -12.5 5C-12.5 -5 0 -9 3 -23Z"
        );

    static void Flame3(Drawing a) =>
        GlowingFlame(
            a,
            "M-5 -18C-5 -13 -1 -11 1 -8C3 -12 4 -15 3 -19C9 -13 13 -6 12.5 4C12 13 7 18 0 18S-12.5 12 -12 4C-11.5 -4 -7 -8 -5 -18Z"
        );

    static void FirePuff(Drawing a)
    {
        // One joined outline is filled three times, each time smaller and lighter and moved
        // slightly up and left. The order matters: the full-sized fill would hide the others if it
        // came later.
        var p = Circle(-8, 2, 9).Union(Circle(3, -5, 11)).Union(Circle(10, 5, 8)).Union(Circle(0, 7, 9));
        a.Fill(p, "#FF7A2B");
        a.Fill(p.Stretched(.78f, .78f).Moved(-.8f, -.6f), "#FFA63A");
        a.Fill(p.Stretched(.46f, .46f).Moved(-1.5f, -1), "#FFE27A");
    }

    static void SparkSprite(Drawing a)
    {
        a.Fill(Circle(0, 0, 11), a.Radial((0, "#FFE27A", .7f), (.5f, "#FFE27A", .25f), (1, "#FFE27A", 0)));
        a.Fill(Star(10, 2.6f, 4, .5f), "#FFF3C4");
        a.Fill(Circle(0, 0, 2), "#FFFFFF");
    }

    static void AddSmallThings()
    {
        Add(
            "star",
            2.2f,
            "air",
            "circles over a stunned head (three of them), radius 0.45 × 0.2, once in 0.9 s",
            a => a.Part(Star(12, 5.6f, 5, 1.8f), Gold, -1, 2, 1.2f)
        );
        Add("flower", 2.4f, "air", "opens, stands, fades", FlowerSprite);
        Add("slime-bubble", 2.6f, "air", "swells and bursts", SlimeBubble);
        Add("arrow-stuck", 2.5f, "air", "sticks in the ground", ArrowStuck);
        Add("leaf", 2.2f, "air", "flutters down, swings 40° to each side", a => Leaf(a, 0, 0, .8f, 30));
        Add("coin", 2.2f, "air", "jumps up 0.8 and falls; turns: scale x runs through −1 every 0.5 s", Coin);
        Add("soul", 2.4f, "air", "gold to pick up: floats 0.1 up and down in 1.2 s; picked up, it flies to the counter and shrinks", Soul);
        Add(
            "heal-cross",
            2.2f,
            "air",
            "rises 0.9 in 0.8 s, swings a little, fades",
            a => a.Part(Cross(9.5f, 3.6f), new("#74E07A", "#2F9A55", "#DDFFCF"), -1, 1.8f, 1.1f)
        );
    }

    static void FlowerSprite(Drawing a)
    {
        // Five petals 72° apart reach from 1 to 13 out. The gold disc of radius 3.6 is drawn after
        // them to cover their inner ends.
        for (int i = 0; i < 5; i++)
            using (a.At(0, 0, 1, i * 72))
                a.Part(Ellipse(0, -7, 4.4f, 6), Pink, 1.3f, 1.2f, .8f);
        a.Part(Circle(0, 0, 3.6f), Gold, 1.2f, 1, .6f);
    }

    static void SlimeBubble(Drawing a)
    {
        a.Part(Circle(0, 0, 7), Poison, 1.3f, 1.6f, 1);
        a.Fill(Ellipse(-2.4f, -2.8f, 1.8f, 1.3f), "#FFFFFF", .9f);
    }

    static void ArrowStuck(Drawing a)
    {
        // The point in the ground is the origin, and the shaft leans back by 9 in 25, about 20°,
        // which is why the feathers are turned by -20.
        a.Part(Stroke("M0 0L-9 -25", 3.6f), Wood, -1, 1, 0);
        // q mirrors one feather to make the pair; only the right one gets the 1.6.
        foreach (var q in new[] { -1f, 1f })
            using (a.At(-8, -22, 1, -20))
                a.Part(Rounded("M0 4L7 -1V-10L0 -6Z", 1).Stretched(q, 1), Pink, -1, q > 0 ? 1.6f : 0, .8f);
        // The mound comes last, to hide the foot of the shaft.
        a.Part(Shape("M-8 2C-7 -4 7 -4 8 2C4 4 -4 4 -8 2Z"), Wood, 1.2f, 1, .5f);
    }

    static void Coin(Drawing a)
    {
        a.Part(Circle(0, 0, 13), Gold, 0, 2.2f, 1.3f);
        // The lighter disc is .6 smaller and shifted down and right, so a dark crescent stays
        // visible at the upper left and the face looks sunken. The gem below gets its shade by
        // refilling its right half.
        a.Fill(Circle(0, 0, 9.2f), "#E08A1E");
        a.Fill(Circle(.5f, .6f, 8.6f), "#FFD767");
        a.Fill(Rounded("M0 -6L5 0L0 6L-5 0Z", .8f), "#FFF3C4");
        a.Fill(Rounded("M0 -6L5 0L0 6Z", .4f), "#E08A1E");
    }

    static void Soul(Drawing a)
    {
        a.Fill(Circle(0, 0, 27), a.Radial((0, "#FFE27A", .7f), (.55f, "#FFD35C", .25f), (1, "#FFD35C", 0)));
        a.Part(
            Shape("M0 -14C9 -14 13 -8 13 -1C13 9 6 11 4 19C2 15 0 14 -2 17C-4 19 -7 17 -6 13C-11 10 -13 5 -13 -1C-13 -8 -9 -14 0 -14Z"),
            new("#FFE9A3", "#F2A93A", "#FFFFFF"),
            -1,
            2.4f,
            1.4f
        );
        // Eyes, mouth and cheeks are centred about .75 right of the body's middle, so move them
        // together.
        a.Fill(Ellipse(-3.5f, -2, 1.7f, 2.6f).Union(Ellipse(5, -2, 1.7f, 2.6f)), Ink);
        a.Line("M-1.2 3Q.8 5.2 2.8 3", Ink, 1.6f);
        a.Fill(Ellipse(-7, 2, 2, 1.3f).Union(Ellipse(8.5f, 2, 2, 1.3f)), "#FF9A6A", .8f);
    }

    static void AddWater()
    {
        Add("ripple", 1, "ground", "water: grows from 0.3 to 1 in 0.9 s and fades", Ripple);
        Add("splash-drop", 2.4f, "air", FliesOff, SplashDrop);
    }

    static void Ripple(Drawing a)
    {
        // The rings get thinner and fainter towards the middle. The largest has a radius of half a
        // game unit, even at scale 1.
        a.Fill(Ring(GameUnit * .5f, 6), "#E8FAFA", .95f);
        a.Fill(Ring(GameUnit * .34f, 5), "#E8FAFA", .7f);
        a.Fill(Ring(GameUnit * .17f, 4), "#E8FAFA", .5f);
    }

    static void SplashDrop(Drawing a)
    {
        a.Fill(Shape("M0 -10C4 -4 6 -1 6 3A6 6 0 0 1 -6 3C-6 -1 -4 -4 0 -10Z"), "#8FE0F2");
        a.Fill(Ellipse(-2, 2, 1.6f, 2.4f), "#FFFFFF");
    }

    static void AddDebris()
    {
        // One rock gives four pieces through size and turn alone. A foreach variable is new in
        // each round, so these lambdas need no copy.
        foreach (var (number, scale, degrees) in new[] { (1, 1.05f, 0f), (2, .8f, 70f), (3, .6f, 140f), (4, .4f, 20f) })
            Add("debris-" + number, 2.6f, "air", "thrown up, spins, bounces once", a => Rock(a, 0, 0, scale, degrees));
        // Each strip is a box centred on the origin, so it turns about its own middle.
        Add("confetti-1", 2.2f, "air", "flutters down", a => a.Part(Box(-3, -5, 6, 10, 1).Turned(20, 0, 0), Blue, .8f, 1.2f, 0), 1.4f);
        Add("confetti-2", 2.2f, "air", "flutters down", a => a.Part(Box(-3, -4, 6, 8, 1).Turned(-30, 0, 0), Gold, .8f, 1.2f, 0), 1.4f);
        Add(
            "confetti-3",
            2.2f,
            "air",
            "flutters down",
            a => a.Part(Box(-2.6f, -5, 5.2f, 10, 1).Turned(50, 0, 0), Pink, .8f, 1.2f, 0),
            1.4f
        );
    }
}
