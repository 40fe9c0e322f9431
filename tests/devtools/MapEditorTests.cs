/*
 * Checks the map editor, the map preview and the loading of their files, using small maps written
 * as XML text. Open puts an editor straight into the world, with or without boundaries, while Show
 * takes the developers' way through DeveloperScenes with a file. Tests then click, press keys or
 * call the editor, and compare the waypoints as short strings made by Links and Places. Each test
 * has its own temporary folder, which Dispose deletes with the map in it.
 */
using System.Xml.Linq;
using Quorvale.Battlefield;

namespace Tests;

public sealed class MapEditorTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();
    readonly string folder = Directory.CreateTempSubdirectory("maps").FullName;

    /// <summary>
    /// Hides System.IO.File within this class, which is why the tests write that name in full.
    /// </summary>
    string File => Path.Combine(folder, "map.xml");

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    // With a forest for each list of corners.
    MapEditor Open(string map, params string[] forests)
    {
        // "10,5 14,5" becomes a Forest with the two points x=10 y=5 and x=14 y=5. Corners are
        // parted by single spaces.
        string all = string.Concat(forests.Select(corners => $"<Forest>{string.Concat(corners.Split(' ').Select(Corner))}</Forest>"));
        Boundaries.Create(XElement.Parse($"<Map>{all}</Map>")).Spawn();
        // With one argument the overload without params is chosen, so this does not call itself.
        // For the same reason a test that passes only a map gets no Boundaries.
        return Open(map);
    }

    MapEditor Open(string map)
    {
        var editor = new MapEditor { waypointXML = $"<Map>{map}</Map>" };
        new SceneObject(MapEditor.Name) { editor }.Spawn();
        host.Run(0.1f); // colliders and numbers come with the first steps
        return editor;
    }

    void Show(string scene, string file)
    {
        Scenes.Add(DeveloperScenes.Name, DeveloperScenes.Find(scene, file));
        Scenes.Load(DeveloperScenes.Name);
        host.Run(0.2f);
    }

    static string Corner(string corner) => $"<P x=\"{corner.Split(',')[0]}\" y=\"{corner.Split(',')[1]}\" />";

    /// <summary>
    /// Leaves the tag open: the caller's last argument must close it, with "/&gt;" or with edges
    /// and an end tag.
    /// </summary>
    static string Point(int id, float x, float y, string more = "") =>
        $"<Waypoint x=\"{x}\" y=\"{y}\" name=\"Waypoint{id}\" id=\"{id}\" {more}";

    static List<Waypoint> Waypoints => World.FindAll<Waypoint>();

    // Each waypoint with its neighbours: "1-2,3".
    static string Links =>
        string.Join(' ', Waypoints.Select(point => $"{point.Id}-{string.Join(',', point.edges.Select(other => other.Id))}"));

    /// <summary>
    /// Rounds to two decimals, so that computed places can be compared as text.
    /// </summary>
    static string Places(IEnumerable<Waypoint> points) =>
        string.Join(
            ' ',
            points.Select(point => $"{MapFile.Text(MathF.Round(point.Owner.X, 2))},{MapFile.Text(MathF.Round(point.Owner.Y, 2))}")
        );

    [Fact]
    public void Loading_and_saving_the_games_map_loses_nothing()
    {
        string source = Resources.Find("maps/battlefield.xml")!;
        Show("map-editor", source);
        Assert.True(MapEditor.instance!.Save(File));

        foreach (string kind in new[] { "Waypoint", "Object", "Forest" })
            Assert.Equal(Read(source, kind), Read(File, kind));
    }

    /// <summary>
    /// Takes the root's direct children of one kind, so their order counts within a kind but not
    /// between kinds.
    /// </summary>
    static IEnumerable<string> Read(string path, string kind) => XElement.Load(path).Elements(kind).Select(Meaning);

    static string Meaning(XElement element)
    {
        // Numbers are compared by value, so "5" equals "5.0". Adding 0f turns a negative zero into
        // zero, which would otherwise print as "-0".
        var values = element
            .Attributes()
            .Select(one => $"{one.Name}={(MapFile.TryNumber(one.Value, out float number) ? number + 0f : one.Value)}");
        // Text counts only in elements without children; elsewhere it may be mere indentation.
        string text = element.HasElements ? "" : element.Value;
        return $"{element.Name} {string.Join(' ', values)} {text}[{string.Join(';', element.Elements().Select(Meaning))}]";
    }

    [Fact]
    public void A_tower_moved_by_mouse_stands_there_in_a_match()
    {
        System.IO.File.Copy(Resources.Find("maps/battlefield.xml")!, File);
        Show("map-editor", File);
        var tower = World.FindAll<MapObject>().First(thing => thing.Owner.Name == "Tower").Owner;
        Vector3 goal = new(-20, 20, 0);
        var above = new Vector3(0, 1, 0); // its foot may be a waypoint's
        // Both ends of the drag are raised by the same unit, so the tower still moves by exactly
        // the way from its place to the goal.
        host.Drag(Camera.Main!.ToScreen(tower.Position + above), Camera.Main.ToScreen(goal + above));
        host.Press("SAVE");

        Assert.Equal(
            goal.AsVector2(),
            BattleMap.Load(File).Objects.First(thing => thing.Name == "Tower").Place,
            (a, b) => Vector2.Distance(a, b) < 0.1f
        );
    }

    [Fact]
    public void Right_clicks_continue_a_lane_and_link_waypoints()
    {
        System.IO.File.WriteAllText(File, $"<Map>{Point(1, 0, 0, "title=\"mid\" />")}{Point(2, 9, 0, "title=\"mid\" />")}</Map>");
        Show("map-editor", File);
        Vector2 At(float x, float y) => Camera.Main!.ToScreen(new(x, y, 0));
        host.Click(At(0, 0));
        host.RightClick(At(4, 3));
        host.Run(0.1f);
        host.RightClick(At(9, 0));
        host.Run(0.1f);

        // The click picks 1, the first right click makes 3 with a link to it, and the second links
        // 3 to 2. The new waypoint is listed right after the one it continues. The last one
        // clicked, 2, is what Delete then removes, together with its link.
        Assert.Equal("1-3 3-1,2 2-3", Links);
        Assert.All(Waypoints, point => Assert.Equal("mid", point.title));
        host.Key(Keys.Delete);
        Assert.Equal("1-3 3-1", Links);
    }

    [Fact]
    public void New_pieces_take_numbers_that_nothing_has()
    {
        // Only waypoint 3 names an edge, yet the link must run both ways. The object's 9 counts
        // among the numbers in use, so the new waypoint gets 10, although 8 is free.
        Open(
            $"{Point(3, 0, 0, "><Edge>4</Edge></Waypoint>")}{Point(4, 1, 0, "/>")}{Point(7, 2, 0, "/>")}<Object x=\"5\" y=\"5\" name=\"Tower\" id=\"9\" />"
        );
        Assert.Equal("3-4 4-3 7-", Links);
        MapEditor.instance!.AddWaypoint(new(8, 8, 0));
        host.Frame();
        Assert.Equal("Waypoint10", Waypoints[^1].Owner.Name);
    }

    [Fact]
    public void Waypoints_are_made_outside_of_every_obstacle()
    {
        // Waypoints land 0.71 across and 0.47 up or down from a corner: 10,9 gives 9.29,9.47. The
        // corner 14,5 would give 14.71,4.53, which lies in the third forest, and the right side of
        // the second would give 27.71, beyond 26.
        var editor = Open(
            Point(5, 0, 0, "title=\"mid\" />") + Point(6, 1, 0, "/>"),
            "10,5 14,5 14,9 10,9",
            "25,0 27,0 27,2 25,2",
            "14.5,3 16,3 16,4.8 14.5,4.8"
        );
        editor.GenerateNavPoints();
        host.Frame();
        var made = Waypoints.Where(point => point.title == "").ToList();
        // beyond the corners, from the leftmost one on clockwise; the last lies in another forest or too far out
        Assert.Equal("9.29,9.47 14.71,9.47 9.29,4.53", Places(made.Take(3)));
        Assert.All(made, point => Assert.True(point.Owner.X <= 26 && Colliders.At(point.Owner.Position.AsVector2()) == null));
        Assert.Equal([5, 6, 7], Waypoints.Take(3).Select(point => point.Id));
    }

    [Fact]
    public void Waypoints_that_see_each_other_are_linked_unless_a_nearer_one_lies_the_same_way()
    {
        // 1 and 3 are not linked because 2 lies nearly on the line between them. The forest blocks
        // 1 from 4 and also 2 from 4, whose line crosses y=-4 at x=2.8. The line from 3 to 4
        // passes it at x=3.8 or more. Neighbours are listed nearest first: from 2 it is 4.03 to 3
        // and 5 to 1.
        var editor = Open(
            Point(1, 0, 0, "/>") + Point(2, 5, 0, "/>") + Point(3, 9, 0.5f, "/>") + Point(4, 0, -9, "/>"),
            "-3,-5 3,-5 3,-4 -3,-4"
        );
        editor.GenerateWaypoints();
        Assert.Equal("1-2 2-3,1 3-2,4 4-3", Links);
    }

    [Fact]
    public void Without_boundaries_nothing_is_lost()
    {
        Expect("No waypoints are made");
        Expect("The map is not saved");
        // Opened without forests, hence without Boundaries: both operations must refuse, log it
        // and leave the waypoint and the old file as they were.
        var editor = Open(Point(1, 0, 0, "/>"));
        System.IO.File.WriteAllText(File, "old");
        editor.GenerateNavPoints();
        Assert.False(editor.Save(File));
        Assert.Single(Waypoints);
        Assert.Equal("old", System.IO.File.ReadAllText(File));
    }

    [Fact]
    public void A_faulty_map_is_not_saved_over_the_whole_one()
    {
        Expect("Object with a wrong \"y\"");
        // Waypoint 1 comes before the faulty object and is shown all the same. Saving what was
        // loaded would drop entries, so SAVE must leave the file unchanged.
        string faulty =
            $"<Map>{Point(1, 0, 0, "title=\"top\" />")}<Object x=\"1\" y=\"far\" name=\"Tower\" id=\"2\" /><Object x=\"1\" y=\"1\" name=\"Tower\" id=\"3\" /></Map>";
        System.IO.File.WriteAllText(File, faulty);
        Show("map-editor", File);
        host.Press("SAVE");
        Assert.Single(Waypoints);
        Assert.Equal(faulty, System.IO.File.ReadAllText(File));
    }

    [Theory]
    [InlineData("nowhere", null, "only map-editor, map-preview")]
    [InlineData("map-editor", null, "needs a map file")]
    [InlineData("map-preview", "<Map>", "map.xml")]
    [InlineData("map-preview", "<Town />", "map.xml")]
    [InlineData("map-editor", "<Map><Forest><P x=\"1\" /></Forest></Map>", "map.xml")]
    [InlineData("map-editor", "<!DOCTYPE Map [<!ENTITY other SYSTEM \"/etc/hostname\">]><Map>&other;</Map>", "map.xml")]
    public void A_scene_that_cannot_be_shown_says_why(string scene, string? map, string reason)
    {
        // For a null map this writes an empty file, but Find is then given no file at all.
        System.IO.File.WriteAllText(File, map);
        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => DeveloperScenes.Find(scene, map == null ? null : File)).Message);
    }

    [Fact]
    public void The_preview_follows_the_file_and_stays_out_of_the_game()
    {
        Tuner.Load(Battlefields.Tuning);
        const string tower = "<Object x=\"3\" y=\"4\" name=\"Tower\" id=\"7\" team=\"1\" modifier=\"Back\" />";
        System.IO.File.WriteAllText(File, $"<Map>{tower}<Object x=\"1\" y=\"1\" name=\"Camp\" /></Map>");
        Scenes.Add("Game", () => [new("Preview") { new MapPreviewForEditor { path = File } }]);
        Show("map-preview", File);
        var shown = Assert.Single(World.FindAll<Tower>());
        Assert.Equal(("Tower7", "tower-back", 3f, 4f), (shown.Owner.Name, shown.look, shown.Owner.X, shown.Owner.Y));

        System.IO.File.WriteAllText(File, $"<Map>{tower}{tower}<Object x=\"1\" y=\"1\" name=\"Nexus\" /></Map>");
        // Two quick writes could carry the same date; nine seconds more make the change certain to
        // show in it.
        System.IO.File.SetLastWriteTimeUtc(File, System.IO.File.GetLastWriteTimeUtc(File).AddSeconds(9));
        host.Run(1);
        // Both towers with the number 7 count, and so does the Nexus; the Camp before it did not.
        Assert.Equal(3, World.FindAll<Tower>().Count);

        Scenes.Load("Game");
        host.Run(0.2f);
        Assert.Null(World.FindByName("Preview"));
    }
}
