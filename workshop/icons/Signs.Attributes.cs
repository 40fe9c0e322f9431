/*
 * Adds three families of signs to All, in the group "attributes": attributes on a golden plate,
 * masteries on a rosette, and stats without any ground. AddAttributes, AddMasteries and AddStats
 * are the entries, and Attribute, Mastery and Stat build the entry and its Icon. Drawing is done
 * around the point 0, 0. Motifs such as Heart and Drop are shared between the families and made
 * smaller by a.At, whose scale holds until its using ends.
 */
using static Motifs;
using static Shapes;
using static Things;

// Signs of what makes a legend strong.
static partial class Signs
{
    /// <summary>
    /// Keys such as "health" and "armor" return in AddStats, so a key alone does not name one sign;
    /// the kind, "attribute" or "stat", has to go with it.
    /// </summary>
    static void AddAttributes()
    {
        // The last number replaces the usual scale of .66. It multiplies the sword's own: 1.04 ×
        // .74 is about .77.
        Attribute("attackDamage", "Attack", new("#E0605A", "#A9323F", "#FF9C8C"), a => Sword(a, 0, 0, 1.04f, 45, null, Crimson), .74f);
        Attribute("attackSpeed", "Attack speed", new("#E88B3A", "#B45D1E", "#FFC07A"), a => a.Part(BoltShape, Pale, -1, 2, 0));
        Attribute(
            "abilityPower",
            "Spell power",
            new("#8F5BE0", "#6238AE", "#C09AFF"),
            a => a.Part(Star(23, 8, 4, 1.6f), new("#F0E0FF", "#B98CFF", "#FFFFFF"), -1, 2.4f, 0)
        );
        Attribute("health", "Health", new("#3FAF62", "#23794A", "#86E39A"), Heart);
        Attribute("healthRegen", "Recovery", new("#3FAF62", "#23794A", "#86E39A"), HealthRegenAttribute);
        Attribute("mana", "Mana", new("#3C62CF", "#26409A", "#7FA2FF"), Drop);
        Attribute("manaRegen", "Focus", new("#3C62CF", "#26409A", "#7FA2FF"), ManaRegenAttribute);
        Attribute("armor", "Armour", new("#5A6FA0", "#3A4A78", "#93A8D9"), a => Shield(a, Blue, false));
        Attribute("magicResist", "Magic armour", new("#B85BC0", "#7F3490", "#E79AEA"), a => Shield(a, Violet, true));
        Attribute(
            "speed",
            "Speed",
            new("#2FA79B", "#1B716F", "#7FE3D2"),
            a => Boots(a, 0, 0, 1, new("#D08C52", "#9C5F33", "#EDB27C"), false)
        );
    }

    static void HealthRegenAttribute(Drawing a)
    {
        // The using covers the heart alone, which moves up and left and shrinks to make room. The
        // cross follows at the plate's own scale: 12, 11 becomes about 7.9, 7.3 at .66.
        using (a.At(-3, -1, .92f, 0))
            Heart(a);
        a.Part(Cross(9.5f, 3.6f).Moved(12, 11), Cream, -1, 1.4f, 0);
    }

    static void ManaRegenAttribute(Drawing a)
    {
        // The scales multiply: .94 here, 1.12 within Drop and .66 from the plate make about .69.
        using (a.At(-4, 0, .94f, 0))
            Drop(a);
        a.Part(Cross(9.5f, 3.6f).Moved(12, 11), Cream, -1, 1.4f, 0);
    }

    /// <summary>
    /// Motifs that look small or slim get a scale above the usual .6. Heart and the wisp take .68,
    /// the crossed swords .66 and the wing .72.
    /// </summary>
    static void AddMasteries()
    {
        Mastery("might", "Might", new("#D9464F", "#9B2740", "#FF8C86"), MightMastery, .66f);
        Mastery("sorcery", "Sorcery", new("#8F5BE0", "#6238AE", "#C09AFF"), SorceryMastery);
        Mastery("guard", "Guard", new("#3C7BD9", "#24529F", "#8DB8FF"), GuardMastery);
        Mastery("vitality", "Vitality", new("#3FAF62", "#23794A", "#86E39A"), Heart, .68f);
        Mastery("swiftness", "Swiftness", new("#2FA79B", "#1B716F", "#7FE3D2"), a => Wing(a, -13, 8, 1.06f, -4), .72f);
        Mastery("spirit", "Spirit", new("#3C62CF", "#26409A", "#7FA2FF"), a => Wisp(a, 0, 2, 1.16f, 0), .68f);
    }

