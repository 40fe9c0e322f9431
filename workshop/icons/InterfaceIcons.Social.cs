/*
 * Paints interface icons from vector shapes and registers them under text keys. AddPeople,
 * AddHonours and AddTreasures hand Add a key together with the method that paints it, and that
 * method works on nothing but the Drawing it is given. Coordinates are laid out for a square of
 * about 48 units with its middle at 24, 24. Shapes go on from back to front, so the order of calls
 * inside a method decides what covers what. Friends, Party and AddFriend share Bust, which sets
 * one figure at a chosen spot and size.
 */
using static Motifs;
using static Shapes;

// Icons for people, what they have won and what they own.
static partial class InterfaceIcons
{
    static void AddPeople()
    {
        Add("friends", Friends);
        Add("party", Party);
        Add("add-friend", AddFriend);
        Add("legends", Legends);
        Add("customize", Customize);
        Add("strategy", Strategy);
    }

    static void Friends(Drawing a)
    {
        // The figure at the back goes first: it spans x 20 to 44 and the cream one x 5.5 to 32.5,
        // so the cream one covers the overlap. The with expression makes a changed copy and leaves
        // Dim itself as it was.
        Bust(a, 32, 19.5f, .8f, Dim with { Base = "#BFAEE6", Light = "#DCCFF5", Shade = "#8F7CC4" });
        Bust(a, 19, 23.5f, .9f, Cream);
    }

    static void Party(Drawing a)
    {
        var dimmed = Dim with { Base = "#BFAEE6", Light = "#DCCFF5", Shade = "#8F7CC4" };
        // The side figures stand 11.5 units to either side of 24. At .64 their shoulders stop at x
        // 22.1 and begin again at 25.9, and the middle figure, painted last, closes that gap.
        Bust(a, 12.5f, 21, .64f, dimmed);
        Bust(a, 35.5f, 21, .64f, dimmed);
        Bust(a, 24, 25, .82f, Cream);
    }

    static void AddFriend(Drawing a)
    {
        Bust(a, 19, 21, .98f, Cream);
        // Both strokes of the plus are 16 long and cross at 36, 31. The figure reaches x 33.7, so
        // the plus must come after it to stay whole.
        a.Part(Stroke("M36 23V39M28 31H44", 6.4f), Green, 2, 1.5f);
    }

    static void Legends(Drawing a)
    {
        // The plume goes on before the helm so that the helm hides its root.
        a.Part(Shape("M21 15C19 3 33 0 43 7C39 8 38 9 38 10C41 11 43 14 43 18C37 13 31 13 28 16Z"), new("#FF7A4A", "#D13F2A", "#FFC79A"));
        a.Part(Rounded("M8 40V28C8 18 14 12.5 23 12.5S38 18 38 28V40L28 45H18Z", 2), Steel, -1, 2.6f);
        a.Fill(Rounded("M12 26.5H34V32L26 34.5V45H20V34.5L12 32Z", 1.5f), Ink);
        a.Part(Rounded("M20.5 11H25.5V20L23 23.5L20.5 20Z", 1.2f), Gold, 1.2f, 1.2f);
    }

    static void Customize(Drawing a)
    {
        a.Part(Rounded("M17 6Q24 12 31 6L45 14L40 25L35 22.5V43H13V22.5L8 25L3 14Z", 2), new("#FF7FB0", "#C9478A", "#FFC8DE"));
        a.Part(Stroke("M17.5 7Q24 17 30.5 7", 3.6f), Cream, 1.3f, 1, 0).Part(Star(8.5f, 3.8f, 5, 1, 24, 28), Gold, 1.3f, 1.2f, .8f);
    }

    static void Strategy(Drawing a)
    {
        a.Part(Rounded("M4 11L17 7L31 11L44 7V38L31 42L17 38L4 42Z", 1.5f), new("#FFE9BC", "#DDBB8A", "#FFF9E6"));
        // This darkens the middle panel of the folded map and repeats the outline's corners at x
        // 17 and 31. Move a fold in one path and the other has to follow.
        a.Fill(Shape("M17 7L31 11V42L17 38Z"), "#B8946E", .35f);
        // The route and its arrowhead are joined into one shape, so they are painted as a single
        // part with no seam. The blue disc then covers the start of the route.
        a.Part(Stroke("M12 32C24 34 18 19 30 19", 3.6f).Union(Rounded("M28 12L39 18.5L28 25.5Z", 1)), Red, 1.2f, 1, .7f);
        a.Part(Circle(12, 31.5f, 4.6f), Blue, 1.4f, 1.4f);
    }

