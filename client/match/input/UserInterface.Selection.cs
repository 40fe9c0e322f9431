using static SoundManager;

// Whom the player watches, and whom the player takes by the hand.
public sealed partial class UserInterface
{
    // With `justFollow` no menu opens. To select nobody can also mean to let go of the steered legend.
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
        if (unit?.isOwnedByUser == true)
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
        hud.hudProfileDisplay?.UpdateInventory(!unit.isOwnedByUser);
        hud.Setup();
    }

    // A tap on somebody who is not the player's to steer: an order to strike while a legend is steered, else a choice.
    public void TappedUnit(Unit unit)
    {
        if (controlUnit == null)
        {
            PlaySoundInterface("IngameClick", 128, MIXER_GROUP.UI, 1, false);
            SelectUnit(unit, justFollow: false, forceControlToEnd: true);
        }
        else if (!unit.isOwnedByUser)
        {
            controlUnit.ControlCommandAttackTarget(unit.id);
            unitControlEffect.CreateAttackTargetArrows(unit);
        }
    }

    // Asks the server for a legend, or with nobody lets go of the one in hand.
    public void ControlUnit(Unit? unit)
    {
        if (IsInterfaceLocked())
            return;
        if (unit == null)
            controlUnit?.ControlCommandEnd(controlUnit.id);
        else if (unit != controlUnit)
        {
            PlaySoundInterface("UnitControlSelect", 150, MIXER_GROUP.UI, 0.7f, false);
            unit.ControlCommand(unit.id);
        }
    }

    public void ControlUnitEnd()
    {
        unitControlEffect.ClearTarget();
        if (controlUnit == null)
            return;
        controlUnit.ControlCommandEnd(controlUnit.id);
        CommandHud.instance?.HideStopControllingButton();
        PlaySoundInterface("UnselectUnit", 128, MIXER_GROUP.UI, 0.4f, false);
    }

    // At once: who looks elsewhere does not wait for the server.
    public void LetGo()
    {
        if (!IsControllingUnit())
            return;
        ControlUnitEnd();
        SetControlUnit(-1);
    }

    // The server's answer.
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
        Hud.instance?.controlInterface?.Take(unit);
        SelectUnit(unit, justFollow: true, forceControlToEnd: false);
        CommandHud.instance?.CloseShop();
    }
}
