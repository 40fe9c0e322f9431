/*
 * Registers the images for switches, sliders, input fields, scroll bars, counters, bars, badges,
 * bubbles and ribbons. The three Add methods without parameters supply names and colours, while
 * helpers such as Field, Thumb, Arrow and Ribbon build the variants that differ in little else.
 * Most images are flat layers, dark outline first and lighter faces on top. Several belong
 * together by size or colour, such as a bar's track and its fill, so a change to one usually calls
 * for a change to the other.
 */
using static Shapes;

// What is switched, moved or filled in, what counts and what speaks.
static partial class Kit
{
    static void AddControls()
    {
        Add(
            "toggle-off",
            72,
            40,
            null,
            a => a.Add(Rectangle(0, 0, 72, 40, 20, Ink)).Add(Rectangle(3, 3, 66, 34, 17, Downwards(a, "#1D143C", "#3A2E6C")))
        );
        Add(
            "toggle-on",
            72,
            40,
            null,
            a => a.Add(Rectangle(0, 0, 72, 40, 20, Ink)).Add(Rectangle(3, 3, 66, 34, 17, Downwards(a, "#3D9F42", "#63CB58")))
        );
        // At 36 px the knob is 4 px lower than the 40 px toggle, which leaves 2 px above and below
        // when it is centred.
        Add("toggle-knob", 36, 36, null, ToggleKnob);
        Add("map-ring", 48, 48, null, MapRing);
        Knob("slider-knob", "#6A54D2", 6);
        Knob("slider-knob-hover", "#8F7AF5", 8);
        Field("field", "#6C59B8", 2);
        Field("field-hover", "#A08BF2", 2);
        Field("field-focus", "#FFD35C", 3);
        Field("field-error", "#FF5A4D", 3);
        Add("scroll-track", 12, 40, [5, 12, 5, 12], a => a.Add(Rectangle(0, 0, 12, 40, 6, "#180F2E", .8f)));
        Thumb("scroll-thumb", "#A08BF2", "#D7CCFF");
        Thumb("scroll-thumb-hover", "#C7B9FF", "#FFFFFF");
    }

    /// <summary>
    /// The white disc is smaller and set higher than the lilac one. Both start at y 3, but the
    /// white ends at 30.2 and the lilac at 33, which leaves a crescent of shade at the bottom.
    /// </summary>
    static void ToggleKnob(Drawing a) =>
        a.Add(
            $"<circle cx=\"18\" cy=\"18\" r=\"18\" fill=\"{Ink}\"/><circle cx=\"18\" cy=\"18\" r=\"15\" fill=\"#C9BCE4\"/><circle cx=\"18\" cy=\"16.600\" r=\"13.600\" fill=\"#FFFDF8\"/>\n"
        );

    /// <summary>
    /// A stroke is centred on its radius, so the ink covers 15.2 to 24 and just reaches the edge of
    /// the image. The white covers 16.5 to 21.5, leaving ink on both sides of it.
    /// </summary>
    static void MapRing(Drawing a) =>
        a.Add(
            $"<circle cx=\"24\" cy=\"24\" r=\"19.6\" fill=\"none\" stroke=\"{Ink}\" stroke-width=\"8.8\"/>"
                + "<circle cx=\"24\" cy=\"24\" r=\"19\" fill=\"none\" stroke=\"#FFFFFF\" stroke-width=\"5\"/>"
        );

    /// <summary>
    /// r is the radius of the coloured dot in the middle. It grows from 6 to 8 on hover while the
    /// knob itself keeps its size.
    /// </summary>
    static void Knob(string name, string middle, float r)
    {
        Add(
            name,
            40,
            40,
            null,
            a =>
                a.Add(
                    $"<circle cx=\"20\" cy=\"20\" r=\"20\" fill=\"{Ink}\"/><circle cx=\"20\" cy=\"20\" r=\"17\" fill=\"#C9BCE4\"/><circle cx=\"20\" cy=\"18.400\" r=\"15.400\" fill=\"#FFFDF8\"/><circle cx=\"20\" cy=\"19\" r=\"{r}\" fill=\"{middle}\"/>\n"
                )
        );
    }

    static void Field(string name, string edge, float line)
    {
        Add(
            name,
            64,
            48,
            [20, 22, 20, 22],
            a =>
                a.Add(Rectangle(0, 0, 64, 48, 13, edge))
                    .Add(Rectangle(line, line, 64 - 2 * line, 48 - 2 * line, 13 - line, "#180F2E"))
                    .Add(Rectangle(line, line + 2.5f, 64 - 2 * line, 45.5f - 2 * line, 12 - line, "#241B48"))
        );
    }

