// The stick, attack button and spell buttons of the controlled legend.
public sealed partial class ControlInterface : Component
{
    public required Joystick joystick;
    public required SceneObject rightButtons,
        attackButton;

    // One for each of the legend's spells, in their order.
    public required SpellButton[] controlSpellButtons;
    public required SpellButton summonerSpellButton;
    public required SpellButton emoteButton;

    public required RangeIndicator rangeIndicator;
    public required MovementIndicator movementIndicator;

    // The controlled legend.
    public Unit? unit;

    // The screen is too narrow to fit much beside the controls.
    public static bool IsTablet => Host.Current.ScreenSize is var screen && screen.X / screen.Y < 1.56f;

    protected override void Created()
    {
        joystickClientUpdatesPerSecond = Tuner.GetGameParameter("joystickClientUpdatesPerSecond").Number;
        joystickServerInterpolationTime = Tuner.GetGameParameter("joystickServerInterpolationTime").Number;
        attackButton.Add(new OnPress(_ => Attack())); // attack on press, not on release
        Every(AttackRetryInterval, KeepTryingToAttackIfDidntHaveTarget);
    }

    protected override void Activated() => FullEnable();

    protected override void Deactivated() => movementIndicator.TurnOff();

    // Starts controlling a legend. It stops where it is, and the next update tells the server.
    public void Take(Unit legend)
    {
        lastDirSent = noDirectionSent;
        ownGoal = legend.serverGoalPosition;
        isMovingTowardsCloseTarget = hasIssuedAnAttackCommandAndAwaitingATarget = false;
        movementIndicator.CurrentDirection = new(legend.DirectionFacing < 0 ? -1 : 1, 0);
        Init(legend);
    }

    // Shows the controlled legend's current spells.
    public void Init(Unit legend)
    {
        if (legend != Player.controlUnit)
            return;
        bool isFullInit = legend != unit;
        unit = legend;
        for (int i = 0; i < controlSpellButtons.Length; i++)
            InitSpell(controlSpellButtons[i], legend.spells.ElementAtOrDefault(i));
        InitSpell(summonerSpellButton, legend.summonerSpell);
        emoteButton.Owner.Active = Emote.GetEmoteByKey(legend.GetChampionApiData()?.CurrentEmote) != null;
        emoteButton.Init(legend, SpellButton.Type.EMOTE, null, isFullInit: true);

        void InitSpell(SpellButton button, Unit.Spell? spell)
        {
            button.Owner.Active = spell != null;
            button.Init(legend, SpellButton.Type.SPELL, spell, isFullInit);
        }
    }

    // Hides the buttons to make room for the shop.
    public void SplitDisable() => rightButtons.Active = false;

    public void FullEnable() => rightButtons.Active = joystick.Owner.Active = true;
}
