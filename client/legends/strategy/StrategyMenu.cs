using Quorvale;
using Quorvale.Api.Model;

// A map on which the player drags legends from a roster onto the five lanes.
sealed class StrategyMenu : SingleMenu<StrategyMenu>
{
    const float SnapDistance = 70,
        PlacedScale = 0.5f,
        TargetedScale = 2;

    // The lanes without which an arrangement is not saved.
    static readonly string[] neededLanes = ["adc", "mid", "top", "sup"];

    public required StrategySpot TopButton,
        MidButton,
        JunButton,
        AdcButton,
        SupButton;

    // Positions on the board are measured in the map's space.
    public required SceneObject Map,
        Roster;
    public required Picture mapPicture;
    public required Button saveButton;
    public required SceneObject emptyRosterNote;

    public readonly Dictionary<string, StrategyPortrait> profiles = [];
    readonly Dictionary<StrategySpot, StrategyPortrait> positionToProfile = [];
    bool inDrag;

    // Of two spots that are equally near, the earlier one wins.
    StrategySpot[] mapPositions => field ??= [TopButton, MidButton, JunButton, AdcButton, SupButton];

    // The map takes seconds to rasterise the first time.
    public void DrawMapAhead() => mapPicture.Prepare(Map.Size.X / mapPicture.Size.X * Interface.Scale, priority: 1);

    // The board opens with all of the player's legends, placed as in the active loadout.
    protected override void Activated()
    {
        inDrag = false;
        Reset();
        foreach (string retired in profiles.Keys.Except(State.champions.t.Keys).ToList())
        {
            profiles[retired].Owner.DestroyNow();
            profiles.Remove(retired);
        }
        foreach (string key in State.champions.t.Keys)
            ShowProfile(key);
        foreach (string lane in Loadout.positionAbreviations)
            if (profiles.TryGetValue(Loadout.GetChampionKeyFromPosition(lane) ?? "", out var portrait))
                SetToPosition(portrait, SpotOf(lane)!);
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
        portrait.MoveTo(spot.seat, Vector2.Zero, PlacedScale);
    }

    void ShowPlacements()
    {
        foreach (var spot in mapPositions)
            spot.legendName.Text = positionToProfile.GetValueOrDefault(spot)?.name.Text ?? "";
        foreach (var portrait in profiles.Values)
            portrait.name.Owner.Active = !positionToProfile.ContainsValue(portrait);
        emptyRosterNote.Active = Roster.Children.Count == 0;
        saveButton.IsInteractable = CanBeSaved();
    }

    bool CanBeSaved() => Array.TrueForAll(neededLanes, lane => GetChampionIdOfPosition(lane) != "");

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
        foreach (var portrait in profiles.Values.Where(portrait => portrait.Owner.Parent != Roster))
            SetToRoster(portrait);
    }

    // The arrangement becomes the active loadout. An empty jungle stays empty, for the play menu to fill.
    public void Save()
    {
        if (!CanBeSaved())
            return;
        foreach (string lane in Loadout.positionAbreviations)
            Loadout.SetChampionKeyFromPosition(lane, GetChampionIdOfPosition(lane));
        PlayMenu.instance!.selectChampionScreen.SendLanes();
        PlayMenu.instance.Load();
        CloseMenu();
    }

    protected override void Step()
    {
        if (inDrag)
            return;
        foreach (var spot in mapPositions)
            spot.Owner.LocalScale = Vector3.One;
    }
}
