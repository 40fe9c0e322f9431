/*
 * Registers the larger surfaces: windows, panels, rows, tabs, cards and slots. The three Add
 * methods without parameters give the names, colours and slice widths, and Window, Row and Slot
 * draw the variants that share a layout. A surface is built from rounded rectangles laid inside
 * one another, with gradients and, for windows and card frames, a toned ring on top. Slices have
 * to enclose whatever must not stretch, so moving a detail can mean changing them as well.
 */
using SkiaSharp;
using static Shapes;

// Windows, panels, rows, tabs and cards.
static partial class Kit
{
    static void AddWindows()
    {
        Window("window", true, 176);
        Window("window-plain", false, 136);
        Add("panel", 72, 72, [24, 24, 24, 24], Panel);
        Add("panel-inset", 56, 56, [20, 20, 20, 20], PanelInset);
        Add(
            "panel-hud",
            56,
            56,
            [20, 20, 20, 20],
            a => a.Add(Rectangle(0, 0, 56, 56, 15, "#21153F", .84f)).Add(Ring(2, 2, 52, 52, 13, "#8774CF", 2, .55f))
        );
        Add(
            "strip-hud",
            48,
            40,
            [19, 18, 19, 18],
            a => a.Add(Rectangle(0, 0, 48, 40, 20, "#21153F", .8f)).Add(Ring(2, 2, 44, 36, 18, "#8774CF", 1.6f, .5f))
        );
    }

    static void Panel(Drawing a) =>
        a.Add(Rectangle(0, 0, 72, 72, 18, Ink))
            .Add(Rectangle(2.5f, 2.5f, 67, 67, 15.5f, "#6C59B8"))
            .Add(Rectangle(4.5f, 4.5f, 63, 63, 13.5f, Downwards(a, "#3E3077", "#31265F")));

    /// <summary>
    /// The dark layer stops 1.5 px short of the bottom, so a thin line of the lighter one shows
    /// there. With the dark border wider at the top than below, the panel looks pressed in.
    /// </summary>
    static void PanelInset(Drawing a) =>
        a.Add(Rectangle(0, 0, 56, 56, 14, "#5D4CA3", .55f))
            .Add(Rectangle(0, 0, 56, 54.5f, 14, "#180F2E"))
            .Add(Rectangle(2, 3, 52, 50.5f, 12, "#231A48"));

