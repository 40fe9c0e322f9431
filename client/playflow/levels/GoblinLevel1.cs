// The first tutorial. The server's script leads the player step by step and then lets the match run.
public class GoblinLevel1 : ConductedLevel
{
    // Seconds from the start until the interface has settled; nothing is reported before.
    const float Settled = 2;

    /// <summary>
    /// Seconds counted by Step, starting from 0.
    /// </summary>
    float t;
    bool hasSentStartedCasting,
        hasScriptedTutorialEnded;

    // The latest command. Some last until the next one comes.
    string? currentCommand;

    public bool HasScriptedTutorialEnded() => hasScriptedTutorialEnded;

    public override bool AreTipsEnabled() => hasScriptedTutorialEnded;

    /// <summary>
    /// Prepares the interface before the script begins: no fog and no right panel, which the server
    /// brings back with "enableFog" and "showRightHudPanel".
    /// </summary>
    protected override void FirstStep()
    {
        Log.Debug("Initialize goblin level 1");
        SwitchFog(false);
        ShowRightPanel(false);
        // The menu is hidden only when this match is part of the onboarding, so a player who
        // repeats the level keeps it.
        if (OnboardingManager.currentOnboardingStep == OnboardingManager.OnboardingStep.InGameTutorialMatch)
        {
            Log.Debug("Disable MENU");
            UserInterface.instance?.AddInterfaceModification("Menu", UserInterface.InterfaceModification.HIDE, sustain: true, delay: 0);
        }
        // The cards can only be hooked once they exist, hence the wait.
        After(Milestones.CardsAreReady, Milestones.HookUnitCards);
    }

    /// <summary>
    /// Time is added at the end, so the first step sees 0. A command that comes earlier than
    /// Settled is stored and carried out at once, but KeepUp acts on it only after the 2 seconds.
    /// </summary>
    protected override void Step()
    {
        if (t > Settled)
        {
            if (!hasSentStartedCasting && Milestones.IsCasting)
            {
                // Set so that casting, which can last many steps, is reported once.
                hasSentStartedCasting = true;
                SendLevelMessage("StartedCasting", 0);
            }
            Milestones.ReportShop();
            KeepUp(currentCommand);
            if (hasScriptedTutorialEnded)
                TipsUpdate();
        }
        t += Time.Step;
    }

    /// <summary>
    /// Repeats at each step what a lasting command asks for, so a lane menu that the player closes
    /// during "SelectTopLane" is opened again. The wheel is read once at the top, so a menu opened
    /// here is reported from the next step on.
    /// </summary>
    static void KeepUp(string? command)
    {
        bool isWheelShowing = CommandWheel.instance?.IsShowing() == true;
        if (command == "shopClickOnCategory")
            Milestones.KeepShopOpen();
        if (isWheelShowing)
            SendLevelMessage("hasOpenedLaneMenu", Milestones.Throttle);
        if (command == "SelectTopLane" && !isWheelShowing)
            UserInterface.instance?.ToggleLaneMenu();
        if (command == "enableFog")
            SwitchFog(true);
    }

    /// <summary>
    /// A message with "clear" only drops the waiting commands: a command inside it is ignored, and
    /// currentCommand stays as it was.
    /// </summary>
    public override void ProcessCommand(Fields data)
    {
        if (data.Has("clear"))
            DropWaitingCommands();
        else
            base.ProcessCommand(data);
    }

    /// <summary>
    /// The command is stored here and not in ProcessCommand, so a delayed one replaces the current
    /// one only when it is due. The shared part runs first: "zoomOut" sets the camera's width there
    /// and is then marked as a custom zoom here.
    /// </summary>
    protected override void Obey(string command, Fields data)
    {
        currentCommand = command;
        base.Obey(command, data);
        switch (command)
        {
            case "tob":
                Log.Debug("got tutorial objective");
                Hud.instance?.currentObjectiveController?.ProcessObjective(data);
                Hud.instance?.levelMessage?.Owner.Active = false; // a message that still waits for its click belongs to the last task
                break;
            case "showLaneChangeNotifications":
                UserInterface.instance?.hideLaneChangeNotifications = false;
                break;
            case "zoomOut" or "zoomIn":
                CameraController.instance?.isInCustomZoom = command == "zoomOut";
                break;
            case "waitingToFinish":
                CommandHud.instance?.CloseShop();
                break;
            case "doneSelectingLane":
                CommandWheel.instance?.CloseMenu();
                break;
            case "gentleFollow" or "disableGentleFollow":
                CameraController.instance?.SetGentleFollow(command == "gentleFollow");
                break;
            case "endOfTutorial":
                // Never reset. From now on tips are enabled and Step updates them.
                hasScriptedTutorialEnded = true;
                break;
        }
    }
}
