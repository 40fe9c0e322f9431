/*
 * Builds the page of graphics switches and links each to a stored setting. `Create` makes the
 * component before the rows, which need its methods as callbacks, and stores their toggles before
 * the page takes it in. `Activated` brings fields and toggles in line with the settings, and each
 * press passes through `Flip` with the matching setter.
 */
using static QuorvaleSettings;

// The graphics page of the settings.
public sealed class GraphicsSettingsMenu : Component
{
    MenuToggle hqEffects = null!,
        worldEffects = null!,
        hqTextures = null!;

    /// <summary>
    /// Copies of the stored values, read when the page opens; `LiveTuningManager` and the
    /// developers' toggle group can change two or more of these settings elsewhere.
    /// </summary>
    bool hqEffectsOn,
        worldEffectsOn,
        hqTexturesOn;

    public static SceneObject Create()
    {
        var menu = new GraphicsSettingsMenu();
        SceneObject effects = SettingSwitch.Create("spell-star", "Use HQ Effects", "Richer spells and hits", menu.SetHQEffectsToggle),
            world = SettingSwitch.Create("jungle", "World effects", "Smoke, petals and other ornaments", menu.SetWorldEffectsToggle),
            textures = SettingSwitch.Create("fullscreen", "Use HQ Textures", "The world at full sharpness", menu.SetHighQualityToggle);
        menu.hqEffects = effects.Toggle;
        menu.worldEffects = world.Toggle;
        menu.hqTextures = textures.Toggle;
        return new("Graphics", Place.Fill())
        {
            menu,
            new Column { Spacing = 8 },
            effects,
            world,
            textures,
        };
    }

    protected override void Activated()
    {
        hqEffects.SetToggle(hqEffectsOn = IsEffectQualityHigh());
        worldEffects.SetToggle(worldEffectsOn = IsWorldEffectsOn());
        hqTextures.SetToggle(hqTexturesOn = IsHighGraphicsMode());
    }

    public void SetHQEffectsToggle() => hqEffects.Flip(ref hqEffectsOn, SetIsEffectQuality);

    public void SetWorldEffectsToggle() => worldEffects.Flip(ref worldEffectsOn, SetIsWorldEffectsOn);

    /// <summary>
    /// This setter also calls `Apply`, so the new picture detail reaches the engine at once.
    /// </summary>
    public void SetHighQualityToggle() => hqTextures.Flip(ref hqTexturesOn, SetIsHighGraphicsMode);
}
