/*
 * Draws the interface icons for orders, the map and strengths in a match. The three Add methods
 * pair each icon's name with the code that draws it, and that name becomes the file's name under
 * ui/icons. A drawing method lays shapes on the Drawing it is given, on a field about 48 wide with
 * its middle at (24, 24). Later shapes cover earlier ones, so the order of calls matters
 * throughout. Sword, Lane and Heart hold what several icons share or vary.
 */
using SkiaSharp;
using static Motifs;
using static Shapes;

// Icons for what happens in a match.
static partial class InterfaceIcons
{
    static void AddOrders()
    {
        Add("attack", a => Sword(a, 45));
        Add("shield", ShieldIcon);
        Add("swords", Swords);
        Add("stance-neutral", StanceNeutral);
        Add("ping", Ping);
        Add("recall", Recall);
        Add("clock", Clock);
    }

    static void ShieldIcon(Drawing a)
    {
        // The same outline is shrunk to .74 about the middle (24, 24), which leaves an
        // even-looking steel rim. A new outline in Shield changes both.
        a.Part(Shield, Steel, 0);
        a.Part(Shield.Scaled(.74f, .74f, 24, 24), Blue, 1.3f);
        a.Part(Rounded("M24 14L30.5 23L24 34L17.5 23Z", 1), Cream, 0, 1.4f, 0);
    }

    static void Swords(Drawing a)
    {
        // The sword drawn second lies on top where the two cross.
        Sword(a, -45);
        Sword(a, 45);
    }

    static void StanceNeutral(Drawing a)
    {
        a.Part(Stroke("M24 10V39", 5), Gold);
        a.Part(Stroke("M14 41H34", 5.4f), Gold);
        a.Part(Stroke("M9 13H39", 5), Gold);
        a.Part(Circle(24, 9, 4.4f), Gold);
        // One scale pan hangs at each end of the beam. For x = 10 the cords run to 4 and 16 at y =
        // 27, and the pan spans 2 to 18 from y = 26. It is drawn after the cords and hides their
        // ends.
        foreach (var x in new[] { 10f, 38f })
        {
            a.Line($"M{Num(x)} 14L{Num(x - 6)} 27M{Num(x)} 14L{Num(x + 6)} 27", Ink, 2.2f);
            a.Part(Shape($"M{Num(x - 8)} 26H{Num(x + 8)}A8 8 0 0 1 {Num(x - 8)} 26Z"), Cream);
        }
    }

    static void Ping(Drawing a)
    {
        // The shadow's centre is (24, 41), exactly where the pin's tip ends, so the pin seems to
        // stand on it. Move them together.
        a.Part(Ellipse(24, 41, 11, 3.4f), Dim);
        a.Part(Shape("M24 41C14 29 9.5 23.5 9.5 17A14.5 14.5 0 0 1 38.5 17C38.5 23.5 34 29 24 41Z"), Red);
        a.Part(Circle(24, 17.5f, 6.2f), Cream, 1.2f, 1.2f, 0);
    }

    static void Recall(Drawing a)
    {
        a.Part(Stroke("M37 13.5A17 17 0 1 0 41 25", 6), Blue);
        // The arrow head lies over the arc's start at (37, 13.5) and hides its blunt end, so it
        // has to follow the arc.
        a.Part(Rounded("M42.5 4L43 19L28.5 16Z", 1.2f), Blue);
        a.Part(Rounded("M24 13.5L34.5 24H31V33.5H17V24H13.5Z", 1.2f), Cream);
    }

    static void Clock(Drawing a)
    {
        a.Part(Circle(24, 24, 19), Gold, 0);
        a.Part(Circle(24, 24, 14), Cream, 1.2f, 1.6f, 0);
        // Both hands are one line with its bend at the middle, so they join without a gap.
        a.Line("M24 15V24L30 28", Ink, 3.4f);
    }

    static void AddMap()
    {
        Add("lane-top", a => Lane(a, 0));
        Add("lane-mid", a => Lane(a, 1));
        Add("lane-bottom", a => Lane(a, 2));
        Add("jungle", Jungle);
        Add("river", River);
        Add("dragon", Dragon);
        Add("tower", TowerIcon);
        Add("map-tower", a => a.Part(Shape("M9 7H16V14.5H21V7H27V14.5H32V7H39V41H9Z"), new("#FFFFFF", "#D5D9E4", "#FFFFFF")));
        Add("map-core", MapCore);
    }