    static void Thumb(string name, string tone, string light)
    {
        // Image size and slices equal those of scroll-track. The thumb is 10 px wide in the 12 px
        // image, so 1 px of track shows on either side.
        Add(name, 12, 40, [5, 12, 5, 12], a => a.Add(Rectangle(1, 1, 10, 38, 5, tone)).Add(Rectangle(2.5f, 2.5f, 3, 35, 1.5f, light, .8f)));
    }

    static void AddCounters()
    {
        Add("counter", 56, 40, [20, 18, 20, 18], Counter);
        Add("badge", 28, 28, [13, 13, 13, 13], Badge);
        LevelBadge("badge-level", new("#4C7BE0", "#2B4FA8", "#86B4FF"));
        LevelBadge("badge-level-enemy", new("#E4483F", "#A02733", "#FF9A86"));
        Add("bar-track", 40, 22, [14, 10, 14, 10], BarTrack);
        // The fills are 17 px high with radius 8.5, which matches the inner well of bar-track: 22
        // less 2.5 above and below. Each pass of the loop has its own colour variable, so the
        // drawing lambdas don't end up sharing the last one.
        foreach (
            var (name, colour) in new[] { ("gold", Gold), ("blue", Blue), ("red", Red), ("green", Green), ("violet", Violet), ("gem", Gem) }
        )
            Add(
                "bar-fill-" + name,
                24,
                17,
                [9, 8, 9, 8],
                a =>
                    a.Add(Rectangle(0, 0, 24, 17, 8.5f, colour.Shade))
                        .Add(Rectangle(0, 0, 24, 14.5f, 7.2f, Downwards(a, Mix(colour.Base, colour.Light, .3f), colour.Base)))
                        .Add(Rectangle(4, 2.6f, 16, 3.6f, 1.8f, "#FFFFFF", .55f))
            );
        Add("unit-bar", 24, 14, [6, 6, 6, 6], a => a.Add(Rectangle(0, 0, 24, 14, 4.5f, Ink)).Add(Rectangle(2, 2, 20, 10, 2.5f, "#120A22")));
        // These fills have square corners and are 10 px high, the height of the well in unit-bar,
        // 14 less 2 above and below. The layers leave light on y 0 to 3, base to 7 and shade to
        // 10.
        foreach (
            var (name, colour) in new[]
            {
                ("hero", new Tone("#66D84E", "#349B3C", "#C3F79F")),
                ("own", Blue),
                ("enemy", Red),
                ("neutral", Violet),
                ("mana", new Tone("#6FA8FF", "#3E6FD8", "#BAD6FF")),
                ("fuel", new Tone("#F7A616", "#C26F12", "#FFDF9A")),
            }
        )
            Add(
                "unit-fill-" + name,
                8,
                10,
                [2, 4, 2, 4],
                a =>
                    a.Add(Rectangle(0, 0, 8, 10, 0, colour.Shade))
                        .Add(Rectangle(0, 0, 8, 7, 0, colour.Base))
                        .Add(Rectangle(0, 0, 8, 3, 0, colour.Light, .8f))
            );
        Add("name-tag", 48, 40, [18, 18, 18, 18], NameTag);
        Add("keycap", 24, 22, [10, 9, 10, 11], Keycap);
    }

    static void Counter(Drawing a) =>
        a.Add(Rectangle(0, 0, 56, 40, 14, Ink))
            .Add(Rectangle(2.5f, 2.5f, 51, 35, 11.5f, "#6C59B8"))
            .Add(Rectangle(4, 4, 48, 32, 10, Downwards(a, "#1D143C", "#2E2359")));

    /// <summary>
    /// The radius is half the size, so the badge is a circle at 28 px. The slices leave 2 px in the
    /// middle to stretch, which turns it into a capsule for longer text.
    /// </summary>
    static void Badge(Drawing a) =>
        a.Add(Rectangle(0, 0, 28, 28, 14, Ink))
            .Add(Rectangle(2.5f, 2.5f, 23, 23, 11.5f, "#C22F3A"))
            .Add(Rectangle(2.5f, 2.5f, 23, 20.5f, 10.2f, Downwards(a, "#FF8670", "#F4483F")));

