// The hand that shows a new player what to press or whom to attack.
public sealed class PointAtInterface : Component
{
    // The drawn hand's tilt in degrees from pointing straight up.
    const float DrawnTilt = 33;

    const float Size = 0.75f;

    // Game units from a unit's middle towards the middle of the screen, and the random shift of each new target.
    const float Distance = 0.3f,
        Noise = 0.1f;

    // Half the hand's width, in canvas units, and so near to the followed unit it would cover that or its ring of orders.
    const float HalfWidth = 54,
        NearFollowed = 260;

    // A unit's width as a share of its height.
    const float Slimness = 0.6f;

    // How far from the middle of a thing the fingertip stays: as a share of the way to its edge, and at most, in canvas units.
    const float Away = 0.75f,
        FarthestAway = 90;

    const int NoUnit = -1;

    // Placed on the spot. The hand inside it turns about the spot, and keeps away from it so that what it means can be seen.
    public required SceneObject pointer,
        rotation,
        drawnHand;
    public required Skeleton pointingHand;

    bool isThumb,
        isBesideButtons;
    int unitToPointAt = NoUnit;
    SceneObject? rectTransformInUserInterface;
    Vector2 randomNoise;

    // Highlights to switch on or off as soon as their unit exists, by unit id.
    readonly Dictionary<int, bool> unitToUpdateHighlightOf = [];
    readonly List<int> toRemove = [];

    public bool IsPointing => unitToPointAt != NoUnit || rectTransformInUserInterface.Exists();

    // `order` is that of its canvas.
    public static SceneObject Create(int order)
    {
        var glove = new FigureImage("art/stage/hand");
        var drawn = new SceneObject("Glove", Place.Center(400, 400)) { glove };
        drawn.LocalAngle = -DrawnTilt;
        drawn.LocalScale = new(Size);
        var rotation = new SceneObject("Rotation", Place.Center(0, 0)) { drawn };
        var pointer = new SceneObject("Pointer", Place.Center(0, 0)) { rotation };
        pointer.Active = false;
        return new("Hand", Place.Fill())
        {
            new Canvas { Order = order },
            new PointAtInterface
            {
                pointer = pointer,
                rotation = rotation,
                drawnHand = drawn,
                pointingHand = glove.Skeleton,
            },
            pointer,
        };
    }

    // While the hand points at a unit, that takes precedence.
    public void PointAtUserInterface(SceneObject element, bool isThumb)
    {
        this.isThumb = isThumb;
        if (rectTransformInUserInterface == element)
            return;
        rectTransformInUserInterface = element;
        isBesideButtons = element.Parent?.FindBelow<Button>() != null;
    }

    public void PointAtUnit(int id)
    {
        unitToPointAt = id;
        rectTransformInUserInterface = null;
        isThumb = false;
        randomNoise = new(Dice.Between(-Noise, Noise), Dice.Between(-Noise, Noise));
    }

    public void Disable()
    {
        pointer.Active = false;
        rectTransformInUserInterface = null;
        unitToPointAt = NoUnit;
    }

    public void HighlightUnit(int id, bool isHighlight)
    {
        unitToUpdateHighlightOf[id] = isHighlight;
        UpdateHighlights();
    }

    protected override void LateStep()
    {
        if (Camera.Main is not { } camera)
            return;
        if (unitToPointAt != NoUnit)
            FollowUnit(camera);
        else
            FollowControl();
        UpdateHighlights();
    }

    void FollowUnit(Camera camera)
    {
        if (Game.FindUnit(unitToPointAt) is not { } unit)
        {
            pointer.Active = false;
            return;
        }
        if (unit == Followed && CommandWheel.instance?.LastButton is { } order)
        {
            PointAt(order, canHide: false, withThumb: false);
            return;
        }
        var middle = MiddleOf(unit);
        var inwards = camera.ToWorld(Host.Current.ScreenSize / 2).AsVector2() - middle;
        if (inwards != Vector2.Zero)
            middle += Distance * Vector2.Normalize(inwards);
        var half = new Vector2(Slimness, 1) * unit.Height / 2 * camera.PixelsPerUnit;
        PutAt(camera.ToScreen(new(middle + randomNoise, 0)), half, isInWorld: true, canHide: false, withThumb: false);
    }