    static void MightMastery(Drawing a)
    {
        // The second sword lies over the first, so swapping the two lines changes which blade is
        // in front.
        Sword(a, 0, 0, .9f, -45);
        Sword(a, 0, 0, .9f, 45);
    }

    static void SorceryMastery(Drawing a)
    {
        // Four points that reach 20 × .6 = 12 from the centre, inside the disc's radius of 15.6.
        a.Part(Star(20, 7, 4, 1.4f), Pale, -1, 2.2f, 0);
    }

    static void GuardMastery(Drawing a)
    {
        using (a.At(0, 0, 1.04f, 0))
        {
            a.Part(ShieldShape, Steel, -1, 2.6f, 1.4f);
            // The box begins at x 0, so the right half of the shield alone is darkened. Cutting it
            // to ShieldShape keeps the shade from running over the edge. The golden lozenge comes
            // afterwards and covers the middle of the seam.
            a.Fill(ShieldShape.Within(Box(0, -24, 24, 50)), Steel.Shade, .7f);
            a.Part(Rounded("M0 -9L6 0L0 10L-6 0Z", .8f), Gold, 1.3f, 1.2f, 0);
        }
    }

    /// <summary>
    /// These signs stand without a plate, so several have richer colours or an extra edge where the
    /// attribute of the same key is kept plain.
    /// </summary>
    static void AddStats()
    {
        Stat("health", "Health", Heart);
        Stat("healthRegen", "Health recovery", HealthRegenStat);
        Stat("mana", "Mana", Drop);
        Stat("manaRegen", "Mana recovery", ManaRegenStat);
        Stat("attackDamage", "Attack damage", a => Sword(a, 0, 0, 1, 45, null, Crimson));
        Stat("attackSpeed", "Attack speed", a => a.Part(BoltShape, Gold, -1, 2, 1.2f));
        Stat("criticalChance", "Critical hits", CriticalChanceStat);
        Stat("abilityPower", "Spell power", Power);
        Stat("cooldown", "Cooldowns", CooldownStat);
        Stat("armor", "Armour", a => Shield(a, Blue, false));
        Stat("magicResist", "Magic armour", a => Shield(a, Violet, true));
        Stat("speed", "Speed", Speed);
        Stat("lifeSteal", "Life steal", LifeStealStat);
    }

    /// <summary>
    /// Used for stat, attribute and mastery and within both recovery signs; a change here shows in
    /// all of them.
    /// </summary>
    static void Heart(Drawing a) => a.Part(HeartShape, HeartRed, -1, 2.6f, 1.6f);

    /// <summary>
    /// Like the attribute's version, but the heart keeps its full size and the cross is green, as
    /// there is no green plate behind it.
    /// </summary>
    static void HealthRegenStat(Drawing a)
    {
        using (a.At(-2, -1, 1, 0))
            Heart(a);
        a.Part(Cross(9, 3.4f).Moved(12, 11), new("#74D05A", "#3F9A48", "#D0FFC4"), -1, 1.4f, .8f);
    }

    static void Drop(Drawing a)
    {
        // The highlight is drawn inside the same using as the drop, so it grows and moves with it.
        using (a.At(0, 1, 1.12f, 0))
        {
            a.Part(DropShape, Blue, -1, 2.8f, 1.6f);
            a.Line("M-8 6A8.5 8.5 0 0 0 -2.5 13", "#D5F2FF", 2.5f);
        }
    }

    static void ManaRegenStat(Drawing a)
    {
        using (a.At(-3, 0, 1, 0))
            Drop(a);
        a.Part(Cross(9, 3.4f).Moved(12, 12), new("#9BE4FF", "#47A6E0", "#FFFFFF"), -1, 1.4f, .8f);
    }

    static void CriticalChanceStat(Drawing a)
    {
        // Both stars have nine points and the same turn of 8, so the rays of the pale one lie in
        // those of the orange one.
        a.Part(Star(21, 12, 9, 1.2f, 0, 0, 8), new("#FF8A2B", "#D9481F", "#FFD57A"), -1, 2.4f, 1.4f);
        a.Part(Star(12, 7, 9, .8f, 0, 0, 8), Pale, 0, 0, 0);
        // An exclamation mark: the bar runs from y -8 to 1.5, the dot from 2.9 to 8.1. Together
        // they are centred on 0.
        a.Fill(Box(-2.4f, -8, 4.8f, 9.5f, 2).Union(Circle(0, 5.5f, 2.6f)), Ink);
    }