    static void AddHonours()
    {
        Add("ranked", Ranked);
        // The loop variables are new on each pass, so each lambda keeps its own metal even if it
        // runs long after the loop has ended. The keys come out as medal-gold, medal-silver and
        // medal-bronze.
        foreach (var (name, metal) in new[] { ("gold", Gold), ("silver", Silver), ("bronze", Bronze) })
            Add(
                "medal-" + name,
                a =>
                {
                    var tail = Rounded("M14 26L7 41L14 40L18 45.5L25 30Z", 1);
                    a.Part(tail, Violet, 1.2f, 1.4f).Part(tail.Scaled(-1, 1), Violet, 1.2f, 1.4f);
                    a.Part(Star(19.5f, 16.2f, 14, 1.6f, 24, 21), metal, 1.2f, 1.5f);
                    // Other tones here list a middle, a dark and a light colour in that order.
                    // This one starts from the metal's shade and swaps dark and light, which makes
                    // the disc look sunk into the rim.
                    a.Part(Circle(24, 21, 12.4f), new(metal.Shade, metal.Light, Mix(metal.Shade, Ink, .25f)), 0, 1, 1.2f);
                }
            );
        Add("trophy", Trophy);
        Add("crown", Crown);
        Add("star", StarIcon);
        Add("battle-points", BattlePoints);
        Add("flag", Flag);
    }

    static void Ranked(Drawing a)
    {
        var wing = Shape("M18 15L3 9C2 15 4 19 8 21L4 22C5 27 8 29 12 30L9 32C12 37 17 37 21 35Z");
        // The wing is drawn for the left half only, x 2 to 21, and the scale of -1 supplies its
        // mirror image. The shields follow because they cover the inner ends of both wings.
        a.Part(wing, Cream).Part(wing.Scaled(-1, 1), Cream);
        a.Part(Shield.Scaled(.7f, .92f), Gold, 1.8f).Part(Shield.Scaled(.47f, .66f), Red, 1.2f, 1.6f, 0);
        a.Part(Star(7.6f, 3.4f, 5, 1, 24, 23), Cream, 0, .9f, 0);
    }

    static void Trophy(Drawing a)
    {
        // Handles and stem come before the cup, which hides their ends: the stem starts at y 26,
        // inside a cup that reaches down to 30. The foot starts at 36 and covers the last unit of
        // the stem.
        a.Part(Stroke("M12 11C3 9 4 23 15 24M36 11C45 9 44 23 33 24", 4.2f), Gold);
        a.Part(Box(20.5f, 26, 7, 11, 1), Gold);
        a.Part(Shape("M11 5H37C38 20 33 30 24 30S10 20 11 5Z"), Gold);
        a.Part(Box(13, 36, 22, 7.5f, 2.4f), Wood);
        a.Fill(Star(6.4f, 3, 5, .8f, 24, 15.5f), "#FFF3C4");
    }

    static void Crown(Drawing a)
    {
        a.Part(Rounded("M5 14L14.5 22L24 7L33.5 22L43 14L39 39H9Z", 2.2f), Gold);
        a.Part(Box(8.5f, 33, 31, 7.5f, 2.4f), new("#FFB22E", "#D47A16", "#FFDD85"), 1.2f, 1.2f, 1);
        // The balls sit on the crown's three points, so they move with the points of the first
        // path. The outer two are set half a unit inwards, at 5.5 and 42.5 for points at 5 and 43.
        a.Part(Circle(24, 7.5f, 3.4f), Gold, 1.4f, 1, .6f);
        a.Part(Circle(5.5f, 14, 3), Gold, 1.4f, 1, .6f);
        a.Part(Circle(42.5f, 14, 3), Gold, 1.4f, 1, .6f);
        a.Part(Rounded("M24 21L28 26L24 31L20 26Z", .8f), Red, 1.2f, 1, .6f);
    }

