using Quorvale;

// What lies over the battlefield during a match.
public class Hud : Component
{
    public static Hud? instance;

    // Over all of it.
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

    // Ready-made lines, and both teams at a glance. Their buttons open and close them.
    public ChatPanel? chatPanel;
    public OverviewPanel? overviewPanel;

    // The small map and what belongs to it. Levels may hide it.
    public SceneObject? rightHudPanel;

    // For spectators who wait for a match of their own.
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

    // How many watch, and who.
    public SceneObject? spectatorsPanel;
    public Label? spectatorsText;
    public Label? spectatorsUsernamesText;

    protected override void Created() => instance = this;

    protected override void FirstStep() => findingMatchPanel?.Init();

    protected override void Step()
    {
        fpsDisplayText?.Owner.Active = QuorvaleSettings.DisplayFPSStats(); // the pause menu can change it
        findingMatchPanel?.Owner.Active = State.matchMakingStatus.t.IsInQueue == true;
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }
}
