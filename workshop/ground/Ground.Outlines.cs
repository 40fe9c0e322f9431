using System.Xml.Linq;

// What looks solid on the ground, as the forests of the map file: woods and stones, deep water, the edges of the land.
// Both sides get the same woods, so that their ways are equally long.
partial class Ground
{
    // The ground that a standing piece takes: half its width, half its depth, and how far behind the piece's foot its middle lies.
    static readonly Dictionary<string, (double wide, double deep, double behind)> footprints = new()
    {
        ["tree-oak"] = (.34, .15, .08),
        ["tree-pine"] = (.26, .13, .08),
        ["tree-birch"] = (.22, .12, .06),
        ["tree-blossom"] = (.34, .14, .06),
        ["rock-a"] = (.78, .28, .2),
        ["rock-b"] = (.6, .18, .08),
        ["rock-spire"] = (.58, .22, .15),
        ["ruin-arch"] = (1, .16, .06),
        ["ruin-pillar"] = (.45, .2, .06),
        ["ruin-stone"] = (.42, .15, .06),
        ["log"] = (.58, .18, .1),
        ["camp-stone-a"] = (.22, .1, .02),
        ["camp-stone-b"] = (.2, .1, .02),
        ["camp-stone-gem"] = (.24, .1, .02),
    };

    // Half the gaps between trees that look closed, and half the room that a body needs to pass.
    const double Thicket = 1.05,
        Body = .65;

    // How far a wood reaches into the edge of the land behind it, so that nobody slips between the two.
    const double Root = .2;

    // Half the river's width and half the length of a bridge, with its posts.
    const double Bank = 1.62,
        Rail = 3.2;

    void SaveOutlines(string file)
    {
        var map = XElement.Load(file);
        map.Elements("Forest").Remove();
        foreach (var outline in Woods().Concat(Edges()).Concat(Houses()).Concat(DeepWater()))
            map.Add(new XElement("Forest", outline.Select(p => new XElement("P", Attribute("x", p.x), Attribute("y", p.y)))));
        File.WriteAllLines(file, ["<Map>", .. map.Elements().Select(e => e.ToString(SaveOptions.DisableFormatting)), "</Map>"]);

        static XAttribute Attribute(string name, double value) => new(name, Hundredths(value));
    }

    // Trees that stand close to each other, to a house or to the edge of the land become one wood. The low stones round a camp
    // close no gaps: one sees the open grass behind them.
    IEnumerable<(double x, double y)[]> Woods()
    {
        Cells trunks = new(),
            stones = new();
        foreach (var p in upright.Where(p => p.X < 0 && footprints.ContainsKey(p.Name) && upright.Any(q => IsMirrorImage(p, q))))
        {
            var (wide, deep, behind) = footprints[p.Name];
            double a = wide * p.Scale + .06,
                b = deep * p.Scale + .04;
            (p.Name.StartsWith("camp-stone") ? stones : trunks).Fill(
                p.X - a,
                p.X + a,
                (x, y) => Math.Pow((x - p.X) / a, 2) + Math.Pow((y * Squash - p.Y - behind * p.Scale) / b, 2) < 1
            );
        }
        var woods = trunks
            .Grown(Thicket)
            .Shrunk(Thicket)
            .Where((isWood, x, y) => isWood && (trunks.Contains(x, y) || !IsWay(x, y * Squash)));

        var rim = new Cells();
        foreach (var edge in Edges().Concat(Houses()))
            rim.Fill([.. edge.Select(p => (p.x, p.y / Squash))]);
        var solid = woods.Where((isWood, x, y) => isWood || stones.Contains(x, y) || rim.Contains(x, y));
        var open = solid.Grown(Body).FreeAround(-23, 0).Grown(Body);
        var left = open.Where((isOpen, x, y) => !isOpen && !rim.Contains(x, y) && x < -1.8);
        var outlines = left.Grown(Root)
            .Where((isNear, x, y) => left.Contains(x, y) || isNear && rim.Contains(x, y))
            .Outlines()
            .Select(outline => outline.Select(p => (p.x, y: p.y * Squash)).ToArray());
        return outlines.OrderByDescending(wood => wood.Max(p => p.y)).SelectMany(wood => new[] { wood, Mirrored(wood) });
    }

    static bool IsMirrorImage(Piece a, Piece b) => a.Name == b.Name && Math.Abs(a.X + b.X) < .02 && Math.Abs(a.Y - b.Y) < .02;

    bool IsWay(double x, double y) => FromLane(x, y) < 1.9 || FromTrail(x, y) < .95 || FromCamp(x, y) < 0 || FromBuilding(x, y) < -.2;

