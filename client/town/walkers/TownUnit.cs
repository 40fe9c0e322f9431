// One of the player's legends on its walks through the town.
public sealed partial class TownUnit : Component
{
    const string NumUnitsToReceive = "numUnitsToReceive";

    public Champion champion = new();

    public required NavigationAgent agent;

    TownMeetingPoint[] meetingPoints = [];
    TownMeetingPoint[] meetingPointsForGathering = [];
    TownUnitPosition townUnitPosition = new();

    // The player no longer owns this legend.
    bool isLeavingTown;

    string PreferenceKey => $"townUnitPosition:{champion.Key}";

    // Counts legends that were bought and have not walked into the town yet.
    public static void IncrementNumUnitsToReceive() => SetNumUnitsToReceive(Preferences.GetInt(NumUnitsToReceive) + 1);

    static void SetNumUnitsToReceive(int count)
    {
        Preferences.Set(NumUnitsToReceive, count);
        Preferences.Save();
    }

    public void Init(Champion legend, TownMeetingPoint[] points)
    {
        meetingPoints = points;
        meetingPointsForGathering = [.. points.Where(point => point.isGatheringPoint)];
        UpdateChampion(legend);
        bool isKnown = Preferences.Has(PreferenceKey);
        townUnitPosition = TownUnitPosition.Read(Preferences.GetText(PreferenceKey, "{}")) ?? new();
        if (!isKnown && Preferences.GetInt(NumUnitsToReceive) is > 0 and var count)
        {
            YouReceivedManager.ReceiveLegend(legend);
            SetNumUnitsToReceive(count - 1);
        }
        Setup();
    }

    public void UpdateChampion(Champion legend)
    {
        champion = legend;
        if (unit == null || legend.CurrentSkin != currentSkin)
            SetupSkin();
    }

    // Restores the saved position, or picks a new one after a long absence.
    void Setup()
    {
        if (townUnitPosition.ShouldRefresh())
        {
            agent.Warp(GenerateLegendStartingLocationInTown());
            townUnitPosition.Decided();
            townUnitPosition.forceRefresh = false;
            SavePositionState();
        }
        else
            agent.Warp(townUnitPosition.currentPosition.AsVector2());
        UpdateAndMoveToGoal(isSpawning: true);
    }

    // Walks in through the gate.
    public void ResetToEnterTown()
    {
        townUnitPosition.forceRefresh = true;
        Setup();
    }

    // Walks out past the lighthouse.
    public void LeaveTown()
    {
        isLeavingTown = true;
        UpdateAndMoveToGoal(isSpawning: false);
    }

    public bool IsInTraining() => TrainingMenu.GetTrainingForChampion(champion) != null;

    void SavePositionState()
    {
        townUnitPosition.currentPosition = Owner.Position;
        Preferences.Set(PreferenceKey, townUnitPosition.Write());
    }

    protected override void Activated()
    {
        if (destination is { } spot)
            GoTo(spot); // the agent lost its path while a menu covered the town
    }

    protected override void Step()
    {
        if (townUnitPosition.NeedsRepair())
            Setup();
        UpdateAndMoveToGoal(isSpawning: false);
        KeepDistance();
        if (agent.IsOnMesh)
            ShowMovement(agent.Velocity);
        if (HasLeftTown)
            Owner.Destroy();
    }

    protected override void LateStep() => TownLayering.SetDepth(Owner, Owner.Y);

    protected override void Paused(bool paused)
    {
        if (paused)
            return;
        Log.Debug("Resume from pause so scatter the move times");
        townUnitPosition.Moved(); // or all legends would move at once after the pause
        SavePositionState();
    }

    protected override void Destroyed() => SavePositionState();
}
