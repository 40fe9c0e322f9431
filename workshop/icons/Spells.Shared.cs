/*
 * Registers spell icons and draws them as layers of vector shapes. Legend and Commander hand Add a
 * key, a title, a sentence and a callback that takes a Drawing; the callback is either a drawing
 * method from below or a lambda round a ready-made motif. Within a drawing method the calls paint
 * in order, so a later shape covers an earlier one and moving a line changes the picture.
 * Coordinates lie around 0 0 with y growing downwards. a.At shifts, scales and turns what is drawn
 * until its using ends, so it matters whether a shape stands inside or after that scope.
 */
using static Motifs;
using static Shapes;
using static Things;

// Spells that any legend can learn, and the commander's.
static partial class Spells
{
    static void Legend()
    {
        Add("leap", "Leap", "Jumps over walls to a chosen spot.", Leap);
        Add("shield", "Shield", "A bubble that takes the next blows.", Shield);
        Add("heal", "Heal", "Gives back health at once.", Heal);
        Add("haste", "Haste", "Moves and strikes faster for a moment.", Haste);
        Add("blink", "Blink", "Steps through the air a short way.", Blink);
        Add("snare", "Snare", "A hidden loop that holds whoever steps in.", Snare);
        Add("fireArrow", "Fire Arrow", "A burning shot that sets its target alight.", FireArrow);
        // The callback may take only the Drawing, so a motif that wants a place, a size or tones
        // is wrapped in a lambda that fixes them, here at 0 0 and scale 1.
        Add("totem", "Totem", "A carved pole that strengthens allies near it.", a => Totem(a, 0, 0, 1, Wood, Gold, Red));
        Add("wisps", "Wisps", "Little lights that chase the nearest foes.", Wisps);
        Add("roots", "Roots", "Holds a foe in place.", a => BoundBoot(a, 0, 0, 1));
        Add("strike", "Strike", "Lightning falls on the marked foe.", Strike);
        Add("cleanse", "Cleanse", "Washes away everything harmful.", Cleanse);
    }

    static void Leap(Drawing a)
    {
        // The shaft ends at 13 -1, just inside the head, whose upper edge runs at about y -1.5
        // there. Move one without the other and a gap opens between them.
        a.Part(Stroke("M-17 13C-14 -10 4 -16 13 -1", 7), Green, -1, 1.8f, 1.1f);
        a.Part(Rounded("M20 -6L18 12L3 5Z", 1.4f), Green, -1, 1.8f, 1.1f);
        a.Fill(Stroke("M-17 13C-14 -10 4 -16 13 -1", 4).Within(Stroke("M-17 13C-14 -10 4 -16 13 -1", 4)), "#74D05A");
        a.Part(Ellipse(16, 18, 9, 3.4f), Pale, 1.3f, 0, 0);
        a.Part(Ellipse(-17, 18, 6, 2.6f), Pale, 1.3f, 0, 0);
    }

    static void Shield(Drawing a)
    {
        a.Part(Circle(0, 0, 21), new("#7CCBFF", "#3B8FE0", "#E3F6FF"), -1, 3.4f, 1.6f);
        a.Fill(Circle(0, 0, 16.5f), "#BDE6FF", .55f);
        // The shield is drawn at .62 of its size so that it stays within the bubble of radius 21.
        // The star comes after the scope has ended, so its 6.2 is in full icon units and is not
        // shrunk along with the shield.
        using (a.At(0, .5f, .62f, 0))
        {
            a.Part(ShieldShape, Cream, 2, 2.2f, 0);
        }
        a.Part(Star(6.2f, 2.5f, 4, .5f, 0, 0), Blue, 0, 0, 0);
        a.Line("M-15.5 -7A17 17 0 0 1 -8 -14.8", "#FFFFFF", 2.8f);
    }

    static void Heal(Drawing a)
    {
        using (a.At(0, 1, 1.08f, 0))
            a.Part(HeartShape, new("#5FD96A", "#2F9A55", "#C6FFB9"), -1, 2.8f, 1.6f);
        // The upright of a heart is widest above its middle, so the cross is lifted by 1.5.
        a.Part(Cross(9, 3.2f).Moved(0, -1.5f), Cream, 1.3f, 1.5f, 0);
    }

    static void Haste(Drawing a)
    {
        // The wing goes first because the bolt has to lie over it.
        Wing(a, 0, 8, .94f, 8, Cream, -1);
        using (a.At(8, 0, .98f, 8))
            a.Part(BoltShape, Gold, -1, 2, 1.2f);
    }

