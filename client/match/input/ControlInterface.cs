/// Stick, attack and spells of the legend in the player's hand.
public sealed partial class ControlInterface : Component
{
    public required Joystick joystick;
    public required SceneObject rightButtons;

    /// One for each of the legend's spells, in their order.
    public required SpellButton[] controlSpellButtons;
    public required SpellButton summonerSpellButton;
    public required EmoteButton emoteButton;

    public required RangeIndicator rangeIndicator;
    public required MovementIndicator movementIndicator;

    /// Too narrow for much beside the controls.
    public static bool IsTablet => Host.Current.ScreenSize is var screen && screen.X / screen.Y < 1.56f;

    protected override void Created()
    {
        joystickClientUpdatesPerSecond = Tuner.GetGameParameter("joystickClientUpdatesPerSecond").Number;
        joystickServerInterpolationTime = Tuner.GetGameParameter("joystickServerInterpolationTime").Number;
        Every(AttackRetryPause, KeepTryingToAttackIfDidntHaveTarget);
    }

    protected override void Activated()
    {
        FullEnable();
        lastDirSent = never;
    }

    protected override void Deactivated() => movementIndicator.TurnOff();

    /// For another legend, or for one that has learnt other spells.
    public void Init(Unit unit)
    {
        for (int i = 0; i < controlSpellButtons.Length; i++)
            controlSpellButtons[i].Init(unit, i < unit.spells.Count ? unit.spells[i] : null);
        summonerSpellButton.Init(unit, unit.summonerSpell);
        emoteButton.Init(unit);
    }

    /// While the player shops there is no room for the buttons.
    public void SplitDisable() => rightButtons.Active = false;

    public void FullEnable() => rightButtons.Active = joystick.Owner.Active = true;
}
