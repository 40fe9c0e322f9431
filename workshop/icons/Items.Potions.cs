/*
 * Lists the consumable items and paints their icons. AddConsumables registers each one with a
 * number, an id, a name, the ids it builds on and its painting method. The potions and elixirs
 * open a scope with At, so that their paths can be written around 0, 0, and pass Bottle an outer
 * outline, a smaller one for the liquid and the tones. An emblem or a glint goes on after Bottle,
 * since it would otherwise be covered.
 */
using static Motifs;
using static Shapes;

// What is used up: potions, bread and a scroll.
static partial class Items
{
    const string Consumables = "consumables";

    static void AddConsumables()
    {
        Add(Consumables, 1, "healthPotion", "Health Potion", "", HealthPotion);
        Add(Consumables, 1, "manaPotion", "Mana Potion", "", ManaPotion);
        Add(Consumables, 1, "honeyBread", "Honey Bread", "", HoneyBread);
        // The same id stands twice in the list, so whatever reads it has to keep repeats and not
        // treat the ids as a set.
        Add(Consumables, 2, "greatHealthPotion", "Great Health Potion", "healthPotion healthPotion", GreatHealthPotion);
        Add(Consumables, 2, "greatManaPotion", "Great Mana Potion", "manaPotion manaPotion", GreatManaPotion);
        // An empty list is not tied to the number 1: this item has the number 2 and builds on
        // nothing.
        Add(Consumables, 2, "scoutScroll", "Scout's Scroll", "", ScoutScroll);
        Add(Consumables, 3, "furyElixir", "Elixir of Fury", "greatHealthPotion greatManaPotion", FuryElixir);
        Add(Consumables, 4, "phoenixElixir", "Phoenix Elixir", "furyElixir", PhoenixElixir);
    }

    static void HealthPotion(Drawing a)
    {
        using (a.At(24, 25, 1, 0))
        {
            // The liquid stays 1.5 units inside the glass, 11.5 against 13 at the sides and 15.5
            // against 17 at the bottom. In both paths S mirrors the previous curve's handle, so
            // changing the right half of the base also bends the left.
            Bottle(
                a,
                "M-4 -11H4V-5.5C10.5 -3 13 2 13 6.5C13 13.5 8 17 0 17S-13 13.5 -13 6.5C-13 2 -10.5 -3 -4 -5.5Z",
                "M-10.8 2H10.8Q11.5 4.5 11.5 6.5C11.5 12.5 7 15.5 0 15.5S-11.5 12.5 -11.5 6.5Q-11.5 4.5 -10.8 2Z",
                Red,
                Wood,
                -17,
                10,
                7
            );
            a.Fill(Circle(-4, 8, 2), "#FFFFFF", .85f);
        }
    }

    static void ManaPotion(Drawing a)
    {
        using (a.At(24, 25, 1, 0))
        {
            // The flat top of the second path, at y 3, is the liquid's surface. Its ends have to
            // stay within the sloping glass, so a steeper flask needs a narrower surface.
            Bottle(
                a,
                "M-4 -11H4V-6L13.5 11Q15 17 9.5 17H-9.5Q-15 17 -13.5 11L-4 -6Z",
                "M-9 3H9L12 10.5Q13.5 15.5 9 15.5H-9Q-13.5 15.5 -12 10.5Z",
                Blue,
                Wood,
                -17,
                10,
                7
            );
            a.Fill(Circle(-3.5f, 9, 2), "#FFFFFF", .85f);
        }
    }

    static void HoneyBread(Drawing a)
    {
        a.Part(
            Shape("M6 26C4 16 13 9 24 9S44 16 42 26C42 30 40 31 39 32V37Q39 40 35 40H13Q9 40 9 37V32C8 31 6 30 6 26Z"),
            new("#E8A452", "#AE6527", "#FFD595"),
            -1,
            2.6f,
            1.4f
        );
        // The honey's lower edge rises and falls between y 22 and 34 to form drips, all of them
        // above the loaf's base at 40.
        a.Part(
            Shape("M12 17C16 11 32 11 36 17C39 21 35 23 34 27Q32 30 31 26Q29 22 26 25Q24 34 21 28Q19 22 16 24Q13 27 12 22Z"),
            Gold,
            1.1f,
            1.4f,
            1
        );
    }