    static void Power(Drawing a)
    {
        // The large star sits a little to the lower left, which leaves the upper right corner to
        // the small one.
        a.Part(Star(21, 7, 4, 1.6f, -2, 2), Violet, -1, 2.4f, 1.4f);
        a.Part(Star(8, 3, 4, .8f, 14, -13), Pale, -1, 1, 0);
    }

    static void CooldownStat(Drawing a)
    {
        // 1.02 × .98 is almost exactly 1, so the hourglass comes out at its normal size.
        using (a.At(0, 0, 1.02f, 0))
            Hourglass(a, 0, 0, .98f, 0);
    }

    static void Speed(Drawing a) => Boots(a, 0, 0, 1, new("#D08C52", "#9C5F33", "#EDB27C"));

    static void LifeStealStat(Drawing a)
    {
        using (a.At(0, 2, 1.06f, 0))
            a.Part(DropShape, Crimson, -1, 2.8f, 1.5f);
        // One fang is described and q mirrors it: x 2 to 9.5 becomes -2 to -9.5. They are drawn
        // outside the using, so the drop's shift and scale do not touch them.
        foreach (var q in new[] { -1f, 1f })
            a.Part(Rounded("M2 0H9.5L6 13.5Z", .8f).Stretched(q, 1), Cream, 1.3f, 1.3f, 0);
    }

    /// <summary>
    /// The scale is meant for a motif that reaches about 24 from the centre: 24 × .66 = 15.84 fits
    /// in the field, which is 17.43 wide to each side.
    /// </summary>
    static void Attribute(string key, string name, Tone colour, Action<Drawing> draw, float scale = .66f) =>
        All.Add(
            new(
                "attributes",
                key,
                name,
                "attribute",
                Icon(a =>
                {
                    var plate = Rounded("M0 -24L21 -12V12L0 24L-21 12V-12Z", 5);
                    a.Part(plate, Gold, 0, 2, 1.4f);
                    // The field is the plate at .83, so the golden rim is about 4 wide at the tips
                    // (24 - 19.92) and 3.6 at the sides (21 - 17.43).
                    var field = plate.Stretched(.83f, .83f);
                    a.Part(field, colour, 1.2f, 0, 0);
                    // A slanted edge from lower left to upper right leaves the lower right of the
                    // field darker. Within cuts it to the field, so the rim stays clear.
                    a.Fill(field.Within(Shape("M-30 30L30 -8V40H-30Z")), colour.Shade, .55f);
                    using (a.At(0, 0, scale, 0))
                        draw(a);
                })
            )
        );

    static void Mastery(string key, string name, Tone colour, Action<Drawing> draw, float scale = .6f) =>
        All.Add(
            new(
                "attributes",
                key,
                name,
                "mastery",
                Icon(a =>
                {
                    // The ribbons come first so that the rosette hides their upper ends; q mirrors
                    // the one on the right to the left.
                    foreach (var q in new[] { -1f, 1f })
                        a.Part(Rounded("M3 8L19 11L17 26L11 21L4 24Z", 1).Stretched(q, 1), Crimson, -1, 1.8f, 1);
                    var rosette = Star(22, 19.2f, 10, 2.4f, 0, -3);
                    a.Part(rosette, Gold, -1, 2.4f, 1.5f);
                    a.Part(Circle(0, -3, 15.6f), colour, 1.3f, 0, 0);
                    // The disc without a copy of itself moved up and left leaves a crescent at the
                    // lower right, which reads as shade.
                    a.Fill(Circle(0, -3, 15.6f).Without(Circle(0, -3, 15.6f).Moved(-2, -2.4f)), colour.Shade);
                    // The sign has to be moved by -3 like rosette and disc, or it would sit below
                    // their centre.
                    using (a.At(0, -3, scale, 0))
                        draw(a);
                })
            )
        );

    static void Stat(string key, string name, Action<Drawing> draw) => All.Add(new("attributes", key, name, "stat", Icon(draw)));

    static readonly Tone HeartRed = new("#FF5F6B", "#C42C4E", "#FFB5AE");
}
