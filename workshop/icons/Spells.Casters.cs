/*
 * Draws the icons for the spells of healers and magicians and registers them. Each legend's method
 * calls Add with a key, a name, a text and a function that paints on a Drawing. These functions
 * put shapes and shared motifs down from back to front, so the order of calls decides what covers
 * what. A frame opened by At shifts, scales and turns what is drawn until its using block ends.
 */
using static Motifs;
using static Shapes;
using static Things;

// Spells of healers and magicians.
static partial class Spells
{
    static void Healer()
    {
        Add("healingBeam", "Healing Beam", "Ties her to an ally and heals as long as she holds it.", HealingBeam);
        Add("guardianLight", "Guardian Light", "Wraps an ally in light that stops the next harm.", GuardianLight);
        Add("mendingCircle", "Mending Circle", "A circle on the ground that heals all who stand in it.", MendingCircle);
    }

    static void GuardianLight(Drawing a)
    {
        // The factor q mirrors the wing: -1 puts it at x -5 with a tilt of 20, 1 at x 5 with a
        // tilt of -20.
        foreach (var q in new[] { -1f, 1f })
            Wing(a, 5 * q, 10, .72f, -20 * q, Cream, q);
        a.Part(Star(12, 4.8f, 4, 1, 0, 4), Gold, -1, 1.8f, 1.1f);
        a.Part(Ellipse(0, -15, 10.5f, 4.6f).Without(Ellipse(0, -15, 6, 1.7f)), Gold, -1, 1.2f, .8f);
    }

    static void MendingCircle(Drawing a)
    {
        // Cutting the small ellipse out of the large one leaves a band 22 - 16 = 6 wide at the
        // sides but only 3.9 in front, so the ring seems to lie flat.
        a.Part(Ellipse(0, 12, 22, 9.5f).Without(Ellipse(0, 12, 16, 5.6f)), new("#5FD96A", "#2F9A55", "#C6FFB9"), -1, 1.4f, .9f);
        a.Part(Cross(12.5f, 4.5f).Moved(0, -6), Cream, -1, 2.2f, 0);
        foreach (var (x, y) in new[] { (-16f, -4f), (16f, -8f) })
            a.Part(Cross(4.4f, 1.7f).Moved(x, y), new("#8DF07A", "#49B656", "#DDFFC9"), 1.3f, .9f, 0);
    }

    static void WitchDoctor()
    {
        Add("hexDoll", "Hex Doll", "What the doll feels, the cursed foe feels too.", HexDoll);
        // A motif that needs a place, a scale or colours is wrapped in a lambda, as Add wants a
        // function of the Drawing alone.
        Add("swampBrew", "Swamp Brew", "Pours out a pool that poisons and slows.", a => Cauldron(a, 0, 2, .98f, Poison));
        Add("spiritMask", "Spirit Mask", "Frightens foes away from his allies.", a => Mask(a, 0, 2, .95f));
    }

    static void HexDoll(Drawing a)
    {
        var cloth = new Tone("#D9A96A", "#A06B38", "#F5D6A0");
        using (a.At(0, 2, 1, 0))
        {
            foreach (var q in new[] { -1f, 1f })
            {
                a.Part(Stroke($"M{Num(q * 5)} 3L{Num(q * 14)} 8", 8), cloth);
                a.Part(Stroke($"M{Num(q * 4)} 11L{Num(q * 5.5f)} 19", 8), cloth);
            }
            a.Part(Box(-8, -2, 16, 17, 5), cloth);
            a.Part(Circle(0, -10, 10.5f), cloth, -1, 2.2f, 1.2f);
            a.Line("M-6.5 -13L-2.5 -9M-2.5 -13L-6.5 -9M2.5 -13L6.5 -9M6.5 -13L2.5 -9", Ink, 2);
            a.Line("M-4 -4.5H4M-2 -6V-3M2 -6V-3", Ink, 1.5f);
            a.Part(HeartShape.Stretched(.22f, .22f).Moved(0, 6), Red, 1, 0, 0);
        }
        // The needle is one path drawn twice: 4 wide in ink, then 1.9 wide in a light colour,
        // which leaves an outline of 1.05 on each side. It lies outside the doll's frame, so the
        // shift by 2 doesn't move it.
        a.Line("M17 -17L4 5", Ink, 4);
        a.Line("M17 -17L4 5", "#E5EDF6", 1.9f);
        a.Part(Circle(17.5f, -18, 4), Plum, 1.4f, 1.2f, .8f);
    }

