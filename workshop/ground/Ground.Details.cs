/*
 * Strews tufts, flowers, pebbles, ripples and isles over the land, and lays fords, bridges and
 * camps at their places. The scattering methods draw a place from the shared dice, drop it if it
 * comes too close to something laid out on the map, and hand what remains to Flat. As all of them
 * draw from one sequence, an added, removed or reordered draw changes everything scattered after
 * it. GrassOverEdges also reads the outline in paths, so Paths must have run before.
 */
using SkiaSharp;

// Flat things scattered on the ground.
partial class Ground
{
    void GrassDetails()
    {
        // Names that stand here twice come up twice as often: tuft-a, tuft-c and tuft-d in 2 of 8
        // draws each, tuft-b and clover in 1.
        string[] tufts = { "tuft-a", "tuft-b", "tuft-c", "tuft-d", "tuft-c", "tuft-d", "clover", "tuft-a" };
        // A grid shaken by less than half its spacing looks random but leaves no bare spots or
        // heaps: neighbours in a row stay at least 1.0 - .84 = .16 apart.
        for (double row = -24; row < 24; row += .82)
        for (double column = -38; column < 38; column += 1.0)
        {
            double x = column + dice.Between(-.42, .42),
                y = row + dice.Between(-.34, .34);
            double toLane = FromLane(x, y),
                toRiver = FromRiver(x, y);
            if (
                y > CliffY(x) - 1.9
                || y < ShoreY(x) + .35
                || toLane < 1.75
                || toRiver < 2.0
                || FromTrail(x, y) < .85
                || FromCamp(x, y) < .25
            )
                continue;
            double noise = Noise(x / 3, y / 3, 91);
            if (dice.Next() < .16)
                continue;
            string piece = tufts[dice.Index(tufts.Length)];
            // Only well away from the lanes. Of the tufts replaced, 62 % become ferns, and the
            // remaining 38 % are split evenly into leaves and mushrooms. The last draws happen
            // only if the tests before them hold, so their order counts too.
            if (toLane > 3.6 && noise > .12 && dice.Next() < .16)
                piece = dice.Next() < .62 ? "fern" : (dice.Next() < .5 ? "leaves" : "mushroom");
            Flat(piece, x, y, dice.Between(.85, 1.25), dice.Next() < .5);
        }
    }

    // Flowers in drifts of one kind.
    void Flowers()
    {
        string[] flowers = { "flower-white", "flower-yellow", "flower-lilac" };
        for (int i = 0; i < 210; i++)
        {
            double x = dice.Between(-36, 36),
                y = dice.Between(-23, 23);
            if (y > CliffY(x) - 2.1 || y < ShoreY(x) + .5)
                continue;
            double toLane = FromLane(x, y);
            // Closer than 1.9 to a lane's middle there is never a drift, and beyond 4.6 three of
            // five are dropped, so flowers gather beside the roads.
            if (toLane < 1.9 || toLane > 4.6 && dice.Next() < .6)
                continue;
            string kind = flowers[dice.Index(3)];
            // Index(3) gives 0 to 2, so a drift has 2 to 4 flowers, less those that fail the test
            // below.
            int count = 2 + dice.Index(3);
            for (int n = 0; n < count; n++)
            {
                double flowerX = x + dice.Between(-.8, .8),
                    flowerY = y + dice.Between(-.5, .5);
                // Tested again for each flower, as it can land up to .8 beside the drift's middle
                // and so on a road or in the water.
                if (
                    FromLane(flowerX, flowerY) > 1.85
                    && FromRiver(flowerX, flowerY) > 2.1
                    && FromTrail(flowerX, flowerY) > .9
                    && FromCamp(flowerX, flowerY) > .2
                    && flowerY > ShoreY(flowerX) + .4
                )
                    Flat(kind, flowerX, flowerY, dice.Between(.75, 1.05), dice.Next() < .5);
            }
        }
    }

