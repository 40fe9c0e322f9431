/*
 * Paints the land as flat shapes laid over each other, where a later one covers the earlier. Much
 * of the relief comes from one trick: a shape is cut with a shifted copy of itself, which leaves a
 * strip of the colour below along one side. Shapes are in pixels, 100 to a game unit with y
 * downwards, while the curves and distances are in game units. Paths must run before River, which
 * keeps its verge off the roads, and River fills bed with the outline of the river's hollow.
 */
using SkiaSharp;

// The painted land: sea, grass, roads, cliff and river.
partial class Ground
{
    void Sea()
    {
        svg.Append("<rect x=\"-4350\" y=\"-2600\" width=\"8700\" height=\"5200\" fill=\"#3F9FC8\"/>\n");
        // From the widest ring to the narrowest, each lighter than the last, or the wide ones
        // would cover the surf. They are moved down because the water meets the foot of the cliff,
        // not the edge of the grass.
        Fill(Rough(Grown(Moved(land, 0, 120), 260), 60, 3, 90, 400), "#47ABCF");
        Fill(Rough(Grown(Moved(land, 0, 120), 130), 40, 4, 70, 300), "#55BAD8");
        Fill(Rough(Grown(Moved(land, 0, 130), 48), 20, 6, 50, 200), "#7FD2E3");
        Fill(Rough(Grown(Moved(land, 0, 128), 18), 14, 7, 40, 120), "#DDF5F5");
        // Dice of its own, here and in the other edges, keep these draws from shifting the shared
        // sequence.
        Cliff(shore, 125, "#8E7A6E", new Dice(3), false);
    }

    void Grass()
    {
        Fill(land, "#5C9247");
        // The copy is moved up by 9, so a dark rim of 9 pixels stays along the lower edges.
        Fill(Common(land, Moved(land, 0, -9)), "#7FB85A");
        var band = Union(
            Band(laneCurves[0], 6.6),
            Band(laneCurves[1], 6.2),
            Band(laneCurves[2], 6.6),
            Disc(-26.5, 0, 8.6),
            Disc(26.5, 0, 8.6)
        );
        var field = Without(land, plateau);
        // Whatever lies outside the strips round lanes and bases. Roughening can push the outline
        // over the shore, so it is cut with the land again before it is filled.
        var jungle = Rough(Without(field, band), 46, 21, 60, 260);
        Fill(Common(jungle, land), "#73AD54");
        // Another 1.1 game units away from the lanes, which makes the grass darken in two steps.
        var deep = Rough(Without(field, Union(Grown(band, 110))), 60, 22, 70, 300);
        Fill(Common(deep, land), "#6BA550");
        for (int i = 0; i < 520; i++)
        {
            double x = dice.Between(-37, 37),
                y = dice.Between(-24, 24);
            if (y > CliffY(x) - .8 || y < ShoreY(x) + 1)
                continue;
            double toLane = FromLane(x, y);
            bool isJungle = toLane > 3.4;
            double size = dice.Between(.35, 1.5);
            bool isLight = dice.Next() < .55;
            // Patches are about half as high as wide, to lie flat on the slanted ground; y changes
            // its sign on the way into the picture.
            Fill(
                Blob(x * 100, -y * 100, size * 100, size * 48, i, 12, .18),
                isJungle ? (isLight ? "#79B259" : "#669F4C") : (isLight ? "#8AC266" : "#77B054"),
                .75
            );
        }
    }

    void Paths()
    {
        var laneBand = Union([Band(laneCurves[0], 3.0), Band(laneCurves[1], 3.3), Band(laneCurves[2], 3.0), .. bridgeheads]);
        var trailBand = trailCurves.Select(t => Band(t, 1.25)).Aggregate((a, b) => Union(a, b));
        var lane = Rough(laneBand, 17, 31);
        var trail = Rough(trailBand, 13, 33, 26, 90);
        // Kept in a field: River, its verge and GrassOverEdges need the final outline, with lanes
        // and trails joined.
        paths = Union(lane, trail);
        Fill(Rough(Grown(laneBand, 55), 22, 35, 44, 150), "#8CC466", .8);
        Fill(Grown(paths, 9), "#5C9247");
        Fill(paths, "#A67C52");
        // The copy is moved down by 11, so the darker earth shows along the upper edges and the
        // road looks sunk into the grass.
        Fill(Common(paths, Moved(paths, 0, 11)), "#C6A878");
        // The trail is roughened with the same numbers as above, so that its lighter middle is cut
        // to the trail's own edge.
        Fill(
            Common(
                Rough(trailBand.Simplify(), 13, 33, 26, 90),
                Rough(trailCurves.Select(t => Band(t, .62)).Aggregate((a, b) => Union(a, b)), 16, 39, 30, 90)
            ),
            "#D3B787"
        );
        // Cut with all paths, not just the lanes: where a trail comes in from above, no dark bank
        // runs across its mouth.
        Fill(Common(lane, Moved(paths, 0, 11)), "#D9B98A");
        var inner = Rough(Union(Band(laneCurves[0], 1.9), Band(laneCurves[1], 2.1), Band(laneCurves[2], 1.9)), 30, 37, 40, 170);
        Fill(Common(inner, Moved(paths, 0, 14)), "#E2C698");
        string Turf(double x, double y) =>
            FromLane(x, y) < 2.7 ? "#89C264"
            : FromLane(x, y) < 4 ? "#7CB55A"
            : "#71AB53";
        // No turf where a road enters the river, a camp or a base, as there is no grass edge to
        // hang over.
        TurfOverEdge(paths, 13, new Dice(5), Turf, (x, y) => FromRiver(x, y) > 1.95 && FromCamp(x, y) > .1 && FromBase(x, y) > 5.9);
    }

