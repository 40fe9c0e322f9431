// Switches for the game's developers.
public class DevSettingsMenu : Component
{
    public static bool effectsEnabled = true,
        healthBarsEnabled = true;

    // On the size of effects and projectiles that come with a unit.
    public static float effectsMultiplier = 1;
}