    static Unit? Followed => UserInterface.instance?.followUnit;

    static Vector2 MiddleOf(Unit unit) => unit.Owner.Position.AsVector2() + new Vector2(0, unit.Height / 2);

    void FollowControl()
    {
        if (!rectTransformInUserInterface.Exists() || !rectTransformInUserInterface.IsActive)
            pointer.Active = false;
        else
            PointAt(rectTransformInUserInterface, isBesideButtons, isThumb);
    }

    void PointAt(SceneObject control, bool canHide, bool withThumb)
    {
        if (Canvas.Of(control) is not { } canvas)
            return;
        Vector2 middle = OnScreen(control.Rect.Center),
            half = OnScreen(control.Rect.Max) - middle;
        bool isInWorld = canvas.Kind == CanvasKind.World;
        PutAt(middle, Vector2.Abs(half), isInWorld, canHide, withThumb && !isInWorld);

        Vector2 OnScreen(Vector2 place) => canvas.ToScreen(control.ToWorld(new(place, 0)).AsVector2());
    }

    // Taps on the edge of something on the screen, coming from the lower right corner, or from beyond it if the followed unit is near.
    // What is beyond the screen's edge is pointed to from the middle.
    void PutAt(Vector2 spot, Vector2 half, bool isInWorld, bool canHide, bool withThumb)
    {
        var screen = Host.Current.ScreenSize;
        var shown = Vector2.Clamp(spot, Vector2.Zero, screen);
        bool isOffScreen = shown != spot;
        pointer.Active = !(isOffScreen && canHide);
        if (!pointer.Active)
            return;
        Play(
            isOffScreen ? "isPointing"
            : withThumb ? "isTappingThumb"
            : "isTapping"
        );
        pointer.Position = new(isOffScreen ? BesideObjective(shown) : shown, 0);
        var way =
            isOffScreen ? spot - screen / 2
            : isInWorld && WayToFollowed(spot) is { } inwards ? inwards
            : spot - new Vector2(screen.X, 0);
        rotation.LocalAngle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
        float away = isOffScreen ? 0 : Away / (Vector2.Normalize(way) / half).Length() / Interface.Scale;
        drawnHand.Place!.Offset = new(0, -MathF.Min(away, FarthestAway));
    }

    // Null if the followed unit is far from the spot, or the spot itself.
    static Vector2? WayToFollowed(Vector2 spot)
    {
        if (Followed is not { } unit || Camera.Main is not { } camera)
            return null;
        var way = camera.ToScreen(new(MiddleOf(unit), 0)) - spot;
        float far = way.Length() / Interface.Scale;
        return far > HalfWidth && far < NearFollowed ? way : null;
    }

    // The objective at the edge says in words where to go, so the hand must not cover it.
    static Vector2 BesideObjective(Vector2 spot)
    {
        if (Hud.instance?.currentObjectiveController?.Owner is not { IsActive: true } objective)
            return spot;
        var banner = objective.Rect.Placed(objective.Matrix);
        float room = HalfWidth * Interface.Scale;
        bool isCovered = spot.X > banner.Left && spot.Y > banner.Bottom - room && spot.Y < banner.Top + room;
        return isCovered ? spot with { Y = banner.Bottom - room } : spot;
    }

    void Play(string motion)
    {
        if (pointingHand.Current(0)?.Name != motion)
            pointingHand.Set(0, motion, loops: true);
    }

    void UpdateHighlights()
    {
        if (unitToUpdateHighlightOf.Count == 0)
            return;
        foreach (var (id, isHighlight) in unitToUpdateHighlightOf)
        {
            if (Game.FindUnit(id) is not { } unit)
                continue;
            if (isHighlight)
                unit.Highlight();
            else
                unit.UnHighlight();
            toRemove.Add(id);
        }
        foreach (int id in toRemove)
            unitToUpdateHighlightOf.Remove(id);
        toRemove.Clear();
    }
}