    static void Jungle(Drawing a)
    {
        // From the trunk up to the top, each tier covers the tip of the one below: the middle tier
        // reaches down to 28, while the lowest begins at 20.
        a.Part(Box(20.4f, 32, 7.2f, 11.5f, 2), Wood);
        a.Part(Shape("M24 20L41 34Q42.5 37 39 37H9Q5.5 37 7 34Z"), new("#4FB35A", "#2E7F49", "#8BE07C"));
        a.Part(Shape("M24 11L38 25Q39 28 36 28H12Q9 28 10 25Z"), new("#5FC25C", "#3A914C", "#A3EC8A"));
        a.Part(Shape("M24 3.5L34 15.5Q35 18.5 32 18.5H16Q13 18.5 14 15.5Z"), Green);
    }

    static void River(Drawing a)
    {
        // {0} is the wave's middle height, {1} lies 7 above and {2} 7 below: Wave(31) uses 31, 24
        // and 38. These are control points, so the line itself swings less than 7.
        var wave = "M5 {0}C10 {1} 14 {1} 19 {0}S29 {2} 33 {0}S41 {1} 43 {0}";
        string Wave(float y) => string.Format(wave, Num(y), Num(y - 7), Num(y + 7));
        a.Part(Shape("M24 3C31 11 34 15 34 20A10 10 0 0 1 14 20C14 15 17 11 24 3Z"), Gem);
        // The waves come after the drop and cover its foot at y = 30, so that it seems to dip into
        // the water.
        a.Part(Stroke(Wave(31), 6), Blue);
        a.Part(Stroke(Wave(40), 6), new("#1F8BE6", "#1560B0", "#6CC0FF"));
    }

    static void Dragon(Drawing a)
    {
        // The two cream spikes come first, so that the head covers their lower ends.
        a.Part(Rounded("M17 17L3 11L10 25Z", 1.4f), Cream);
        a.Part(Rounded("M24 14L15 2.5L12 20Z", 1.4f), Cream);
        a.Part(
            Shape(
                "M7 44C4 30 9 17 21 13C30 10 36 14 38.5 18L44.5 21.5Q46 25 43.5 28L30 30.5L41 33.5Q40 39.5 33 39.5C28 39.5 26 41 25.5 44Z"
            ),
            new("#FF6E5A", "#BE3246", "#FFB69C")
        );
        a.Fill(Rounded("M21 19.5L31 21.5L24.5 25.5Z", .8f), "#FFE9A3")
            .Fill(Circle(26, 22.4f, 1.5f), Ink)
            .Fill(Ellipse(40.3f, 22.6f, 1.6f, 1.2f), Ink)
            .Fill(Rounded("M33 30L35.5 34L37.5 29.2Z", .3f), "#FFF6EA")
            .Line("M12 41C11 34 13 28 17 25", Mix("#BE3246", "#000000", .1f), 2.2f, .8f);
    }

    static void TowerIcon(Drawing a)
    {
        a.Part(Shape("M14 20H34L37 43H11Z"), Masonry);
        // The crown reaches down to 21 and the wall begins at 20, so the seam is hidden. "with"
        // makes a changed copy, and Steel keeps its own shade for other icons.
        a.Part(Shape("M8 5H15V10H20.5V5H27.5V10H33V5H40V17Q40 21 36 21H12Q8 21 8 17Z"), Steel with { Shade = "#A9A3B8" });
        a.Part(Shape("M19 43V35A5 5 0 0 1 29 35V43Z"), Wood, 1.3f, 1, 0);
        a.Fill(Box(22, 24, 4, 6, 2), Ink);
    }

    static void MapCore(Drawing a)
    {
        a.Part(Rounded("M24 3L42 24L24 45L6 24Z", 2), new("#FFFFFF", "#D5D9E4", "#FFFFFF"));
        a.Fill(Rounded("M24 12L33 24L24 36L15 24Z", 1), "#C9CEDA");
    }

    static void AddStrengths()
    {
        Add("heart", a => a.Part(Heart, new("#FF5F6B", "#C42C4E", "#FFB5AE"), -1, 2.4f, 1.6f));
        Add("mana", Mana);
        Add("magic", Magic);
        Add("speed", Speed);
        Add("range", Range);
        Add("skull", Skull);
        Add("spell-star", SpellStar);
    }

    static void Mana(Drawing a) =>
        a.Part(Shape("M24 3.5C34 15 39.5 21.5 39.5 29A15.5 15.5 0 0 1 8.5 29C8.5 21.5 14 15 24 3.5Z"), Blue, -1, 2.6f, 1.6f)
            .Line("M15 30A9.5 9.5 0 0 0 21 37.5", "#D5F2FF", 2.8f);

    static void Magic(Drawing a)
    {
        a.Part(Star(19, 6.4f, 4, 1.6f, 22, 26), Violet);
        a.Part(Star(7.5f, 2.8f, 4, .8f, 38, 11), new("#FFF3C4", "#FFC53D", "#FFFFFF"));
    }

