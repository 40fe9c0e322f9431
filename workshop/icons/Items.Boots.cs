using static Motifs;
using static Shapes;

// Boots and shoes.
static partial class Items
{
    const string Boots = "boots";

    static void AddBoots()
    {
        Add(
            Boots,
            1,
            "wornBoots",
            "Worn Boots",
            "",
            a =>
            {
                Boot(a, Leather, DarkWood, null, "M14.500 7H30V24.500C36 26.500 43.500 28 43.500 35V37.500H12V25Z");
                a.Line("M14.500 12.500H30", Leather.Shade, 2.4f);
                a.Part(Rounded("M17 20H25.500V28.500H17Z", 1.4f), new("#D9A066", "#A66B3A", "#F2C691"), 1.1f, 1, 0);
                a.Line("M15.800 22.500H18M15.800 26H18M24.500 22.500H27M24.500 26H27", Ink, 1.2f);
            }
        );
        Add(
            Boots,
            2,
            "runnerBoots",
            "Runner's Boots",
            "wornBoots",
            a =>
            {
                Boot(a, new("#5FBF5C", "#34814A", "#A9E890"), DarkWood, Gold);
                a.Line("M25 18L31 16.500M25.500 23L32 21.500", "#E8FFD0", 2.2f);
                using (a.At(0, 0, 1, 0))
                    a.Part(Stroke("M3.500 20H9M2.500 28H8", 3.4f), Cream, 1.3f, 0, 0);
            }
        );
        Add(
            Boots,
            2,
            "ironGreaves",
            "Iron Greaves",
            "wornBoots",
            a =>
            {
                Boot(a, Steel, Iron, Cloth);
                a.Line("M13 24.500H30.500M28.500 25.500L26 35M35.500 28L33 35", Ink, 1.5f, .8f);
                a.Line("M22 13.500V23", Steel.Shade, 2.2f);
                a.Fill(Circle(17, 30, 1.5f).Union(Circle(22.500f, 30, 1.5f)), Steel.Shade);
            }
        );
        Add(
            Boots,
            2,
            "mageSlippers",
            "Mage Slippers",
            "wornBoots",
            a =>
            {
                a.Part(
                    Shape(
                        "M13 9H29V24C34 27 37 28 40 26C43 23.500 41 19.500 38.500 20.500C40 14.500 47 17 46 25C45.500 33 42 38 35 38H12V25Z"
                    ),
                    Plum,
                    -1,
                    2.2f,
                    1.2f
                );
                a.Part(Box(10.5f, 36, 27, 6.4f, 2.5f), DeepGold, 1.4f, 1.4f, .8f);
                a.Part(Box(10.8f, 5, 20.4f, 7.4f, 2.6f), Gold, 1.4f, 1.4f, .9f);
                a.Part(Star(6, 2.5f, 4, .6f, 21, 24), Pale, 0, 0, 0);
            }
        );
        Add(
            Boots,
            3,
            "wingedBoots",
            "Winged Boots",
            "runnerBoots",
            a =>
            {
                Boot(
                    a,
                    new("#5FBF5C", "#34814A", "#A9E890"),
                    DeepGold,
                    Gold,
                    "M18.500 8H33V24.500C38 26.500 44.500 28 44.500 35V37.500H16V25Z"
                );
                Wing(a, 22, 29, .92f, 0, Cream, -1);
                Stone(a, 27, 8.6f, 2.6f, Gem, 1.1f);
            }
        );
        Add(
            Boots,
            3,
            "guardianGreaves",
            "Guardian Greaves",
            "ironGreaves",
            a =>
            {
                Boot(a, Steel, DeepGold, Gold);
                a.Line("M13 29C20 32 27 32 33 28.500", Steel.Shade, 2.2f);
                a.Part(Shape("M22 8L31.500 12.500C32 20 29 25 22 28.500C15 25 12 20 12.500 12.500Z"), Gold, -1, 2, 1.1f);
                Diamond(a, 22, 18, 4.2f, 5.6f, Blue);
            }
        );
        Add(
            Boots,
            3,
            "cometShoes",
            "Comet Shoes",
            "mageSlippers",
            a =>
            {
                a.Part(Stroke("M4 20L12 17", 3.6f).Union(Stroke("M2.500 28H12", 3.6f)), Pale, 1.3f, 0, 0);
                a.Part(
                    Shape(
                        "M15 9H30V24C35 27 38 28 41 26C43.500 23.500 42 19.500 39.500 20.500C41 14.500 47 17 46 25C45.500 33 42 38 35 38H13V25Z"
                    ),
                    Plum,
                    -1,
                    2.2f,
                    1.2f
                );
                a.Part(Box(11.5f, 36, 27, 6.4f, 2.5f), DeepGold, 1.4f, 1.4f, .8f);
                a.Part(Box(12.3f, 5, 20.4f, 7.4f, 2.6f), Gold, 1.4f, 1.4f, .9f);
                a.Part(Star(9.5f, 4.4f, 5, 1.2f, 23, 25), Gold, 1.3f, 1.3f, .8f);
            }
        );
        Add(
            Boots,
            4,
            "stormStriders",
            "Stormstriders",
            "wingedBoots guardianGreaves",
            a =>
            {
                Wing(a, 21, 17, .66f, -14, new("#BFE9FF", "#5FA8F0", "#FFFFFF"), -1);
                Boot(a, Cloth, DeepGold, Gold, "M18.500 8H33.500V24.500C39 26.500 44.500 28 44.500 35V37.500H16V25Z");
                Wing(a, 19.5f, 31, .7f, 2, Cream, -1);
                a.Part(Rounded("M30 13L20 24.500H26.500L23.500 34L35 21.500H28.500L33 13Z", .8f), Gold, 1.3f, 1.2f, .8f);
                Spark(a, 41.5f, 15, 4.8f);
            }
        );
    }

    static void Boot(Drawing a, Tone leather, Tone sole, Tone? cuff, string? shape = null)
    {
        a.Part(Shape(shape ?? "M14.500 8H30V24.500C36 26.500 43.500 28 43.500 35V37.500H12V25Z"), leather, -1, 2.2f, 1.2f);
        a.Part(Box(10.5f, 35.5f, 34, 7, 2.6f), sole, 1.4f, 1.5f, .8f);
        if (cuff != null)
            a.Part(Box(11.8f, 5, 20.6f, 7.4f, 2.6f), cuff, 1.4f, 1.4f, .9f);
    }
}