    /// <summary>
    /// The faint white strip at the bottom of the well gives its lower edge a little light.
    /// </summary>
    static void BarTrack(Drawing a) =>
        a.Add(Rectangle(0, 0, 40, 22, 11, Ink))
            .Add(Rectangle(2.5f, 2.5f, 35, 17, 8.5f, "#1D143C"))
            .Add(Rectangle(2.5f, 15, 35, 4.500f, 2.2f, "#FFFFFF", .05f));

    static void NameTag(Drawing a) =>
        a.Add(Rectangle(0, 0, 48, 40, 13, Ink))
            .Add(Rectangle(2.5f, 2.5f, 43, 35, 10.5f, "#A08BF2"))
            .Add(Rectangle(2.5f, 4.5f, 43, 33, 10, Downwards(a, "#57459E", "#392C70")));

    static void Keycap(Drawing a) =>
        a.Add(Rectangle(0, 0, 24, 22, 6.5f, Ink))
            .Add(Rectangle(2, 2, 20, 18, 4.5f, "#A99BD4"))
            .Add(Rectangle(2, 2, 20, 15, 4.5f, "#FFFDF8"));

    /// <summary>
    /// The coloured plate lies inside the gold one, about 6 px in, and what stays uncovered forms
    /// the frame.
    /// </summary>
    static void LevelBadge(string name, Tone colour) =>
        Add(
            name,
            48,
            52,
            null,
            a =>
            {
                a.Part(Rounded("M24 3L44.5 14V38L24 49L3.5 38V14Z", 4), Gold, 2.5f, 2, 1.4f);
                a.Part(Rounded("M24 9L39 17V35L24 43L9 35V17Z", 3), colour, 1.5f, 2.2f, 0);
            }
        );

    static void AddMessages()
    {
        Add("chip", 40, 34, [17, 16, 17, 16], a => a.Add(Rectangle(0, 0, 40, 34, 17, "#FFFFFF")));
        Add(
            "tooltip",
            56,
            56,
            [20, 20, 20, 20],
            a => a.Add(Rectangle(0, 0, 56, 56, 15, Ink)).Add(Rectangle(2.5f, 2.5f, 51, 51, 12.5f, "#FFFBF4"))
        );
        // The arrow colours have to follow their bubbles: #FFFBF4 is the tooltip's fill and
        // #392C70 the lower end of the NameTag gradient.
        Arrow("tooltip-arrow", "#FFFBF4");
        Arrow("name-tag-arrow", "#392C70");
        Ribbon("ribbon-own", new("#2C86E0", "#1A5BB0", "#8FD6FF"));
        Ribbon("ribbon-enemy", new("#E8483F", "#AD2937", "#FFB09A"));
        Ribbon("ribbon-gold", new("#FFB52B", "#CF7719", "#FFE9A3"));
    }

    /// <summary>
    /// The ink starts at y 3 but the coloured part at y 0. Those top 3 px can lie over the bubble's
    /// 2.5 px outline, so that arrow and bubble run into one another.
    /// </summary>
    static void Arrow(string name, string colour)
    {
        Add(
            name,
            24,
            18,
            null,
            a =>
                a.Add(
                    $"<path d=\"M1 3H23L14.200 16Q12 18.500 9.800 16Z\" fill=\"{Ink}\"/><path d=\"M3 0H21V3L13 12.500Q12 13.600 11 12.500L3 3Z\" fill=\"{colour}\"/>\n"
                )
        );
    }

    /// <summary>
    /// Layers the two tails, then the folds, then the front panel. The tails reach in to x 34 and
    /// 86 beneath a panel that spans 22 to 98, so no gap can show. Slices of 44 leave x 44 to 76 to
    /// stretch, where there is panel alone, and the notched ends keep their shape.
    /// </summary>
    static void Ribbon(string name, Tone colour)
    {
        Add(
            name,
            120,
            52,
            [44, 24, 44, 24],
            a =>
            {
                var ends = Shape("M3.5 10H34V49H3.5L13 29.5Z").Union(Shape("M116.5 10H86V49H116.5L107 29.5Z"));
                // The tails use the ribbon's shade as their base tone, which sets them behind the
                // panel.
                a.Part(ends, new(colour.Shade, Mix(colour.Shade, Ink, .3f), colour.Base), 2.5f, 0, 1);
                // Small dark triangles between the panel's lower edge at 43 and the tails' at 49,
                // where the ribbon seems to fold back.
                a.Fill(Shape("M21 42H34V49Z").Union(Shape("M99 42H86V49Z")), Mix(colour.Shade, Ink, .7f));
                a.Part(Box(22, 3, 76, 40, 9), colour, 2.5f, 2.6f, 1.6f);
            }
        );
    }
}