    // Grass hangs over the edges of paths.
    void GrassOverEdges()
    {
        using var edge = new SKPathMeasure(paths, false);
        do
        {
            float length = edge.Length;
            // Pieces of outline shorter than 3 game units are passed over; continue still reaches
            // NextContour in the loop's condition, so the walk goes on.
            if (length < 300)
                continue;
            // Steps of 37 to 105 pixels, so that the tufts don't hang at regular intervals.
            for (double way = dice.Between(0, 62); way < length; way += dice.Between(62 * .6, 62 * 1.7))
            {
                edge.GetPositionAndTangent((float)way, out var place, out var tangent);
                // Back from the picture to game units: 100 pixels each, and y grows upwards here
                // but downwards there.
                double x = place.X / 100,
                    y = -place.Y / 100;
                // Only edges with road 14 pixels above them get grass, which are the lower ones.
                // The tangent has length 1, so .25 leaves out stretches steeper than about 75
                // degrees.
                if (
                    FromRiver(x, y) > 1.9
                    && FromCamp(x, y) > 0
                    && FromBase(x, y) > 6.1
                    && Math.Abs(tangent.X) > .25
                    && paths.Contains(place.X, place.Y - 14)
                )
                    Flat("edge-a", x, y - .05, dice.Between(.7, 1.05), dice.Next() < .5);
            }
        } while (edge.NextContour());
    }

    void PathDetails()
    {
        var details = new List<(double x, double y)>();
        for (int lane = 0; lane < 3; lane++)
            foreach (var p in laneCurves[lane])
            {
                if (dice.Next() > .8)
                    continue;
                double x = p.x + dice.Between(-1.2, 1.2),
                    y = p.y + dice.Between(-.8, .8);
                double toLane = FromLane(x, y);
                // The shift above can carry a piece off the road, so its distance is measured
                // anew. The list holds the pieces of all three lanes, which keeps them 1.0 apart
                // where lanes meet as well.
                if (toLane > 1.15 || FromRiver(x, y) < 2.3 || FromBase(x, y) < 6.3 || details.Any(e => Distance(e.x, e.y, x, y) < 1.0))
                    continue;
                details.Add((x, y));
                string piece = new[]
                {
                    "pebbles-a",
                    "pebbles-b",
                    "pebbles-b",
                    "crack",
                    "cobble-a",
                    "cobble-b",
                    "wear-a",
                    "wear-b",
                    "wear-b",
                }[dice.Index(9)];
                // Wear and large cobbles belong in the middle of the road: a wear-a drawn .7 from
                // it becomes pebbles-a, while a cobble-a may stay up to .8. Only the wear pieces
                // begin with a w.
                if (piece[0] == 'w' && toLane > .6 || piece == "cobble-a" && toLane > .8)
                    piece = "pebbles-a";
                Flat(piece, x, y, dice.Between(.8, 1.1), dice.Next() < .5);
            }
        foreach (var trail in trailCurves)
        foreach (var p in trail)
            if (dice.Next() < .16)
            {
                double x = p.x + dice.Between(-.35, .35),
                    y = p.y + dice.Between(-.2, .2);
                // Where a trail runs into a lane, the river or a camp, that place has its own
                // details.
                if (FromLane(x, y) > 1.8 && FromRiver(x, y) > 2.1 && FromCamp(x, y) > .3)
                    Flat(dice.Next() < .6 ? "pebbles-a" : "pebbles-b", x, y, dice.Between(.7, 1));
            }
    }

