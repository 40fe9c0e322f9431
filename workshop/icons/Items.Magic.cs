/*
 * Lists the magical items and paints their icons. AddMagicalItems registers each one with a
 * number, an id, a name, the ids it builds on and its painting method. Wands and staffs are
 * described upright around 0, 0, with the head at negative y, and Leaning places and tilts them
 * until its using block ends. Books, crystals and the orb use the icon's own coordinates.
 */
using static Motifs;
using static Shapes;

// Violet wood and violet light.
static partial class Items
{
    const string MagicalItems = "magicalItems";

    static void AddMagicalItems()
    {
        Add(MagicalItems, 1, "willowWand", "Willow Wand", "", WillowWand);
        Add(MagicalItems, 1, "manaCrystal", "Mana Crystal", "", ManaCrystal);
        Add(MagicalItems, 1, "oldTome", "Old Tome", "", OldTome);
        Add(MagicalItems, 2, "crystalStaff", "Crystal Staff", "willowWand manaCrystal", CrystalStaff);
        Add(MagicalItems, 2, "starGrimoire", "Star Grimoire", "oldTome", StarGrimoire);
        Add(MagicalItems, 3, "seersOrb", "Seer's Orb", "manaCrystal starGrimoire", SeersOrb);
        Add(MagicalItems, 3, "moonSceptre", "Moon Sceptre", "crystalStaff", MoonSceptre);
        Add(MagicalItems, 4, "starfallStaff", "Starfall Staff", "moonSceptre seersOrb", StarfallStaff);
    }

    static void WillowWand(Drawing a)
    {
        using (Leaning(a, 23, 25))
        {
            a.Part(Stroke("M0 22C-2 12 3 6 0 -8", 5), Wood, -1, 1.4f, .8f);
            // The grip is 6 wide over a stick of 5, so it wraps the lower end instead of vanishing
            // into it.
            a.Part(Stroke("M0 21.5L-.6 15", 6), Plum, 1.2f, 1.2f, .7f);
            a.Part(Star(9.5f, 4, 4, 1, 0, -13), Violet, -1, 1.6f, 1);
        }
    }

    static void ManaCrystal(Drawing a)
    {
        // The outer crystals tilt by 24 either way and are painted first, so the tall middle one
        // covers their inner edges.
        Crystal(a, 14.5f, 31, 5.4f, 11, -24, Plum);
        Crystal(a, 34, 32, 5, 10, 24, Plum);
        Crystal(a, 24, 24, 8, 19.5f, 0, Violet);
    }

    static void OldTome(Drawing a)
    {
        // Only base and shade are replaced; the other values of Plum stay. The spine below repeats
        // the shade as a literal, so the two have to change together.
        a.Part(Box(9, 7, 30, 34, 3.6f), Plum with { Base = "#7A58B8", Shade = "#4F3585" });
        a.Part(Box(13, 35, 27, 6.4f, 2.4f), Cream, 1.3f, 1.4f, 0);
        a.Fill(Box(14, 7, 3, 27), "#4F3585");
        a.Part(Box(21.5f, 14, 13, 8.4f, 1.6f), Violet, 1.2f, 1.2f, .7f);
    }

    static void CrystalStaff(Drawing a)
    {
        using (Leaning(a))
        {
            a.Part(Stroke("M0 26V-6", 5), Wood, -1, 1.4f, .8f);
            a.Part(Box(-3.6f, 13, 7.2f, 4.6f, 1.6f), Gold, 1.2f, 1.2f, .7f);
            Crystal(a, 0, -15.5f, 6.4f, 11, 0, Violet);
            // The claw follows the crystal because it has to grip it from the front: the crystal
            // reaches down to y -4.5 and the claw spans -13 to -1.
            a.Part(Shape("M-9 -13C-9.5 -4 -5 -1 0 -1S9.5 -4 9 -13C7 -8.5 4 -7 0 -7S-7 -8.5 -9 -13Z"), Gold);
        }
    }

