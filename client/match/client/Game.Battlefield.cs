// The shape of the battlefield, seen from above at a slant.
public sealed partial class Game
{
    // Depth for each unit of height on the battlefield: what lies further back is drawn first.
    public const float Z_LAYERING_MULTIPLICATION_FACTOR = 0.1f;

    // For airborne units, in game units per second squared.
    public const float GRAVITY = -9.9f;

    // Height of a circle on the ground as a fraction of its width. The tuning tables override it.
    public static float ELLIPSE_RATIO = 0.668f;

    public const float SHADOW_ELLIPSE_RATIO = 0.38f;
    public const float TOWER_SHAPE_RATIO = 0.5f;

    // Far more than the largest fight has: 10 legends, 110 units, 200 things in all. Endlessly many would bring the game to a halt.
    const int MostLegends = 20,
        MostUnits = 300,
        MostThings = 1000;

    // Whether another shot or effect may appear.
    public static bool HasRoom() => World.Count < MostThings || WarnOfCrowd();

    bool HasRoomFor(string unitClass) =>
        units.Count < MostUnits && (legends.Count < MostLegends || !UnitTemplates.IsLegend(unitClass)) ? HasRoom() : WarnOfCrowd();

    static bool WarnOfCrowd()
    {
        Log.WarnOnce("The battlefield is full: more units and effects don't appear");
        return false;
    }

    public static float GetScreenHeightInGameCoordinates() => 2 * (instance?.camera ?? Camera.Main)?.HalfHeight ?? 0;

    public static float GetScreenWidthInGameCoordinates() =>
        GetScreenHeightInGameCoordinates() * Host.Current.ScreenSize.X / Host.Current.ScreenSize.Y;

    // Game units for each pixel of the screen.
    public static float PixelToGameCoordinate() => GetScreenWidthInGameCoordinates() / Host.Current.ScreenSize.X;

    public static Vector2 AdjustForEclipseRatio(Vector2 vector) => vector with { Y = vector.Y * ELLIPSE_RATIO };

    // Has the length of the squashed vector and the direction of the original.
    public static Vector2 AdjustForEclipseRatioWhilePreservingAngle(Vector2 vector) =>
        vector == default ? default : Vector2.Normalize(vector) * AdjustForEclipseRatio(vector).Length();
}