    void RiverDetails()
    {
        string[] ripples = ["ripple-a", "ripple-b", "ripple-c", "ripple-b"],
            stones = ["river-stone-a", "river-stone-b", "lily"];
        foreach (var p in riverCurve.Where(p => Math.Abs(p.y) <= 23.6))
        {
            if (dice.Next() < .55)
            {
                double x = p.x + dice.Between(-1, 1),
                    y = p.y + dice.Between(-.3, .3) - .2;
                // Keeps ripples off the picture of the dragon's pit, which lies round the same
                // point.
                if (Distance(dragonPit.x, dragonPit.y, x, y) > 4.4)
                    Flat(ripples[dice.Index(4)], x, y, dice.Between(.7, 1.1), dice.Next() < .5);
            }
            // No stones near the ford of the mid lane, nor from 18.6 to 23.4 up or down, where the
            // bridges lie.
            if (dice.Next() < .11 && Math.Abs(p.y) > 3 && Math.Abs(Math.Abs(p.y) - 21) > 2.4)
            {
                int side = dice.Next() < .5 ? -1 : 1;
                // At .8 to 1.25 from the middle line, stones and lilies lie towards a bank and
                // leave the middle free.
                double x = p.x + side * dice.Between(.8, 1.25);
                if (Distance(dragonPit.x, dragonPit.y, x, p.y) > 5)
                    Flat(stones[dice.Index(3)], x, p.y - .3, dice.Between(.75, 1.05), dice.Next() < .5);
            }
        }
    }

    void PondDetails()
    {
        for (int i = 0; i < 8; i++)
        {
            double angle = dice.Between(0, 6.28),
                away = dice.Between(1.9, 3.1),
                x = pond.x + Math.Cos(angle) * away,
                y = pond.y - .25 + Math.Sin(angle) * away * Squash;
            // Rounds 0, 3 and 6 give stones, the other five lilies.
            Flat(i % 3 == 0 ? "river-stone-b" : "lily", x, y, dice.Between(.85, 1.2), i % 2 == 0);
        }
    }

    void SeaDetails()
    {
        string[] ripples = ["ripple-a", "ripple-b", "ripple-c", "ripple-a", "ripple-c"];
        for (int i = 0; i < 330; i++)
        {
            double x = dice.Between(-38, 38),
                y = dice.Between(-25.8, -4);
            // The 2.2 below the shore's edge are left to the cliff and the surf that Sea paints
            // there.
            if (y > ShoreY(x) - 2.2)
                continue;
            Flat(ripples[dice.Index(5)], x, y, dice.Between(.9, 1.6), dice.Next() < .5);
            if (dice.Next() < .05)
                Flat("river-stone-a", x + 1, y - .6, dice.Between(1, 1.6));
        }
        // The isles have fixed places and use no dice, so moving one leaves the scattered things
        // as they are.
        Flat("isle", -31.2, -14.8);
        Flat("isle", -22.6, -21.8, .8);
        Flat("isle", 30.2, -17.2, 1.05, true);
        Flat("isle", 22.0, -22.6, .7, true);
        Flat("isle", 35.6, -10.8, .75, true);
        Flat("isle", -35.9, -22.0, .7);
    }

    void FlatLandmarks()
    {
        // A camp's name in the map is also the name of its picture.
        foreach (var camp in camps)
            Flat(camp.name, camp.x, camp.y, 1, camp.x > 0);
        // The river's ends are looked up on its curve, so the waterfalls follow when the map's
        // river moves.
        Flat("waterfall", RiverX(23.4), 23.0, 1);
        Flat("waterfall", RiverX(-24), ShoreY(RiverX(-24)) - 1.75, .96);
        Flat("bridge", 0, 20.95);
        Flat("ford", 0, 0);
        foreach (int side in new[] { -1, 1 })
        {
            // Two overlapping pieces, one left and one right of the middle line, span the river at
            // each of these fords.
            Flat("ford-small", RiverX(side * 4.65) - .62, side * 4.65, 1);
            Flat("ford-small", RiverX(side * 4.65) + .85, side * 4.65, .95);
        }
        Flat("bridge", 0, -21.05);
        Flat("dragon-pit", dragonPit.x, dragonPit.y);
        foreach (int side in new[] { -1, 1 })
            Flat("ford-small", dragonPit.x + side * 4.6, dragonPit.y + .1);
    }
}