    void NorthCliff()
    {
        // The plateau's shadow, to the right and below. It comes before the cliff, whose face
        // covers the part next to the plateau.
        Fill(Common(Moved(plateau, 26, 212), land), "#1B1030", .16);
        Cliff(cliff, 165, "#8A8399", new Dice(9), true);
        Fill(plateau, "#5C9247");
        Fill(Moved(plateau, 0, -8), "#6FAE54");
        Fill(Rough(Moved(plateau, 0, -120), 40, 8, 80, 300), "#5E9B4D");
    }

    // With the pond and the lake of the dragon's pit.
    void River()
    {
        var riverBand = Union(Band(riverCurve, 3.3), Disc(dragonPit.x, dragonPit.y, 5.4), Disc(pond.x, pond.y, 3.9));
        bed = Rough(riverBand, 20, 41, 36, 150);
        // Ends the river just below the shore's edge at the place where it flows out.
        bed = Common(bed, Area(new[] { (-39.0, 26.5), (39, 26.5), (39, ShoreY(-.4) - .02), (-39, ShoreY(-.4) - .02) }));
        // The strip below the plateau's edge is the cliff's face. It is taken out of the bed, or
        // the river would be painted over the rock.
        var face = Without(Moved(plateau, 0, 168), Moved(plateau, 0, -14));
        bed = Without(bed, face);
        var verge = Without(Without(Rough(Grown(bed, 34), 26, 45, 46, 170), Grown(paths, 24)), Grown(face, 2));
        Fill(Common(verge, land), "#83BD5F", .75);
        Fill(Common(Without(Grown(bed, 11), face), land), "#5C9247");
        Fill(bed, "#9A7654");
        // Copies moved down by 13, 30 and 46 lay the upper bank in steps: 13 pixels of light
        // earth, 17 of dark earth, 16 of dark water, then the foam.
        Fill(Common(bed, Moved(bed, 0, 13)), "#7D5C47");
        var wet = Common(bed, Moved(bed, 0, 30));
        Fill(wet, "#3A93BC");
        var foam = Common(bed, Moved(bed, 0, 46));
        Fill(foam, "#D9F4F4");
        // Three shifted copies leave a rim of foam on all sides: 6 pixels above and below, 4 on
        // the right and 5 on the left.
        var water = Common(Moved(foam, 0, 6), Moved(foam, -4, -6));
        water = Common(water, Moved(foam, 5, 0));
        Fill(water, "#62C1DC");
        var core = Union(Band(riverCurve, 2.2), Disc(dragonPit.x, dragonPit.y, 4.9));
        Fill(Common(Moved(Rough(core, 24, 43, 44, 170), 0, 18), water), "#47A9CD");
        Fill(Common(Moved(Rough(Band(riverCurve, 1.2), 26, 45, 50, 190), 0, 18), water), "#3795C0");
        // After the deep colours, which it covers, and before the turf, which hangs over its
        // edges.
        Shallows(foam, water);
        TurfOverEdge(
            bed,
            12,
            new Dice(8),
            (x, y) => FromLane(x, y) < 2.4 ? "#89C264" : "#7DB75B",
            (x, y) =>
                Math.Abs(y) > 1.3
                && fords.All(ford => DistanceTo(ford, x, y) > 1.2)
                && Math.Abs(Math.Abs(y) - 21) > 1.2
                && y < 22.5
                && y > ShoreY(x) + .4
        );
    }

    // Where one can wade, the sand shows through the water: on the mid lane, in the pond, and where trails reach the river.
    void Shallows(SKPath foam, SKPath water)
    {
        // The same shape, drawn in by `less`, so that lighter water lies inside darker: Wade(.9)
        // makes the lane's strip 4.4 wide instead of 5.3.
        SKPath Wade(double less) =>
            Union([Band(laneCurves[1], 5.3 - less), Disc(pond.x, pond.y, 4.3 - less / 2), .. fords.Select(f => Band(f, 2.8 - less))]);

        var wade = Rough(Wade(0), 12, 47, 40, 150);
        var banks = Rough(Union([Band(laneCurves[1], 2.75), .. fords.Select(f => Band(f, 1.5))]), 14, 47, 40, 150);
        // Sand on the dry side, up to 13 pixels beyond the bed, leads down to the water.
        Fill(Without(Common(banks, Grown(bed, 13)), water), "#C9A678");
        Fill(Common(wade, foam), "#D9F4F4");
        Fill(Common(Rough(Wade(.16), 12, 47, 40, 150), water), "#86D2E2");
        var bottom = Common(Rough(Wade(.9), 26, 48, 40, 150), water);
        Fill(bottom, "#9BDCE2");
        // sandbanks, and light playing on the water
        var spots = new Dice(19);
        var glints = new SKPath();
        for (int i = 0; i < 420; i++)
        {
            double x = spots.Between(-5.5, 5.5) * 100,
                y = spots.Between(-13, 13) * 100,
                wide = spots.Between(30, 75);
            // Many places miss the shallows and are dropped. All three numbers are drawn before,
            // so a round uses up equally many whether it hits or not.
            if (!bottom.Contains((float)x, (float)y))
                continue;
            // Of three rounds, two give a sandbank in one of two colours and one gives a glint.
            // The glints are gathered in one path and drawn last, so no sandbank covers them.
            if (i % 3 > 0)
                Fill(Common(Blob(x, y, wide, wide * .42, i, 12, .2), bottom), i % 3 == 1 ? "#B3E3DA" : "#CDE6CF", .8);
            else
            {
                glints.MoveTo((float)x, (float)y);
                glints.RQuadTo((float)wide * .25f, -7, (float)wide * .5f, 0);
            }
        }
        Line(glints, "#F1FCFA", 4, .75);
    }
}
