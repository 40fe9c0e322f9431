/*
 * Registers the pieces for menus: check boxes, dots, banners, rays, speech bubbles and the two
 * halves of an open book. AddSigns and AddGrounds are the entries; CheckBox, Bubble and Page each
 * turn a few arguments into one Add call. Bubble and Page are drawn facing one way and mirrored
 * for the other. Pieces are built from back to front, so the order of the calls on the Drawing
 * decides what covers what.
 */
using SkiaSharp;
using static Motifs;
using static Shapes;

// The pieces of the legends' menus, the library and the halls.
static partial class Kit
{
    static void AddSigns()
    {
        CheckBox("checkbox", "#8774CF", false);
        CheckBox("checkbox-hover", "#C7B9FF", false);
        CheckBox("checkbox-selected", "#CBF5B0", true);
        // one is filled and one hollow, for those who cannot tell green from red
        Add(
            "dot-online",
            20,
            20,
            null,
            a => a.Part(Circle(10, 10, 7.5f), Green, 2.2f, 1.8f, 1.2f).Fill(Ellipse(7.6f, 7.2f, 2.2f, 1.7f), "#F2FFE8")
        );
        Add("dot-offline", 20, 20, null, a => a.Part(Circle(10, 10, 7.5f), Red, 2.2f, 1.4f, 1).Fill(Circle(10, 10, 4), Ink));
        Add("versus", 96, 96, null, Versus);
        // The loop makes fresh variables on each round, so every drawing function keeps its own
        // metal and cloth, even if it runs after the loop. Of the width of 220, 110 and 109 leave
        // a single column in the middle, where the cloth has its tip.
        foreach (
            var (name, metal, cloth) in new[] { ("gold", Gold, RedCloth), ("silver", Silver, BlueCloth), ("bronze", Bronze, GreenCloth) }
        )
            Add(
                "banner-" + name,
                220,
                260,
                [110, 60, 109, 70],
                a =>
                {
                    var whole = Rounded("M18 14H202V220L110 255L18 220Z", 4);
                    a.Part(whole, cloth, 3, 8, 4);
                    // The dark band runs from y 14 to 32 and looks like the shadow of the rod,
                    // which is drawn afterwards and covers it down to y 19.
                    a.Fill(Box(18, 14, 184, 18), Deep, .3f).Line("M33 22V210L110 239L187 210V22", metal.Base, 4);
                    a.Part(Box(10, 7, 200, 12, 6), metal, 2.5f, 3, 1.6f)
                        .Part(Circle(12, 13, 9), metal, 2.5f)
                        .Part(Circle(208, 13, 9), metal, 2.5f);
                }
            );
    }

    /// <summary>
    /// The disc's radius of 28 stays below the star's inner radius of 33, so gold shows all round
    /// even between the points.
    /// </summary>
    static void Versus(Drawing a)
    {
        a.Part(Star(47, 33, 10, 2, 48, 48), Gold, 2.5f, 2.6f, 1.5f);
        a.Part(Circle(48, 48, 28), Night, 2.2f, 3, 1.4f);
    }

    static void CheckBox(string name, string edge, bool isChecked) =>
        Add(
            name,
            40,
            40,
            null,
            a =>
            {
                // Three boxes lie inside one another, each 2.5 further in on every side: from 2,
                // 4.5 and 7. What is left of the first two forms the dark outline and the coloured
                // edge. The tick comes last, or the field would hide it.
                a.Add(Rectangle(2, 2, 36, 36, 11, Ink)).Add(Rectangle(4.5f, 4.5f, 31, 31, 8.5f, edge));
                a.Add(Rectangle(7, 7, 26, 26, 6.5f, isChecked ? Downwards(a, "#3D9F42", "#63CB58") : Downwards(a, "#180F2E", "#2E2359")));
                if (isChecked)
                    a.Part(Stroke("M12.5 20.5L18 26L28 13.5", 5.4f), Cream, 1.8f, 1.2f, .8f);
            }
        );

    /// <summary>
    /// The colours stand in the order base, shade, light; the banner's seam uses the base of its
    /// metal, not of these.
    /// </summary>
    static readonly Tone RedCloth = new("#C93A48", "#96263E", "#EE7468"),
        BlueCloth = new("#2F6CC4", "#204C96", "#6FA8EE"),
        GreenCloth = new("#2C8A6A", "#1E6454", "#62BE92");