    static void Blink(Drawing a)
    {
        // The dots climb towards the star and swell on the way: -17 17 with radius 2.6, -10 10
        // with 3.5, -3 3 with 4.4. The next step would be 4 -4, where the star at 7 -6 takes over.
        for (int i = 0; i < 3; i++)
            a.Part(Circle(-17 + i * 7, 17 - i * 7, 2.6f + i * .9f), Violet, 1.3f, .8f, .5f);
        a.Part(Star(20, 7, 4, 1.2f, 7, -6), new("#C9A2FF", "#8457D6", "#FFFFFF"), -1, 2.4f, 1.4f);
        a.Fill(Star(9, 3.4f, 4, .6f, 7, -6), "#FFFFFF");
    }

    static void Snare(Drawing a)
    {
        var rope = new Tone("#E3B676", "#A8713A", "#FFE3B0");
        a.Part(Stroke("M-12 5C-16 -6 -4 -9 2 -13S13 -20 17 -22", 5), rope, -1, 1.5f, .9f);
        // Cutting the small ellipse out of the large one leaves a flat ring of rope, seen at a
        // slant. It is drawn after the loose end, so it covers that end's foot.
        a.Part(Ellipse(0, 9, 21.5f, 11).Without(Ellipse(0, 9, 15.5f, 6)), rope, -1, 1.8f, 1.1f);
        // Twelve short lines, 30 degrees apart, give the rope its twist. Each starts near the
        // inner rim and ends .16 radians further on near the outer one. The first runs from about
        // 15.6 10.3 to 19.5 12.7. The radii 15.9 by 6.4 and 20.8 by 10.5 keep them inside the ring
        // of 15.5 by 6 to 21.5 by 11, so a new ring size needs new radii here.
        for (int i = 0; i < 12; i++)
        {
            float angle = i * MathF.PI / 6 + .2f;
            a.Line(
                $"M{Num(15.9f * MathF.Cos(angle))} {Num(9 + 6.4f * MathF.Sin(angle))}L{Num(20.8f * MathF.Cos(angle + .16f))} {Num(9 + 10.5f * MathF.Sin(angle + .16f))}",
                rope.Shade,
                1.5f,
                .9f
            );
        }
        // The red binding spans x -17 to -7.5 and y -.5 to 7.5. That hides the spot at -12 5 where
        // the loose end meets the loop, so it must come after both.
        a.Part(Box(-17, -.5f, 9.5f, 8, 3), Red, -1, 1.5f, .9f);
        Leaf(a, 19, -1, .46f, 52);
        Leaf(a, -1, 20.5f, .4f, -70);
    }

    static void FireArrow(Drawing a)
    {
        // Flame and arrow are both drawn upright and turned together by 45 degrees, which keeps
        // them on one axis. The flame comes first so that the arrow stays readable on top.
        using (a.At(0, 0, 1, 45))
        {
            a.Part(
                Shape("M0 -24C9 -14 13 -6 11 4C10 12 6 20 5 28C3 22 2 20 0 20C-2 22 -4 24 -5 30C-8 20 -13 12 -12 2C-11 -8 -6 -15 0 -24Z"),
                Fire,
                -1,
                2.4f,
                1.3f
            );
            Arrow(a, 0, 0, .8f, 0, Steel, Ember, Wood);
        }
    }

    static void Wisps(Drawing a)
    {
        var tone = new Tone("#D4F25A", "#86AE2C", "#FAFFD0");
        // The two small wisps go first, so the large one in the middle overlaps them and seems
        // nearest.
        Wisp(a, -13, 9, .72f, -28, tone);
        Wisp(a, 14, 9, .68f, 30, tone);
        Wisp(a, 0, -3, 1.14f, 0, tone);
        Spark(a, 17, -13, 4.6f);
        Spark(a, -16, -9, 3.6f);
    }

    static void Strike(Drawing a)
    {
        Burst(a, -3, 14, 14, 9, Sky, 4);
        // The white star repeats the -3, 14, 9 and 4 of the burst above so that the two sit on
        // each other; change them together. The bolt is painted last, and its tip at -8 19 lies
        // over both.
        a.Fill(Star(9.5f, 5.6f, 9, .7f, -3, 14, 4), "#FFFFFF");
        a.Part(Rounded("M7 -26L-13 3H-3L-8 19L17 -7H5L15 -26Z", 1.4f), new("#FFF0A8", "#F5B52E", "#FFFFFF"), -1, 2.6f, 1.3f);
    }

    static void Cleanse(Drawing a)
    {
        // The with expression makes a copy of Teal with another Base, so other icons that use Teal
        // keep their colour.
        using (a.At(-2, 0, 1.12f, 0))
            a.Part(DropShape, Teal with { Base = "#4FE0CC" }, -1, 2.8f, 1.5f);
        a.Part(Star(8.5f, 3.3f, 4, .7f, -2, 5), Cream, 0, 1.2f, 0);
        foreach (var (x, y, r) in new[] { (16f, -10f, 4.4f), (19f, 2f, 2.8f), (-17f, -9f, 3.4f) })
            Stone(a, x, y, r, new("#CFF8FF", "#7FC9E0", "#FFFFFF"));
    }

