/*
 * Registers light effects by handing Add a key, a layer word, a note on how the sprite moves, and
 * a callback that paints it on a Drawing. The painters only stack fills, so the order of calls is
 * the order of layers. LevelRay and LevelBurst serve one sprite each, while WispLight and Beam
 * take colours and serve several keys.
 */
using static Shapes;

// Levels gained, wisps and beams.
static partial class Sprites
{
    static void AddLevelUp()
    {
        Add(
            "level-ray",
            1,
            "back",
            "level up: stands on the ground behind the legend, shoots up from height 0 in 0.15 s, fades from 0.5 s",
            LevelRay
        );
        Add("level-burst", 1, "back", "behind the legend, turns 40° a second, grows to 1 in 0.2 s, fades from 0.5 s", LevelBurst);
        Add(
            "level-arrow",
            2.4f,
            "air",
            "rises 1.2 in 0.7 s, three in a row, fades",
            a => a.Part(Rounded("M0 -12L13 2H6V11H-6V2H-13Z", 1.4f), Gold, -1, 2, 1.2f)
        );
    }

    static void LevelRay(Drawing a)
    {
        // y grows downwards: the ray climbs to -430, and its curved foot bulges 26 below 0. The
        // colour runs from clear at the top to .95 at the foot.
        a.Fill(
            Shape("M-100 0L-132 -430H132L100 0Q0 52 -100 0Z"),
            a.Linear(0, 0, 0, 1, (0, "#FFE27A", 0), (.5f, "#FFE27A", .5f), (1, "#FFF3C4", .95f))
        );
        // Each tuple holds a streak's foot centre, half its width there, its height and its
        // opacity at the foot. The top moves out to 1.3 x and thins to .6 w, following the ray's
        // spread: -82 with 8 stands from -90 to -74 and ends from -111.4 to -101.8.
        foreach (
            var (x, w, h, o) in new[]
            {
                (-82f, 8f, 330f, .8f),
                (-52f, 6f, 390f, .7f),
                (-18f, 11f, 410f, .9f),
                (24f, 7f, 360f, .8f),
                (54f, 9f, 400f, .85f),
                (86f, 6f, 300f, .75f),
            }
        )
            a.Fill(
                Shape($"M{Num(x - w)} 12L{Num(x * 1.3f - w * .6f)} {Num(-h)}H{Num(x * 1.3f + w * .6f)}L{Num(x + w)} 12Z"),
                a.Linear(0, 0, 0, 1, (0, "#FFFFFF", 0), (1, "#FFFFFF", o))
            );
    }

    static void LevelBurst(Drawing a)
    {
        // Rays and disc become one outline, since separate half-clear fills would add up where
        // they overlap. The rays start 20 out, inside the disc's 30, so no gap opens.
        var p = Circle(0, 0, 30);
        for (int i = 0; i < 12; i++)
            p = p.Union(Shape(i % 2 == 0 ? "M-7 -20L-26 -196H26L7 -20Z" : "M-5 -20L-14 -160H14L5 -20Z").Turned(i * 30, 0, 0));
        a.Fill(p, a.Radial((0, "#FFF8DC", 1), (.4f, "#FFE27A", .85f), (.75f, "#FFD35C", .5f), (1, "#FFD35C", 0)));
        a.Fill(Circle(0, 0, 100), a.Radial((0, "#FFF8DC", .95f), (.5f, "#FFE27A", .5f), (1, "#FFE27A", 0)));
    }

    static void AddWisps()
    {
        Add("wisp", 2.1f, "air", "circles, its tail pointing back along its way; a trail of wisp-dust", a => WispLight(a, Gem));
        Add("wisp-violet", 2.1f, "air", "see wisp", a => WispLight(a, Violet));
        Add(
            "wisp-dust",
            2,
            "air",
            "stays where it was left, shrinks in 0.4 s",
            a => a.Fill(Circle(0, 0, 6), a.Radial((0, "#FFFFFF", 1), (.35f, "#B4FFEA", .9f), (1, "#3CE6C0", 0)))
        );
    }

    static void WispLight(Drawing a, Tone tone)
    {
        // The glow goes down first and reaches opacity 0 at its rim, so no edge shows round the
        // light.
        a.Fill(Circle(0, 0, 24), a.Radial((0, tone.Base, .8f), (.5f, tone.Base, .3f), (1, tone.Base, 0)));
        a.Fill(Shape("M0 11A9.5 9.5 0 0 1 -9.5 1.5C-9.5 -5 -3 -7 0 -17C4 -8 9.5 -5 9.5 1.5A9.5 9.5 0 0 1 0 11Z"), tone.Base);
        a.Fill(Circle(0, 1.5f, 6), tone.Light);
        a.Fill(Circle(0, 1.5f, 3.2f), "#FFFFFF");
    }

    // Tiles 1 long that stream along the line; what lies beyond their ends is cut off, so that they join.
    static void AddBeams()
    {
        Beam("beam-own", "#2FA8FF", "#8FD6FF");
        Beam("beam-enemy", "#FF5A4D", "#FFB09A");
        Beam("beam-heal", "#5FD96A", "#C6FFB9");
    }

    static void Beam(string key, string colour, string light) =>
        Add(
            key,
            1,
            "air",
            "repeat it from source to target; streams 5 lengths a second",
            a =>
            {
                // The bands run 2 past both ends of the tile, so the cut falls in full colour and
                // leaves no seam. The slivers stay between the ends, where the cut can't clip
                // them.
                a.Fill(Box(-2, -40, GameUnit + 4, 80), a.Linear(0, 0, 0, 1, (0, colour, 0), (.5f, colour, .65f), (1, colour, 0)));
                a.Fill(Box(-2, -14, GameUnit + 4, 28), light);
                a.Fill(Box(-2, -5, GameUnit + 4, 10), "#FFFFFF");
                a.Fill(Sliver(GameUnit * .42f, 15).Moved(GameUnit / 2, 0), "#FFFFFF", .95f);
                a.Fill(Sliver(GameUnit * .2f, 3).Moved(GameUnit * .3f, -22), light, .9f);
                a.Fill(Sliver(GameUnit * .24f, 3).Moved(GameUnit * .68f, 21), light, .9f);
            },
            0,
            joins: true
        );
}
