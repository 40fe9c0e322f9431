/*
 * Adds the signs for what acts on a legend to All, in the group "effects". AddHarmful and
 * AddHelpful are the entries; both go through Status, which draws a round plate in the colours of
 * harm or help and then the motif on top, scaled. Larger motifs have their own method, small ones
 * are given as a lambda. All of them draw around 0, 0 and need not know of the plate or its scale.
 */
using static Motifs;
using static Shapes;
using static Things;

// Signs of what acts on a legend.
static partial class Signs
{
    /// <summary>
    /// Base, shade and light of the two plates. Status takes all three from here, so one change
    /// recolours every sign of that kind.
    /// </summary>
    static readonly Tone Harmful = new("#A32C52", "#74193D", "#D9567A"),
        Helpful = new("#2C7FA6", "#1B5680", "#5FB8D6");

    /// <summary>
    /// Passing false for helps picks both the red plate and the word "harms". The keys have to
    /// differ from those in AddHelpful if they are to be told apart by key, since both lists share
    /// one group.
    /// </summary>
    static void AddHarmful()
    {
        Status("slow", "Slowed", false, a => Snail(a, 0, 0, 1.05f));
        Status("stun", "Stunned", false, Stun, .86f);
        Status("root", "Rooted", false, a => BoundBoot(a, 0, 0, .94f));
        Status("silence", "Silenced", false, Silence);
        Status("burn", "Burning", false, a => Flame(a, 0, 1, 1.06f));
        Status("poison", "Poisoned", false, PoisonSign);
        Status("freeze", "Frozen", false, a => Snow(a));
        Status("marked", "Marked", false, Marked, .9f);
        Status("weak", "Weakened", false, a => BrokenSword(a, 0, 0, .92f, 40));
    }

    static void Stun(Drawing a)
    {
        // A flat ring: the inner ellipse is cut out of the outer one, 5 thinner at the sides and
        // 3.4 at top and bottom. The stars come later and so lie in front of it.
        a.Part(Ellipse(0, 6, 19, 7).Without(Ellipse(0, 6, 14, 3.6f)), Ember, 1.3f, 1, 0);
        a.Part(Star(12.5f, 5.8f, 5, 1.6f, 0, -7), Gold, -1, 2, 1.2f);
        a.Part(Star(8, 3.7f, 5, 1.1f, -15, 8), Gold, -1, 1.4f, .9f);
        a.Part(Star(8, 3.7f, 5, 1.1f, 15, 8), Gold, -1, 1.4f, .9f);
    }

    static void Silence(Drawing a)
    {
        a.Part(Box(-19, -17, 38, 27, 10).Union(Shape("M-10 6L-13 21L4 9Z")), Cream, -1, 2.2f, 1.2f);
        // The cross is centred on y -3.5, the middle of the bubble without its tail (-17 to 10).
        // Both strokes are joined first, so that no outline runs through the crossing.
        a.Part(Stroke("M-7 -10L7 3", 5.4f).Union(Stroke("M7 -10L-7 3", 5.4f)), Red, 1.3f, 1.3f, .8f);
    }

    static void PoisonSign(Drawing a)
    {
        using (a.At(0, 0, 1.08f, 0))
            a.Part(DropShape, Poison, -1, 2.8f, 1.5f);
        // The skull is drawn at about full size and brought to .44, then moved down by 6 to where
        // the drop is wide. Its half width of 18 becomes 7.9. The eyes are in the same using and
        // keep their place in it.
        using (a.At(0, 6, .44f, 0))
        {
            a.Fill(
                Shape("M0 -19C11 -19 18 -12 18 -3C18 3 15 6.5 11 8.5V16H-11V8.5C-15 6.5 -18 3 -18 -3C-18 -12 -11 -19 0 -19Z"),
                "#23502C"
            );
            a.Fill(Circle(-7, -2, 5).Union(Circle(7, -2, 5)), Poison.Light);
        }
    }