    static void Commander()
    {
        Add("rallyBanner", "Rally Banner", "All your legends run and fight faster.", a => Banner(a, 0, 0, 1));
        Add("meteor", "Meteor", "A burning rock falls on a chosen place.", Meteor);
        Add("healingRain", "Healing Rain", "Rain that heals all allies in a wide place.", HealingRain);
        Add("fortify", "Fortify", "Your towers take no harm for a while.", Fortify);
        Add("farSight", "Far Sight", "Shows a part of the map that lies in fog.", FarSight);
        Add("secondWind", "Second Wind", "Your legends' spells are ready again sooner.", SecondWind);
    }

    static void Meteor(Drawing a)
    {
        // Only the burning tail is turned by 45 degrees. Its flat foot, at 0 8 before the turn,
        // lands at about -5.7 5.7.
        using (a.At(0, 0, 1, 45))
        {
            a.Part(
                Shape("M-13 8C-14 -6 -9 -12 -10 -27C-4 -22 -3 -18 -2 -14C0 -20 2 -25 6 -30C6 -22 8 -18 10 -14C14 -6 14 2 13 8Z"),
                Fire,
                -1,
                2.2f,
                1.3f
            );
            a.Fill(Shape("M-8 8C-8 -3 -5 -8 -5 -16C-2 -12 0 -9 1 -6C3 -10 4 -13 5 -17C6 -8 9 -2 8 8Z"), Ember.Base);
        }
        // The rock stands outside the turned scope, so -7 8 is its real place in the icon. There
        // it hides the foot of the tail, and the glowing cracks are then laid over it.
        Rock(a, -7, 8, .74f, 12, new("#7E5A6A", "#4A3046", "#C58A80"));
        a.Line("M-13 6L-8 9L-9 14M-4 2L-1 6", Fire.Light, 2);
    }

    static void HealingRain(Drawing a)
    {
        Cloud(a, 0, -7, 1.08f);
        // The arm width follows the size at .37 of it, so crosses of 5 and 5.6 keep the same look,
        // with 1.85 and about 2.07.
        foreach (var (x, y, r) in new[] { (-12f, 13f, 5f), (0f, 18f, 5.6f), (12f, 13f, 5f) })
            a.Part(Cross(r, r * .37f).Moved(x, y), new("#6FE07A", "#2F9A55", "#D0FFC4"), -1, 1.2f, 0);
    }

    static void Fortify(Drawing a)
    {
        Tower(a, -4, 0, 1);
        // The scopes nest and their scales multiply: the blue shield ends up at .68 times .74,
        // about half size, centred on the gold one, which shows round it as a rim.
        using (a.At(9, 7, .68f, 0))
        {
            a.Part(ShieldShape, Gold, 2, 0, 0);
            using (a.At(0, 0, .74f, 0))
                a.Part(ShieldShape, Blue, 1.6f, 2.4f, 1.4f);
        }
    }

    static void FarSight(Drawing a)
    {
        // Five lashes fan out round 0 4 at -60, -30, 0, 30 and 60 degrees. The middle one spans y
        // -14 to -18.5, clear of the lid, whose top is at -11.
        for (int i = 0; i < 5; i++)
            using (a.At(0, 4, 1, -60 + i * 30))
                a.Part(Stroke("M0 -18V-22.5", 4), Gold, 1.3f, .9f, 0);
        a.Part(Shape("M-21 4C-14 -7 -7 -11 0 -11S14 -7 21 4C14 14 7 18 0 18S-14 14 -21 4Z"), Cream, -1, 2, 0);
        a.Part(Circle(0, 3.5f, 9.4f), Plum, 1.3f, 2, 1);
        a.Fill(Circle(0, 3.5f, 4.4f), Ink);
        a.Fill(Circle(-3, .2f, 2.6f), "#FFFFFF");
    }

    static void SecondWind(Drawing a)
    {
        // Both arcs span 115 degrees and lie half a turn apart, which leaves two gaps of 65
        // degrees for the arrowheads.
        a.Part(Arc(0, 0, 20, -60, 55, 4.6f), Gem, 1.4f, 1.2f, .8f);
        a.Part(Arc(0, 0, 20, 120, 235, 4.6f), Gem, 1.4f, 1.2f, .8f);
        // The head sits where the first arc ends: 20 times the cosine and sine of 55 degrees is
        // 11.5 and 16.4. The second head is the same point with both signs turned, for 235
        // degrees. A new radius or end angle needs new numbers here.
        using (a.At(11.5f, 16.4f, 1, 145))
            a.Part(Rounded("M0 -7L7 4H-7Z", .8f), Gem, 1.4f, 1, .6f);
        using (a.At(-11.5f, -16.4f, 1, -35))
            a.Part(Rounded("M0 -7L7 4H-7Z", .8f), Gem, 1.4f, 1, .6f);
        Hourglass(a, 0, 0, .66f, 0);
    }
}