    /// <summary>
    /// A method called Star in this class would hide the imported Star shape function, because a
    /// class's own members win over using static.
    /// </summary>
    static void StarIcon(Drawing a)
    {
        a.Part(Star(21.5f, 10.4f, 5, 3.4f, 24, 25.5f), Gold, -1, 2.4f, 1.5f);
    }

    static void BattlePoints(Drawing a)
    {
        a.Part(Rounded("M24 3L42 13.5V34.5L24 45L6 34.5V13.5Z", 3), new("#FF7B4A", "#C8432F", "#FFC29A"));
        // The inner plate takes the rim's dark colour as its base, so a new rim colour has to be
        // entered in both tones.
        a.Part(Rounded("M24 9.5L36.3 16.8V31.2L24 38.5L11.7 31.2V16.8Z", 2), new("#C8432F", "#9C2B2B", "#E0603F"), 0, 0, 1.2f);
        a.Part(Star(12.5f, 4.6f, 4, 1, 24, 24), new("#FFF3C4", "#FFC53D", "#FFFFFF"), 0, 1.6f, 0);
    }

    static void Flag(Drawing a)
    {
        a.Part(Box(7, 4, 6, 40, 3), Wood);
        // The cloth starts at x 13, the right edge of a pole that is 6 wide and begins at 7.
        a.Part(Shape("M13 7C21 3 27 12 41 7.5V27C27 31.5 21 22.5 13 27Z"), Cream);
    }

    static void AddTreasures()
    {
        Add("coin", Coin);
        Add("gem", GemIcon);
        Add("key", Key);
        Add("loot-box", LootBox);
        Add("gift", Gift);
        Add("potion", Potion);
        Add("ring", Ring);
    }

    static void Coin(Drawing a)
    {
        a.Part(Circle(24, 24, 19), Gold, 0);
        a.Fill(Circle(24, 24, 13.6f), "#E08A1E");
        // The lighter disc is smaller by .8 and shifted by .6 and .8, a distance of 1. That leaves
        // a dark crescent up to 1.8 wide at the upper left, which reads as a pressed edge.
        a.Fill(Circle(24.6f, 24.8f, 12.8f), "#FFD767");
        a.Part(Rounded("M24 14L32 24L24 34L16 24Z", 1.5f), new("#FFF3C4", "#E08A1E", "#FFFFFF"), 0, 1.6f, 0);
        a.Line("M10.5 17A15 15 0 0 1 17 10.6", "#FFFFFF", 2.4f, .85f);
    }

    static void GemIcon(Drawing a)
    {
        a.Part(Rounded("M14 7H34L44 19L24 43L4 19Z", 1.6f), Gem, 0, 0, 0);
        // The six facets meet at shared corners with no gap between them. The corners 17.5, 18.5
        // and 30.5, 18.5 occur in four facets each, so moving one means editing four paths.
        a.Fill(Shape("M14 7.5H34L30.5 18.5H17.5Z"), "#B4FFEA");
        a.Fill(Shape("M14 7.5L17.5 18.5H5Z"), "#7DF5DA");
        a.Fill(Shape("M34 7.5L43 18.5H30.5Z"), "#2CC7AB");
        a.Fill(Shape("M17.5 18.5H30.5L24 42Z"), "#3CE6C0");
        a.Fill(Shape("M43 18.5H30.5L24 42Z"), "#179C8E");
        a.Fill(Shape("M5 18.5H17.5L24 42Z"), "#5CF0CF");
        a.Line("M17 10.5H25", "#FFFFFF", 2.2f, .95f);
    }

    static void Key(Drawing a)
    {
        // Shaft, teeth and bow are joined first and the hole is cut from the result, giving one
        // part with one outline. The shaft starts at 21, 21, inside the bow but clear of the hole.
        a.Part(
            Stroke("M21 21L39 39", 6, true)
                .Union(Stroke("M32 32L37.5 26.5", 5))
                .Union(Stroke("M38 38L42.5 33.5", 5))
                .Union(Circle(15.5f, 15.5f, 11.5f))
                .Without(Circle(14.5f, 14.5f, 4.6f)),
            Gold
        );
    }