    static void Window(string name, bool hasHead, int height)
    {
        // With a head, the second slice is 78, since the head and its dividing lines end at y 69
        // and have to keep their height. Without one, 48 is enough for the corners.
        Add(
            name,
            160,
            height,
            hasHead ? [48, 78, 48, 48] : [48, 48, 48, 48],
            a =>
            {
                // The shadow needs the full image height and has to come before height is reduced.
                // From there on height means the window's body: 168 of 176, with the shadow
                // showing in the 8 px below. The closing list [0, 0, 0, 8] accounts for that
                // strip.
                a.Add(Rectangle(0, 8, 160, height - 8, 30, Deep, .4f));
                height -= 8;
                a.Add(Rectangle(0, 0, 160, height, 28, Ink));
                a.Add(Rectangle(3, 3, 154, height - 6, 25, Downwards(a, "#A08BF2", "#57459E")));
                a.Add(Rectangle(7, 7, 146, height - 14, 21, Deep));
                a.Add(Rectangle(8, 8, 144, height - 16, 20, Downwards(a, "#44347F", "#2B2156")));
                if (hasHead)
                {
                    a.Add(
                        $"<path d=\"M8 28A20 20 0 0 1 28 8H132A20 20 0 0 1 152 28V66H8Z\" fill=\"{Downwards(a, "#7A63D8", "#5443A6")}\"/>\n"
                    );
                    a.Add(
                        $"<path d=\"M10.5 28A17.500 17.500 0 0 1 28 10H132A17.500 17.500 0 0 1 149.500 28\" fill=\"none\" stroke=\"#B9A8FF\" stroke-width=\"2\" stroke-opacity=\".7\"/>\n"
                    );
                    // The dark line from y 64 to 67 covers the lower edge of the head, which ends
                    // at 66.
                    a.Add(
                        "<rect x=\"8\" y=\"64\" width=\"144\" height=\"3\" fill=\"#1B1030\"/><rect x=\"8\" y=\"67\" width=\"144\" height=\"2\" fill=\"#FFFFFF\" fill-opacity=\".07\"/>\n"
                    );
                }
                // The ring starts 1 px outside the body and is cut back to 1 px inside it further
                // down, which leaves gold about 8 px wide.
                var ring = RingPath(-1, -1, 162, height + 2, 29, 10);
                foreach (var (x, y) in new[] { (0, 0), (1, 0), (0, 1), (1, 1) })
                {
                    var box = Rounded("M-9 -9H40L32 12L12 32L-9 40Z", 2);
                    // Scaling by -1 about the body's centre mirrors the top left cutter into the
                    // other corners: x 40 becomes 120, and y 40 becomes 128 when height is 168.
                    // The cutter reaches 40 px along the sides, within the 48 px slices.
                    box = box.Transformed(SKMatrix.CreateScale(x == 0 ? 1 : -1, y == 0 ? 1 : -1, 80, height / 2f));
                    a.Part(ring.Within(box).Within(Box(1, 1, 158, height - 2, 27)), Gold, 2, 1.7f, 1.2f);
                }
            },
            [0, 0, 0, 8]
        );
    }

    static void AddRows()
    {
        Row("row", "#55449A", "#47388A", "#7462BE");
        Row("row-hover", "#6553B2", "#5645A0", "#9A87E6");
        Row("row-selected", "#3F8FE0", "#2A6CC0", "#A5DCFF");
        Row("row-own", "#2F74C8", "#22569F", "#6FB6F5");
        Row("row-enemy", "#C8434A", "#9E2C3E", "#F58E80");
        Add(
            "tab",
            72,
            48,
            [24, 22, 24, 22],
            a => a.Add(Rectangle(0, 0, 72, 48, 14, "#2A1F55")).Add(Rectangle(2, 2, 68, 44, 12, Downwards(a, "#3A2D70", "#332763")))
        );
        Add(
            "tab-hover",
            72,
            48,
            [24, 22, 24, 22],
            a => a.Add(Rectangle(0, 0, 72, 48, 14, "#2A1F55")).Add(Rectangle(2, 2, 68, 44, 12, Downwards(a, "#56459C", "#48398A")))
        );
        // Size and slices match the other two tabs, so a tab keeps its shape when it is selected.
        Add("tab-selected", 72, 48, [24, 22, 24, 22], TabSelected);
    }

    /// <summary>
    /// The yellow bar runs from x 20 to 52, across the 24 px side slices. Its rounded ends stay
    /// fixed while the middle stretches, so it ends 20 px from both sides at any width.
    /// </summary>
    static void TabSelected(Drawing a)
    {
        a.Add(Rectangle(0, 0, 72, 48, 14, Ink))
            .Add(Rectangle(2.5f, 2.5f, 67, 43, 11.5f, "#C7B9FF"))
            .Add(Rectangle(2.5f, 4.5f, 67, 41, 11, Downwards(a, "#8D78EE", "#6A54D2")))
            .Add(Rectangle(20, 40, 32, 3.6f, 1.8f, "#FFD35C"));
    }

    /// <summary>
    /// The gradient starts 2 px below the edge colour and ends level with it at y 54, so the edge
    /// shows as a light line along the top.
    /// </summary>
    static void Row(string name, string top, string bottom, string edge)
    {
        Add(
            name,
            64,
            56,
            [20, 24, 20, 24],
            a =>
                a.Add(Rectangle(0, 0, 64, 56, 14, Ink))
                    .Add(Rectangle(2, 2, 60, 52, 12, edge))
                    .Add(Rectangle(2, 4, 60, 50, 11.5f, Downwards(a, top, bottom)))
        );
    }

