// Builds the controls for a legend: the stick on the left, attack and spells on the right, and the ground marks. Each part
// hides itself while it is not needed.
static class ControlScreen
{
    // Also stores the controls in `hud`.
    public static IEnumerable<SceneObject> Create(Hud hud)
    {
        // The stick stays outside `actions`, so SplitDisable can hide the right-hand buttons, with
        // the aim stick and cancel button among them, while the stick stays usable.
        SceneObject stick = Sticks.Move(Place.BottomLeft(4, 4, 240, 240)),
            aim = Sticks.Aim(),
            cancel = RoundButtons.Cancel(At(1200, 290, 84)),
            arrow = GroundMarks.Arrow();
        // This indicator serves the control interface and the next one serves spell casting; they
        // get separate rings, so changing the circle of one leaves the other's alone.
        var flash = new RangeIndicator { rangeCircleRenderer = GroundMarks.Ring() };
        var range = new SpellRangeIndicator { rangeCircleRenderer = GroundMarks.Ring() };
        // The cast and the control interface share the one MovementIndicator on `arrow`, so what
        // either does to it shows in the same mark.
        var cast = new ControlSpellCast
        {
            castRangeIndicator = range,
            spellJoystick = Of<SpellJoyStick>(aim),
            cancelCastScript = Of<CancelCast>(cancel),
            movementIndicator = Of<MovementIndicator>(arrow),
        };
        // `At` turns a centre into margins from the lower right corner: the attack button, at
        // (1184, 620) and 132 wide, gets 1280 - 1184 - 66 = 30 and 720 - 620 - 66 = 34.
        SceneObject first = RoundButtons.Spell(At(1056, 650, RoundButtons.LargestSpell)),
            second = RoundButtons.Spell(At(1084, 546, RoundButtons.LargestSpell)),
            third = RoundButtons.Spell(At(1184, 492, RoundButtons.LargestSpell), isStrongest: true),
            own = RoundButtons.Spell(At(1092, 442, 72)),
            attack = RoundButtons.Attack(At(1184, 620, 132)),
            emote = RoundButtons.Emote(At(976, 588, 56)),
            actions = new SceneObject("Actions", Place.BottomRight(0, 0, 0, 0))
            {
                new NarrowScreenGrowth(),
                attack,
                first,
                second,
                third,
                own,
                emote,
                aim,
                cancel,
            };
        // Nothing here yields, so `hud` is filled as soon as Create is called, even if nobody
        // enumerates the result.
        hud.controlSpellCast = cast;
        // Must be set before the tree below, which adds it to "Steering". The order of
        // `controlSpellButtons` matters, as Init pairs them with the legend's spells by index.
        hud.controlInterface = new()
        {
            joystick = Of<Joystick>(stick),
            rightButtons = actions,
            attackButton = attack,
            controlSpellButtons = [Of<SpellButton>(first), Of<SpellButton>(second), Of<SpellButton>(third)],
            summonerSpellButton = Of<SpellButton>(own),
            emoteButton = Of<SpellButton>(emote),
            rangeIndicator = flash,
            movementIndicator = Of<MovementIndicator>(arrow),
        };
        return
        [
            new("Ground Marks")
            {
                arrow,
                GroundMarks.Range(flash),
                new SceneObject("Aim") { cast, GroundMarks.Range(range) },
            },
            LatePresses.Create(),
            new("Controls")
            {
                new Canvas { Order = -1 },
                new SceneObject("Steering", Place.Fill()) { new NearMiddle(), hud.controlInterface, stick, actions },
            },
        ];
    }

    // Places a round control by its centre on a 1280×720 screen.
    static Place At(float x, float y, float size) => Place.BottomRight(1280 - x - size / 2, 720 - y - size / 2, size, size);

    /// <summary>
    /// The `!` checks nothing: the builder of an element has to put a T into it, or null ends up in
    /// the field.
    /// </summary>
    static T Of<T>(SceneObject element)
        where T : class => element.Find<T>()!;
}