    static void AddGrounds()
    {
        // light behind a legend
        Add("rays", 400, 400, null, Rays);
        // The third colour of these three tones is not drawn: Bubble puts the base colour in its
        // place.
        Bubble("bubble", new("#FFFBF4", "#E6D9CE", ""), false);
        Bubble("bubble-second", new("#E9E0FF", "#C9BCEE", ""), false);
        Bubble("bubble-own", new("#2C7FDA", "#1F5FB2", ""), true);
        Page("page-left", false);
        Page("page-right", true);
    }

    static void Rays(Drawing a)
    {
        // The light thins out towards the edge, so the straight ends of the beams do not show as a
        // cut.
        string fading = a.Radial((0, "#FFFFFF", .34f), (.55f, "#FFFFFF", .16f), (1, "#FFFFFF", 0));
        var beams = new SKPath();
        // Sixteen beams at 22.5 degrees make the full 360. Each is about 11.4 degrees wide (20 to
        // either side at a distance of 200), so light and gap are nearly equal. They are gathered
        // in one path and filled once.
        for (int i = 0; i < 16; i++)
            beams.AddPath(Shape("M200 200L180 0H220Z").Turned(22.5f * i, 200, 200));
        a.Fill(beams, fading).Fill(Circle(200, 200, 130), a.Radial((0, "#FFFFFF", .4f), (1, "#FFFFFF", 0)));
    }

    /// <summary>
    /// The tail's tip is at x 1 on the left; mirrored about 36 it is at 71. The 32 covers the tail,
    /// which reaches to x 30, and so moves from first to third place for the own bubble. The union
    /// makes body and tail one outline without a seam between them.
    /// </summary>
    static void Bubble(string name, Tone tone, bool isOwn) =>
        Add(
            name,
            72,
            56,
            isOwn ? [20, 20, 32, 26] : [32, 20, 20, 26],
            a =>
            {
                var outline = Box(12.5f, 2.5f, 57, 51, 14).Union(Rounded("M14 32Q12 46 1 53.5H30V32Z", 1.5f));
                a.Part(isOwn ? outline.Scaled(-1, 1, 36, 0) : outline, tone with { Light = tone.Base }, 2.5f, 3, 0);
            }
        );

    // an open book; the spine is at the inner edge of both halves
    static void Page(string name, bool isRight) =>
        Add(
            name,
            160,
            160,
            isRight ? [60, 56, 56, 60] : [56, 56, 60, 60],
            a =>
            {
                // All shapes below are given for the left half, with the spine at x 160. The right
                // half mirrors them about 80, so each new shape has to go through Side as well.
                SKPath Side(SKPath path) => isRight ? path.Scaled(-1, 1, 80, 0) : path;
                // The cover reaches to x 203, past the picture's 160. Its rounded corners on that
                // side are cut off and the book seems to go on into the other half. The paper goes
                // to 170 for the same reason.
                var cover = Box(3, 11, 200, 146, 16);
                a.Part(Side(cover), new("#7D5BD0", "#53389C", "#A98CF0"), 3, 3, 2);
                // The metal corners are cut to the cover, so that they follow its rounding and do
                // not stick out.
                a.Part(Side(cover.Within(Shape("M0 0H44V24L16 52H0ZM0 116H16L44 144V160H0Z"))), Gold, 2);
                a.Part(Side(Shape("M15 18H22V130H170V152Q140 146 110 146H15Z")), new("#E2CBA4", "#C4A67E", "#E2CBA4"), 2, 0, 0);
                var paper = Side(Shape("M22 3H108Q146 3 160 15H170V149H160Q146 138 108 138H22Z"));
                a.Part(paper, new("#FFF6DF", "#EBD8B4", "#FFF6DF"), 2, 0, 0);
                // Side mirrors paths but not the gradient, so its direction is turned here: from 0
                // to 1 on the left half, from 1 to 0 on the right. The darkest stop thus falls on
                // the spine on both.
                float outer = isRight ? 1 : 0;
                a.Fill(
                    paper.Within(Side(Box(104, 0, 56, 160))),
                    a.Linear(outer, 0, 1 - outer, 0, (0, "#B8946E", 0), (.7f, "#B8946E", .2f), (1, "#8A6448", .6f))
                );
                a.Fill(Side(Box(159, 14, 1, 137)), Ink, .6f);
            }
        );
}
