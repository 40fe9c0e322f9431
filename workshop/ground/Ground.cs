/*
 * Builds the battlefield's ground from map.json and writes it back as a picture with lists of
 * placed things. The constructor reads the hand-set lines and places and derives curves, outlines
 * and building radii from them. Draw then runs the drawing steps in a fixed order, checks and
 * sorts what they placed, and calls Save. The steps share the fields: svg gathers the picture's
 * markup, flat and upright the pieces, groups the clumps of trees. Save writes map.json over the
 * file that was read, so the inputs have to go out again with the results.
 */
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;

// The battlefield's ground, drawn round the lanes, river, camps and buildings that map.json names.
// Everything drawn or scattered follows from them and from seeded random numbers; the art's world/format.md has the rules.
partial class Ground
{
    static readonly string[] rim = ["tree-oak", "tree-pine", "tree-pine", "tree-oak", "tree-birch", "tree-blossom"];
    readonly string folder;
    /// <summary>
    /// Kept in the order top, mid, bottom, which Save relies on when it writes lanes[0] to lanes[2]
    /// under those names.
    /// </summary>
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
    readonly (double x, double y, double radius)[] buildingSpots;
    readonly SKPath land,
        plateau;
    /// <summary>
    /// The fixed seed makes runs repeatable. Numbers come in one sequence, so a step that draws one
    /// more or one fewer shifts them for whatever draws after it.
    /// </summary>
    readonly Dice dice = new(77);
    readonly StringBuilder svg = new();
    readonly List<Piece> flat = [];
    /// <summary>
    /// Not readonly, because Draw puts a sorted list in its place.
    /// </summary>
    List<Piece> upright = [];
    List<(double x, double y, double radius, string kind)> groups = [];
    SKPath paths = new(),
        bed = new();

    /// <summary>
    /// The folder is joined to file names as plain text, so it must end with a separator. A key
    /// missing from map.json throws here, before anything is written.
    /// </summary>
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
        // The lines as read stay in north and south, apart from the wobbling cliff and shore made
        // from them below. Save writes the plain ones, so the wobble doesn't add up from run to
        // run.
        north = Points(map.GetProperty("cliff"));
        south = Points(map.GetProperty("shore"));
        dragonPit = Point(map.GetProperty("dragonPit"));
        pond = Point(map.GetProperty("pond"));
        camps = Places("camps");
        buildings = Places("buildings");

        laneCurves = lanes.Select(l => Curve(l)).ToArray();
        trailCurves = trails.Select(t => Curve(t)).ToArray();
        // A trail whose last point lies less than 2 from the middle line x = 0 is carried on to
        // that point's mirror image: one ending at (1.5, 8) also gets (-1.5, 8). Other trails make
        // no ford.
        fords = trails.Where(t => Math.Abs(t[^1].x) < 2).Select(t => Curve([.. t, (-t[^1].x, t[^1].y)])).ToArray();
        riverCurve = Curve(river);
        // the roads widen towards the bridges
        bridgeheads = [.. new[] { 21, -21 }.SelectMany(y => new[] { Disc(-3.3, y, 2.3), Disc(3.3, y, 2.3) })];
        cliff = Wobbling(north, 5, .75);
        shore = Wobbling(south, 15, .7);
        // The name up to its first hyphen chooses the radius, so "tower-a" counts as "tower" and
        // gets 2.1. A kind not listed gets .4.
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
        // The two corners close the line into an area. The one at x = 40 comes first, so the line
        // must run from low to high x, or the outline would cross itself.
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
        RiverDetails();
        PondDetails();
        SeaDetails();
        FlatLandmarks();
        Forest();
        TreeGroups();
        JungleTrees();
        Landmarks();
        CampStones();
        BanksAndShore();
        WoodsBehindBases();
        // This only reports and moves nothing. Pieces within 3.9 of the pond are passed over. As
        // && binds before ||, a name starting with r is excused from the river test alone, not
        // from lanes, trails or buildings.
        foreach (var p in upright.Where(p => Distance(pond.x, pond.y, p.X, p.Y) > 3.9))
            if (
                FromLane(p.X, p.Y) < 1.6
                || FromTrail(p.X, p.Y) < .6
                || FromBuilding(p.X, p.Y) < 0
                || !p.Name.StartsWith('r') && FromRiver(p.X, p.Y) < 1.7
            )
                Console.WriteLine($"In the way: {p.Name} at {p.X}, {p.Y}");
        // Highest Y first. The sort is stable, so pieces with the same Y keep the order in which
        // they were added.
        upright = upright.OrderByDescending(p => p.Y).ToList();
        Save();
        SaveOutlines(Folders.Maps + "battlefield.xml");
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
        // Twelve pieces go on a row. The fifth value, 1, is there only for mirrored pieces, so a
        // reader must accept entries of four or five values.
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
        string treeGroups = string.Join(
            ",",
            groups.Select(g => $"[\"{g.kind}\",{Hundredths(g.x)},{Hundredths(g.y)},{Hundredths(g.radius)}]")
        );
        // With two dollar signs, single braces are JSON and double ones insert a value. What the
        // constructor reads must appear here under the same key and in the same form, or the next
        // run fails.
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

    record Piece(string Name, double X, double Y, double Scale, bool Mirrored);

    // Only flat things without a light side are mirrored.
    static readonly Regex Mirrorable = new("^(tuft|edge|flower|clover|pebbles|wear|crack|leaves|ripple|fern)");

    /// <summary>
    /// The wish to mirror is dropped unless the name matches Mirrorable, so "tree-oak" stays as it
    /// is. Rounding happens here, and so the checks in Draw already see the places that are saved.
    /// </summary>
    static void Put(List<Piece> pieces, string piece, double x, double y, double scale = 1, bool mirrored = false) =>
        pieces.Add(new(piece, Math.Round(x, 2), Math.Round(y, 2), Math.Round(scale, 2), mirrored && Mirrorable.IsMatch(piece)));

    void Flat(string piece, double x, double y, double scale = 1, bool mirrored = false) => Put(flat, piece, x, y, scale, mirrored);
}
