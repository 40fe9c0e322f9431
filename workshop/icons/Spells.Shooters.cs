/*
 * Registers the spells of four legends and draws their icons. Each legend has one method that
 * hands its spells to Add, in the order they are listed, and the drawing methods it names follow
 * it. Pictures are built from back to front out of shared motifs such as Flame, Arrow and Burst,
 * with plain shapes added where no motif fits. Slanted icons are drawn upright inside a turned
 * a.At scope, which keeps their numbers symmetrical about x 0.
 */
using static Motifs;
using static Shapes;
using static Things;

// Spells of the legends who fight from afar.
static partial class Spells
{
    static void CannonMan()
    {
        Add("leapSpell", "Rocket Leap", "Blasts himself into the air and lands on his foes.", LeapSpell);
        Add("rocket", "Homing Rocket", "Fires a rocket that follows its target.", a => Rocket(a, 0, 0, .98f, 45));
        Add("ironRain", "Iron Rain", "Drops three cannonballs on a spot.", IronRain);
    }

    static void LeapSpell(Drawing a)
    {
        // Flame and cannon share the turn of 212 degrees so that the fire stays in line with the
        // barrel. The flame goes first and its root vanishes behind the cannon.
        Flame(a, -10, 13, .72f, null, null, 212);
        Cannon(a, 2, -2, .84f, 212);
        foreach (var (x, y) in new[] { (17f, 8f), (17f, 16f) })
            Chevron(a, x, y, .62f, 0, Cream);
    }

    static void IronRain(Drawing a)
    {
        foreach (var (x, y, r) in new[] { (12f, -9f, 7f), (-11f, -4f, 7.6f), (4f, 11f, 9f) })
        {
            // The fire trail is drawn for a ball of radius 9, its foot reaching from -9 to 9, and
            // r / 9 fits it to the others: a ball of 7 gets a scale of .78 and a foot of 7 on
            // either side. Each ball follows its own trail, and the largest comes last, in front.
            using (a.At(x, y, r / 9, 0))
                a.Part(Shape("M-9 -2L-3 -24L1 -15L5 -27L9 -2Z"), Fire, 1.3f, 1.4f, 1);
            Ball(a, x, y, r);
        }
    }

    static void Pyromaniac()
    {
        Add("flameJet", "Flame Jet", "Burns everything in a cone ahead.", FlameJet);
        Add("flare", "Signal Flare", "Lights up a place and leaves it burning.", Flare);
        Add("ringOfFire", "Ring of Fire", "Walls himself in with flames.", RingOfFire);
    }

    static void FlameJet(Drawing a)
    {
        using (a.At(0, 0, 1, 45))
        {
            // One outline serves for three layers, so the hotter cores keep the shape of the outer
            // flame. They are moved down by 2.5 and 5, towards the nozzle.
            var flame = Shape(
                "M-4 10C-12 -2 -19 -8 -15 -20C-13 -15 -11 -14 -9 -14C-9 -20 -5 -24 -1 -28C0 -22 3 -20 5 -20C7 -22 8 -24 8 -27C14 -21 17 -14 14 -7C11 0 6 4 4 10Z"
            );
            a.Part(flame, Fire, -1, 2.4f, 1.3f);
            a.Fill(flame.Stretched(.58f, .62f).Moved(0, 2.5f), Ember.Base);
            a.Fill(flame.Stretched(.3f, .36f).Moved(0, 5), Ember.Light);
            a.Part(Box(-4.5f, 15, 9, 13, 2.6f), Navy);
            // The funnel starts at y 6 and so covers the root of the flame at y 10. It also laps
            // over the top of the pipe, which begins at 15; that is why it comes after both.
            a.Part(Shape("M-7.5 6H7.5L4.5 17H-4.5Z"), Gold, -1, 1.8f, 1);
            a.Part(Box(-5.5f, 19, 11, 4, 1.6f), Copper, 1.2f, 1.1f, .7f);
        }
    }

