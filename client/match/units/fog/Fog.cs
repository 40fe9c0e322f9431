// Darkens what the player's own units do not see: a square of black pixels round the middle of the map, painted anew now and then.
public partial class Fog : Component
{
    // Game units that a unit sees to all sides, and how near to the camera's view it must be to count.
    const float Sight = 5.5f,
        Margin = 11;

    // Seconds between two repaints, and 100 ns that a frame gives to one.
    const float updateInterval = 0.25f;
    const int TimeSlice = 500;

    // Opacity where nobody sees anything.
    const float Darkness = 0.5f;

    // The field around the middle of the map, in game units, and how far behind the own core the middle of the base lies.
    const float FieldWidth = 31,
        FieldHeight = 24,
        FieldCorners = 32,
        BaseDepth = 5;

    protected float unitsToPixels;

    PixelTexture texture = null!;
    int width;
    bool isOnlyWhatUserCanSee;

    // Opacities row by row from the bottom: what every repaint begins with, what is being painted, the last finished picture,
    // and what players see on its way there.
    float[] homeBaseCache = [],
        pixels = [],
        painted = [],
        shown = [];

    Vector3 homeBasePositionCached;

    // Who has still to look round in this repaint.
    readonly Stack<Unit> watchers = [];
    bool hasFinishedUpdatingFog = true;
    float lastUpdate;

    Vector2 Middle => new(width / 2);

    // `width` is pixels to each side, `unitsToPixels` those of one game unit.
    public void InitFog(PixelTexture texture, int width, float unitsToPixels, bool isOnlyWhatUserCanSee)
    {
        (this.texture, this.width, this.unitsToPixels, this.isOnlyWhatUserCanSee) = (texture, width, unitsToPixels, isOnlyWhatUserCanSee);
        homeBaseCache = [.. Enumerable.Repeat(Darkness, width * width)];
        (pixels, painted, shown) = ([.. homeBaseCache], [.. homeBaseCache], [.. homeBaseCache]);
        hadVision = new bool[pixels.Length];
        if (IsCoarse)
        {
            InitVisionBlockMap();
            InitCircleBlockOffset();
        }
        Show(1);
    }

    // How dark a place of the battlefield is.
    public float OpacityAt(Vector2 place) => IndexOf(place * unitsToPixels + Middle) is { } i ? shown[i] : 0;

    // What was painted before it was switched off is out of date.
    protected override void Activated() => After(0, CompleteUpdateOfFog);

    protected override void Destroyed() => texture.Dispose();

    protected override void Step()
    {
        if (!hasFinishedUpdatingFog || Time.Now - lastUpdate > updateInterval)
            UpdateFog(completeInOneIteration: false);
        Show(MathF.Min(2 * Time.Step / updateInterval, 1));
    }

    // At once, as after a jump of the camera.
    public void CompleteUpdateOfFog()
    {
        if (!Owner.IsActive)
            return;
        UpdateFog(completeInOneIteration: true);
        Show(1);
    }

    // Many units take several frames, but each frame takes one at least.
    void UpdateFog(bool completeInOneIteration)
    {
        if (hasFinishedUpdatingFog || completeInOneIteration)
            Begin();
        for (long start = Time.Ticks; watchers.TryPop(out var unit); )
        {
            if (unit.Exists())
                LookRound(unit.position * unitsToPixels + Middle, 2 * Sight * unitsToPixels);
            if (!completeInOneIteration && watchers.Count > 0 && Time.Ticks - start >= TimeSlice)
                return;
        }
        pixels.CopyTo(painted, 0);
        hasFinishedUpdatingFog = true;
    }

    void Begin()
    {
        (lastUpdate, hasFinishedUpdatingFog) = (Time.Now, false);
        watchers.Clear();
        if (!Game.instance.Exists())
            return;
        if (Game.instance.homeBasePosition != homeBasePositionCached)
            ClearHomeBase(Game.instance.homeBasePosition);
        homeBaseCache.CopyTo(pixels, 0);
        foreach (var unit in Game.instance.units.Values)
            if (IsWatching(unit))
                watchers.Push(unit);
    }

    bool IsWatching(Unit unit) =>
        unit.Exists() && !unit.isDead && (unit.isOwnedByUser || Game.IsSpectating()) && (!isOnlyWhatUserCanSee || unit.IsVisible(Margin));

    // The own base and all beyond the field are always clear.
    void ClearHomeBase(Vector3 home)
    {
        homeBasePositionCached = home;
        var middle = new Vector2(home.X + (home.X >= 0 ? BaseDepth : -BaseDepth), home.Y);
        for (int i = 0; i < pixels.Length; i++)
        {
            var away = Vector2.Abs(PlaceOf(i));
            bool isBeyond = away.X + away.Y > FieldCorners || away.Y > FieldHeight || away.X > FieldWidth;
            homeBaseCache[i] = isBeyond || Vector2.Distance(PlaceOf(i), middle) < Sight ? 0 : Darkness;
        }
        Array.Clear(hadVision);
    }

    Vector2 PlaceOf(int index) => (new Vector2(index % width, index / width) - Middle) / unitsToPixels;

    // Of the nearest pixel; none outside the square.
    int? IndexOf(Vector2 pixel) =>
        ((int)MathF.Round(pixel.X), (int)MathF.Round(pixel.Y)) is (>= 0 and var x, >= 0 and var y) && x < width && y < width
            ? y * width + x
            : null;

    // Goes this share of the way to the last finished picture, so that the fog does not jump with each of them.
    void Show(float share)
    {
        for (int i = 0; i < shown.Length; i++)
        {
            shown[i] = float.Lerp(shown[i], painted[i], share);
            texture[i % width, width - 1 - i / width] = new(0, 0, 0, shown[i]);
        }
        texture.Apply();
    }
}
