/*
 * Registers the pieces of hit effects, one method for each kind of struck thing, and the strokes
 * of weapons. Each piece is a still picture, and the note given to Add tells how it flies, fades
 * or turns. Flash draws the first piece of each hit and Slash the curved strokes, so a change in
 * either shows in several sprites. Pieces that point along their way lie along the x axis, and
 * strokes are drawn for a blow to the right.
 */
using static Motifs;
using static Shapes;
using static Things;

// Hits by what was struck, and the strokes of weapons and claws. Number 1 of each hit is the flash, the others fly away from it.
static partial class Sprites
{
    /// <summary>
    /// Shared notes, so that pieces which behave alike are described in the same words.
    /// </summary>
    const string FlashAndGone = "flash: grows from 0.4 to 1.2 and is gone after 0.12 s",
        TurnToBlow = "turn it to the blow; opens in 0.06 s (clip or scale x from 0.3), fades in 0.14 s";

    static void AddMetalHits()
    {
        Add("hit-metal-1", 3, "air", FlashAndGone, a => Flash(a, 17, 8, "#FFD35C", "#FFF8DC", 11));
        // Fill returns the drawing, which lets the calls be chained. The white sliver is shorter
        // and thinner and comes second, so a coloured edge stays round it.
        Add(
            "hit-metal-2",
            3,
            "air",
            "flies off, pointing along its way",
            a => a.Fill(Sliver(15, 4.4f), "#FFC53D").Fill(Sliver(12, 2.2f), "#FFFFFF")
        );
        Add(
            "hit-metal-3",
            3,
            "air",
            "flies off, pointing along its way",
            a => a.Fill(Sliver(10, 3.6f), "#FF9A2B").Fill(Sliver(7, 1.7f), "#FFF3C4")
        );
        Add("hit-metal-4", 2.3f, "air", FliesOff, HitMetal4, 1.7f);
        Add("hit-metal-5", 3, "air", FliesOff, a => a.Fill(Star(7, 2, 4, .5f), "#FFE9A3").Fill(Circle(0, 0, 1.4f), "#FFFFFF"));
    }

    static void HitMetal4(Drawing a)
    {
        var p = Rounded("M-6 4L-1 -6L6 3Z", .8f);
        a.Part(p, Steel, 1, 1.4f, 0);
    }

    static void AddMagicHits()
    {
        // A dip of .36, under the usual .42, cuts the notches deeper and makes the six points
        // sharper.
        Add("hit-magic-1", 3, "air", FlashAndGone, a => Flash(a, 17, 6, "#B98CFF", "#F0E0FF", 15, .36f));
        Add(
            "hit-magic-2",
            2.6f,
            "air",
            FliesOff,
            a => a.Part(Star(9, 3.4f, 4, .8f), new("#E2C8FF", "#9A6BE6", "#FFFFFF"), 1, 1.2f, 0),
            1.8f
        );
        Add("hit-magic-3", 2.4f, "air", FliesOff, a => Diamond(a, 0, 0, 4.6f, 8, Violet, 1), 1.7f);
        Add(
            "hit-magic-4",
            3,
            "air",
            "flies off, pointing along its way",
            a => a.Fill(Sliver(14, 4.2f), "#B98CFF").Fill(Sliver(11, 2), "#FFFFFF")
        );
        Add("hit-magic-5", 3, "air", FliesOff, HitMagic5);
    }

    static void HitMagic5(Drawing a)
    {
        // The glow falls to 0 at its rim, so no edge shows, and the small white dot gives it a
        // hard centre.
        a.Fill(Circle(0, 0, 7), a.Radial((0, "#D9B8FF", 1), (.45f, "#B98CFF", .8f), (1, "#B98CFF", 0)));
        a.Fill(Circle(0, 0, 2.2f), "#FFFFFF");
    }

    static void AddLeafHits()
    {
        Add("hit-leaf-1", 3, "air", FlashAndGone, a => Flash(a, 16, 7, "#A9E46A", "#F2FFD0", 0));
        Add("hit-leaf-2", 2.2f, "air", "flutters down", a => Leaf(a, 0, 0, .72f, 0), 1.8f);
        // The same leaf as above, smaller and in a yellower tone of its own, so that a handful
        // does not look alike.
        Add("hit-leaf-3", 2.2f, "air", "flutters down", a => Leaf(a, 0, 0, .56f, 0, new("#B6DC4F", "#6F9C33", "#E9F7A6")), 1.8f);
        Add(
            "hit-leaf-4",
            2.2f,
            "air",
            "flutters down",
            a => a.Part(Shape("M0 -8C6 -7 7 2 0 8C-7 2 -6 -7 0 -8Z"), Pink, 1.1f, 1.4f, .8f),
            1.8f
        );
        Add("hit-leaf-5", 2.2f, "air", FliesOff, a => a.Part(Stroke("M-7 3C-2 1 2 1 7 -4", 3), Bark, 1, .9f, 0), 1.7f);
    }