    static void Flare(Drawing a)
    {
        using (a.At(0, 0, 1, 24))
        {
            // The burst reaches down to about y 0 while the tube begins at -6, so the tube must be
            // painted later to look as if the light came out of its top.
            Burst(a, 0, -12, 12, 8, Ember);
            a.Fill(Star(7, 4, 8, .6f, 0, -12), "#FFF8DC");
            a.Part(Box(-5.2f, -6, 10.4f, 28, 2.6f), Red);
            a.Part(Box(-6, -6.5f, 12, 5, 1.8f), Iron, 1.3f, 1.2f, .8f);
            // The band has the same left edge and width as the tube and square corners, so it ends
            // flush with the sides.
            a.Fill(Box(-5.2f, 9, 10.4f, 4, 0), "#FFF6EA");
        }
    }

    static void RingOfFire(Drawing a)
    {
        // Depth comes from the order: the far flames at y -9 first, then the scorched ring, then
        // the sides at y 0 and the near ones at y 7. The scales grow with nearness, .5, .62 and
        // .74, so a flame that is moved up or down needs a new scale and place in the order.
        foreach (var (x, y, s) in new[] { (-9f, -9f, .5f), (9f, -9f, .5f) })
            Flame(a, x, y, s);
        a.Part(Ellipse(0, 6, 20, 10).Without(Ellipse(0, 6, 13.5f, 5.2f)), new("#7A3A2A", "#4F2020", "#B0604A"), -1, 1.4f, 0);
        foreach (var (x, y, s) in new[] { (-18f, 0f, .62f), (18f, 0f, .62f), (-9f, 7f, .74f), (9.5f, 7f, .74f) })
            Flame(a, x, y, s);
    }

    static void ElvenArcher()
    {
        Add("burningArrows", "Burning Arrows", "Her arrows burn for a while.", BurningArrow);
        Add("arrowRain", "Arrow Rain", "Arrows pour down on a wide place.", ArrowRain);
        Add("moonShot", "Moon Shot", "One drawn shot that pierces all in a line.", MoonShot);
    }

    static void ArrowRain(Drawing a)
    {
        // Half a turn makes the arrows fall. The middle one is last and lies over its neighbours.
        foreach (var (x, y) in new[] { (-13f, -3f), (13f, -5f), (0f, 4f) })
            Arrow(a, x, y, .74f, 180, Teal, Pink);
    }

    static void MoonShot(Drawing a)
    {
        using (a.At(0, 0, 1, 45))
        {
            Bow(a, 0, 2, .92f, 0, Wood);
            Arrow(a, 0, 0, .82f, 0, Gem, Pink);
        }
    }

    static void PlanterGirl()
    {
        Add("seedBomb", "Seed Bomb", "A seed that bursts and sprouts where it falls.", SeedBomb);
        Add("thistleTurret", "Thistle Turret", "Plants a thistle that shoots at foes.", a => Thistle(a, 0, 0, 1));
        Add("bloom", "Healing Bloom", "Blossoms open and heal the allies beneath.", Bloom);
    }

    static void SeedBomb(Drawing a)
    {
        Burst(a, 0, 6, 18, 9, Ember, 8);
        // The scope puts 0 0 at the middle of the seed, the same 0 6 where the burst is centred.
        // Shift both together.
        using (a.At(0, 6, 1, 0))
        {
            a.Part(Shape("M0 -13C9 -12 13 -4 12 3C11 10 6 13 0 13S-11 10 -12 3C-13 -4 -9 -12 0 -13Z"), Wood, -1, 2.6f, 1.3f);
            a.Line("M-5 -7C-7 -2 -6 5 -3 9M5 -7C7 -2 6 5 3 9", Wood.Shade, 2);
            // The stem starts at -11, inside the seed, whose top is at -13, so no gap shows
            // between them.
            a.Part(Stroke("M0 -11V-17", 3.6f), Moss, 1.3f, .8f, 0);
            Leaf(a, -5.5f, -20, .48f, -62);
            Leaf(a, 5.5f, -20, .48f, 62);
        }
    }

    static void Bloom(Drawing a)
    {
        Flower(a, 0, 1, 21, 5, Pink, Gold, .52f);
        Spark(a, 17, -16, 4.6f);
        Spark(a, -18, -13, 3.6f);
    }
}
