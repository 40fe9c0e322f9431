// A ring of buttons round the followed unit.
public sealed class CommandWheel : SingleComponent<CommandWheel>
{
    // The icons have the same names.
    public enum Command
    {
        Select,
        Shop,
        Lane,
        Stance,
        StanceAggressive,
        StanceNeutral,
        StanceDefensive,
        LaneTop,
        LaneMid,
        LaneBot,
        LaneJungle,
        LaneDefend,
        RiverObjective,
        Gank,
        PrioritizeTarget,
        LegendSelect,
        CancelObjective,
        ControlSpell,
    }

    // `IsChosen` tells whether the option is active now. An entry with a legend shows its portrait.
    public readonly record struct CommandData(Command Command, Action OnClick, Func<bool>? IsChosen = null, Unit? Legend = null);

    // Canvas units and degrees; a single button sits at the starting angle. Chosen to leave the face and health bar visible.
    public float wheelRadius = 132,
        startingAngle = 90,
        spacingAngle = 45,
        yOffset = 14;

    // Seconds.
    public float animationSpeed = 0.2f;

    public required CommandWheelButton[] buttons;

    // Connects the buttons.
    public required Polyline line;

    // Real seconds after the last choice for which it stays open over a fight.
    const float PatienceInFight = 4;

    int numButtons;
    float lastOpened;

    // The fraction of the radius reached by the opening animation.
    float distanceT;
    Sequence? opening;

    // Over all units and the fog.
    public static SceneObject Create()
    {
        const int layer = 20,
            most = 5;
        var buttons = Several.Of(most, CommandWheelButton.Create);
        var line = new Polyline { Width = 6, Color = Palette.Ink.Fade(0.55f) };
        var wheel = new CommandWheel { buttons = buttons.Each<CommandWheelButton>(), line = line };
        return new("Orders")
        {
            new Canvas(CanvasKind.World) { Layer = layer },
            wheel,
            new SceneObject("Line", Place.Center(300, 300)) { line },
            buttons,
        };
    }

    public bool IsShowing() => numButtons > 0;

    public SceneObject? LastButton => IsShowing() ? buttons[numButtons - 1].Owner : null;

    public static Picture? GetCommandSprite(Command command) => AssetCache.GetCommandIcon(command.ToString());

    // Lane icons are mirrored for the side that starts on the right.
    public static bool ShouldWeFlipIcon(Command command) =>
        command is Command.LaneTop or Command.LaneMid or Command.LaneBot && UserInterface.instance?.followUnit is { side: not 0 };

    protected override void Created()
    {
        Register();
        CloseMenu();
    }

    public void InitializeMenu(bool shouldAnimate, params CommandData[] entries)
    {
        lastOpened = Time.Real;
        numButtons = Math.Min(entries.Length, buttons.Length);
        for (int i = 0; i < buttons.Length; i++)
        {
            buttons[i].Owner.Active = i < numButtons;
            if (i < numButtons)
                buttons[i].Show(entries[i]);
        }
        opening?.Stop();
        opening = shouldAnimate
            ? this.Tween(0, 1, animationSpeed, SetDistance, Ease.Elastic)
            : this.Tween(0.9f, 1, animationSpeed / 4, SetDistance, Ease.Elastic);
    }

    void SetDistance(float share) => distanceT = share;

    public void CloseMenu()
    {
        numButtons = 0;
        foreach (var button in buttons)
        {
            if (button.Owner.IsActive)
                LatePresses.TakeDoubleClick(button.Owner);
            button.Owner.Active = false;
        }
        line.SetPoints();
    }

    protected override void LateStep()
    {
        if (!IsShowing())
            return;
        var unit = UserInterface.instance?.followUnit;
        var camera = Camera.Main;
        if (unit == null || camera == null || !unit.isOwnedByUser && (unit.isDead || unit.Hidden) || IsInTheWay(unit))
        {
            CloseMenu();
            return;
        }
        Owner.Position = unit.GetCommandWheelAnchorPoint();
        Owner.LocalScale = new(Interface.Scale / camera.PixelsPerUnit); // as large as the rest of the interface
        Span<Vector2> places = stackalloc Vector2[numButtons];
        for (int i = 0; i < numButtons; i++)
            buttons[i].Owner.Place!.Offset = places[i] = PlaceOf(i, isBelow: unit is Building);
        line.SetPoints(places);
    }

    // Whether the player has stopped choosing while the wheel covers a fight. While a lesson speaks of it, it stays.
    bool IsInTheWay(Unit unit) =>
        unit.HasBeenAttackingRecently()
        && Time.Real - lastOpened > PatienceInFight
        && UserInterface.instance?.pointAtInterface?.IsPointing != true;

    // For buildings the buttons go below, because above the roof they would be off screen.
    Vector2 PlaceOf(int index, bool isBelow)
    {
        float angle = startingAngle - spacingAngle * ((1 - numButtons) / 2f + index);
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new Vector2(cos, isBelow ? -sin : sin) * wheelRadius * distanceT + new Vector2(0, yOffset);
    }
}
