// Builds the on-screen sticks for moving and aiming.
static class Sticks
{
    // Can also be pressed beside its ring.
    public static SceneObject Move(Place place)
    {
        // The knob is a child of the ring and moves with it. Joystick lets its centre go as far as
        // half the ring's width, 88 units, so at full push half the knob sticks out over the rim.
        var knob = new SceneObject("Knob", Place.Center(80, 80)) { Piece("stick-knob") };
        var lesson = HowTo();
        var ring = new SceneObject("Ring", Place.Center(176, 176))
        {
            new HudControl(),
            Piece("stick-base"),
            knob,
            RoundButtons.Key(letters: "{W}{A}{S}{D}"),
            lesson,
        };
        // Joystick and TouchArea sit on the outer object rather than on the ring. With a place of
        // 240 and a ring of 176, presses up to 32 units beside the ring still count.
        return new("Stick", place)
        {
            new NarrowScreenGrowth(),
            new TouchArea(),
            new Joystick
            {
                joystickBounds = ring.Image,
                joystickStick = knob.Image,
                howToUseJoystickAnimation = lesson,
            },
            ring,
        };
    }

    // The four keys, each on the side to which it leads, pressed one after the other.
    static SceneObject HowTo()
    {
        // The enlarged S key reaches 47 + 42 × 1.25 / 2 = 73.25 units below the middle, just short
        // of the keycap's top at 88 - 12 = 76. Check this sum when changing a size.
        const float each = 0.7f,
            distance = 47,
            pressed = 1.25f; // stays above the keycap that names the stick's keys
        (string Key, Vector2 Way)[] keys = [("W", Vector2.UnitY), ("D", Vector2.UnitX), ("S", -Vector2.UnitY), ("A", -Vector2.UnitX)];
        // One loop gives each key its turn: 4 × 0.7 = 2.8 seconds.
        var motion = new AnimatorState("press", keys.Length * each, loops: true);
        var lesson = new SceneObject("How To", Place.Fill())
        {
            new Group { BlocksInput = false },
            new Animator
            {
                IsInRealTime = true,
                Start = motion.Name,
                States = { motion },
            },
        };
        float start = 0;
        foreach (var (key, way) in keys)
        {
            var letter = Texts.Name("", Place.Fill(0, 0, 0, 5), TextAlign.Center, Palette.OnCream, 24);
            // The tripled braces yield a literal pair around the key, such as "{W}", the form
            // KeyLetters gets elsewhere.
            letter.Add(new KeyLetters(letter.Label, $"{{{key}}}"));
            lesson.Add(new SceneObject(key, Place.Center(way.X * distance, way.Y * distance, 42, 42)) { Kit.Piece("keycap"), letter });
            // The animation finds its target by name, so `key` must match the name of the object
            // added above. A key grows for 0.15 seconds, holds, and shrinks in the last 0.2 of its
            // turn: S from 1.4 to 2.1.
            motion.Add(key, Aspect.Scale, 1, pressed, Ease.Out, start, start + 0.15f);
            motion.Add(key, Aspect.Scale, pressed, 1, Ease.In, start + each - 0.2f, start + each);
            start += each;
        }
        return lesson;
    }

    /// <summary>
    /// Here the ring's image belongs to the outer object itself, so ring and stick script share one
    /// place, and only the knob is an object of its own.
    /// </summary>
    public static SceneObject Aim()
    {
        var ring = Piece("stick-base");
        var knob = new SceneObject("Knob", Place.Center(60, 60)) { Piece("stick-knob") };
        return new("Aim", Place.Center(160, 160))
        {
            ring,
            new SpellJoyStick { joystickBounds = ring, joystickStick = knob.Image },
            knob,
        };
    }

    /// <summary>
    /// Not touchable, so that the pictures don't catch presses meant for the stick.
    /// </summary>
    static Image Piece(string name) => new(Kit.PieceNamed(name)) { IsTouchable = false };
}