    static void AddFireHits()
    {
        Add("hit-fire-1", 3, "air", FlashAndGone, a => Flash(a, 18, 9, "#FF8A2B", "#FFE27A", 0, .5f));
        // Only the outline differs between the two flames; GlowingFlame does the colouring for
        // both.
        Add(
            "hit-fire-2",
            2.5f,
            "air",
            "rises, shrinks",
            a => GlowingFlame(a, "M0 -13C2 -8 8 -5 8 3C8 9 4 12 0 12S-8 9 -8 3C-8 -1 -5 -2 -4 -6C-2 -4 -1 -9 0 -13Z")
        );
        Add(
            "hit-fire-3",
            2.5f,
            "air",
            "rises, shrinks",
            a => GlowingFlame(a, "M2 -10C2 -6 6 -3 6 3C6 7 3 9 0 9S-6 7 -6 2C-6 -2 -1 -4 2 -10Z")
        );
        Add("hit-fire-4", 3, "air", "rises, shrinks", HitFire4);
        Add("hit-fire-5", 2.4f, "air", "rises, grows, fades", a => Puff(a, 2, "#8A7585", "#6A5568", "#AE98A4", .8f));
    }

    static void HitFire4(Drawing a)
    {
        a.Fill(Circle(0, 0, 6), a.Radial((0, "#FFB03A", .9f), (.5f, "#FF8A2B", .5f), (1, "#FF8A2B", 0)));
        a.Fill(Circle(0, 0, 2.3f), "#FFF3C4");
    }

    static void AddStoneHits()
    {
        Add("hit-stone-1", 3, "air", FlashAndGone, a => Flash(a, 15, 8, "#F0DDB8", "#FFFFFF", 8));
        Add("hit-stone-2", 2.6f, "air", "drifts off, grows, fades", a => Puff(a, 0, "#E6D2AE", "#C4A880", "#F7EBD2", .9f));
        // This rock and the next are one motif at two sizes, and the turn of 40 on the smaller
        // hides the likeness.
        Add("hit-stone-3", 2, "air", FliesOff, a => Rock(a, 0, 0, .42f, 0), 1.9f);
        Add("hit-stone-4", 2, "air", FliesOff, a => Rock(a, 0, 0, .3f, 40), 1.9f);
        Add("hit-stone-5", 2, "air", FliesOff, a => a.Part(Rounded("M-7 3L-2 -6L7 -2L4 5Z", 1), Granite, 1.1f, 1.6f, .8f), 1.9f);
    }

    // White, so that the game can give them the colour of a side.
    static void AddSideHits()
    {
        // The base is a light grey and only Light is pure white, so the pieces keep some shading
        // once they are coloured.
        Tone white = new("#D5D9E2", "#A3A9BA", "#FFFFFF");
        // Naming tint skips the number before it, which keeps its default. Where that number is
        // given too, as for hit-side-3, both go by position.
        Add("hit-side-1", 3, "air", FlashAndGone, a => Flash(a, 17, 7, white.Base, white.Light, 15, .38f), tint: true);
        Add(
            "hit-side-2",
            3,
            "air",
            "flies off, pointing along its way",
            a => a.Fill(Sliver(14, 4.4f), white.Base).Fill(Sliver(11, 2), "#FFFFFF"),
            tint: true
        );
        Add("hit-side-3", 2.4f, "air", FliesOff, a => Diamond(a, 0, 0, 4.6f, 8, white, 1), 1.7f, true);
        Add("spark-side", 3, "air", FliesOff, a => Flash(a, 5, 4, white.Base, white.Light, 0, .3f), tint: true);
        // Taking a circle of 35 out of one of 40 leaves a thin ring with an empty middle, through
        // which the bolt stays visible.
        Add(
            "ring-air",
            1,
            "air",
            "stays behind a bolt, grows and fades",
            a => a.Fill(Circle(0, 0, 40).Without(Circle(0, 0, 35)), "#FFFFFF", .9f),
            0,
            true
        );
    }

