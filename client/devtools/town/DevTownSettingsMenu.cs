/*
 * Flips three developer switches and applies each change at once. The first step collects the
 * owners of the town's title overlays, activation brings the toggles in line with the current
 * state, and the Set methods turn that state over. Titles and HUD are remembered in this component
 * alone, while the debug log's state lives in QuorvaleSettings.
 */
using static QuorvaleSettings;

// Clears the town for pictures and films, and switches the debug log.
public sealed class DevTownSettingsMenu : SingleComponent<DevTownSettingsMenu>
{
    public required MenuToggle floatingTitles,
        hudToggle,
        debugLogToggle;
    public required SceneObject[] hud;

    // Brings the HUD back.
    public required SceneObject turnOnHUDSecretButton;

    SceneObject[] titles = [];
    bool showFloatingTitles = true,
        showHUD = true;

    /// <summary>
    /// Includes inactive titles, and runs once, so titles created later are not switched.
    /// </summary>
    protected override void FirstStep() => titles = [.. World.FindAll<TownTextOverlay>(withInactive: true).Select(title => title.Owner)];

    protected override void Activated()
    {
        floatingTitles.SetToggle(showFloatingTitles);
        hudToggle.SetToggle(showHUD);
        debugLogToggle.SetToggle(IsDebugLogsEnabled());
    }

    public void SetFloatingTitles()
    {
        floatingTitles.SetToggle(showFloatingTitles = !showFloatingTitles);
        foreach (var title in titles)
            title.Active = showFloatingTitles;
    }

    public void SetHUD()
    {
        hudToggle.SetToggle(showHUD = !showHUD);
        foreach (var part in hud)
            part.Active = showHUD;
        // Visible exactly while the HUD is hidden, as it is then the way back.
        turnOnHUDSecretButton.Active = !showHUD;
    }

    public void SetDebugLog()
    {
        SetDebugLogsEnabled(!IsDebugLogsEnabled());
        debugLogToggle.SetToggle(IsDebugLogsEnabled());
    }
}