    static void Marked(Drawing a)
    {
        // The four bars run from 20 to 8 and cross the ring between 15 and 10. The union gives all
        // of it one outline, and the bars stop short of the dot, whose radius is 4.
        a.Part(Circle(0, 0, 15).Without(Circle(0, 0, 10)).Union(Stroke("M0 -20V-8M0 8V20M-20 0H-8M8 0H20", 4.6f)), Ember, -1, 1.6f, 1);
        a.Part(Circle(0, 0, 4), Red, 1.3f, 1, .6f);
    }

    /// <summary>
    /// Some of these keys belong to single abilities and not to a general state, but they pass
    /// through Status in the same way.
    /// </summary>
    static void AddHelpful()
    {
        Status("shield", "Shielded", true, ShieldSign);
        Status("ironskin", "Ironskin", true, Ironskin);
        Status("regeneration", "Regenerating", true, Regeneration);
        Status("haste", "Hastened", true, a => a.Part(BoltShape, Gold, -1, 2, 1.2f), .92f);
        Status("rage", "Enraged", true, Rage);
        Status("invisible", "Invisible", true, Invisible);
        Status("sprint", "Sprinting", true, a => Boots(a, 2, 0, .94f, new("#5FBF5C", "#34814A", "#A9E890")));
        Status("rockGiantTotem", "Totem's power", true, a => Totem(a, 0, 0, .95f, Granite, Amber, Green));
        Status("treeEntWisps", "Wisps", true, TreeEntWisps, .86f);
        Status("ogreMeleeMode", "Bare fists", true, a => Fist(a, 0, -1, .98f, 0, Troll, Cream));
        Status("homeBaseRegeneration", "Rest at the base", true, HomeBaseRegeneration);
        Status("healerChannel", "Healing", true, HealingBeam);
        Status("elvenArcherBurnActivated", "Burning arrows", true, BurningArrow);
    }

    static void ShieldSign(Drawing a)
    {
        // The scale multiplies with the plate's: 1.04 × .8 = .832.
        using (a.At(0, 0, 1.04f, 0))
            Shield(a, Blue, false);
    }

    static void Ironskin(Drawing a)
    {
        a.Part(Shape("M-8 -18L-4 -15Q0 -12 4 -15L8 -18L18 -11V0L14 3V15Q0 22 -14 15V3L-18 0V-11Z"), Steel, -1, 2.8f, 1.4f);
        a.Line("M-11.5 3C-7 6 -2.5 5 0 2C2.5 5 7 6 11.5 3M0 -9V2M-8 12Q0 15 8 12", Steel.Shade, 2.4f);
    }

    static void Regeneration(Drawing a)
    {
        // Takes HeartShape directly, because Heart has its red fixed. The cross moves up by 2 to
        // the wide part of the heart.
        a.Part(HeartShape, new("#5FD96A", "#2F9A55", "#C6FFB9"), -1, 2.6f, 1.6f);
        a.Part(Cross(9, 3.2f).Moved(0, -2), Cream, 0, 1.2f, 0);
    }

    static void Rage(Drawing a)
    {
        // The horns come before the head, which covers their roots.
        foreach (var q in new[] { -1f, 1f })
            a.Part(Shape("M7 -12C13 -12 17 -16 16 -23C23 -17 21 -7 13 -5Z").Stretched(q, 1), Bone, -1, 1.4f, .8f);
        a.Part(Circle(0, 1, 16.5f), Red, -1, 3, 1.5f);
        foreach (var q in new[] { -1f, 1f })
        {
            // For each side the white of the eye, the pupil and then the brow, which thus lies
            // over both. With q at -1 the brow is "M-2 -1L-12 -7": low in the middle and high
            // outside, which makes the face look angry.
            a.Fill(Rounded("M2.5 .5L12 -5V2.5Q7 6 2.5 .5Z", .6f).Stretched(q, 1), "#FFF6EA");
            a.Fill(Circle(q * 7, .9f, 1.7f), Ink);
            a.Line($"M{Num(q * 2)} -1L{Num(q * 12)} -7", Ink, 2.8f);
        }
        a.Fill(Box(-8, 7.5f, 16, 5.5f, 2), Ink);
        // The teeth start at the upper edge of the mouth, y 7.5, and end at 11.5, within its depth
        // of 13. Drawn before the mouth they would vanish.
        a.Fill(Shape("M-6 7.5H-2L-4 11.5ZM2 7.5H6L4 11.5Z"), "#FFF6EA");
    }