    static void AddCards()
    {
        // The loop registers a back and a frame per kind, equal in size so that they can be
        // stacked.
        foreach (
            var (name, colour, dark, bright) in new[]
            {
                ("common", new Tone("#9FB2D4", "#6E7FA8", "#DCE7F8"), "#4A5F8E", "#8CA6D0"),
                ("rare", Blue, "#1B4F9E", "#4FB2F2"),
                ("epic", Violet, "#5A359F", "#B07BEB"),
                ("legendary", Gold, "#A2521C", "#FFC65A"),
                ("plain", new Tone("#F7F5F7", "#D6B4B4", "#FFFFFF"), "#A878A0", "#FFFFFF"), // to be tinted
            }
        )
        {
            Add(
                "card-back-" + name,
                80,
                96,
                [20, 20, 20, 20],
                a => a.Add(Rectangle(0, 0, 80, 96, 16, Ink)).Add(Rectangle(3, 3, 74, 90, 13, Downwards(a, bright, dark)))
            );
            Add(
                "card-frame-" + name,
                80,
                96,
                [24, 24, 24, 40],
                a =>
                {
                    // The caption plate runs from y 66 to 91 and its sides start at x 5, beneath
                    // the ring, whose inner edge is at 7.5. The ring therefore has to come second.
                    // The bottom slice of 40 starts at y 56 and keeps the plate's height.
                    a.Add($"<path d=\"M5 66H75V82A9 9 0 0 1 66 91H14A9 9 0 0 1 5 82Z\" fill=\"{Deep}\" fill-opacity=\".84\"/>\n");
                    a.Part(RingPath(2.5f, 2.5f, 75, 91, 14, 5), colour, 2.5f, 1.8f, 1.3f);
                }
            );
        }
        Add("card-empty", 80, 96, [24, 24, 24, 24], CardEmpty);
        // The glow is 12 px larger than the 80 by 96 card on each side, which the closing list
        // repeats.
        Add("card-glow", 104, 120, [36, 36, 36, 36], CardGlow, [12, 12, 12, 12]);
        Slot("slot", "#7462BE");
        Slot("slot-selected", "#FFD35C");
    }

    static void CardEmpty(Drawing a) =>
        a.Add(Rectangle(0, 0, 80, 96, 16, Deep, .5f))
            .Add(Ring(2, 2, 76, 92, 14, "#8774CF", 3, .8f))
            .Add(Rectangle(8, 8, 64, 80, 9, "#5B4A9C", .25f));

    static void CardGlow(Drawing a)
    {
        // Rings step inwards by 2 px but are 2.2 wide, so they overlap slightly and leave no gaps.
        // Opacity climbs from .08 to .63, and the sixth ring lies where the bright one is drawn
        // next.
        for (int i = 0; i < 6; i++)
            a.Add(Ring(i * 2, i * 2, 104 - i * 4, 120 - i * 4, 28 - i * 2, "#FFE07A", 2.2f, .08f + .11f * i));
        a.Add(Ring(10, 10, 84, 100, 18, "#FFF3C4", 4));
    }

    /// <summary>
    /// The edge colour sets the two slots apart; it shows as a 2.5 px line between the ink and the
    /// dark well.
    /// </summary>
    static void Slot(string name, string edge)
    {
        Add(
            name,
            56,
            56,
            [18, 18, 18, 18],
            a =>
                a.Add(Rectangle(0, 0, 56, 56, 13, Ink))
                    .Add(Rectangle(2.5f, 2.5f, 51, 51, 10.5f, edge))
                    .Add(Rectangle(5, 5, 46, 46, 8.5f, Downwards(a, "#1D143C", "#332763")))
        );
    }
}
