/// <summary>Input controls: switch, check box, slider, text field and drop-down.</summary>
static class Controls
{
    /// <summary>A switch, 72×40. Its menu keeps the setting and shows it with <c>Toggle.SetToggle</c>.</summary>
    public static SceneObject Switch(Place place, Action pressed)
    {
        // This one piece is both the visible ground and the status handed to MenuToggle, so the
        // two uses must keep sharing the same object.
        var track = Kit.Piece("toggle-off");
        var knob = new SceneObject("Knob", Place.Center(36, 36)) { Kit.Piece("toggle-knob"), KnobMotions() };
        return new("Switch", place)
        {
            track,
            new QuorvaleButton(pressed) { clickSound = "FlipUISwitch" },
            new MenuToggle
            {
                toggle = knob,
                status = track,
                activated = Kit.PieceNamed("toggle-on"),
                deactivated = Kit.PieceNamed("toggle-off"),
            },
            knob,
        };
    }

    /// <summary>A box with a tick, 40×40. Its menu shows a stored value with <c>Toggle.SetQuietly</c>.</summary>
    public static SceneObject CheckBox(Place place, Action<bool> changed) =>
        new("CheckBox", place) { Kit.Piece("checkbox"), new Toggle(changed), new ButtonSound("FlipUISwitch") };

    static Animator KnobMotions()
    {
        // The knob's centre moves 16 to either side of the middle. With a knob 36 wide on a switch
        // 72 wide, that leaves 36 - 16 - 18 = 2 at the end. Each state starts where the other one
        // ends, in place and in colour, so a change to one needs the matching change in the other,
        // or the knob jumps.
        const float travel = 16,
            seconds = 0.12f;
        Color dimmed = "#B3A9D2";
        return new()
        {
            IsInRealTime = true,
            States =
            {
                new("isOn", seconds) { { "", Aspect.X, -travel, travel }, { "", dimmed, Color.White } },
                new("!isOn", seconds) { { "", Aspect.X, travel, -travel }, { "", Color.White, dimmed } },
            },
        };
    }

    /// <summary>A slider from 0 to 1.</summary>
    public static SceneObject Slider(Place place, Action<float> changed) =>
        new("Slider", place)
        {
            new TouchArea(),
            new Slider(changed),
            new OnPress(released: _ => ButtonSound.Play()), // lets a new volume be heard
            ProgressBar.Track(
                "violet",
                new()
                {
                    AnchorMin = new(0, 0.5f),
                    AnchorMax = new(1, 0.5f),
                    Size = new(0, 16),
                },
                Place.Fill()
            ),
            new SceneObject("Knob", Place.Center(40, 40)) { Kit.Piece("slider-knob") },
        };

    /// <summary>
    /// The hint is a term: it names the object, and Translated hands its words to the field, which
    /// is why Hint is not set directly.
    /// </summary>
    public static SceneObject TextField(string hint, Place place, Action<string>? submitted = null)
    {
        var field = new TextField { Submitted = submitted };
        return new(hint, place) { Kit.Piece("field"), field, new Translated(hint, words => field.Hint = words) };
    }

    /// <summary>
    /// The options are read once, here, so later changes to the sequence do not reach the control.
    /// Panel and Row are passed as functions, which lets the control build those parts itself.
    /// </summary>
    public static SceneObject DropDown(Place place, Action<int> changed, params IEnumerable<DropDownOption> options)
    {
        var arrow = Kit.Icon(
            "next",
            new()
            {
                AnchorMin = new(1, 0.5f),
                AnchorMax = new(1, 0.5f),
                Offset = new(-24, 0),
                Size = new(20),
            }
        );
        // A quarter turn makes the drop-down's arrow out of the "next" picture.
        arrow.LocalAngle = -90;
        return new("DropDown", place)
        {
            Kit.Piece("field"),
            new DropDown(changed)
            {
                Options = [.. options],
                Panel = () => new("Panel") { Kit.Piece("panel") },
                Row = Option,
            },
            new ButtonSound(),
            Texts.Name("", Place.Fill(18, 0, 44, 0)),
            arrow,
        };
    }

    /// <summary>
    /// The chosen row has a ground of its own that stays lit; the other rows have one that is lit
    /// only while the pointer is over them.
    /// </summary>
    static SceneObject Option(DropDownOption option, bool isChosen)
    {
        var ground = Kit.Piece(isChosen ? "row-selected" : "row-hover");
        void Light(bool isOn) => ground.Color = isOn ? Color.White : Color.Clear;
        // OnHover acts only when the pointer comes or goes, so the row's first look has to be set
        // here.
        Light(isChosen);
        // With a picture the text starts at 56: the picture begins at 10 and is 38 wide, so it
        // ends at 48 and leaves a gap of 8.
        var word = Texts.Name("", Place.Fill(option.Picture == null ? 14 : 56, 0, 14, 0));
        word.Label.Text = option.Text;
        var row = new SceneObject(option.Text, Place.Center(0, 44))
        {
            ground,
            new OnHover(() => Light(true), () => Light(isChosen)),
            new ButtonSound(),
            word,
        };
        if (option.Picture != null)
            row.Add(new SceneObject("Picture", Place.Left(10, 0, 38, 38)) { new Image(option.Picture) { KeepsAspect = true } });
        return row;
    }
}