    // Strokes through the air: light, drawn for a stroke to the right.
    static void AddStrokes()
    {
        // The two numbers after the radius are the angles where the stroke starts and ends, with 0
        // to the right and positive ones below. From -95 to 48 it sweeps 143 degrees, from above
        // round to the lower right.
        Add("slash-light", 3, "air", TurnToBlow, a => Slash(a, 44, -95, 48, 9, "#8FE3D8", "#FFFFFF"));
        Add("slash-heavy", 3, "air", TurnToBlow, a => Slash(a, 48, -120, 62, 21, "#FFB86A", "#FFF8E6"));
        // Runs through 280 degrees, so 80 stay open between head and tail and the turning can be
        // seen. It lies on the ground layer, unlike the other strokes.
        Add(
            "slash-spin",
            3,
            "ground",
            "flat round the legend, once round in 0.25 s",
            a => Slash(a, 56, -200, 80, 16, "#8FD6FF", "#FFFFFF")
        );
        Add("slash-stab", 3, "air", TurnToBlow, SlashStab);
        Add("slash-claw", 3, "air", TurnToBlow, SlashClaw);
    }

    static void SlashStab(Drawing a)
    {
        // Both gradients run from left to right and start faint, so the thrust seems to shoot out
        // to the right. The white core is moved 6 that way, towards the bright end.
        a.Fill(Sliver(44, 7), a.Linear(0, 0, 1, 0, (0, "#8FE3D8", 0), (1, "#8FE3D8", .9f)));
        a.Fill(Sliver(36, 3).Moved(6, 0), a.Linear(0, 0, 1, 0, (0, "#FFFFFF", .1f), (.7f, "#FFFFFF", 1)));
    }

    static void SlashClaw(Drawing a)
    {
        // Three equal claws step down to the right by 13 and 7. The outer two are drawn at .86, so
        // the middle one leads.
        foreach (var (x, y, k2) in new[] { (-13f, -7f, .86f), (0f, 0f, 1f), (13f, 7f, .86f) })
            using (a.At(x, y, k2, 0))
            {
                var p = Shape("M-13 -34C2 -20 8 -2 4 30C-4 4 -8 -14 -13 -34Z");
                a.Fill(p, "#FF8A7A", .9f);
                a.Fill(Shape("M-10 -27C1 -15 5 0 3.5 22C-2 2 -6 -12 -10 -27Z"), "#FFFFFF", .95f);
            }
    }

    /// <summary>
    /// Draws a burst in four layers from the outside in: a soft halo, a coloured star, a paler star
    /// and a white core. All sizes follow the radius: 17 gives a halo of 21.25, points of 17 and
    /// 11.9, and a core of 4.4. dip sets the notches of the coloured star only, as a share of the
    /// radius, so .42 puts them at 7.1. Both stars take the same points and degrees, which keeps
    /// their tips in line.
    /// </summary>
    static void Flash(Drawing a, float radius, int points, string outer, string inner, float degrees = 0, float dip = .42f)
    {
        a.Fill(Circle(0, 0, radius * 1.25f), a.Radial((0, outer, .75f), (.5f, outer, .3f), (1, outer, 0)));
        a.Fill(Star(radius, radius * dip, points, 1, 0, 0, degrees), outer);
        a.Fill(Star(radius * .7f, radius * .34f, points, .8f, 0, 0, degrees), inner);
        a.Fill(Circle(0, 0, radius * .26f), "#FFFFFF");
    }

    /// <summary>
    /// Draws a broad coloured sweep and a thin bright edge over it. Both gradients are clear at the
    /// upper end and dense at the lower one, so the stroke trails off behind the blow.
    /// </summary>
    static void Slash(Drawing a, float radius, float from, float to, float width, string colour, string edge)
    {
        a.Fill(Swoosh(0, 0, radius, from, to, width, .7f), a.Linear(0, 0, .5f, 1, (0, colour, 0), (.35f, colour, .55f), (1, colour, .95f)));
        // The edge is moved outwards, begins 18 degrees later and ends 3 earlier, so the colour
        // shows round it. For slash-heavy, radius 48 and width 21 become 50.7 and 10.9, and -120
        // to 62 becomes -102 to 59. The sweep must span more than 21 degrees, or nothing is left
        // for the edge.
        a.Fill(
            Swoosh(0, 0, radius + width * .13f, from + 18, to - 3, width * .52f, .72f),
            a.Linear(0, 0, .5f, 1, (0, edge, 0), (.4f, edge, .85f), (1, edge, 1))
        );
    }
}
