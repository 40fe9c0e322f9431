// Stick, attack and spells of the legend in the player's hand.
public sealed partial class ControlInterface : Component
{
    public required Joystick joystick;
    public required SceneObject rightButtons,
        attackButton;

    // One for each of the legend's spells, in their order.
    public required SpellButton[] controlSpellButtons;
    public required SpellButton summonerSpellButton;
    public required EmoteButton emoteButton;

    public required RangeIndicator rangeIndicator;
    public required MovementIndicator movementIndicator;

    // The legend in hand.
    public Unit? unit;

    // Too narrow for much beside the controls.
    public static bool IsTablet => Host.Current.ScreenSize is var screen && screen.X / screen.Y < 1.56f;

    protected override void Created()
    {
        joystickClientUpdatesPerSecond = Tuner.GetGameParameter("joystickClientUpdatesPerSecond").Number;
        joystickServerInterpolationTime = Tuner.GetGameParameter("joystickServerInterpolationTime").Number;
        attackButton.Add(new OnPress(_ => Attack())); // no blow should wait for the release
        Every(AttackRetryPause, KeepTryingToAttackIfDidntHaveTarget);
    }

    protected override void Activated() => FullEnable();

    protected override void Deactivated() => movementIndicator.TurnOff();

    // The legend stops where it is, and the server is told so.
    public void Take(Unit legend)
    {
        (lastDirSent, ownGoal) = (never, legend.serverGoalPosition);
        isMovingTowardsCloseTarget = hasIssuedAnAttackCommandAndAwaitingATarget = false;
        movementIndicator.CurrentDirection = new(legend.DirectionFacing < 0 ? -1 : 1, 0);
        Init(legend);
    }

    // Shows the spells that the legend in hand has now.
    public void Init(Unit legend)
    {
        if (legend != Player.controlUnit)
            return;
        unit = legend;
        for (int i = 0; i < controlSpellButtons.Length; i++)
            controlSpellButtons[i].Init(legend, legend.spells.ElementAtOrDefault(i));
        summonerSpellButton.Init(legend, legend.summonerSpell);
        emoteButton.Init(legend);
    }

    // While the player shops there is no room for the buttons.
    public void SplitDisable() => rightButtons.Active = false;

    public void FullEnable() => rightButtons.Active = joystick.Owner.Active = true;
}