    static void LootBox(Drawing a)
    {
        a.Part(Box(5, 21, 38, 21, 3.5f), new("#8A5BD8", "#5E3BA6", "#B68CF5"));
        a.Part(Shape("M5 22V17C5 10 9 6.5 15 6.5H33C39 6.5 43 10 43 17V22Z"), new("#A873F2", "#7448C2", "#D2ADFF"));
        a.Part(Shape("M11 6.8H17V42H11Z"), Gold, 1.2f, 1.2f, .8f);
        a.Part(Shape("M31 6.8H37V42H31Z"), Gold, 1.2f, 1.2f, .8f);
        // The band spans y 19.6 to 24.2 and hides the seam where the lid, ending at 22, overlaps
        // the chest, starting at 21. The lock has to follow it.
        a.Part(Box(4.5f, 19.6f, 39, 4.6f, 1.6f), Gold, 1.2f, 1.2f, .8f);
        a.Part(Box(18.5f, 16.5f, 11, 13, 3), Gold, 1.6f, 1.4f, 1);
        a.Fill(Circle(24, 21.6f, 2).Union(Box(23, 21.6f, 2, 4.6f, .6f)), Ink);
    }

    static void Gift(Drawing a)
    {
        a.Part(Box(8, 21, 32, 22, 3), Red);
        a.Part(Box(5, 13.5f, 38, 10, 3), Red);
        a.Part(Box(20, 13.5f, 8, 29.5f), Gold, 1.2f, 1.2f, 0);
        // Both loops of the bow meet at 24, 13.5, the top middle of the ribbon.
        a.Part(Shape("M24 13.5C14 13.5 9 10 11 6.5C14 2 21 5 24 13.5C27 5 34 2 37 6.5C39 10 34 13.5 24 13.5Z"), Gold);
    }

    static void Potion(Drawing a)
    {
        a.Part(Box(18, 4, 12, 7, 2), Wood);
        a.Part(Shape("M19 11H29V18C38 22 41 27 41 32.5C41 40 34 44 24 44S7 40 7 32.5C7 27 10 22 19 18Z"), Steel with { Base = "#E6F3FF" });
        // The liquid keeps about 1.5 units inside the glass, for example x 8.5 to 39.5 within 7 to
        // 41. A change to the flask needs the same change here.
        a.Part(
            Shape("M10 28H38C39 29 39.5 31 39.5 32.5C39.5 39 33 42.5 24 42.5S8.5 39 8.5 32.5C8.5 31 9 29 10 28Z"),
            new("#FF5F8A", "#C42C62", "#FFB5CC"),
            0,
            2.4f,
            1.6f
        );
        a.Fill(Circle(20, 34, 2.4f).Union(Circle(27, 37.5f, 1.6f)), "#FFFFFF", .8f);
    }

    static void Ring(Drawing a)
    {
        a.Part(Circle(24, 29, 15.5f).Without(Circle(24, 29, 9.2f)), Gold);
        // The stone's tip at y 22 hangs into the ring's opening, which starts at 19.8, so the
        // stone is painted over the band.
        a.Part(Rounded("M16 4H32L37 11L24 22L11 11Z", 1.4f), Red, -1, 0, 0);
        a.Fill(Shape("M24 11H36L24 21Z"), "#C22F3A").Fill(Shape("M17 5H24V11H12Z"), "#FFB09A");
    }

    /// <summary>
    /// The figure is described around 0, 0 and resized before it is moved; the other way round, the
    /// scale would act on the position too. At x 19, y 23.5 and scale .9 the head's centre lands on
    /// 19, 16.3 with a radius of 8.28.
    /// </summary>
    static void Bust(Drawing a, float x, float y, float scale, Tone colour)
    {
        a.Part(Shape("M-15 21C-15 8 -9 3 0 3S15 8 15 21Q15 23 13 23H-13Q-15 23 -15 21Z").Stretched(scale, scale).Moved(x, y), colour);
        a.Part(Circle(0, -8, 9.2f).Stretched(scale, scale).Moved(x, y), colour);
    }
}
