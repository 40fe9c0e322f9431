using System.Text;
using System.Text.Json;
using SkiaSharp;

// The battlefield's ground, drawn round the lanes, river, camps and buildings that map.json names.
// Everything drawn or scattered follows from them and from seeded random numbers; the art's world/format.md has the rules.
partial class Ground
{
    static readonly string[] rim = ["tree-oak", "tree-pine", "tree-pine", "tree-oak", "tree-birch", "tree-blossom"];
    readonly string folder;
    readonly (double x, double y)[][] lanes,
        trails;
    readonly (double x, double y)[] river,
        north,
        south;
    readonly (double x, double y) dragonPit,
        pond;
    readonly (string name, double x, double y)[] camps,
        buildings;

    readonly List<(double x, double y)>[] laneCurves,
        trailCurves,
        fords;
    readonly SKPath[] bridgeheads;
    readonly List<(double x, double y)> riverCurve,
        cliff,
        shore;
    readonly (double x, double y, double r)[] buildingSpots;
    readonly SKPath land,
        plateau;
    readonly Dice dice = new(77);
    readonly StringBuilder svg = new();
    readonly List<Piece> flat = [];
    List<Piece> upright = [];
    List<(double x, double y, double r, string k)> groups = [];
    SKPath paths = new(),
        bed = new();

    public Ground(string folder)
    {
        this.folder = folder;
        var map = JsonDocument.Parse(File.ReadAllText(folder + "map.json")).RootElement;
        (double, double) Point(JsonElement p) => (p[0].GetDouble(), p[1].GetDouble());
        (double x, double y)[] Points(JsonElement p) => p.EnumerateArray().Select(Point).ToArray();
        (string, double, double)[] Places(string list) =>
            map.GetProperty(list).EnumerateArray().Select(p => (p[0].GetString()!, p[1].GetDouble(), p[2].GetDouble())).ToArray();

        lanes = new[] { "top", "mid", "bottom" }.Select(l => Points(map.GetProperty("lanes").GetProperty(l))).ToArray();
        trails = map.GetProperty("trails").EnumerateArray().Select(Points).ToArray();
        river = Points(map.GetProperty("river"));
        north = Points(map.GetProperty("cliff"));
        south = Points(map.GetProperty("shore"));
        dragonPit = Point(map.GetProperty("dragonPit"));
        pond = Point(map.GetProperty("pond"));
        camps = Places("camps");
        buildings = Places("buildings");

        laneCurves = lanes.Select(l => Curve(l)).ToArray();
        trailCurves = trails.Select(t => Curve(t)).ToArray();
        fords = trails.Where(t => Math.Abs(t[^1].x) < 2).Select(t => Curve([.. t, (-t[^1].x, t[^1].y)])).ToArray();
        riverCurve = Curve(river);
        // the roads widen towards the bridges
        bridgeheads = [.. new[] { 21, -21 }.SelectMany(y => new[] { Disc(-3.3, y, 2.3), Disc(3.3, y, 2.3) })];
        cliff = Wobbling(north, 5, .75);
        shore = Wobbling(south, 15, .7);
        buildingSpots = buildings
            .Select(b =>
                (
                    b.x,
                    b.y,
                    b.name.Split('-')[0] switch
                    {
                        "core" => 6.4,
                        "barracks" => 2.5,
                        "tower" => 2.1,
                        _ => .4,
                    }
                )
            )
            .ToArray();
        land = Area(shore.Concat([(40, 30), (-40, 30)]));
        plateau = Area(cliff.Concat([(40, 30), (-40, 30)]));
    }

    public void Draw()
    {
        Sea();
        Grass();
        Paths();
        NorthCliff();
        River();
        GrassDetails();
        Flowers();
        GrassOverEdges();
        PathDetails();
        WaterDetails();
        FlatLandmarks();
        Forest();
        TreeGroups();
        Landmarks();
        CampStones();
        BanksAndShore();
        WoodsBehindBases();
        foreach (var p in upright.Where(p => Distance(pond.x, pond.y, p.X, p.Y) > 3.9))
            if (
                FromLane(p.X, p.Y) < 1.6
                || FromTrail(p.X, p.Y) < .6
                || FromBuilding(p.X, p.Y) < 0
                || !p.Name.StartsWith('r') && FromRiver(p.X, p.Y) < 1.7
            )
                Console.WriteLine($"In the way: {p.Name} at {p.X}, {p.Y}");
        upright = upright.OrderByDescending(p => p.Y).ToList();
        Save();
        SaveOutlines(Folders.Maps + "battlefield.xml");
    }

