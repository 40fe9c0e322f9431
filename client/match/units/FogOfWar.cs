/// Darkens what the player's own units do not see, in levels that ask for it. It is a picture only: the server decides what this
/// client is told.
public sealed class FogOfWar : Component
{
    /// Pixels to each side.
    const int fogResolution = 80;

    /// Game units that a unit sees to all sides, and how near to the camera's view it must be to count.
    const float Sight = 5.5f,
        Margin = 11;

    const int Rays = 20,
        Idle = -1;

    /// Seconds between two repaints, and 100 ns that a frame gives to one.
    const float updateInterval = 0.25f;
    const int TimeSlice = 500;

    /// Opacity where nobody sees anything, and what is left of it after each look.
    const float Darkness = 0.5f,
        LeftAfterLook = 0.2f;

    /// The field around the middle of the map, in game units.
    const float FieldWidth = 31,
        FieldHeight = 24,
        FieldCorners = 32;

    public static FogOfWar? instance;

    /// The battlefield's extent.
    public required Box map;

    readonly float[] pixels = new float[fogResolution * fogResolution];

    /// What every repaint begins with: the own base and all beyond the field are clear.
    readonly float[] homeBaseCache = new float[fogResolution * fogResolution];
    Vector3 homeBasePositionCached;

    /// Who looks round in this repaint, and whose turn it is.
    readonly List<Unit> watchers = [];
    int next = Idle;
    float lastUpdate;

    PixelTexture texture = null!;
    float unitsToPixels;

    protected override void Created()
    {
        instance = this;
        unitsToPixels = fogResolution / map.Width;
        texture = new(fogResolution, fogResolution);
        var picture = texture.Cut(0, 0, fogResolution, fogResolution, new(0.5f));
        Owner.Add(new Sprite(picture) { UnitsPerUnit = unitsToPixels, Layer = 10 });
        Array.Fill(homeBaseCache, Darkness);
        homeBaseCache.CopyTo(pixels, 0);
        Apply();
    }

    protected override void Destroyed()
    {
        texture.Dispose();
        if (instance == this)
            instance = null;
    }

    protected override void Step()
    {
        if (next == Idle && Time.Now - lastUpdate > updateInterval)
            Begin();
        if (next != Idle)
            Continue(TimeSlice);
    }

    /// At once, as after a jump of the camera.
    public void CompleteUpdateOfFog()
    {
        if (!Owner.IsActive)
            return;
        Begin();
        Continue(long.MaxValue);
    }

    void Begin()
    {
        lastUpdate = Time.Now;
        watchers.Clear();
        if (Game.instance is not { } game)
            return;
        if (game.homeBasePosition != homeBasePositionCached)
            ClearHomeBase(game.homeBasePosition);
        homeBaseCache.CopyTo(pixels, 0);
        watchers.AddRange(game.units.Values);
        next = 0;
    }

    /// Many units take several frames.
    void Continue(long ticks)
    {
        for (long start = Time.Ticks; next < watchers.Count; next++)
        {
            if (Time.Ticks - start >= ticks)
                return;
            if (IsWatching(watchers[next]))
                FillCircle(watchers[next].position);
        }
        Apply();
        next = Idle;
    }

    static bool IsWatching(Unit unit) =>
        unit.Exists() && !unit.isDead && (unit.isOwnedByUser || Game.IsSpectating()) && unit.IsVisible(Margin);

    void ClearHomeBase(Vector3 home)
    {
        homeBasePositionCached = home;
        var middle = new Vector2(home.X + (home.X >= 0 ? 5 : -5), home.Y);
        for (int i = 0; i < pixels.Length; i++)
        {
            var place = new Vector2(i % fogResolution - fogResolution / 2, i / fogResolution - fogResolution / 2) / unitsToPixels;
            var away = Vector2.Abs(place);
            bool isClear =
                Vector2.Distance(place, middle) < Sight || away.X + away.Y > FieldCorners || away.Y > FieldHeight || away.X > FieldWidth;
            homeBaseCache[i] = isClear ? 0 : Darkness;
        }
    }

    /// Looks round in rays, which end at the edge of the woods.
    void FillCircle(Vector2 place)
    {
        var center = place * unitsToPixels + new Vector2(fogResolution / 2);
        for (int ray = 0; ray < Rays; ray++)
        {
            var (sin, cos) = MathF.SinCos(ray * MathF.Tau / Rays);
            var way = new Vector2(cos, sin);
            float far = Colliders.Ray(place + way, way, Sight - 1, "Boundaries")?.Distance + 1 ?? Sight;
            for (int j = 0; j < (int)(far * unitsToPixels); j++)
                Clear(center + way * j);
        }
    }

    void Clear(Vector2 pixel)
    {
        int left = (int)MathF.Floor(pixel.X),
            bottom = (int)MathF.Floor(pixel.Y);
        for (int y = bottom; y <= bottom + 1; y++)
        for (int x = left; x <= left + 1; x++)
            if (x is >= 0 and < fogResolution && y is >= 0 and < fogResolution)
                pixels[y * fogResolution + x] *= LeftAfterLook;
    }

    void Apply()
    {
        for (int i = 0; i < pixels.Length; i++)
            texture[i % fogResolution, fogResolution - 1 - i / fogResolution] = new(0, 0, 0, pixels[i]);
        texture.Apply();
    }
}
