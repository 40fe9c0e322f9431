/*
 * Lists the armour items and paints their icons. AddArmour gives Add a category, a number from 1
 * to 4, an id, a display name, the ids of the items it builds on and the painting method. Those
 * ids are separated by spaces, and an empty text means there are none. The painting methods build
 * up layers from back to front on the Drawing they receive, and At opens a scope with its own
 * origin and scale that ends with its using block.
 */
using static Motifs;
using static Shapes;

// Blue cloth and steel, later gold.
static partial class Items
{
    const string Armour = "armour";

    /// <summary>
    /// LeatherVest and IronCuirass share this outline. Both repeat its neckline, 20 9Q24 12 28 9,
    /// and its hem, V40Q24 46 11 40, in paths of their own, so a change here has to be carried over
    /// there.
    /// </summary>
    const string Vest = "M14 6L20 9Q24 12 28 9L34 6L41 12V22L37 25V40Q24 46 11 40V25L7 22V12Z";

    static void AddArmour()
    {
        Add(Armour, 1, "leatherVest", "Leather Vest", "", LeatherVest);
        Add(Armour, 1, "woodenShield", "Wooden Shield", "", WoodenShield);
        Add(Armour, 1, "ironHelm", "Iron Helm", "", IronHelm);
        Add(Armour, 2, "ironCuirass", "Iron Cuirass", "leatherVest", IronCuirass);
        Add(Armour, 2, "kiteShield", "Kite Shield", "woodenShield", KiteShield);
        Add(Armour, 3, "knightPlate", "Knight's Plate", "ironCuirass ironHelm", KnightPlate);
        // The id manaCrystal belongs to the magical items, so ids have to be unique across
        // categories and not just within one.
        Add(Armour, 3, "runeShield", "Rune Shield", "kiteShield manaCrystal", RuneShield);
        Add(Armour, 4, "dragonPlate", "Dragonscale Plate", "knightPlate runeShield", DragonPlate);
    }

    static void LeatherVest(Drawing a)
    {
        a.Part(Shape(Vest), Leather, -1, 2.4f, 1.2f);
        a.Fill(Shape("M20 9Q24 12 28 9L24 17Z"), Leather.Shade);
        a.Line("M24 17V34", Leather.Shade, 2.2f);
        a.Line("M20.5 19L27.5 23M27.5 19L20.5 23M20.5 26.5L27.5 30.5M27.5 26.5L20.5 30.5", "#FFE2B8", 1.9f);
        a.Part(Shape("M11 33Q24 39 37 33V40Q24 46 11 40Z"), Cloth, 1.3f, 1.4f, .8f);
    }

    static void WoodenShield(Drawing a)
    {
        a.Part(Circle(24, 24, 19.5f), Cloth, 0);
        a.Part(Circle(24, 24, 14.5f), Wood, 1.4f, 2, 0);
        // Three grooves divide the boards. The middle one runs from y 11 to 37 and the outer two
        // from 13 to 35, because the round board is shorter there. Comparing x with 24 is exact,
        // as a float holds 24 without rounding.
        foreach (var x in new[] { 17.5f, 24f, 30.5f })
            a.Line($"M{Num(x)} {Num(x == 24 ? 11 : 13)}V{Num(x == 24 ? 37 : 35)}", Wood.Shade, 1.7f);
        a.Part(Circle(24, 24, 5.6f), Iron, 1.4f, 1.8f, 1);
        // Four rivets sit a quarter turn apart, starting at 45 degrees. The radius of 17 is
        // halfway between the board's 14.5 and the rim's 19.5, so the first lands near 36, 36.
        for (int i = 0; i < 4; i++)
            a.Fill(Circle(24 + 17 * MathF.Cos(i * 1.5708f + .785f), 24 + 17 * MathF.Sin(i * 1.5708f + .785f), 1.4f), "#D5F2FF");
    }

    static void IronHelm(Drawing a)
    {
        a.Part(Shape("M24 5C35 5 41 13 41 23V38Q41 42 37 42H30V31H18V42H11Q7 42 7 38V23C7 13 13 5 24 5Z"), Iron, -1, 2.6f, 1.3f);
        // The slit's lower arm reaches y 32 and so runs into the opening between the cheek pieces,
        // which begins at 31.
        a.Fill(Rounded("M13 21H35V27H26.5V32H21.5V27H13Z", 1), Ink);
        a.Part(Box(21.6f, 4.5f, 4.8f, 17, 1.8f), Cloth, 1.2f, 1.2f, .7f);
    }

    static void IronCuirass(Drawing a)
    {
        a.Part(Shape(Vest), Steel, -1, 2.6f, 1.3f);
        a.Fill(Shape("M20 9Q24 12 28 9L27 13Q24 15.5 21 13Z"), Ink);
        a.Line("M11.5 26C16 29.5 21 29 24 25.5C27 29 32 29.5 36.5 26", Steel.Shade, 2.2f);
        a.Line("M24 15V25", Steel.Shade, 2);
        a.Part(Shape("M11 33Q24 39 37 33V40Q24 46 11 40Z"), Cloth, 1.3f, 1.4f, .8f);
    }