    void Sea()
    {
        svg.Append("<rect x=\"-4350\" y=\"-2600\" width=\"8700\" height=\"5200\" fill=\"#3F9FC8\"/>\n");
        Fill(Rough(Grown(Moved(land, 0, 120), 260), 60, 3, 90, 400), "#47ABCF");
        Fill(Rough(Grown(Moved(land, 0, 120), 130), 40, 4, 70, 300), "#55BAD8");
        Fill(Rough(Grown(Moved(land, 0, 130), 48), 20, 6, 50, 200), "#7FD2E3");
        Fill(Rough(Grown(Moved(land, 0, 128), 18), 14, 7, 40, 120), "#DDF5F5");
        Cliff(shore, 125, "#8E7A6E", new Dice(3), false);
    }

    void Grass()
    {
        Fill(land, "#5C9247");
        Fill(Common(land, Moved(land, 0, -9)), "#7FB85A");
        var band = Union(
            Band(laneCurves[0], 6.6),
            Band(laneCurves[1], 6.2),
            Band(laneCurves[2], 6.6),
            Disc(-26.5, 0, 8.6),
            Disc(26.5, 0, 8.6)
        );
        var field = Without(land, plateau);
        var jungle = Rough(Without(field, band), 46, 21, 60, 260);
        Fill(Common(jungle, land), "#73AD54");
        var deep = Rough(Without(field, Union(Grown(band, 110))), 60, 22, 70, 300);
        Fill(Common(deep, land), "#6BA550");
        for (int i = 0; i < 520; i++)
        {
            double x = dice.Between(-37, 37),
                y = dice.Between(-24, 24);
            if (y > CliffY(x) - .8 || y < ShoreY(x) + 1)
                continue;
            double dl = FromLane(x, y);
            bool j = dl > 3.4;
            double s = dice.Between(.35, 1.5);
            bool li = dice.Next() < .55;
            Fill(
                Blob(x * 100, -y * 100, s * 100, s * 48, i, 12, .18),
                j ? (li ? "#79B259" : "#669F4C") : (li ? "#8AC266" : "#77B054"),
                .75
            );
        }
    }

    // Sunny verge along the lanes.
    void Paths()
    {
        var laneBand = Union([Band(laneCurves[0], 3.0), Band(laneCurves[1], 3.3), Band(laneCurves[2], 3.0), .. bridgeheads]);
        var trailBand = trailCurves.Select(t => Band(t, 1.25)).Aggregate((a, b) => Union(a, b));
        var lane = Rough(laneBand, 17, 31);
        var trail = Rough(trailBand, 13, 33, 26, 90);
        paths = Union(lane, trail);
        Fill(Rough(Grown(laneBand, 55), 22, 35, 44, 150), "#8CC466", .8);
        Fill(Grown(paths, 9), "#5C9247");
        Fill(paths, "#A67C52");
        Fill(Common(paths, Moved(paths, 0, 11)), "#C6A878");
        Fill(
            Common(
                Rough(trailBand.Simplify(), 13, 33, 26, 90),
                Rough(trailCurves.Select(t => Band(t, .62)).Aggregate((a, b) => Union(a, b)), 16, 39, 30, 90)
            ),
            "#D3B787"
        );
        Fill(Common(lane, Moved(paths, 0, 11)), "#D9B98A");
        var inner = Rough(Union(Band(laneCurves[0], 1.9), Band(laneCurves[1], 2.1), Band(laneCurves[2], 1.9)), 30, 37, 40, 170);
        Fill(Common(inner, Moved(paths, 0, 14)), "#E2C698");
        string Turf(double x, double y) =>
            FromLane(x, y) < 2.7 ? "#89C264"
            : FromLane(x, y) < 4 ? "#7CB55A"
            : "#71AB53";
        TurfOverEdge(paths, 13, new Dice(5), Turf, (x, y) => FromRiver(x, y) > 1.95 && FromCamp(x, y) > .1 && FromBase(x, y) > 5.9);
    }

