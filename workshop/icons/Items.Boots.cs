/*
 * Lists the footwear items and paints their icons. AddBoots registers each one with a number, an
 * id, a name and the ids it builds on, next to its painting method. Most of the boots start with
 * Boot, which lays down leather, sole and an optional cuff, and then add their own details on top.
 * MageSlippers and CometShoes have a curled toe and a shorter sole, so they paint those layers
 * themselves.
 */
using static Motifs;
using static Shapes;

// Boots and shoes.
static partial class Items
{
    const string Boots = "boots";

    static void AddBoots()
    {
        Add(Boots, 1, "wornBoots", "Worn Boots", "", WornBoots);
        Add(Boots, 2, "runnerBoots", "Runner's Boots", "wornBoots", RunnerBoots);
        Add(Boots, 2, "ironGreaves", "Iron Greaves", "wornBoots", IronGreaves);
        Add(Boots, 2, "mageSlippers", "Mage Slippers", "wornBoots", MageSlippers);
        Add(Boots, 3, "wingedBoots", "Winged Boots", "runnerBoots", WingedBoots);
        Add(Boots, 3, "guardianGreaves", "Guardian Greaves", "ironGreaves", GuardianGreaves);
        Add(Boots, 3, "cometShoes", "Comet Shoes", "mageSlippers", CometShoes);
        // Both ids named here are registered above with the number 3, and wornBoots is where
        // either line of upgrades begins.
        Add(Boots, 4, "stormStriders", "Stormstriders", "wingedBoots guardianGreaves", StormStriders);
    }

    static void WornBoots(Drawing a)
    {
        // Passing null leaves out the cuff, so this boot brings its own shaft, which starts at y 7
        // instead of 8, and a stitched line marks the top.
        Boot(a, Leather, DarkWood, null, "M14.5 7H30V24.5C36 26.5 43.5 28 43.5 35V37.5H12V25Z");
        a.Line("M14.5 12.5H30", Leather.Shade, 2.4f);
        a.Part(Rounded("M17 20H25.5V28.5H17Z", 1.4f), new("#D9A066", "#A66B3A", "#F2C691"), 1.1f, 1, 0);
        a.Line("M15.8 22.5H18M15.8 26H18M24.5 22.5H27M24.5 26H27", Ink, 1.2f);
    }

    static void RunnerBoots(Drawing a)
    {
        // WingedBoots, which builds on this item, repeats the same three greens. Change them in
        // both places to keep the two boots alike.
        Boot(a, new("#5FBF5C", "#34814A", "#A9E890"), DarkWood, Gold);
        a.Line("M25 18L31 16.5M25.5 23L32 21.5", "#E8FFD0", 2.2f);
        a.Part(Stroke("M3.5 20H9M2.5 28H8", 3.4f), Cream, 1.3f, 0, 0);
    }

    static void IronGreaves(Drawing a)
    {
        Boot(a, Steel, Iron, Cloth);
        a.Line("M13 24.5H30.5M28.5 25.5L26 35M35.5 28L33 35", Ink, 1.5f, .8f);
        a.Line("M22 13.5V23", Steel.Shade, 2.2f);
        a.Fill(Circle(17, 30, 1.5f).Union(Circle(22.5f, 30, 1.5f)), Steel.Shade);
    }

    static void MageSlippers(Drawing a)
    {
        // The sole painted next starts at y 36 and hides the lower edge of this outline at 38.
        a.Part(
            Shape("M13 9H29V24C34 27 37 28 40 26C43 23.5 41 19.5 38.5 20.5C40 14.5 47 17 46 25C45.5 33 42 38 35 38H12V25Z"),
            Plum,
            -1,
            2.2f,
            1.2f
        );
        a.Part(Box(10.5f, 36, 27, 6.4f, 2.5f), DeepGold, 1.4f, 1.4f, .8f);
        a.Part(Box(10.8f, 5, 20.4f, 7.4f, 2.6f), Gold, 1.4f, 1.4f, .9f);
        a.Part(Star(6, 2.5f, 4, .6f, 21, 24), Pale, 0, 0, 0);
    }

