// Shifts the view of a fight so that the HUD covers as little of it as possible.
public sealed partial class CameraController
{
    // Real seconds between two looks for a better view, and the lag with which it is taken.
    const float LookInterval = 0.25f,
        ShiftSeconds = 0.5f;

    // The shifts that are tried, in game units. They are small, since the server sends only what is close to the followed legend, and leave
    // all of it in the middle half of the screen. Without a shift its feet are in the very middle, so the view never moves down.
    const float ShiftStep = 0.5f;
    const int StepsAcross = 4,
        StepsUp = 3;

    // The cost of a view, where a covered legend costs 1: for each game unit of shift, and of change since the last one.
    const float CostOfShift = 0.06f,
        CostOfChange = 0.06f;

    // What has to be seen around a face: the shoulders below and the health bar above it.
    static readonly Vector2 below = new(0.15f, 0.3f),
        above = new(0.15f, 0.7f);

    // The fighting legends in the world, and the parts of the HUD on the screen.
    readonly List<Box> fighters = [],
        covers = [];

    Vector2 wantedShift,
        shift,
        shiftVelocity;

    Vector2 ShiftForFight()
    {
        shift = Smooth.Follow(shift, wantedShift, ref shiftVelocity, ShiftSeconds, Time.RealStep);
        return shift;
    }

    void LookForClearView()
    {
        var last = wantedShift;
        wantedShift = default;
        if (UserInterface.instance?.followUnit is not { IsInFight: true } followed || CommandHud.instance?.IsShopping() == true)
            return;
        Gather();
        float least = float.PositiveInfinity;
        for (int x = -StepsAcross; x <= StepsAcross; x++)
        for (int y = 0; y <= StepsUp; y++)
        {
            var candidate = new Vector2(x, y) * ShiftStep;
            float cost = candidate.Length() * CostOfShift + Vector2.Distance(candidate, last) * CostOfChange;
            cost += CountHidden(WithinBounds(followed.position + candidate));
            if (cost >= least)
                continue;
            least = cost;
            wantedShift = candidate;
        }
    }

    void Gather()
    {
        fighters.Clear();
        foreach (var legend in Game.instance!.legends.Values)
            if (legend.Exists() && legend.IsInFight)
                fighters.Add(new(legend.Face.Min - below, legend.Face.Size + below + above));
        covers.Clear();
        foreach (var part in CoversFight.All)
            covers.Add(part.Area);
    }

    // How many fighters the HUD and the window's edges would hide from a camera at this place. Parts of them count too.
    float CountHidden(Vector2 place)
    {
        float hidden = 0,
            pixels = camera.PixelsPerUnit;
        var screen = new Box(default, Host.Current.ScreenSize);
        foreach (var fighter in fighters)
        {
            var area = new Box((fighter.Min - place) * pixels + screen.Size / 2, fighter.Size * pixels);
            float covered = area.Area - Box.Common(area, screen).Area;
            foreach (var cover in covers)
                covered += Box.Common(area, cover).Area;
            hidden += MathF.Min(1, covered / area.Area);
        }
        return hidden;
    }
}