    static void KiteShield(Drawing a)
    {
        using (a.At(24, 24, 1.08f, 0))
        {
            a.Part(ShieldShape, Steel, 0);
            // Scopes nest, so the inner shield is drawn at 1.08 times .75, or .81 of its natural
            // size, and leaves a steel rim around it.
            using (a.At(0, 0, .75f, 0))
            {
                a.Part(ShieldShape, Cloth, 1.3f);
                // Within trims the bars to the shield's outline, which lets the boxes be longer
                // than needed.
                a.Fill(ShieldShape.Within(Box(-4, -22, 8, 46)), "#FFF6EA");
                a.Fill(ShieldShape.Within(Box(-22, -7, 44, 7.6f)), "#FFF6EA");
            }
        }
        // Outside both scopes the coordinates are those of the whole icon. The bars cross at about
        // y 21.4 there, so the boss at 21 covers the crossing.
        a.Part(Circle(24, 21, 4), Gold, 1.3f, 1.3f, .8f);
    }

    static void KnightPlate(Drawing a)
    {
        a.Part(Shape("M15 9L20 11Q24 14 28 11L33 9L36 20V40Q24 46 12 40V20Z"), Steel, -1, 2.6f, 1.3f);
        a.Fill(Shape("M20 11Q24 14 28 11L27 15Q24 17 21 15Z"), Ink);
        a.Part(Shape("M12 33Q24 39.5 36 33V40.5Q24 46.5 12 40.5Z"), Cloth, 1.3f, 1.4f, .8f);
        // One shoulder is described and painted twice, with s flipping it about x 24. Its x range
        // of 8 to 21.5 becomes 32 to 45.5 on the right and 2.5 to 16 on the left.
        foreach (var s in new[] { -1f, 1f })
            using (a.At(24, 0, 1, 0, s))
            {
                a.Part(Shape("M8 8C15 3 21 8 21.5 19C17 22 12 21 8 19Z"), Steel, -1, 1.8f, 1.1f);
                a.Part(Stroke("M8.5 18C12 20.5 17 21 21 18.5", 3.4f), Gold, 1.2f, 1, .7f);
            }
        Diamond(a, 24, 25, 4.4f, 5.6f, Blue);
    }

    static void RuneShield(Drawing a)
    {
        using (a.At(24, 24, 1.1f, 0))
        {
            a.Part(ShieldShape, Gold, 0);
            using (a.At(0, 0, .76f, 0))
                a.Part(ShieldShape, Cloth, 1.3f, 2.6f, 1.2f);
            a.Part(Star(10, 3.8f, 4, .8f, 0, -1), new("#BFE9FF", "#5FB4F5", "#FFFFFF"), 1.2f, 1.2f, 0);
            a.Fill(Circle(0, -1, 2), "#FFFFFF");
        }
        // The stones come after the scope has closed, so their positions are not scaled with the
        // shield.
        foreach (var (x, y) in new[] { (9f, 11.5f), (39f, 11.5f), (24f, 41.5f) })
            Stone(a, x, y, 2.7f, Ice, 1.1f);
    }

    static void DragonPlate(Drawing a)
    {
        // The spikes come first so that the plate and the later shoulder pieces cover their roots.
        foreach (var s in new[] { -1f, 1f })
            using (a.At(24, 0, 1, 0, s))
            {
                a.Part(Rounded("M13 10L20 -1L20.5 13Z", 1), Bone, -1, 1.2f, .8f);
                a.Part(Rounded("M17 13L27.5 8L23.5 20Z", 1), Bone, -1, 1.2f, .8f);
            }
        var plate = Shape("M14 10L20 12Q24 15 28 12L34 10L36 21V40.5Q24 47 12 40.5V21Z");
        a.Part(plate, Cloth, -1, 2.6f, 1.2f);
        // Rows hold 4, 3 and 4 scales. The middle row starts 3.5 further right, half a scale, so
        // its arcs begin under the middle of those above.
        for (int row = 0; row < 3; row++)
        for (int column = 0; column < 4 - row % 2; column++)
        {
            float x = (row % 2 == 0 ? 13.5f : 17) + column * 7,
                y = 20 + row * 4.6f;
            // Each arc is 7 wide, equal to the column step, so neighbours touch. Num writes the
            // figures because plain interpolation follows the current culture and may put a
            // decimal comma into the path.
            a.Line($"M{Num(x - 3.5f)} {Num(y)}A3.5 4 0 0 0 {Num(x + 3.5f)} {Num(y)}", "#1F469E", 1.5f, .95f);
        }
        a.Part(Shape("M14 10L20 12Q24 15 28 12L34 10L33 15L24 25L15 15Z"), Gold, 1.3f, 1.6f, .9f);
        a.Part(Shape("M12 33.5Q24 40 36 33.5V41Q24 47.5 12 41Z"), Gold, 1.3f, 1.5f, .9f);
        foreach (var s in new[] { -1f, 1f })
            using (a.At(24, 0, 1, 0, s))
            {
                a.Part(Shape("M9 9C15 4 21.5 9 22.5 21C18 23.5 12.5 22 9 19.5Z"), Gold, -1, 2.2f, 1.2f);
                a.Part(Stroke("M9.5 18.5C13 21 18 22 22 20.5", 3.2f), Cloth, 1.2f, 1, .7f);
            }
        Diamond(a, 24, 18.5f, 3.6f, 4.8f, Red);
        Stone(a, 24, 39.8f, 2.4f, Red, 1);
        Spark(a, 39, 42, 4.4f);
    }
}