    static (double x, double y)[] Mirrored((double x, double y)[] outline) => [.. outline.Select(p => (-p.x, p.y)).Reverse()];

    // The foot of the northern cliff, the southern shore, and the woods behind the bases.
    IEnumerable<(double x, double y)[]> Edges()
    {
        for (int i = 1; i < north.Length; i++)
            yield return Strip(north[i - 1], north[i], -1.65, 3);
        for (int i = 1; i < south.Length; i++)
            yield return Strip(south[i - 1], south[i], .8, -3);
        foreach (int side in new[] { -1, 1 })
            yield return [(side * 37, -6), (side * 33.2, -6), (side * 33.2, 5), (side * 37, 5)];

        static (double, double)[] Strip((double x, double y) a, (double x, double y) b, double inner, double outer) =>
            [(a.x, a.y + inner), (b.x, b.y + inner), (b.x, b.y + outer), (a.x, a.y + outer)];
    }

    // The barracks' walls. Towers and cores have colliders of their own.
    IEnumerable<(double x, double y)[]> Houses() =>
        buildings
            .Where(b => b.name.StartsWith("barracks"))
            .Select(b => new[] { (b.x - 1.6, b.y + .3), (b.x - 1.7, b.y + .9), (b.x + 1.7, b.y + .9), (b.x + 1.6, b.y + .3) });

    // All water but the shallows, with the bridges' rails and the rocks round the dragon's pit.
    IEnumerable<(double x, double y)[]> DeepWater()
    {
        yield return [.. Railing(22.5, 23.2), .. River(23.3, 23.8)];
        yield return [.. Railing(19.6, 19.2), .. River(19, 17.5, 15.5, pond.y + 2.75)];
        yield return River(pond.y - 2.6, 6.9, 5.55);
        yield return River(3.72, 2.7, 1.72);
        yield return River(-1.72, -2.7, -3.72);
        yield return River(-5.55, -6.7, -7.9);
        foreach (var rocks in Pit(3.5, 2.4, .95).Concat(Pit(3.45, -2.1, .8)))
            yield return rocks;
        yield return [.. Railing(-19.35, -19), .. River(-18.8, -17.5, -16, -14)];
        yield return [.. Railing(-22.4, -23.2), .. River(-23.3, -24)]; // up to the cliff, or one could get caught below the rail
        foreach (int side in new[] { -1, 1 }) // nooks from which only a way back leads out
        {
            yield return [(side * 7.8, -20.77), (side * 8.8, -21.38), (side * 8.6, -22.6), (side * 7.9, -22.8)]; // at the shore
            yield return [(side * 17.4, -11.95), (side * 16.95, -13.05), (side * 17.6, -13.4), (side * 18.2, -12)]; // above it
            yield return [(side * 10.6, -10.6), (side * 11.7, -11.2), (side * 11.7, -11.9), (side * 10.4, -12.35)]; // behind an arch
        }
        yield return
        [
            (pond.x - .9, pond.y + 2),
            (pond.x - .9, pond.y + 2.35),
            (pond.x + 1.2, pond.y + 2.35),
            (pond.x + 1.2, pond.y + 1.85),
        ];
    }

    // Down the right bank and up the left one.
    (double x, double y)[] River(params double[] heights) =>
        [.. heights.Select(y => (RiverX(y) + Bank, y)), .. heights.Reverse().Select(y => (RiverX(y) - Bank, y))];

    static (double x, double y)[] Railing(double inner, double outer) => [(-Rail, outer), (-Rail, inner), (Rail, inner), (Rail, outer)];

    // Half the ring of rocks, and the lake behind it. `opening` is how far from the middle the way in ends.
    IEnumerable<(double x, double y)[]> Pit(double wide, double high, double opening)
    {
        const double lakeWide = 5.5;
        double lakeHigh = Math.CopySign(3.68, high),
            first = Math.Asin(opening / Math.Abs(high)),
            firstOutside = Math.Asin(opening / Math.Abs(lakeHigh));
        double[] inside = [first, .96, Math.PI / 2, Math.PI - .96, Math.PI - first],
            outside = [firstOutside, .87, Math.PI / 2, Math.PI - .87, Math.PI - firstOutside];
        for (int i = 1; i < inside.Length; i++)
            yield return
            [
                .. new[] { inside[i - 1], (inside[i - 1] + inside[i]) / 2, inside[i] }.Select(angle => On(wide, high, angle)),
                .. new[] { outside[i], (outside[i - 1] + outside[i]) / 2, outside[i - 1] }.Select(angle => On(lakeWide, lakeHigh, angle)),
            ];

        (double, double) On(double wide, double high, double angle) =>
            (dragonPit.x + wide * Math.Cos(angle), dragonPit.y + high * Math.Sin(angle));
    }
}