    static void Invisible(Drawing a)
    {
        // The lower edge goes up and down between 19 and 14, which gives the ghost its ragged hem.
        a.Part(
            Shape("M-16 19V-3C-16 -14 -9 -20 0 -20S16 -14 16 -3V19L10.5 14L5.5 19L0 14L-5.5 19L-10.5 14Z"),
            new("#D9C7FF", "#9A7FDB", "#FFFFFF"),
            -1,
            2.4f,
            1.4f
        );
        a.Fill(Ellipse(-5.5f, -4, 2.8f, 4).Union(Ellipse(5.5f, -4, 2.8f, 4)), Ink);
        a.Fill(Ellipse(0, 5, 2.6f, 2.2f), Ink);
    }

    static void TreeEntWisps(Drawing a)
    {
        // The two small wisps lean outwards and stand behind; the large one comes last and covers
        // where they meet.
        Wisp(a, -11, 7, .7f, -25);
        Wisp(a, 11, 7, .7f, 25);
        Wisp(a, 0, -4, 1.02f, 0);
    }

    static void HomeBaseRegeneration(Drawing a)
    {
        a.Part(Shape("M-14 -3H14V16Q14 19 11 19H-11Q-14 19 -14 16Z"), Cream);
        // The roof is drawn over the wall and hides its top down to y 3. The cross at 10.5 is
        // therefore near the middle of the wall that can still be seen.
        a.Part(Rounded("M0 -20L21 -1L17.5 3H-17.5L-21 -1Z", 2), Blue);
        a.Part(Cross(7.5f, 2.8f).Moved(0, 10.5f), new("#5FD96A", "#2F9A55", "#C6FFB9"), 1.2f, 1, 0);
    }

    // A round plate, red for harm and blue for help. The sign reaches over its edge.
    static void Status(string key, string name, bool helps, Action<Drawing> draw, float scale = .8f) =>
        All.Add(
            new(
                "effects",
                key,
                name,
                helps ? "helps" : "harms",
                Icon(a =>
                {
                    a.Part(Circle(0, 0, 20.6f), helps ? Helpful : Harmful, 0, 0, 0);
                    // The plate without its inner circle leaves a light rim 2.2 wide, from 18.4 to
                    // 20.6.
                    a.Fill(Circle(0, 0, 20.6f).Without(Circle(0, 0, 18.4f)), (helps ? Helpful : Harmful).Light);
                    // The inner disc sits 1 lower but is cut to the circle inside the rim. So a
                    // thin line of the base colour stays at the top, and nothing runs over the rim
                    // below.
                    a.Fill(
                        Circle(0, 1, 18.4f).Within(Circle(0, 0, 18.4f)),
                        a.Gradient(helps ? Helpful.Shade : Harmful.Shade, helps ? Helpful.Base : Harmful.Base)
                    );
                    using (a.At(0, 0, scale, 0))
                        draw(a);
                })
            )
        );

    static void Snow(Drawing a)
    {
        var p = Stroke("M0 -19V19M-6 -14.5L0 -8.5L6 -14.5M-6 14.5L0 8.5L6 14.5", 4.6f);
        // The stroke is the same at both ends, so turns of 60 and 120 degrees are enough for six
        // arms. This relies on Turned giving back a new path: p is used again after the first
        // turn.
        a.Part(p.Union(p.Turned(60, 0, 0)).Union(p.Turned(120, 0, 0)), Ice);
        // Covers the point where the three strokes cross.
        a.Part(Circle(0, 0, 4.6f), Cream, 0, 1, 0);
    }
}
