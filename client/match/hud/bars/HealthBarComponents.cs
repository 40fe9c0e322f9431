// The parts of a health bar. Only the health display is always present.
public class HealthBarComponents : Component
{
    public required HealthBarDisplay healthBar;
    public HealthBarDisplay? manaBar;
    public HealthMarks? marks;

    // All that is scaled in a crowd.
    public Group? signs;

    // Fills for the followed legend, allies, enemies and neutral units.
    public required Picture controlledHealthBarSprite,
        friendlyHealthBarSprite,
        enemyHealthBarSprite,
        neutralHealthBarSprite;

    public Label? remainingHealth;
    public Label? level;
    public Image? levelBacking;
    public ExpBar? expBar;

    public SceneObject? agressiveStance,
        defensiveStance;

    // The name of the player who controls or follows the legend.
    public Label? controllingUsername;

    public HUDStatusEffect[] statusEffects = [];

    // An arrow on the ground.
    public SceneObject? inObjectiveDirection;

    // Only spectators see it.
    public SceneObject? cheerPanel;
}
