/*
 * Registers the trinket items and draws their icons as stacks of shapes. AddTrinkets passes Add
 * one drawing method per item, next to a number from 1 to 4, an id, a title and the ids of the
 * items it builds on. The drawing methods share no state and paint on the Drawing they are given.
 * Later calls cover earlier ones, so the order inside a method decides what stays visible.
 */
using static Motifs;
using static Shapes;

// Gold and green stones.
static partial class Items
{
    const string Trinkets = "trinkets";

    /// <summary>
    /// The fifth argument refers to ids from rows above, parted by spaces: sunAmulet lists
    /// cloverLocket and riverPearl. An id that is renamed has to change in these lists too.
    /// </summary>
    static void AddTrinkets()
    {
        Add(Trinkets, 1, "copperRing", "Copper Ring", "", CopperRing);
        Add(Trinkets, 1, "luckyClover", "Lucky Clover", "", LuckyClover);
        Add(Trinkets, 1, "riverPearl", "River Pearl", "", RiverPearl);
        Add(Trinkets, 2, "emeraldRing", "Emerald Ring", "copperRing", EmeraldRing);
        Add(Trinkets, 2, "cloverLocket", "Clover Locket", "luckyClover", CloverLocket);
        Add(Trinkets, 3, "sunAmulet", "Sun Amulet", "cloverLocket riverPearl", SunAmulet);
        Add(Trinkets, 3, "royalSignet", "Royal Signet", "emeraldRing", RoyalSignet);
        Add(Trinkets, 4, "crownOfAges", "Crown of Ages", "royalSignet sunAmulet", CrownOfAges);
    }

    static void CopperRing(Drawing a)
    {
        // Cutting radius 8.6 out of 14 leaves a band 5.4 wide with its top at y 13, where the
        // stone then sits.
        a.Part(Circle(24, 27, 14).Without(Circle(24, 27, 8.6f)), new("#D98A55", "#9A512B", "#FFC79A"));
        Stone(a, 24, 12.5f, 5, Gem, 1.4f);
    }

    static void LuckyClover(Drawing a)
    {
        a.Part(Stroke("M24 26C25 33 28 38 33 42", 4.4f), new("#3FC98A", "#1B8560", "#A6F5C8"), -1, 1, .6f);
        // The turns are 45, 135, 225 and 315 degrees, which puts the leaves on the diagonals and
        // lets the stem leave between the lower two.
        for (int i = 0; i < 4; i++)
            using (a.At(24, 22, 1, 45 + i * 90))
                a.Part(HeartShape.Stretched(.52f, .52f).Moved(0, -10.2f), new("#3FC98A", "#1B8560", "#A6F5C8"), 1.4f, 1.5f, .9f);
        a.Fill(Circle(24, 22, 1.8f), "#D8FFE6");
    }

    static void RiverPearl(Drawing a)
    {
        a.Part(
            Shape("M24 42C13 42 4 33 5 22C6 14 11 10 15 12C16 6 22 5 24 8C26 5 32 6 33 12C37 10 42 14 43 22C44 33 35 42 24 42Z"),
            new("#F2C2B8", "#C07F86", "#FFEDE4"),
            -1,
            2.4f,
            1.3f
        );
        a.Line(
            "M24 39C20 30 19 20 20.5 12M24 39C28 30 29 20 27.5 12M21 39C14 32 11 25 10.5 18M27 39C34 32 37 25 37.5 18",
            "#C07F86",
            1.8f,
            .85f
        );
        Stone(a, 24, 29, 7, new("#C9FFF0", "#5CCDB6", "#FFFFFF"), 1.4f);
    }

    static void EmeraldRing(Drawing a)
    {
        a.Part(Circle(24, 29.5f, 14.5f).Without(Circle(24, 29.5f, 8.6f)), Gold);
        // The gem spans y 4.5 to 22 and hides the top of the band, y 15 to 20.9, so it has to
        // follow the band.
        a.Part(Rounded("M16 4.5H32L37 11L24 22L11 11Z", 1.4f), Gem, -1, 0, 0);
        a.Fill(Shape("M24 11H36L24 21Z"), Gem.Shade)
            .Fill(Shape("M17 5.5H24V11H12.5Z"), Gem.Light)
            .Fill(Shape("M12.5 11H24V21Z"), "#5CF0CF");
    }

    static void CloverLocket(Drawing a)
    {
        a.Part(Stroke("M9 5C11 15 17 18 24 18S37 15 39 5", 3.6f), Gold, 1.4f, 1, .7f);
        using (a.At(24, 30, .86f, 0))
            a.Part(HeartShape, Gold, -1, 2.4f, 1.3f);
        // The clover of LuckyClover at about half size: stretch .25 against .52, offset 4.8
        // against 10.2.
        for (int i = 0; i < 4; i++)
            using (a.At(24, 28.5f, 1, 45 + i * 90))
                a.Fill(HeartShape.Stretched(.25f, .25f).Moved(0, -4.8f), Gem.Shade);
    }

    static void SunAmulet(Drawing a)
    {
        a.Part(Stroke("M7 4C9 12 15 16 24 16S39 12 41 4", 3.6f), Gold, 1.4f, 1, .7f);
        a.Part(Star(16.5f, 11, 12, 1.2f, 24, 29), Gold, -1, 2.2f, 1.2f);
        a.Part(Circle(24, 29, 8.6f), DeepGold, 1.2f, 0, 0);
        Stone(a, 24, 29, 6.4f, Gem, 1.2f);
    }

    static void RoyalSignet(Drawing a)
    {
        a.Part(Circle(24, 31, 13.5f).Without(Circle(24, 31, 7.8f)), Gold);
        // The lower curve dips to y 23.5, (20 + 2 * 27 + 20) / 4, just past the band's inner edge
        // at 23.2.
        a.Part(Rounded("M8 5L16 10L24 2.5L32 10L40 5L37 20Q24 27 11 20Z", 1.6f), Gold, -1, 2, 1.2f);
        Diamond(a, 24, 14.5f, 6, 7, Gem);
        Stone(a, 14.5f, 16, 2.2f, Red, 1);
        Stone(a, 33.5f, 16, 2.2f, Red, 1);
    }

    static void CrownOfAges(Drawing a)
    {
        a.Part(Rounded("M5 15L14 22L24 5L34 22L43 15L39.5 40H8.5Z", 2.2f), Gold, -1, 2.4f, 1.4f);
        a.Part(Box(7.5f, 33, 33, 8.6f, 2.6f), DeepGold, 1.3f, 1.4f, 1);
        Diamond(a, 24, 23, 5.6f, 7.5f, Gem);
        foreach (var (x, y, r) in new[] { (24f, 6f, 3.8f), (5.5f, 15f, 3.3f), (42.5f, 15f, 3.3f) })
            Stone(a, x, y, r, Gem, 1.4f);
        // The stones sit at y 37.3, half way down the base band (33 + 8.6 / 2). Comparing x with
        // 24 is exact, as 24 has an exact float value.
        foreach (var x in new[] { 14.5f, 24f, 33.5f })
            Stone(a, x, 37.3f, 2.3f, x == 24 ? Gem : Red, 1);
        Spark(a, 36, 7, 4.4f);
        Spark(a, 12, 8, 3.4f);
    }
}
