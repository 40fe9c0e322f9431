/*
 * Registers the pieces that lie over the battlefield and the plain grounds of whole screens, as
 * one part of the Kit class. AddScreens and AddMatch hand Add a name, a width and height, four
 * numbers or null, and a function that draws on the Drawing it is given. The functions either
 * write SVG text themselves or build a path and pass it to Part with a Tone. Score wraps Add for a
 * shape that is needed facing both ways. Coordinates start at the top left of each piece, so a
 * changed size means changing the numbers in its drawing too.
 */
using System.Text;
using static Shapes;

// What lies over the battlefield, and what lies behind or over whole screens.
static partial class Kit
{
    /// <summary>
    /// The seen middle of "night" runs from x 240 to 1520 and from y 40 to 760: (1760 - 1280) / 2 =
    /// 240 and (800 - 720) / 2 = 40. What matters has to lie inside that.
    /// </summary>
    static void AddScreens()
    {
        // Light that runs over the main button.
        Add("gleam", 48, 56, null, Gleam);
        // From the edge of the screen into the world, so that what stands there can be read.
        Add("shade", 8, 120, [2, 0, 2, 0], Shade);
        // Behind menus that fill the screen; the middle 1280×720 are always seen.
        Add("night", 1760, 800, null, NightPiece);
    }

    /// <summary>
    /// Both bands shift 20 units left over the full height of 56, which keeps them parallel. Change
    /// the slant of one and the other must follow.
    /// </summary>
    static void Gleam(Drawing a) =>
        a.Add(
            "<path d=\"M20 0H44L24 56H0Z\" fill=\"#FFFFFF\" fill-opacity=\".5\"/><path d=\"M47 0H48L28 56H27Z\" fill=\"#FFFFFF\" fill-opacity=\".5\"/>\n"
        );

    static void Shade(Drawing a)
    {
        // The id here and the url(#shade) in the rectangle must stay the same word, or the
        // rectangle loses its fill. Opacity falls from .45 at the top to 0 at the bottom.
        a.Add(
            "<linearGradient id=\"shade\" x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\"><stop offset=\"0\" stop-color=\"#1B1030\" stop-opacity=\".45\"/>"
        );
        a.Add("<stop offset=\"1\" stop-color=\"#1B1030\" stop-opacity=\"0\"/></linearGradient>\n")
            .Add(Rectangle(0, 0, 8, 120, 0, "url(#shade)"));
    }

    static void NightPiece(Drawing a)
    {
        // The centre is half the width but 60 above half the height. The corners at the bottom lie
        // about 993 away, beyond the radius of 820, so they take the last colour flat.
        a.Add("<radialGradient id=\"night\" gradientUnits=\"userSpaceOnUse\" cx=\"880\" cy=\"340\" r=\"820\">");
        a.Add(
            "<stop offset=\"0\" stop-color=\"#5A46A8\"/><stop offset=\".55\" stop-color=\"#34276A\"/><stop offset=\"1\" stop-color=\"#1C1338\"/>"
        );
        a.Add("</radialGradient>\n").Add(Rectangle(0, 0, 1760, 800, 0, "url(#night)"));
        var lozenges = new StringBuilder();
        // Each lozenge is 38 wide and 52 high and starts at its top tip, hence the - 26. Odd rows
        // move right by 50, half the step of 100: row 0 starts at x -60, row 1 at -10. The counts
        // run past the edges so that no side is left bare; the last row starts at y 798 and barely
        // shows. Every lozenge opens with M and closes with Z, so they can be joined without a
        // separator.
        for (int y = 0; y < 10; y++)
        for (int x = 0; x < 19; x++)
            lozenges.Append($"M{x * 100 - 60 + y % 2 * 50} {y * 90 + 14 - 26}l19 26l-19 26l-19 -26Z");
        a.Add($"<path d=\"{lozenges}\" fill=\"#FFFFFF\" fill-opacity=\".022\"/>\n");
    }

