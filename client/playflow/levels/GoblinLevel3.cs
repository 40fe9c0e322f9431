// A level about casting and shopping.
public class GoblinLevel3 : LevelManager
{
    const float Settled = 2;

    float t;
    bool hasSentStartedCasting;
    /// <summary>
    /// Kept until the next command, because Step acts on it repeatedly.
    /// </summary>
    string? currentCommand;

    protected override void FirstStep()
    {
        Log.Debug("Initialize goblin level 3");
        After(Milestones.CardsAreReady, Milestones.HookUnitCards);
        SwitchFog(false);
    }

    /// <summary>
    /// Reports wait until the 2 seconds have passed, but the shop is held open from the first step
    /// if the command asks for it.
    /// </summary>
    protected override void Step()
    {
        if (t > Settled)
        {
            if (!hasSentStartedCasting && Milestones.IsCasting)
            {
                hasSentStartedCasting = true;
                SendLevelMessage("startedCasting", 0);
            }
            Milestones.ReportShop();
        }
        if (currentCommand == "shopClickOnCategory")
            Milestones.KeepShopOpen();
        t += Time.Step;
    }

    /// <summary>
    /// Carries commands out at once, whatever delay they name. A message without "c" changes
    /// nothing, so the current command goes on.
    /// </summary>
    public override void ProcessCommand(Fields data)
    {
        if (data.Text("c") is not { } command)
            return;
        currentCommand = command;
        Log.Debug($"Level command: {command}");
        if (command == "waitingToFinish")
            CommandHud.instance?.CloseShop();
    }
}
