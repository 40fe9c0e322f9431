// The player's legends as they walk about the town.
public sealed class TownUnits : SingleComponent<TownUnits>
{
    // In the order in which they were added.
    public readonly List<TownUnit> townUnits = [];

    public required SceneObject townMeetingPointParent;
    public required NavigationMesh ground;
    public TownMeetingPoint[] townMeetingPoints = [];

    protected override void FirstStep()
    {
        // Any of the three can arrive last, so each one triggers Init, which returns early until
        // all are there. The direct call covers state that is already loaded.
        State.champions.AddListener(Init);
        State.loadout.AddListener(Init);
        State.skins.AddListener(Init);
        Init();
    }

    // Keeps exactly one walker for each legend that the player owns.
    public void Init()
    {
        if (!State.champions.HasState() || !State.loadout.HasState() || !State.skins.HasState())
            return;
        // Only walkers created below get this array; those already in town keep the one from their
        // own Init.
        townMeetingPoints = [.. townMeetingPointParent.FindAllBelow<TownMeetingPoint>(withInactive: true)];
        var legends = State.champions.t;
        // ToList copies the matches first, since removing from townUnits while enumerating it
        // would throw.
        foreach (var gone in townUnits.Where(walker => !legends.ContainsKey(walker.champion.Key!)).ToList())
        {
            // Once off the list it no longer takes up room, and a legend that returns gets a new
            // walker even while this one is still heading for the exit.
            townUnits.Remove(gone);
            gone.LeaveTown();
        }
        foreach (var legend in legends.Values)
            if (townUnits.Find(walker => walker.champion.Key == legend.Key) is { } known)
                known.UpdateChampion(legend);
            else
            {
                // The walker must hang on its scene object before Init, which reads and saves
                // Owner's position.
                var walker = CreateWalker();
                townUnits.Add(walker);
                walker.Init(legend, townMeetingPoints);
            }
    }

    TownUnit CreateWalker()
    {
        var walker = new TownUnit { agent = new() { Mesh = ground } };
        Owner.Add(
            new SceneObject("Legend")
            {
                walker.agent,
                walker,
                new SetPlatformUnitShadow { isGraphic = false },
            }
        );
        return walker;
    }
}
