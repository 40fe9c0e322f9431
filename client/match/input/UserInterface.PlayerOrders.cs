// The orders that the player gives through interface buttons.
public sealed partial class UserInterface
{
    // These names are sent to the game server.
    public enum Commands
    {
        Top,
        Jungle,
        Mid,
        Bot,
        Defensive,
        Neutral,
        Aggressive,
        TargetEntity,
        TargetCamp,
        CancelObjective,
        None,
        OkayMessage,
        DefendNexus,
        Control,
        ControlPosition,
        ControlEnd,
        ControlAttack,
        ControlAttackTarget,
        ControlCast,
        ControlCastEnd,
        ControlCastSummoner,
        Teleport,
        CancelTeleport,
        ControlCastContinuous,
        Emote,
        Cheer,
        SlayDragon,
        CaptureDragon,
        ReturnHome,
    }

    // Minimum seconds between two chat messages.
    const float ChatCooldown = 1;

    // Real time.
    float lastChatTime = float.NegativeInfinity;

    static string? Username => State.profile.t?.Username;

    // Sends the order to the selected unit, or to all of the player's legends if none is selected.
    public void HudButton(Commands command)
    {
        if (selectedUnit == null)
        {
            SFSManager.Send("u", new Fields(1).Put("c", command.ToString()));
            return;
        }
        selectedUnit.ButtonHit(command.ToString());
        SendCommandAnalytics(command);
    }

    // By the order's name. Other words do nothing.
    public void HudButton(string name)
    {
        if (Array.IndexOf(Enum.GetNames<Commands>(), name) is >= 0 and var command)
            HudButton((Commands)command);
    }

    public void ControlUnitAttack() => controlUnit?.ControlCommandAttack();

    public void ControlUnitTeleport() => controlUnit?.ControlUnitTeleport();

    public void ControlUnitCancelTeleport() => controlUnit?.ControlUnitCancelTeleport();

    // Releases the controlled legend for good: it doesn't wait for the player, as it does while they shop.
    public void SendAway()
    {
        if (controlUnit is not { } legend)
            return;
        ControlUnitEnd();
        legend.ObjectiveCommand(Commands.CancelObjective, 0);
    }

    // Sends the selected legend back to its base.
    public void ReturnHomeButton()
    {
        if (selectedUnit == null)
            return;
        if (IsControllingUnit())
            ControlUnitEnd();
        selectedUnit.ControlUnitReturnHome();
    }

    // Orders the controlled legend to walk to a point.
    public void ControlUnitTap(Vector2 position)
    {
        controlUnit?.ControlCommandPositionUpdate(controlUnit.id, position);
        unitControlEffect.CreateArrows(position);
    }

    public void SendCommandAnalytics(Commands command)
    {
        Event? kind = command switch
        {
            <= Commands.Bot => Event.command_lane,
            <= Commands.Aggressive => Event.command_stance,
            Commands.TargetEntity => Event.command_target_entity,
            Commands.TargetCamp => Event.command_target_camp,
            Commands.CancelObjective => Event.command_cancel_objective,
            _ => null,
        };
        if (kind is { } known)
            Tracker.Track(known);
    }

    // Sends a preset line to the team, unless one was sent too recently.
    public void Chat(string text)
    {
        if (Time.Real - lastChatTime <= ChatCooldown)
            return;
        lastChatTime = Time.Real;
        Hud.instance?.chatOutputPanel?.QueueMessage(text, Username ?? "");
        SFSManager.Send("chat", new Fields(2).Put("u", Username).Put("message", text));
        Tracker.Track(Event.command_chat);
    }

    public void RequestHelpPing(string unitName, Vector2 position)
    {
        lastChatTime = Time.Real;
        SFSManager.Send("ping", new Fields(4).Put("u", Username).Put("un", unitName).Put("px", position.X).Put("py", position.Y));
    }

    public void BuyItem(int item)
    {
        if (selectedUnit == null)
            return;
        lastTimeBoughtItem = Time.SinceSceneLoad;
        SFSManager.Send("b", new Fields(2).Put("itemId", item).Put("unitId", selectedUnit.id));
        string? name = Tuner.GetItemParameter(Tuner.itemIdToNameMap.GetValueOrDefault(item, ""), "name").Text;
        Tracker.Track(Event.command_item_buy, [new("item", item), new("name", name)]);
    }

    public void CastSpell(string spell)
    {
        SFSManager.Send("spell", new Fields(1).Put("spell", spell));
        Tracker.Track(Event.command_spell, new Parameter("spell", spell));
    }

    // -1 is no item.
    public void SellItem(int item)
    {
        if (selectedUnit == null || item == -1)
            return;
        SFSManager.Send("s", new Fields(2).Put("itemId", item).Put("unitId", selectedUnit.id));
        SoundManager.PlaySoundInterface("ItemSell", mixerGroup: SoundManager.MIXER_GROUP.UI);
        Tracker.Track(Event.command_item_sell, new Parameter("item", item));
    }
}