    static void StarGrimoire(Drawing a)
    {
        a.Part(Box(7, 5, 34, 37, 4), Plum with { Base = "#7D5BD0", Shade = "#4C3296" });
        a.Part(Box(11, 36, 31, 6.8f, 2.5f), Cream, 1.3f, 1.4f, 0);
        a.Fill(Box(12.6f, 5, 3.2f, 30.4f), "#4C3296");
        a.Part(Star(10.5f, 4.2f, 4, 1, 28, 20), Gold, 1.4f, 1.6f, 1);
        // Each corner piece has its right angle at 0, 0 and is then moved to the cover's right
        // edge at x 41. The second path runs upwards from 35, which keeps it clear of the pages
        // that start at 36.
        foreach (var (x, y, q) in new[] { (41f, 5f, "M0 0H-8L0 8Z"), (41f, 35f, "M0 0H-8L0 -8Z") })
            a.Part(Rounded(q, 1).Moved(x, y), Gold, 1.1f, 0, .6f);
    }

    static void SeersOrb(Drawing a)
    {
        a.Part(Shape("M10 32C11 41 17 44 24 44S37 41 38 32Z"), Gold);
        a.Part(Box(12, 40, 24, 5.4f, 2.2f), DeepGold, 1.3f, 1.2f, .8f);
        a.Part(Circle(24, 20.5f, 17), new("#8757DC", "#5730A6", "#BC94F8"), -1, 3.4f, 1.6f);
        // The glow fades from .95 to 0, and its last colour is the ball's own base, so no edge
        // shows where it ends.
        a.Fill(Circle(24, 20.5f, 13.5f), a.Radial((0, "#EBD6FF", .95f), (.6f, "#B98CFF", .5f), (1, "#8757DC", 0)));
        Crystal(a, 24, 20.5f, 5.6f, 12, 0, new("#E6CCFF", "#A878EA", "#FFFFFF"));
        a.Part(Star(5.6f, 2.4f, 4, .7f, 24, 37.5f), Pale, 1.1f, 0, 0);
        a.Line("M12 16A12.6 12.6 0 0 1 17.8 9.6", "#FFFFFF", 2.8f, .95f);
    }

    static void MoonSceptre(Drawing a)
    {
        using (Leaning(a, 23.5f, 24.5f))
        {
            a.Part(Stroke("M0 27V-2", 5), Plum with { Base = "#7A58C8" }, -1, 1.4f, .8f);
            foreach (var y in new[] { 8f, 18f })
                a.Part(Box(-3.8f, y, 7.6f, 4.4f, 1.6f), Gold, 1.2f, 1.2f, .7f);
            // Cutting a smaller circle that sits higher leaves a crescent. At the bottom it is 9.4
            // thick, from y -7.9 to 1.5; at the top the cut passes the outer edge by 1.6, which
            // opens the horns upwards.
            a.Part(Circle(0, -12, 13.5f).Without(Circle(0, -17.5f, 9.6f)), Gold, -1, 2, 1.1f);
            Crystal(a, 0, -16.5f, 5, 9.5f, 0, Violet);
        }
    }

    static void StarfallStaff(Drawing a)
    {
        using (Leaning(a))
        {
            a.Part(Stroke("M0 27V0", 5.2f), Plum, -1, 1.4f, .8f);
            foreach (var y in new[] { 9f, 18f })
                a.Part(Box(-4, y, 8, 4.8f, 1.6f), Gold, 1.2f, 1.2f, .7f);
            // The crescent reaches from y -6 to 4 on the middle line and so covers the shaft's
            // upper end at 0.
            a.Part(Circle(0, -11, 15).Without(Circle(0, -17.5f, 11.5f)), Gold, -1, 2, 1.1f);
            Diamond(a, 0, .5f, 3.4f, 4.4f, Gem, 1.2f);
            a.Part(Star(11.5f, 5.2f, 5, 1.6f, 0, -19.5f, -45), new("#E9C8FF", "#9A5BE6", "#FFFFFF"), -1, 2.2f, 1.3f);
            a.Fill(Circle(0, -19.5f, 2.5f), "#FFFFFF", .95f);
        }
        // Leaning has ended here, so the sparks are placed in the untilted icon.
        Spark(a, 12, 12, 5, Violet with { Base = "#E9D4FF" });
        Spark(a, 38.5f, 38, 4.4f);
    }
}
