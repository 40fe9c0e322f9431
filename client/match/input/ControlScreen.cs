/// What helps to steer a legend: the stick on the left, attack and spells on the right, and marks on the ground. Everything
/// hides itself while it is not needed.
static class ControlScreen
{
    /// Tells the screen of the match what it has to know of them.
    public static IEnumerable<SceneObject> Create(Hud hud)
    {
        // Two separate rings: one flashes the attack range, the other belongs to the spell being
        // aimed, so neither changes the other's size or colour.
        var (flash, range) = (new RangeIndicator(), new SpellRangeIndicator());
        SceneObject arrow = GroundMarks.Arrow(),
            stick = MoveStick(),
            aim = AimStick(),
            cancel = Cancel();
        // Needs the sticks, the arrow and the cancel area, so it comes after them, and before the
        // spell buttons, which all share it.
        var cast = new ControlSpellCast
        {
            castRangeIndicator = range,
            spellJoystick = aim.Find<SpellJoyStick>()!,
            cancelCast = cancel.Find<CancelCast>()!,
            movementIndicator = arrow.Find<MovementIndicator>()!,
        };
        // The sequence counts: ControlInterface.Init gives button i the legend's spell i and hides
        // a button that has none. The first lies 1280 - 1056 - 44 = 180 from the right edge and
        // 720 - 650 - 44 = 26 from the bottom.
        SceneObject[] spells =
        [
            RoundButtons.Spell(At(1056, 650, 88), cast),
            RoundButtons.Spell(At(1084, 546, 88), cast),
            RoundButtons.Spell(At(1184, 492, 88), cast, isStrongest: true),
        ];
        SceneObject own = RoundButtons.Spell(At(1092, 442, 72), cast),
            emote = RoundButtons.Emote(At(976, 588, 56));
        var attack = new OnPress();
        // A point without size in the corner, from which the places made by At are measured.
        var right = new SceneObject("Actions", Place.BottomRight(0, 0, 0, 0)) { new TabletComfortAdjustment(), RoundButtons.Attack(At(1184, 620, 132), attack) };
        // With these under one parent, SplitDisable hides them all by switching off a single
        // object.
        foreach (var button in (SceneObject[])[.. spells, own, emote, aim, cancel])
            right.Add(button);
        // Both fields are set during the call itself, not when the caller walks through the
        // result.
        hud.controlSpellCast = cast;
        // The arrow is the one that the spell cast holds too: steering turns it, and a spell
        // without a target goes the way it points.
        hud.controlInterface = new()
        {
            joystick = stick.Find<Joystick>()!,
            rightButtons = right,
            attackButton = attack,
            controlSpellButtons = [.. spells.Select(spell => spell.Find<SpellButton>()!)],
            summonerSpellButton = own.Find<SpellButton>()!,
            emoteButton = emote.Find<EmoteButton>()!,
            rangeIndicator = flash,
            movementIndicator = arrow.Find<MovementIndicator>()!,
        };
        // The cast switches its owner on and off, and its ring goes with it. The attack ring lies
        // outside that object, so it can flash while no spell is aimed.
        return
        [
            new("Ground Marks") { arrow, GroundMarks.Range(flash), new SceneObject("Aim") { cast, GroundMarks.Range(range) } },
            new("Controls") { new Canvas { Order = -1 }, new SceneObject("Sides", Place.Fill()) { new NearMiddle(), new SceneObject("Steering", Place.Fill()) { hud.controlInterface, stick, right } } },
        ];
    }

    /// The middle of something round on a screen of 1280×720.
    static Place At(float x, float y, float size) => Place.BottomRight(1280 - x - size / 2, 720 - y - size / 2, size, size);

    static SceneObject MoveStick()
    {
        // The touch area is 240 wide, so a press up to (240 - 176) / 2 = 32 units beside the ring
        // still counts.
        const float ring = 176;
        var knob = new SceneObject("Knob", Place.Center(80, 80)) { Untouchable("stick-knob") };
        var bounds = new SceneObject("Ring", Place.Center(ring, ring)) { Untouchable("stick-base"), knob };
        return new("Stick", Place.BottomLeft(4, 4, 240, 240))
        {
            new TabletComfortAdjustment(),
            new TouchArea(),
            new Joystick { joystickBounds = bounds.Image, joystickStick = knob.Image },
            bounds,
        };
    }

    static SceneObject AimStick()
    {
        var knob = new SceneObject("Knob", Place.Center(60, 60)) { Untouchable("stick-knob") };
        var ring = Untouchable("stick-base");
        // Has no touch area: the spell button takes the press and passes the drag on.
        return new("Aim", Place.Center(160, 160)) { ring, new SpellJoyStick { joystickBounds = ring, joystickStick = knob.Image }, knob };
    }

    static SceneObject Cancel() =>
        new("Cancel", At(1184, 330, 84)) { Kit.Piece("attack"), new CancelCast(), Kit.Icon("close", Place.Center(40, 40)) };

    /// <summary>
    /// Leaves presses to whatever lies beneath the picture.
    /// </summary>
    static Image Untouchable(string piece) => new(Kit.PieceNamed(piece)) { IsTouchable = false };
}
