using static UserInterface;

// Sends the player's orders for this unit to the server.
public partial class Unit
{
    // Reused, because it is sent ten times a second.
    readonly Fields joystickData = new();

    static void Send(Fields order) => SFSManager.Send("u", order);

    Fields Order(Commands command) => new Fields().Put("id", id).Put("c", command.ToString());

    // `s` is the order's name.
    public void ButtonHit(string s) => Send(new Fields().Put("id", id).Put("c", s));

    // Also sets the objective locally, so that the interface responds immediately.
    public void ObjectiveCommand(Commands command, int targetId)
    {
        Send(Order(command).Put("targetId", targetId));
        UserInterface.instance?.SendCommandAnalytics(command);
        var kind = command == Commands.CancelObjective ? Commands.None : command;
        objective = new Fields().Put("t", kind.ToString()).Put("target", targetId).Put("id", id);
    }

    public virtual void ControlCommand(int id) => Send(Order(Commands.Control).Put("id", id));

    public void ControlCommandEnd(int id) => Send(Order(Commands.ControlEnd).Put("id", id));

    // The server picks a target in range.
    public void ControlCommandAttack() => Send(Order(Commands.ControlAttack));

    public void ControlCommandAttackTarget(int targetId) => Send(Order(Commands.ControlAttackTarget).Put("targetId", targetId));

    public void ControlUnitTeleport() => Send(Order(Commands.Teleport));

    public void ControlUnitCancelTeleport() => Send(Order(Commands.CancelTeleport));

    public void ControlUnitReturnHome() => Send(Order(Commands.ReturnHome));

    public void ControlUnitEmote() => Send(Order(Commands.Emote));

    public void CommandCheer()
    {
        UserInterface.instance?.lastTimeCheered = Time.Now;
        Send(Order(Commands.Cheer));
    }

    // Orders a walk to the point and turns towards it immediately.
    public void ControlCommandPositionUpdate(int id, Vector2 tapLocation)
    {
        if (!IsInAttackAnimation() && !IsInTeleportAnimation())
            UpdateDirectionFacing(Owner.X > tapLocation.X ? -1 : 1, force: true);
        Send(Order(Commands.ControlPosition).Put("id", id).Put("x", tapLocation.X).Put("y", tapLocation.Y));
    }

    // `velocity` is the movement predicted until the next update.
    public void ControlJoystickMove(Vector2 position, Vector2 velocity)
    {
        joystickData.Put("id", id).Put("x", position.X).Put("y", position.Y).Put("vx", velocity.X).Put("vy", velocity.Y).Put("c", "j");
        Send(joystickData);
    }

    Fields Cast(Spell spell) => Order(spell.IsSummonerSpell() ? Commands.ControlCastSummoner : Commands.ControlCast).Put("s", spell.id);

    public void ControlCommandCast(Spell spell)
    {
        var direction = Hud.instance?.controlInterface?.Direction ?? default;
        Send(Cast(spell).Put("jx", direction.X).Put("jy", direction.Y));
    }

    public void ControlCommandCastTarget(Spell spell, int targetId) => Send(Cast(spell).Put("t", targetId));

    public void ControlCommandCastPosition(Spell spell, Vector2 position) => Send(Cast(spell).Put("x", position.X).Put("y", position.Y));

    // While the button is held.
    public void ControlCommandCastContinuousPosition(Spell spell, Vector2 position) =>
        Send(Order(Commands.ControlCastContinuous).Put("s", spell.id).Put("x", position.X).Put("y", position.Y));

    public void ControlCommandCastEnd(Spell spell) => Send(Order(Commands.ControlCastEnd).Put("s", spell.id));
}
