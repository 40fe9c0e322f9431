// The parts of a health bar. All but the health itself may be missing.
public class HealthBarComponents : Component
{
    public required HealthBarDisplay healthBar;
    public HealthBarDisplay? manaBar;
    public HealthMarks? marks;

    // Fills for the legend in the player's hand, for friends, for foes and for whoever belongs to nobody.
    public required Picture controlledHealthBarSprite,
        friendlyHealthBarSprite,
        enemyHealthBarSprite,
        neutralHealthBarSprite;

    public Label? remainingHealth;
    public Label? level;
    public ExpBar? expBar;

    public SceneObject? agressiveStance,
        defensiveStance;

    // Who steers it, or who watches it.
    public Label? controllingUsername;

    public HUDStatusEffect[] statusEffects = [];

    // An arrow on the ground.
    public SceneObject? inObjectiveDirection;

    // Only spectators see it.
    public SceneObject? cheerPanel;
}
