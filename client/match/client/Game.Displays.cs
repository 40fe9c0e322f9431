// What the scene gives the match to show itself with.
public sealed partial class Game
{
    // Covers everything until the match begins.
    public SceneObject? waitingForOpponent;

    public Label? timeText;
    public Label? championKillsText;
    public Label? championDeathsText;

    // Where collected gold flies to.
    public SceneObject? goldLandingPad;

    public MiniMap? miniMap;
    public GameOver? gameOverScreen;

    // Seconds that the broken core is left to be seen before it says victory or defeat.
    public const float EndGameDelay = 2.4f;

    public SceneObject? pauseMenu;
    public KillFeed? killFeed;
    public InfoFeed? infoFeed;
    public LevelManager? levelManager;
    public GroundDecalManager? groundDecalManager;

    // The battlefield's extent.
    public Box map;

    public Camera? camera;

    // Spell buttons cast at once, without aiming.
    public bool smartCast;

    // A ping on the small map, and a line about it.
    public void NewPingNotification(Vector2 position, Color color, string? message = null)
    {
        miniMap?.NewMapNotification(position, color);
        if (message != null)
            infoFeed?.NewInfo(message);
    }
}