    // North cliff with its shadow on the field.
    void NorthCliff()
    {
        Fill(Common(Moved(plateau, 26, 212), land), "#1B1030", .16);
        Cliff(cliff, 165, "#8A8399", new Dice(9), true);
        Fill(plateau, "#5C9247");
        Fill(Moved(plateau, 0, -8), "#6FAE54");
        Fill(Rough(Moved(plateau, 0, -120), 40, 8, 80, 300), "#5E9B4D");
    }

    // River, pond and the lake of the pit.
    void River()
    {
        var riverBand = Union(Band(riverCurve, 3.3), Disc(dragonPit.x, dragonPit.y, 5.4), Disc(pond.x, pond.y, 3.9));
        bed = Rough(riverBand, 20, 41, 36, 150);
        bed = Common(bed, Area(new[] { (-39.0, 26.5), (39, 26.5), (39, ShoreY(-.4) - .02), (-39, ShoreY(-.4) - .02) }));
        var face = Without(Moved(plateau, 0, 168), Moved(plateau, 0, -14));
        bed = Without(bed, face);
        var verge = Without(Without(Rough(Grown(bed, 34), 26, 45, 46, 170), Grown(paths, 24)), Grown(face, 2));
        Fill(Common(verge, land), "#83BD5F", .75);
        Fill(Common(Without(Grown(bed, 11), face), land), "#5C9247");
        Fill(bed, "#9A7654");
        Fill(Common(bed, Moved(bed, 0, 13)), "#7D5C47");
        var wet = Common(bed, Moved(bed, 0, 30));
        Fill(wet, "#3A93BC");
        var foam = Common(bed, Moved(bed, 0, 46));
        Fill(foam, "#D9F4F4");
        var water = Common(Moved(foam, 0, 6), Moved(foam, -4, -6));
        water = Common(water, Moved(foam, 5, 0));
        Fill(water, "#62C1DC");
        var core = Union(Band(riverCurve, 2.2), Disc(dragonPit.x, dragonPit.y, 4.9));
        Fill(Common(Moved(Rough(core, 24, 43, 44, 170), 0, 18), water), "#47A9CD");
        Fill(Common(Moved(Rough(Band(riverCurve, 1.2), 26, 45, 50, 190), 0, 18), water), "#3795C0");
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
        SKPath Wade(double less) =>
            Union([Band(laneCurves[1], 5.3 - less), Disc(pond.x, pond.y, 4.3 - less / 2), .. fords.Select(f => Band(f, 2.8 - less))]);

        var wade = Rough(Wade(0), 12, 47, 40, 150);
        var banks = Rough(Union([Band(laneCurves[1], 2.75), .. fords.Select(f => Band(f, 1.5))]), 14, 47, 40, 150);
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
            if (!bottom.Contains((float)x, (float)y))
                continue;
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

    // Grass detail: jittered grid.
    void GrassDetails()
    {
        string[] tufts = { "tuft-a", "tuft-b", "tuft-c", "tuft-d", "tuft-c", "tuft-d", "clover", "tuft-a" };
        for (double gy = -24; gy < 24; gy += .82)
        for (double gx = -38; gx < 38; gx += 1.0)
        {
            double x = gx + dice.Between(-.42, .42),
                y = gy + dice.Between(-.34, .34);
            double dl = FromLane(x, y),
                dr = FromRiver(x, y);
            if (y > CliffY(x) - 1.9 || y < ShoreY(x) + .35 || dl < 1.75 || dr < 2.0 || FromTrail(x, y) < .85 || FromCamp(x, y) < .25)
                continue;
            double n = Noise(x / 3, y / 3, 91);
            if (dice.Next() < .16)
                continue;
            string p = tufts[dice.Index(tufts.Length)];
            if (dl > 3.6 && n > .12 && dice.Next() < .16)
                p = dice.Next() < .62 ? "fern" : (dice.Next() < .5 ? "leaves" : "mushroom");
            Flat(p, x, y, dice.Between(.85, 1.25), dice.Next() < .5);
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
            double dl = FromLane(x, y);
            if (dl < 1.9 || dl > 4.6 && dice.Next() < .6)
                continue;
            string k = flowers[dice.Index(3)];
            int m = 2 + dice.Index(3);
            for (int q = 0; q < m; q++)
            {
                double a = x + dice.Between(-.8, .8),
                    b = y + dice.Between(-.5, .5);
                if (FromLane(a, b) > 1.85 && FromRiver(a, b) > 2.1 && FromTrail(a, b) > .9 && FromCamp(a, b) > .2 && b > ShoreY(a) + .4)
                    Flat(k, a, b, dice.Between(.75, 1.05), dice.Next() < .5);
            }
        }
    }

    // Grass over the edges of paths.
    void GrassOverEdges()
    {
        void GrassAlong(SKPath e, double st, double sc)
        {
            using var m = new SKPathMeasure(e, false);
            do
            {
                float L = m.Length;
                if (L < 300)
                    continue;
                for (double d = dice.Between(0, st); d < L; d += dice.Between(st * .6, st * 1.7))
                {
                    m.GetPositionAndTangent((float)d, out var q, out var t);
                    double x = q.X / 100,
                        y = -q.Y / 100;
                    if (FromRiver(x, y) < 1.9 || FromCamp(x, y) < 0 || FromBase(x, y) < 6.1)
                        continue;
                    if (Math.Abs(t.X) < .25)
                        continue;
                    if (!paths.Contains(q.X, q.Y - 14))
                        continue;
                    Flat("edge-a", x, y - .05, dice.Between(.7, 1.05) * sc, dice.Next() < .5);
                }
            } while (m.NextContour());
        }
        GrassAlong(paths, 62, 1);
    }

    void PathDetails()
    {
        var details = new List<(double x, double y)>();
        for (int li = 0; li < 3; li++)
            foreach (var q in laneCurves[li])
            {
                if (dice.Next() > .8)
                    continue;
                double x = q.x + dice.Between(-1.2, 1.2),
                    y = q.y + dice.Between(-.8, .8);
                double d = FromLane(x, y);
                if (d > 1.15 || FromRiver(x, y) < 2.3 || FromBase(x, y) < 6.3 || details.Any(e => Distance(e.x, e.y, x, y) < 1.0))
                    continue;
                details.Add((x, y));
                string p = new[] { "pebbles-a", "pebbles-b", "pebbles-b", "crack", "cobble-a", "cobble-b", "wear-a", "wear-b", "wear-b" }[
                    dice.Index(9)
                ];
                if (p[0] == 'w' && d > .6 || p == "cobble-a" && d > .8)
                    p = "pebbles-a";
                Flat(p, x, y, dice.Between(.8, 1.1), dice.Next() < .5);
            }
        foreach (var t in trailCurves)
        foreach (var q in t)
            if (dice.Next() < .16)
            {
                double x = q.x + dice.Between(-.35, .35),
                    y = q.y + dice.Between(-.2, .2);
                if (FromLane(x, y) > 1.8 && FromRiver(x, y) > 2.1 && FromCamp(x, y) > .3)
                    Flat(dice.Next() < .6 ? "pebbles-a" : "pebbles-b", x, y, dice.Between(.7, 1));
            }
    }

    void WaterDetails()
    {
        foreach (var q in riverCurve)
        {
            if (Math.Abs(q.y) > 23.6)
                continue;
            if (dice.Next() < .55)
            {
                double x = q.x + dice.Between(-1, 1),
                    y = q.y + dice.Between(-.3, .3) - .2;
                if (Distance(dragonPit.x, dragonPit.y, x, y) > 4.4)
                    Flat(
                        new[] { "ripple-a", "ripple-b", "ripple-c", "ripple-b" }[dice.Index(4)],
                        x,
                        y,
                        dice.Between(.7, 1.1),
                        dice.Next() < .5
                    );
            }
            if (dice.Next() < .11 && Math.Abs(q.y) > 3 && Math.Abs(Math.Abs(q.y) - 21) > 2.4)
            {
                double sd = dice.Next() < .5 ? -1 : 1;
                double x = q.x + sd * dice.Between(.8, 1.25);
                if (Distance(dragonPit.x, dragonPit.y, x, q.y) > 5)
                    Flat(
                        new[] { "river-stone-a", "river-stone-b", "lily" }[dice.Index(3)],
                        x,
                        q.y - .3,
                        dice.Between(.75, 1.05),
                        dice.Next() < .5
                    );
            }
        }
        for (int i = 0; i < 8; i++)
        {
            double a = dice.Between(0, 6.28),
                d = dice.Between(1.9, 3.1);
            Flat(
                i % 3 == 0 ? "river-stone-b" : "lily",
                pond.x + Math.Cos(a) * d,
                pond.y - .25 + Math.Sin(a) * d * Squash,
                dice.Between(.85, 1.2),
                i % 2 == 0
            );
        }
        for (int i = 0; i < 330; i++)
        {
            double x = dice.Between(-38, 38),
                y = dice.Between(-25.8, -4);
            if (y > ShoreY(x) - 2.2)
                continue;
            Flat(
                new[] { "ripple-a", "ripple-b", "ripple-c", "ripple-a", "ripple-c" }[dice.Index(5)],
                x,
                y,
                dice.Between(.9, 1.6),
                dice.Next() < .5
            );
            if (dice.Next() < .05)
                Flat("river-stone-a", x + 1, y - .6, dice.Between(1, 1.6));
        }
        foreach (
            var (px, py, ps) in new[]
            {
                (-31.2, -14.8, 1.0),
                (-22.6, -21.8, .8),
                (30.2, -17.2, 1.05),
                (22.0, -22.6, .7),
                (35.6, -10.8, .75),
                (-35.9, -22.0, .7),
            }
        )
            Flat("isle", px, py, ps, px > 0);
    }

    // Camps, bridges, fords, waterfalls.
    void FlatLandmarks()
    {
        foreach (var c in camps)
            Flat(c.name, c.x, c.y, 1, c.x > 0);
        Flat("waterfall", RiverX(23.4), 23.0, 1);
        Flat("waterfall", RiverX(-24), ShoreY(RiverX(-24)) - 1.75, .96);
        Flat("bridge", 0, 20.95);
        Flat("ford", 0, 0);
        foreach (int s in new[] { -1, 1 })
        {
            Flat("ford-small", RiverX(s * 4.65) - .62, s * 4.65, 1);
            Flat("ford-small", RiverX(s * 4.65) + .85, s * 4.65, .95);
        }
        Flat("bridge", 0, -21.05);
        Flat("dragon-pit", dragonPit.x, dragonPit.y);
        foreach (int s in new[] { -1, 1 })
            Flat("ford-small", dragonPit.x + s * 4.6, dragonPit.y + .1);
    }

    // Forest on the cliff: rows from back to front; trees at the rim, canopy behind.
    void Forest()
    {
        string[] canopy = { "canopy-a", "canopy-b", "canopy-c" };
        var forest = new List<Piece>();
        for (double gy = 27.2; gy > 2; gy -= .98)
        {
            for (double gx = -40 + dice.Between(0, 1); gx < 40; gx += 1.95)
            {
                double x = gx + dice.Between(-.35, .35),
                    y = gy + dice.Between(-.22, .22),
                    e = y - CliffY(x);
                if (Math.Abs(x - .4) < 2.5 && y > 22)
                    continue;
                if (e > 2.5)
                    Put(forest, canopy[dice.Index(3)], x, y, dice.Between(.95, 1.2), dice.Next() < .5);
                else if (e > .75 && dice.Next() < .82)
                    Put(
                        forest,
                        rim[(int)(Math.Abs(Noise(x / 4, y / 4, 7)) * 5.9 + dice.Next()) % 6],
                        x,
                        y,
                        dice.Between(.8, 1.0),
                        dice.Next() < .5
                    );
                else if (e > .3 && dice.Next() < .5)
                    Put(forest, dice.Next() < .5 ? "bush-round" : "rock-b", x, y, dice.Between(.8, 1), dice.Next() < .5);
            }
        }
        foreach (
            var (px, py, ps) in new[]
            {
                (-31.5, 17.5, 1.1),
                (-24.5, 21.6, .9),
                (-35.8, 10.2, .8),
                (30.6, 19.2, 1.15),
                (35.4, 12.4, .85),
                (23.2, 23.4, .8),
            }
        )
        {
            forest.RemoveAll(i => Math.Abs(i.X - px) < 2.6 * ps && i.Y < py + .9 && i.Y > py - .5);
            Put(forest, "peak", px, py, ps, px > 0);
        }
        flat.AddRange(forest.OrderByDescending(i => i.Y));
    }

    // Tree groups in the jungle: free spots far enough from everything, mirrored.
    void TreeGroups()
    {
        string[] kinds = { "oak", "pine", "birch", "oak", "blossom" };
        bool Open(double x, double y) =>
            FromLane(x, y) > (Math.Abs(x) < 5 ? 3.2 : 1.9)
            && FromTrail(x, y) > .85
            && FromRiver(x, y) > 3.2
            && FromCamp(x, y) > .25
            && FromBase(x, y) > 6.6
            && FromBuilding(x, y) > .35
            && FromLane(-x, y) > 1.9
            && FromRiver(-x, y) > 3.2
            && FromBuilding(-x, y) > .35
            && y < CliffY(x) - 2.4
            && y < CliffY(-x) - 2.4
            && y > ShoreY(-x) + .7
            && y > ShoreY(x) + .7;
        for (double gy = -22; gy < 22; gy += 1.9)
        for (double gx = -35; gx < -1.5; gx += 2.3)
        {
            double x = gx + dice.Between(-.5, .5),
                y = gy + dice.Between(-.4, .4);
            if (!Open(x, y))
                continue;
            double s = Math.Min(Math.Min(FromLane(x, y) - 1.3, FromTrail(x, y) - .3), Math.Min(FromRiver(x, y) - 1.6, FromCamp(x, y) + .2));
            if (s < .7)
                continue;
            groups.Add((Math.Round(x, 1), Math.Round(y, 1), Math.Round(Math.Min(s, 1.7), 1), kinds[dice.Index(5)]));
        }
        groups = groups.Concat(groups.Select(g => (-g.x, g.y, g.r, g.k))).ToList();
        // a tree stands only where its crown hides no lane, camp or pit
        bool Clear(double x, double y, double h)
        {
            if (Hides(x, y, h))
                return false;
            foreach (var (dx, t) in new[] { (0, .45), (-.6, .65), (.6, .65), (0, .95) })
            {
                double a = x + dx,
                    b = y + h * t;
                if (FromLane(a, b) < 1.35 || FromTrail(a, b) < .4 || FromCamp(a, b) < -.5 || FromRiver(a, b) < 2 || FromBase(a, b) < 5.6)
                    return false;
            }
            return true;
        }
        var placed = new List<(double x, double y)>();
        bool Free(double x, double y, double d) => placed.All(q => Distance(q.x, q.y, x, y) > d);
        foreach (var g in groups.Where(g => g.x < 0))
            for (int i = 0; i < 9; i++)
            {
                double a = dice.Between(0, 6.283),
                    d = Math.Sqrt(dice.Next()) * g.r,
                    x = g.x + Math.Cos(a) * d,
                    y = g.y + Math.Sin(a) * d * Squash;
                if (!Open(x, y))
                    continue;
                string p;
                double s = dice.Between(.78, 1.0);
                double h =
                    (
                        g.k == "blossom" ? 2.5
                        : g.k == "pine" ? 2.8
                        : 3.0
                    ) * s;
                double sp;
                if (i < 5 && Clear(x, y, h) && Clear(-x, y, h))
                {
                    p = "tree-" + (dice.Next() < (g.k == "blossom" ? .45 : .8) ? g.k : "oak");
                    sp = 1.15;
                }
                else
                {
                    p = new[]
                    {
                        "bush-round",
                        "bush-berry",
                        "bush-round",
                        "rock-b",
                        "bush-round",
                        "log",
                        "bush-round",
                        "bush-berry",
                        "rock-a",
                    }[dice.Index(9)];
                    sp = 1.0;
                    s = dice.Between(.75, 1);
                }
                if (!Free(x, y, sp))
                    continue;
                placed.Add((x, y));
                bool f = dice.Next() < .5;
                Put(upright, p, x, y, s, f);
                Put(upright, p, -x, y, s, !f);
            }
    }

    // Landmarks: ruins and carved stones at the mouths of the trails.
    void Landmarks()
    {
        foreach (int sx in new[] { -1, 1 })
        {
            foreach (
                var (p, x, y, s) in new (string, double, double, double)[]
                {
                    ("ruin-arch", 11.6, 9.6, 1),
                    ("ruin-pillar", 4.4, 7.6, 1),
                    ("ruin-stone", 13.6, 2.6, 1),
                    ("rock-spire", 4.2, 14.6, 1),
                    ("ruin-stone", 15.6, 8.4, .9),
                    ("ruin-pillar", 5.0, -7.4, .95),
                    ("rock-spire", 12.2, -9.9, 1),
                    ("ruin-stone", 13.8, -2.9, 1),
                    ("ruin-arch", 12.4, -12.2, .85),
                }
            )
            {
                upright.RemoveAll(i => Distance(i.X, i.Y, sx * x, y) < 1.5);
                Put(upright, p, sx * x, y, s, sx > 0);
            }
        }
        Put(upright, "ruin-pillar", pond.x - .4, pond.y + 2.1, 1);
        Put(upright, "rock-b", pond.x + .6, pond.y + 1.95, .9);
    }

    // Half a ring round the back of each camp, open where the trails come in.
    void CampStones()
    {
        string[] kinds = { "camp-stone-a", "camp-stone-gem", "camp-stone-b" };
        foreach (var c in camps)
        {
            bool isBig = c.name == "camp-big";
            int stones = isBig ? 13 : 9;
            for (int i = 0; i < stones; i++)
            {
                double a = (i + .5) / stones * Math.PI,
                    r = isBig ? 2.15 : 1.5,
                    x = c.x - Math.Sign(c.x) * Math.Cos(a) * r,
                    y = c.y + Math.Sin(a) * r * Squash;
                if (FromTrail(x, y) > 1)
                    Put(upright, kinds[i % 3], x, y, i % 2 == 0 ? 1 : .85);
            }
        }
    }

    // Reeds on the banks, low growth on the southern rim.
    void BanksAndShore()
    {
        foreach (var q in riverCurve)
            if (dice.Next() < .10 && Math.Abs(q.y) > 3.4 && Math.Abs(q.y) < 19)
            {
                double s = dice.Next() < .5 ? -1 : 1;
                double x = q.x + s * 1.75;
                if (Distance(dragonPit.x, dragonPit.y, x, q.y) > 5.6 && Distance(pond.x, pond.y, x, q.y) > 4)
                    Put(upright, "reeds", x, q.y, dice.Between(.8, 1), s > 0);
            }
        foreach (var q in shore)
            if (Math.Abs(q.x) < 37 && Math.Abs(q.x + .4) > 4.2 && dice.Next() < .42)
            {
                double x = q.x + dice.Between(-.2, .2),
                    y = ShoreY(x) + dice.Between(.3, .7);
                if (FromLane(x, y) < 2.0)
                    continue;
                Put(
                    upright,
                    new[] { "bush-round", "rock-b", "bush-berry", "bush-round", "bush-round", "rock-a" }[dice.Index(6)],
                    x,
                    y,
                    dice.Between(.7, .95),
                    dice.Next() < .5
                );
            }
    }

    // Woods behind the bases.
    void WoodsBehindBases()
    {
        foreach (int sx in new[] { -1, 1 })
            for (int i = 0; i < 60; i++)
            {
                double x = dice.Between(31.8, 38.2),
                    y = dice.Between(-3.2, 2.2);
                if (
                    y > CliffY(sx * x) - 2
                    || y < ShoreY(sx * x) + .6
                    || Distance(26.5, 0, x, y) < (y < -.3 ? 8.4 : 6.9)
                    || !upright.All(q => Distance(q.X, q.Y, sx * x, y) > 1.2)
                )
                    continue;
                Put(upright, rim[dice.Index(4)], sx * x, y, dice.Between(.8, 1), dice.Next() < .5);
            }
    }

    void Save()
    {
        File.WriteAllText(
            folder + "ground.svg",
            $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"-4350 -2600 8700 5200\" width=\"8700\" height=\"5200\">\n{svg}</svg>\n"
        );
        string Point((double x, double y) p) => $"[{Hundredths(p.x)},{Hundredths(p.y)}]";
        string Points(IEnumerable<(double x, double y)> p) => "[" + string.Join(",", p.Select(Point)) + "]";
        string Places((string name, double x, double y)[] p) =>
            "[" + string.Join(",", p.Select(q => $"[\"{q.name}\",{Hundredths(q.x)},{Hundredths(q.y)}]")) + "]";
        string Pieces(List<Piece> pieces) =>
            "[\n"
            + string.Join(
                ",\n",
                pieces
                    .Select(p => $"[\"{p.Name}\",{Hundredths(p.X)},{Hundredths(p.Y)},{Hundredths(p.Scale)}{(p.Mirrored ? ",1" : "")}]")
                    .Chunk(12)
                    .Select(row => string.Join(",", row))
            )
            + "]";
        string treeGroups = string.Join(",", groups.Select(g => $"[\"{g.k}\",{Hundredths(g.x)},{Hundredths(g.y)},{Hundredths(g.r)}]"));
        File.WriteAllText(
            folder + "map.json",
            $$"""
            {
            "size":[77,52],
            "lanes":{"top":{{Points(lanes[0])}},
            "mid":{{Points(lanes[1])}},
            "bottom":{{Points(lanes[2])}}},
            "river":{{Points(river)}},
            "dragonPit":{{Point(dragonPit)}},"pond":{{Point(pond)}},
            "trails":[{{string.Join(",\n", trails.Select(Points))}}],
            "camps":{{Places(camps)}},
            "cliff":{{Points(north)}},
            "shore":{{Points(south)}},
            "treeGroups":[{{treeGroups}}],
            "buildings":{{Places(buildings)}},
            "flat":{{Pieces(flat)}},
            "upright":{{Pieces(upright)}}
            }

            """
        );
    }

    // ---- distances on the ground, in game units

    double FromLane(double x, double y) => laneCurves.Min(l => DistanceTo(l, x, y));

    double FromTrail(double x, double y) => trailCurves.Min(l => DistanceTo(l, x, y));

    double FromRiver(double x, double y) =>
        Math.Min(
            DistanceTo(riverCurve, x, y),
            Math.Min(Distance(dragonPit.x, dragonPit.y, x, y) - 3.6, Distance(pond.x, pond.y, x, y) - 2.0)
        );

    double FromCamp(double x, double y) => camps.Min(c => Distance(c.x, c.y, x, y) - (c.name == "camp-big" ? 2.1 : 1.4));

    double FromBuilding(double x, double y) => buildingSpots.Min(b => Distance(b.x, b.y, x, y) - b.r);

    bool Hides(double x, double y, double h) =>
        buildingSpots.Any(b => b.r > 2 && b.r < 3 && Math.Abs(b.x - x) < 1.9 && b.y > y && b.y < y + h * .75);

    double CliffY(double x) => cliff.MinBy(q => Math.Abs(q.x - x)).y;

    double ShoreY(double x) => shore.MinBy(q => Math.Abs(q.x - x)).y;

    double RiverX(double y) => riverCurve.MinBy(q => Math.Abs(q.y - y)).x;

    double FromBase(double x, double y) => buildings.Where(b => b.name.StartsWith("core")).Min(b => Distance(b.x, b.y, x, y));

    void Flat(string piece, double x, double y, double scale = 1, bool mirrored = false) => Put(flat, piece, x, y, scale, mirrored);
}