    static void WingedBoots(Drawing a)
    {
        Boot(a, new("#5FBF5C", "#34814A", "#A9E890"), DeepGold, Gold, "M18.5 8H33V24.5C38 26.5 44.5 28 44.5 35V37.5H16V25Z");
        Wing(a, 22, 29, .92f, 0, Cream, -1);
        // The stone's centre at y 8.6 puts it in the middle of the cuff, which Boot paints from 5
        // to 12.4.
        Stone(a, 27, 8.6f, 2.6f, Gem, 1.1f);
    }

    static void GuardianGreaves(Drawing a)
    {
        Boot(a, Steel, DeepGold, Gold);
        a.Line("M13 29C20 32 27 32 33 28.5", Steel.Shade, 2.2f);
        // The knee plate starts at y 8 and overlaps the cuff, so it can only follow Boot. The
        // diamond shares its middle line at x 22.
        a.Part(Shape("M22 8L31.5 12.5C32 20 29 25 22 28.5C15 25 12 20 12.5 12.5Z"), Gold, -1, 2, 1.1f);
        Diamond(a, 22, 18, 4.2f, 5.6f, Blue);
    }

    static void CometShoes(Drawing a)
    {
        // The two streaks are joined so that they count as one part, and they come first to stay
        // behind the shoe.
        a.Part(Stroke("M4 20L12 17", 3.6f).Union(Stroke("M2.5 28H12", 3.6f)), Pale, 1.3f, 0, 0);
        a.Part(
            Shape("M15 9H30V24C35 27 38 28 41 26C43.5 23.5 42 19.5 39.5 20.5C41 14.5 47 17 46 25C45.5 33 42 38 35 38H13V25Z"),
            Plum,
            -1,
            2.2f,
            1.2f
        );
        a.Part(Box(11.5f, 36, 27, 6.4f, 2.5f), DeepGold, 1.4f, 1.4f, .8f);
        a.Part(Box(12.3f, 5, 20.4f, 7.4f, 2.6f), Gold, 1.4f, 1.4f, .9f);
        a.Part(Star(9.5f, 4.4f, 5, 1.2f, 23, 25), Gold, 1.3f, 1.3f, .8f);
    }

    static void StormStriders(Drawing a)
    {
        // One wing goes on before the boot and one after it, so the boot stands between them. The
        // last argument of -1 turns both to the left.
        Wing(a, 21, 17, .66f, -14, new("#BFE9FF", "#5FA8F0", "#FFFFFF"), -1);
        Boot(a, Cloth, DeepGold, Gold, "M18.5 8H33.5V24.5C39 26.5 44.5 28 44.5 35V37.5H16V25Z");
        Wing(a, 19.5f, 31, .7f, 2, Cream, -1);
        a.Part(Rounded("M30 13L20 24.5H26.5L23.5 34L35 21.5H28.5L33 13Z", .8f), Gold, 1.3f, 1.2f, .8f);
        Spark(a, 41.5f, 15, 4.8f);
    }

    /// <summary>
    /// A null shape selects the standard outline and a null cuff paints none. Sole and cuff have
    /// fixed places and do not follow the shape: an outline passed in should end near y 37.5, where
    /// the sole, from 35.5 to 42, covers its edge, and have its top within the cuff's 5 to 12.4 if
    /// there is one.
    /// </summary>
    static void Boot(Drawing a, Tone leather, Tone sole, Tone? cuff, string? shape = null)
    {
        a.Part(Shape(shape ?? "M14.5 8H30V24.5C36 26.5 43.5 28 43.5 35V37.5H12V25Z"), leather, -1, 2.2f, 1.2f);
        a.Part(Box(10.5f, 35.5f, 34, 7, 2.6f), sole, 1.4f, 1.5f, .8f);
        if (cuff != null)
            a.Part(Box(11.8f, 5, 20.6f, 7.4f, 2.6f), cuff, 1.4f, 1.4f, .9f);
    }
}
