/*
 * Polls a map file and rebuilds the towers and cores below its object whenever the file's write
 * time differs from the last one seen. Update notices the change and reads the text, then Load
 * clears the old buildings and makes new ones from the Object elements. A fault is logged, and the
 * polling goes on.
 */
using System.Xml;

// Shows a map's towers and cores as they stand in a match. It belongs to the developers' scenes and removes itself from all others.
sealed class MapPreviewForEditor : Component
{
    const float SecondsBetweenLooks = 0.5f;

    public string waypointXML = "";

    // The file is read again whenever it has changed.
    public required string path;

    DateTime changed;

    protected override void FirstStep()
    {
        if (Scenes.Current != DeveloperScenes.Name)
            Owner.DestroyNow();
        else
            Every(SecondsBetweenLooks, Update, 0);
    }

    void Update()
    {
        if (File.GetLastWriteTimeUtc(path) is var last && last == changed)
            return;
        // Noted before reading, so a faulty file is logged once per change and not at every look.
        changed = last;
        try
        {
            // If this throws, Load is not reached and the buildings shown so far stay.
            waypointXML = MapFile.Read(path).Xml;
            Load();
        }
        catch (InvalidDataException fault)
        {
            Log.Error(fault.Message);
        }
    }

    public void Load()
    {
        // Ends only because DestroyNow takes the child out of the list at once.
        while (Owner.Children.Count > 0)
            Owner.Children[0].DestroyNow();
        try
        {
            foreach (var thing in MapFile.Parse(waypointXML).Descendants("Object"))
            {
                var place = MapFile.PlaceOf(thing);
                string name = MapFile.Text(thing, "name");
                // A prefix is enough here, so "Tower2" counts as a tower too. Objects of other
                // names are passed over.
                if (name.StartsWith("Tower"))
                    Put(Tower(MapFile.Whole(thing, "id"), MapFile.Whole(thing, "team"), MapFile.Text(thing, "modifier")), place);
                else if (name.StartsWith("Nexus"))
                    Put(Nexus(thing.Attribute("team")?.Value == "0"), place);
            }
        }
        catch (Exception fault) when (fault is XmlException or FormatException)
        {
            Log.Error($"The map could be shown in part only: {fault.Message}");
        }
    }

    static SceneObject Tower(int id, int team, string modifier)
    {
        var tower = Standing(BuildingTemplates.Tower(), isOwn: team == 0);
        tower.Name = $"Tower{id}";
        var unit = tower.Find<Tower>()!;
        unit.InitTower(modifier);
        unit.radius!.Owner.Active = false; // the range ring needs a match's legends
        tower.Add(BattlefieldScenery.Foundation());
        return tower;
    }

    static SceneObject Nexus(bool isOwn) => Standing(BuildingTemplates.Nexus(), isOwn);

    static SceneObject Standing(SceneObject building, bool isOwn)
    {
        var unit = building.Find<Unit>()!;
        unit.isOwnedByUser = isOwn;
        unit.hideHealthBar = true;
        return building;
    }

    void Put(SceneObject building, Vector2 place)
    {
        Owner.Add(building);
        building.Find<Unit>()!.SetPlace(place);
    }
}
