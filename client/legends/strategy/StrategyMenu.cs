// A map on which the player tries out line-ups by dragging legends from a roster onto the five lanes. It changes no loadout.
sealed class StrategyMenu : SingleMenu<StrategyMenu>
{
    const float SnapDistance = 70,
        PlacedScale = 0.5f,
        TargetedScale = 2;

    public required StrategySpot TopButton,
        MidButton,
        JunButton,
        AdcButton,
        SupButton;

    // Positions on the board are measured in the map's space.
    public required SceneObject Map,
        Roster;
    public required Picture mapPicture;
    public required SceneObject emptyRosterNote;

    public readonly Dictionary<string, StrategyPortrait> profiles = [];
    readonly Dictionary<StrategySpot, StrategyPortrait> positionToProfile = [];
    bool inDrag;

    // Of two spots that are equally near, the earlier one wins.
    StrategySpot[] mapPositions => field ??= [TopButton, MidButton, JunButton, AdcButton, SupButton];

    // The map takes seconds to rasterise the first time.
    public void DrawMapAhead() => mapPicture.Prepare(Map.Size.X / mapPicture.Size.X * Interface.Scale, priority: 1);

    // The roster holds all of the player's legends. An empty map begins with the lanes of the active loadout.
    protected override void Activated()
    {
        inDrag = false;
        foreach (var (key, portrait) in profiles.ToList())
            if (!State.champions.t.ContainsKey(key))
                RemoveProfile(portrait);
            else if (portrait.Owner.Parent == Map) // the board was closed in the middle of a drag
                SetToRoster(portrait);
        foreach (string key in State.champions.t.Keys)
            ShowProfile(key);
        if (positionToProfile.Count == 0)
            PlaceActiveLoadout();
        ShowPlacements();
    }

    void PlaceActiveLoadout()
    {
        foreach (string lane in Loadout.positionAbreviations)
            if (profiles.TryGetValue(Loadout.GetChampionKeyFromPosition(lane) ?? "", out var portrait))
                SetToPosition(portrait, SpotOf(lane)!);
    }

    void RemoveProfile(StrategyPortrait portrait)
    {
        Lift(portrait);
        profiles.Remove(portrait.championId);
        portrait.Owner.DestroyNow();
    }

    public void ShowProfile(string championId)
    {
        if (State.champions.t.GetValueOrDefault(championId) is not { ChampionClass.Length: > 0 } legend || profiles.ContainsKey(championId))
            return;
        var portrait = AssetCache.strategyMapProfileButton.Clone().Find<StrategyPortrait>()!;
        portrait.Show(legend);
        profiles[championId] = portrait;
        SetToRoster(portrait);
        portrait.Owner.Add(new OnDrag(_ => inDrag = true, press => Drag(portrait, press.In(Map)), _ => Drop(portrait)));
    }

    void Drag(StrategyPortrait portrait, Vector2 position)
    {
        if (PositionOver(position) is { } target)
            foreach (var spot in mapPositions)
                spot.Owner.LocalScale = new(spot == target ? TargetedScale : 1);
        SetRoaming(portrait, position);
    }

    void Drop(StrategyPortrait portrait)
    {
        inDrag = false;
        var spot = PositionOver(OnMap(portrait.Owner));
        Log.Debug($"Dropped on: {spot?.Owner}");
        if (spot == null)
            SetToRoster(portrait);
        else
            SetToPosition(portrait, spot);
        portrait.Land();
        SoundManager.PlaySoundInterface(spot == null ? "UnselectUnit" : "UnitControlSelect");
    }

    public StrategySpot? PositionOver(Vector2 position)
    {
        StrategySpot? nearest = null;
        float least = SnapDistance;
        foreach (var spot in mapPositions)
            if (Vector2.Distance(OnMap(spot.Owner), position) is var distance && distance < least)
                (nearest, least) = (spot, distance);
        return nearest;
    }

    // The spots and a roaming portrait are children of the map, anchored at its centre.
    static Vector2 OnMap(SceneObject element) => element.Place!.Offset;

    public void SetRoaming(StrategyPortrait portrait, Vector2 position) => portrait.MoveTo(Map, position, scale: 1);

    public void SetToRoster(StrategyPortrait portrait)
    {
        Lift(portrait);
        portrait.MoveTo(Roster, Vector2.Zero, scale: 1);
        Roster.SortChildren(child => State.championsOrdered.FindIndex(legend => legend.Key == child.Find<StrategyPortrait>()!.championId));
        ShowPlacements();
    }

    // The spot's occupant goes where the newcomer came from: to its spot, or to the roster.
    public void SetToPosition(StrategyPortrait portrait, StrategySpot spot)
    {
        var oldSpot = Lift(portrait);
        if (positionToProfile.TryGetValue(spot, out var occupant))
        {
            if (oldSpot == null)
                SetToRoster(occupant);
            else
                Seat(occupant, oldSpot);
        }
        Seat(portrait, spot);
        ShowPlacements();
    }

    // Takes the portrait off its spot, if it has one, and returns that spot.
    StrategySpot? Lift(StrategyPortrait portrait)
    {
        var spot = Array.Find(mapPositions, spot => positionToProfile.GetValueOrDefault(spot) == portrait);
        if (spot != null)
            positionToProfile.Remove(spot);
        return spot;
    }

    void Seat(StrategyPortrait portrait, StrategySpot spot)
    {
        positionToProfile[spot] = portrait;
        portrait.MoveTo(spot.Owner, Vector2.Zero, PlacedScale);
    }

    void ShowPlacements()
    {
        foreach (var spot in mapPositions)
            spot.legendName.Text = positionToProfile.GetValueOrDefault(spot)?.name.Text ?? "";
        foreach (var portrait in profiles.Values)
            portrait.name.Owner.Active = !positionToProfile.ContainsValue(portrait);
        emptyRosterNote.Active = Roster.Children.Count == 0;
    }

    public string GetChampionIdOfPosition(string position) =>
        SpotOf(position) is { } spot && positionToProfile.TryGetValue(spot, out var portrait) ? portrait.championId : "";

    StrategySpot? SpotOf(string position) =>
        position switch
        {
            "adc" => AdcButton,
            "mid" => MidButton,
            "top" => TopButton,
            "jun" => JunButton,
            "sup" => SupButton,
            _ => null,
        };

    public void Reset()
    {
        foreach (var portrait in positionToProfile.Values.ToList())
            SetToRoster(portrait);
    }

    // The arrangement, or null while a lane other than the jungle is empty. Nothing is stored or sent.
    public Loadout? Save()
    {
        var lanes = new Loadout
        {
            Adc = GetChampionIdOfPosition("adc"),
            Mid = GetChampionIdOfPosition("mid"),
            Top = GetChampionIdOfPosition("top"),
            Sup = GetChampionIdOfPosition("sup"),
            Jun = GetChampionIdOfPosition("jun"),
        };
        return lanes is { Adc: "" } or { Mid: "" } or { Top: "" } or { Sup: "" } ? null : lanes;
    }

    protected override void Step()
    {
        if (inDrag)
            return;
        foreach (var spot in mapPositions)
            spot.Owner.LocalScale = Vector3.One;
    }
}
