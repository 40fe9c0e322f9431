// The displays and scene objects that the scene builder hands to the match.
public sealed partial class Game
{
    public static readonly Color Warning = new(1, 0, 0);

    // Covers everything until the match begins.
    public SceneObject? waitingForOpponent;

    public Label? timeText;
    public Label? championKillsText;
    public Label? championDeathsText;

    // Where collected gold flies to.
    public SceneObject? goldLandingPad;

    public MiniMap? miniMap;
    public GameOver? gameOverScreen;

    // Seconds for which the destroyed core is shown before the victory or defeat screen.
    public const float EndGameDelay = 2.4f;

    public SceneObject? pauseMenu;
    public KillFeed? killFeed;
    public InfoFeed? infoFeed;
    public LevelManager? levelManager;
    public GroundDecalManager? groundDecalManager;

    // The battlefield's extent.
    public Box map;

    public Camera? camera;

    // The canvas of the draggable map. Drags that begin on a unit are handed on to it.
    public Canvas? scrollCanvasRaycaster;

    // A press on a spell button aims and its release casts.
    public bool smartCast;

    // Pings the minimap and optionally adds a line to the info feed. A red ping is a warning.
    public void NewPingNotification(Vector2 position, Color color, string? message = null)
    {
        miniMap?.NewMapNotification(position, color);
        if (message != null)
            infoFeed?.NewInfo(message, isWarning: color == Warning);
    }
}