    static void GreatHealthPotion(Drawing a)
    {
        using (a.At(24, 24, 1, 0))
        {
            Bottle(
                a,
                "M-5 -12H5V-8C9 -10.5 19 -8 19 1C19 9 10 14 0 20.5C-10 14 -19 9 -19 1C-19 -8 -9 -10.5 -5 -8Z",
                "M-17.2 -1H17.2C18 7 9.5 12.5 0 18.7C-9.5 12.5 -18 7 -17.2 -1Z",
                Red,
                Wood,
                -20.5f,
                11,
                8,
                true
            );
            // The cross is moved to y 5.5, below the liquid's surface at -1, so that the red
            // surrounds it.
            a.Part(Cross(5.4f, 1.9f).Moved(0, 5.5f), Cream, 0, 0, 0);
        }
    }

    static void GreatManaPotion(Drawing a)
    {
        using (a.At(24, 24, 1, 0))
        {
            Bottle(
                a,
                "M-5 -12H5V-7C7 -1 17.5 3 17.5 10.5C17.5 18 10 20.5 0 20.5S-17.5 18 -17.5 10.5C-17.5 3 -7 -1 -5 -7Z",
                "M-13.5 2.5H13.5C15.5 5 16 8 16 10.5C16 16.5 9 19 0 19S-16 16.5 -16 10.5C-16 8 -15.5 5 -13.5 2.5Z",
                Blue,
                Wood,
                -20.5f,
                11,
                8,
                true
            );
            // The star shares its centre height, y 10.5, with the widest part of the flask.
            a.Part(Star(6.4f, 2.5f, 4, .6f, 0, 10.5f), Cream, 0, 0, 0);
        }
    }

    static void ScoutScroll(Drawing a)
    {
        a.Part(Shape("M12 9H37V37H12Z"), new("#FFE6B8", "#D9A968", "#FFF7E0"));
        a.Part(Shape("M16 23C19 18 30 18 33 23C30 28 19 28 16 23Z"), Cream, 1.3f, 0, 0);
        a.Fill(Circle(24.5f, 23, 3.1f), "#2FA8FF").Fill(Circle(24.5f, 23, 1.5f), Ink);
        // The rollers cover y 5 to 12.6 and 35 to 42.6, hiding the paper's edges at 9 and 37, so
        // the paper has to be painted before them.
        foreach (var y in new[] { 5f, 35f })
        {
            a.Part(Box(7.5f, y, 33, 7.6f, 3.8f), new("#F2C98C", "#B98445", "#FFF0CF"), -1, 1.6f, .9f);
            // The caps are 6 high on a roller of 7.6, and the offset of .8 centres them. Left and
            // right mirror each other about x 24: 5 to 10.4 and 37.6 to 43.
            a.Part(Box(5, y + .8f, 5.4f, 6, 1.8f), Red, 1.2f, 1.1f, .7f);
            a.Part(Box(37.6f, y + .8f, 5.4f, 6, 1.8f), Red, 1.2f, 1.1f, .7f);
        }
    }

    static void FuryElixir(Drawing a)
    {
        using (a.At(24, 24, 1, 0))
        {
            Bottle(
                a,
                "M-5 -12H5V-8L16.5 1V11L8 20.5H-8L-16.5 11V1L-5 -8Z",
                "M-15 2H15V10.5L7.4 19H-7.4L-15 10.5Z",
                Fire,
                Gold,
                -20.5f,
                11,
                8,
                true
            );
            // The inner scope shrinks the flame to .42 and sets its origin 9 below the bottle's,
            // so it lies inside the liquid, which spans y 2 to 19.
            using (a.At(0, 9, .42f, 0))
                a.Fill(FlameShape, "#FFF3C4");
        }
    }

    static void PhoenixElixir(Drawing a)
    {
        // The factor s mirrors position, angle and facing together: -1 gives x 15 and an angle of
        // 30, 1 gives x 33 and -30. The wings come first so that the bottle covers their roots.
        foreach (var s in new[] { -1f, 1f })
            Wing(a, 24 + 9 * s, 31, .62f, -30 * s, Fire with { Base = "#FFA23A" }, s);
        using (a.At(24, 25, 1, 0))
        {
            // The flame is painted before the bottle, so the neck and stopper stand in front of
            // its lower end.
            Flame(a, 0, -13.5f, .46f);
            Bottle(
                a,
                "M-4 -9H4V-5.5C10 -3 13 2 13 7.5C13 15 8 18.5 0 18.5S-13 15 -13 7.5C-13 2 -10 -3 -4 -5.5Z",
                "M-11.2 3H11.2Q11.5 5 11.5 7.5C11.5 13.5 7 17 0 17S-11.5 13.5 -11.5 7.5Q-11.5 5 -11.2 3Z",
                new("#FFC53D", "#F07A1F", "#FFF3C4"),
                Gold,
                -10.5f,
                10,
                4,
                true
            );
            a.Part(Star(6.2f, 2.8f, 5, 1, 0, 9), Cream, 0, 0, 0);
        }
    }
}
