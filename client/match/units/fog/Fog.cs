// Darkens what the player's units cannot see: a square black texture centred on the map and repainted periodically.
public partial class Fog : Component
{
    // How near the camera's view a unit must be to count, in game units.
    const float Margin = 11;

    // Seconds between repaints, and the time budget per frame in ticks of 100 ns.
    const float updateInterval = 0.25f;
    const int TimeSlice = 500;

    // The opacity of unseen areas.
    const float Darkness = 0.5f;

    // The field's extent from the map's centre in game units, and how far behind the own core the base's centre lies.
    const float FieldWidth = 31,
        FieldHeight = 24,
        FieldCorners = 32,
        BaseDepth = 5;

    protected float unitsToPixels;

    PixelTexture texture = null!;
    int width;
    bool isOnlyWhatUserCanSee;

    // Opacities, row by row from the bottom: the starting point of each repaint, the repaint in progress, the last finished one,
    // and the displayed one, which blends towards that.
    float[] homeBaseCache = [],
        pixels = [],
        painted = [],
        shown = [];

    Vector3 homeBasePositionCached;

    // Units still to be processed in this repaint.
    readonly Stack<Unit> remaining = [];
    bool hasFinishedUpdatingFog = true;
    float lastUpdate;

    Vector2 Middle => new(width / 2);

    // `width` is the texture's side in pixels, `unitsToPixels` the pixels per game unit.
    public void InitFog(PixelTexture texture, int width, float unitsToPixels, bool isOnlyWhatUserCanSee)
    {
        this.texture = texture;
        this.width = width;
        this.unitsToPixels = unitsToPixels;
        this.isOnlyWhatUserCanSee = isOnlyWhatUserCanSee;
        homeBaseCache = [.. Enumerable.Repeat(Darkness, width * width)];
        pixels = [.. homeBaseCache];
        painted = [.. homeBaseCache];
        shown = [.. homeBaseCache];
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

    // The picture from before it was deactivated is out of date.
    protected override void Activated() => After(0, CompleteUpdateOfFog);

    protected override void Destroyed() => texture.Dispose();

    protected override void Step()
    {
        if (!hasFinishedUpdatingFog || Time.Now - lastUpdate > updateInterval)
            UpdateFog(completeInOneIteration: false);
        Show(MathF.Min(2 * Time.Step / updateInterval, 1));
    }

    // Repaints immediately, for example after a camera jump.
    public void CompleteUpdateOfFog()
    {
        if (!Owner.IsActive)
            return;
        UpdateFog(completeInOneIteration: true);
        Show(1);
    }

    // A repaint may be spread over several frames; each frame processes at least one unit.
    void UpdateFog(bool completeInOneIteration)
    {
        if (hasFinishedUpdatingFog || completeInOneIteration)
            Begin();
        for (long start = Time.Ticks; remaining.TryPop(out var unit); )
        {
            if (IsWatching(unit))
                RevealAround(unit.position * unitsToPixels + Middle, 2 * Match.Sight * unitsToPixels);
            if (!completeInOneIteration && remaining.Count > 0 && Time.Ticks - start >= TimeSlice)
                return;
        }
        pixels.CopyTo(painted, 0);
        hasFinishedUpdatingFog = true;
    }

    void Begin()
    {
        lastUpdate = Time.Now;
        hasFinishedUpdatingFog = false;
        remaining.Clear();
        if (!Game.instance.Exists())
            return;
        if (Game.instance.homeBasePosition != homeBasePositionCached)
            ClearHomeBase(Game.instance.homeBasePosition);
        homeBaseCache.CopyTo(pixels, 0);
        foreach (var unit in Game.instance.units.Values)
            remaining.Push(unit);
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
            homeBaseCache[i] = isBeyond || Vector2.Distance(PlaceOf(i), middle) < Match.Sight ? 0 : Darkness;
        }
        Array.Clear(hadVision);
    }

    Vector2 PlaceOf(int index) => (new Vector2(index % width, index / width) - Middle) / unitsToPixels;

    // The nearest pixel's index, or null outside the texture.
    int? IndexOf(Vector2 pixel) =>
        ((int)MathF.Round(pixel.X), (int)MathF.Round(pixel.Y)) is (>= 0 and var x, >= 0 and var y) && x < width && y < width
            ? y * width + x
            : null;

    // Blends by `share` towards the last finished repaint, so that the fog changes smoothly.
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