    static void Speed(Drawing a)
    {
        // The sole and the cuff come after the boot and overlap it: the boot ends at 36, the sole
        // begins at 34.5.
        a.Part(Shape("M16 5H30V24C36 26 43 27 43 34V36H13V24Z"), new("#D08C52", "#9C5F33", "#EDB27C"));
        a.Part(Box(11.5f, 34.5f, 32.5f, 7.5f, 2.8f), new("#7A4526", "#5A3018", "#A0623C"), 1.4f);
        a.Part(Box(13.6f, 4, 18.6f, 7, 2.4f), Gold, 1.4f, 1.2f, .8f);
        a.Part(Stroke("M3.5 17H8M2.5 26H8", 3.6f), Cream);
    }

    static void Range(Drawing a)
    {
        // Full discs from large to small, with radii 19, 13.4, 8 and 3. Each leaves only a ring of
        // the one before, so any other order would hide rings.
        a.Part(Circle(24, 24, 19), Red, 0);
        a.Fill(Circle(24, 24, 13.4f), "#FFF6EA");
        a.Fill(Circle(24, 24, 8), "#FF5A4D");
        a.Fill(Circle(24, 24, 3), "#FFF6EA");
    }

    static void Skull(Drawing a)
    {
        a.Part(
            Shape(
                "M24 4.5C35.5 4.5 42 12 42 21C42 27 39 30.5 35 32.5V39Q35 43 31 43H17Q13 43 13 39V32.5C9 30.5 6 27 6 21C6 12 12.5 4.5 24 4.5Z"
            ),
            Cream
        );
        a.Fill(Ellipse(16.5f, 22.5f, 5, 5.6f).Union(Ellipse(31.5f, 22.5f, 5, 5.6f)).Union(Rounded("M24 27L27 32.5H21Z", .8f)), Ink);
        a.Line("M20.5 38V42M27.5 38V42", Ink, 2.2f);
    }

    static void SpellStar(Drawing a)
    {
        // The three tails are united before they are drawn, so they count as one shape with no
        // edges where they touch. The star then covers their ends.
        a.Part(
            Stroke("M7 6L21 22", 6).Union(Stroke("M20 4L29 15", 5)).Union(Stroke("M4 19L14 28", 5)),
            new("#FF9A3C", "#D9501F", "#FFD79A")
        );
        a.Part(Star(15.5f, 7.4f, 5, 2.4f, 30, 30), Gold, -1, 2.4f, 1.4f);
    }

    static void Sword(Drawing a, float degrees)
    {
        // The sword is described upright with its point at the top, and each piece is turned by
        // the same angle. A piece added without Turned would stay upright beside the rest.
        SKPath Turned(SKPath part) => part.Turned(degrees);
        a.Part(Turned(Box(21.6f, 33, 4.8f, 9, 2)), Wood);
        a.Part(Turned(Rounded("M24 1L29.5 8V32H18.5V8Z", 1.5f)), Steel, -1, 0, 0);
        a.Fill(Turned(Shape("M24 2.5L29 8.3V31.5H24Z")), Steel.Shade);
        // The guard spans 29.5 to 35.1 and so covers both the blade's foot at 32 and the grip's
        // top at 33. It must come after them.
        a.Part(Turned(Box(13.5f, 29.5f, 21, 5.6f, 2.6f)), Gold);
        a.Part(Turned(Circle(24, 43, 3)), Gold);
    }

    static void Lane(Drawing a, int chosen)
    {
        // The index is 0 for top, 1 for mid and 2 for bottom; another number throws at
        // ways[chosen]. The lines share their ends at (7, 24) and (41, 24).
        string[] ways = { "M7 24C10 5 38 5 41 24", "M7 24H41", "M7 24C10 43 38 43 41 24" };
        for (int i = 0; i < 3; i++)
            if (i != chosen)
                a.Part(Stroke(ways[i], 4.4f), Dim, -1, 1, .6f);
        // Drawn after the two dim lanes, so that the chosen one lies on top where they meet. The
        // blue and red discs then cover the ends of all three.
        a.Part(Stroke(ways[chosen], 8), Gold, 2);
        a.Part(Circle(7.5f, 24, 5), Blue, 2);
        a.Part(Circle(40.5f, 24, 5), Red, 2);
    }

    /// <summary>
    /// One path object serves whoever draws a heart. An SKPath can be changed in place, so derive a
    /// new path from it instead of altering it.
    /// </summary>
    static SKPath Heart = Shape(
        "M24 43C10 33 4 25.5 4 17C4 10 9 5.5 15 5.5C19 5.5 22.3 7.6 24 11C25.7 7.6 29 5.5 33 5.5C39 5.5 44 10 44 17C44 25.5 38 33 24 43Z"
    );
}
