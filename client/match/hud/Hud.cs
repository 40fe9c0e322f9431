// The interface over the battlefield during a match.
public class Hud : SingleComponent<Hud>
{
    // Fades the whole HUD.
    public readonly Group canvasGroup = new();

    public ServerMessagePanel? messageOverlay;
    public HudUnitSelectMenu? hudUnitSelectMenu;
    public ChatOutputPanel? chatOutputPanel;
    public ControlSpellCast? controlSpellCast;
    public ControlInterface? controlInterface;
    public LevelMessage? levelMessage;
    public MiniMapProfiles? miniMapProfiles;
    public ResourceDisplay? goldDisplay;
    public CurrentObjectiveController? currentObjectiveController;

    // The quick chat and the overview of both teams. Their buttons open and close them.
    public ChatPanel? chatPanel;
    public OverviewPanel? overviewPanel;

    // The minimap and its buttons. Levels may hide it.
    public SceneObject? rightHudPanel;

    // Shown to spectators who are queued for a match.
    internal FindingMatchPanel? findingMatchPanel;

    public Label? pingDisplayText;
    public Label? fpsDisplayText;
    public DebugServerTextStream? debugText;
    public NetworkIssuesPanel? networkIssuesPanel;

    public SceneObject[] hideObjectsWhenSpectating = [];
    public SceneObject[] showObjectsWhenSpectating = [];
    public SpectatePlayersPanel? spectatePlayersPanel;
    public SpectateTeamSummaryCard? teamASummaryCard;
    public SpectateTeamSummaryCard? teamBSummaryCard;

    // The number of spectators and their names.
    public SceneObject? spectatorsPanel;
    public Label? spectatorsText;
    public Label? spectatorsUsernamesText;

    // The side that is watched has the blue card on the left, as its units are blue.
    public void SwapSummaryCards()
    {
        if (teamASummaryCard is not { } a || teamBSummaryCard is not { } b)
            return;
        a.Swap(b);
        (teamASummaryCard, teamBSummaryCard) = (b, a);
    }

    protected override void FirstStep() => findingMatchPanel?.Init();

    protected override void Step()
    {
        fpsDisplayText?.Owner.Active = QuorvaleSettings.DisplayFPSStats(); // the pause menu can change it
        debugText?.Owner.Active = QuorvaleSettings.IsDevModeAccess();
        findingMatchPanel?.Owner.Active = State.matchMakingStatus.t.IsInQueue == true;
    }
}