    /// <summary>
    /// The rings start 2.5 inside and end 2.5 before the far edge: 2.5 + 67 + 2.5 = 72, and 2.5 +
    /// 59 + 2.5 = 64. "portrait-selected" keeps the size and the four numbers of "portrait", so
    /// that one can take the other's place without a shift.
    /// </summary>
    static void AddMatch()
    {
        Score("score-own", new("#2C86E0", "#1A5BB0", "#8FD6FF"), false);
        Score("score-enemy", new("#E8483F", "#AD2937", "#FFB09A"), true);
        Add("score-clock", 96, 56, [40, 26, 40, 26], ScoreClock);
        Add(
            "map-frame",
            72,
            72,
            [26, 26, 26, 26],
            a => a.Part(RingPath(2.5f, 2.5f, 67, 67, 17, 5.5f), new("#8D78EE", "#57459E", "#C7B9FF"), 2.5f, 1.8f, 1.3f)
        );
        Add(
            "portrait",
            64,
            64,
            [22, 22, 22, 22],
            a => a.Part(RingPath(2.5f, 2.5f, 59, 59, 15, 4), new("#8D78EE", "#57459E", "#C7B9FF"), 2.5f, 1.4f, 1)
        );
        Add("portrait-selected", 64, 64, [22, 22, 22, 22], a => a.Part(RingPath(2.5f, 2.5f, 59, 59, 15, 5), Gold, 2.5f, 1.6f, 1.2f));
        RoundButton("spell", 88, VioletButton);
        RoundButton("spell-ready", 88, GoldButton);
        RoundButton("spell-disabled", 88, DisabledButton);
        Add("spell-cooldown", 66, 66, null, a => a.Add("<circle cx=\"33\" cy=\"33\" r=\"33\" fill=\"#140B28\" fill-opacity=\".72\"/>\n"));
        RoundButton("attack", 132, RedButton);
        RoundButton("attack-pressed", 132, new("#F4483F", "#C93039", "#8B1C30", "#F4483F"));
        Add("stick-base", 184, 184, null, StickBase);
        Add("stick-knob", 84, 84, null, StickKnob);
    }

    static void ScoreClock(Drawing a)
    {
        // Symmetrical about x 48. The slanted sides lie within 4 to 18 and 78 to 92, inside the 40
        // given for each side.
        var p = Rounded("M4 3H92L78 53H18Z", 5);
        a.Part(p, new("#4B3C86", "#2B2156", "#8774CF"), 2.5f, 3, 1.6f);
    }

    static void StickBase(Drawing a)
    {
        a.Add(
            $"<circle cx=\"92\" cy=\"92\" r=\"90\" fill=\"{Deep}\" fill-opacity=\".38\"/><circle cx=\"92\" cy=\"92\" r=\"88\" fill=\"none\" stroke=\"#FFFFFF\" stroke-width=\"4\" stroke-opacity=\".55\"/><circle cx=\"92\" cy=\"92\" r=\"58\" fill=\"#FFFFFF\" fill-opacity=\".07\"/>\n"
        );
        // One arrow, turned by 0, 90, 180 and 270 degrees about the centre. Its tip is 82 from the
        // centre, clear of the ring, whose stroke begins at 86.
        for (int i = 0; i < 4; i++)
            a.Fill(Rounded("M92 10L104 24H80Z", 3).Turned(90 * i, 92, 92), "#FFFFFF", .75f);
    }

    /// <summary>
    /// The second and third circles both begin at y 3.5, but the third ends 6 higher, which leaves
    /// a violet edge at the bottom. The innermost circle runs from dark to light, the other way
    /// round, and so looks hollow. Both Downwards calls run while the text is put together, before
    /// Add writes it.
    /// </summary>
    static void StickKnob(Drawing a) =>
        a.Add(
            $"<circle cx=\"42\" cy=\"42\" r=\"42\" fill=\"{Ink}\" fill-opacity=\".9\"/><circle cx=\"42\" cy=\"42\" r=\"38.500\" fill=\"#A99BD4\"/><circle cx=\"42\" cy=\"39\" r=\"35.500\" fill=\"{Downwards(a, "#FFFFFF", "#DCD2F2")}\"/><circle cx=\"42\" cy=\"41\" r=\"24\" fill=\"{Downwards(a, "#CFC3EA", "#F4EFFC")}\"/>\n"
        );

    /// <summary>
    /// Drawn with the slant on the right and mirrored about x 36, the middle of 72: 69.5 becomes
    /// 2.5. The wide 30 must change sides with the slant, from third place to first.
    /// </summary>
    static void Score(string name, Tone colour, bool mirrored)
    {
        Add(
            name,
            72,
            48,
            mirrored ? [30, 22, 22, 22] : [22, 22, 30, 22],
            a =>
            {
                var p = Rounded("M2.5 16Q2.5 3 15 3H57L69.5 45H15Q2.5 45 2.5 32Z", 1.5f);
                if (mirrored)
                    p = p.Scaled(-1, 1, 36, 24);
                a.Part(p, colour, 2.5f, 2.4f, 1.6f);
            }
        );
    }
}