    static void Magician()
    {
        Add("cardTrick", "Card Trick", "Throws a card that bursts and flies back to his hand.", CardTrick);
        Add("rabbitHat", "Rabbit Run", "Lets rabbits loose that trip everyone in their way.", RabbitHat);
        Add("vanishingAct", "Vanishing Act", "Leaves a puff of smoke and stands elsewhere.", VanishingAct);
    }

    static void CardTrick(Drawing a)
    {
        Card(a, -9, 2, .92f, -24, Blue);
        Card(a, 9, 2, .92f, 24, Blue);
        Card(a, 0, -1, 1.02f, 0, Red);
    }

    static void RabbitHat(Drawing a)
    {
        Rabbit(a, 0, -9, .74f);
        // The hat is drawn upright and turned by 180 about 0, 10, so the brim at y 10 lands at y
        // 0. Left and right change places too, which is why the shade is on the left here and the
        // light on the right. It comes after the rabbit to hide its lower half.
        using (a.At(0, 10, 1, 180))
        {
            a.Part(Shape("M-11 9L-13 -12H13L11 9Z"), HatPurple, -1, 0, 0);
            a.Fill(Shape("M-2 9L-4 -12H-13L-11 9Z"), HatPurple.Shade);
            a.Line("M10 5L11 -9", HatPurple.Light, 2, .9f);
            a.Part(Shape("M-11.2 5L-11.8 -1H11.8L11.2 5Z"), Rose, 1.2f, 0, .7f);
            a.Part(Ellipse(0, 10, 18.5f, 4.6f), HatPurple, -1, 1.6f, 1);
        }
    }

    static void VanishingAct(Drawing a)
    {
        Cloud(a, -2, 6, 1, new("#D9C7FF", "#9A7FDB", "#FFFFFF"));
        using (a.At(6, -4, 1, 40))
        {
            a.Part(Stroke("M0 18V-12", 5), Black, -1, 1.2f, .9f);
            a.Part(Box(-2.7f, -15, 5.4f, 7, 1.6f), Cream, 1.2f, 1, 0);
        }
        Spark(a, 18, -18, 6.5f);
        Spark(a, -14, -12, 4.6f, Pink);
        Spark(a, -2, -17, 3.4f);
    }

    static void TreeEnt()
    {
        Add("wispSwarm", "Wisp Swarm", "Five lights circle his wand and fly at foes.", WispSwarm);
        Add("graspingRoots", "Grasping Roots", "Roots break the ground and hold whoever they reach.", GraspingRoots);
        Add("barkSkin", "Bark Skin", "His bark hardens and turns blows away.", BarkSkin);
    }

    static void WispSwarm(Drawing a)
    {
        a.Part(Circle(0, 0, 15).Without(Circle(0, 0, 12)), new("#8AF5DA", "#35CDB4", "#FFFFFF"), 1.2f, 0, 0);
        for (int i = 0; i < 3; i++)
        {
            // The -90 puts the first wisp at the top: the angles -90, 30 and 150 give the points
            // 0, -15, then 13, 7.5 and -13, 7.5, all on the ring's outer edge.
            float angle = (i * 120 - 90) * MathF.PI / 180;
            Wisp(a, 15 * MathF.Cos(angle), 15 * MathF.Sin(angle), .8f, i * 120 + 60);
        }
    }

    static void GraspingRoots(Drawing a)
    {
        Root(a, -13, 2, .78f, -12, -1);
        Root(a, 14, 2, .78f, 12);
        Root(a, -1, -2, 1.02f, 0);
        // Drawn after the roots, so that the earth covers their lower ends.
        a.Part(Shape("M-23 15Q-12 9 0 13Q12 9 23 15Q20 21 0 21T-23 15Z"), new("#8A5A36", "#5A3519", "#B98A5C"));
        Leaf(a, 13, -12, .36f, 40);
    }

    static void BarkSkin(Drawing a)
    {
        a.Part(ShieldShape.Stretched(1.06f, 1.06f), Bark, -1, 2.8f, 1.3f);
        a.Line("M-11 -10C-9 -2 -11 4 -8 9M11 -10C9 -3 12 3 8 9M-4 -14V-9M4.5 13V8", Bark.Shade, 2.2f);
        // The with makes a copy with another base colour, so the shared Moss stays as it is.
        Leaf(a, -4.5f, 2, .7f, -24, Moss with { Base = "#6CC455" });
        Leaf(a, 6, 0, .58f, 34, Moss with { Base = "#6CC455" });
    }
}
