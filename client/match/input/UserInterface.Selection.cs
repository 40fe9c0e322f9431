using static SoundManager;

// Which unit the player has selected, and which one the player controls.
public sealed partial class UserInterface
{
    // With `justFollow` no menu opens. Selecting null with `forceControlToEnd` also releases the controlled legend.
    public void SelectUnit(Unit? unit, bool justFollow, bool forceControlToEnd)
    {
        if (forceControlToEnd && IsControllingUnit() && unit == null)
        {
            ControlUnitEnd();
            ControlUnit(null);
        }
        if (IsInterfaceLocked() && selectedUnit is { } locked && locked.id == lockUnitId)
            return;
        if (QuorvaleSettings.IsDevModeAccess())
            SFSManager.Send("debugCommand", new Fields(2).Put("id", unit?.id ?? -1).Put("c", "setFollowEntity"));
        selectedUnit = followUnit = unit;
        respawnWorldTimer?.SetupRespawnBubble(unit);
        if (unit is { isOwnedByUser: true, isChampion: true })
            Shop.instance?.Refresh();
        else
            CommandHud.instance?.CloseShop();
        if (unit != null)
            ShowOnHud(unit);
        if (justFollow && CommandWheel.instance?.IsShowing() != true)
            return;
        CommandWheel.instance?.CloseMenu();
        if (!justFollow && unit is { isOwnedByUser: false })
            ShowMenu(unit);
    }

    static void ShowOnHud(Unit unit)
    {
        if (CommandHud.instance is not { } hud)
            return;
        hud.CurrentStatusEffectPanel?.SelectNewUnit(unit);
        hud.hudProfileDisplay?.UpdateInventory();
        hud.Setup();
    }

    // A tap on a unit that the player cannot control: attacks it while a legend is controlled, otherwise selects it.
    public void TappedUnit(Unit unit)
    {
        if (controlUnit == null)
        {
            PlaySoundInterface("IngameClick", mixerGroup: MIXER_GROUP.UI);
            SelectUnit(unit, justFollow: false, forceControlToEnd: true);
        }
        else if (!unit.isOwnedByUser)
        {
            controlUnit.ControlCommandAttackTarget(unit.id);
            unitControlEffect.CreateAttackTargetArrows(unit);
        }
    }

    // Asks the server for control of a legend; null releases the current one.
    public void ControlUnit(Unit? unit)
    {
        if (IsInterfaceLocked())
            return;
        if (unit == null)
            controlUnit?.ControlCommandEnd(controlUnit.id);
        else if (unit != controlUnit)
        {
            PlaySoundInterface("UnitControlSelect", priority: 150, mixerGroup: MIXER_GROUP.UI, volume: 0.7f);
            unit.ControlCommand(unit.id);
        }
    }

    // A walking key takes control of the selected legend, as a click on its portrait does, or else of the one that was steered last. A key
    // that is held already counts as soon as the legend has risen or the shop has closed.
    void TakeByKeys()
    {
        if ((HudProfileDisplay.IsOwnLegend(selectedUnit) ? selectedUnit : lastSteered) is not { } legend || Game.IsSpectating())
            return;
        bool isAwaited = awaited.Exists() && awaited == legend;
        awaited = legend.isDead || CommandHud.instance?.IsShopping() == true ? legend : null;
        if (awaited == null && (ControlInterface.IsWalkingKeyPressed() || isAwaited && ControlInterface.IsWalkingKeyHeld()))
            ControlUnit(legend);
    }

    public void ControlUnitEnd()
    {
        unitControlEffect.ClearTarget();
        if (controlUnit == null)
            return;
        controlUnit.ControlCommandEnd(controlUnit.id);
        CommandHud.instance?.HideStopControllingButton();
        PlaySoundInterface("UnselectUnit", mixerGroup: MIXER_GROUP.UI, volume: 0.4f);
    }

    // Releases control immediately, without waiting for the server's answer.
    public void LetGo()
    {
        if (!IsControllingUnit())
            return;
        ControlUnitEnd();
        SetControlUnit(-1);
    }

    // Called when the server grants or ends control.
    public void SetControlUnit(int id)
    {
        controlUnitId = id;
        SetControlUnit(Game.FindUnit(id));
    }

    void SetControlUnit(Unit? unit)
    {
        if (unit == null)
            unitControlEffect.ClearTarget();
        controlUnit?.IsInClientJoystickMode = false;
        unit?.IsInClientJoystickMode = true;
        controlUnit = unit;
        if (CameraController.instance is { isInCustomZoom: false } camera)
            camera.SetScreenWidthInGameUnits(
                unit == null ? camera.screenWidthInGameUnitsWhenNotControllingLegend : camera.screenWidthInGameUnitsWhenControllingLegend,
                camera.defaultInterpolationBetweenControlAndNoControl
            );
        if (unit == null)
            return;
        lastSteered = unit;
        Hud.instance?.controlInterface?.Take(unit);
        SelectUnit(unit, justFollow: true, forceControlToEnd: false);
        CommandHud.instance?.CloseShop();
    }
}
