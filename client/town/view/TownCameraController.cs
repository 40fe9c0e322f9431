// The view over the town. Players drag it about; notices and lessons lead it to what they speak of.
public sealed class TownCameraController : Component
{
    const float WidthBehindClouds = 30,
        CloudSeconds = 2;

    // Wider windows show more of the street instead of less of the sky.
    const float WidestShape = 16 / 9f;

    public static TownCameraController? instance;

    // Game units from side to side.
    public float screenWidthInGameUnits = 13.51304f;

    // The share of its way that the zoom covers in a sixtieth of a second.
    public float screenWidthLerpSpeed = 0.05f;

    // All that there is to see.
    public required Box town;

    // What players drag.
    public required ScrollView gameViewScrollRect;

    // They hide the town until it can be entered.
    public Animator? clouds;

    float currentScreenWidthInGameUnits,
        goalScreenWidthInGameUnits;
    Vector2 viewSize,
        wanted; // the middle of the view, if the town were endless
    Camera camera = null!;

    // Where the middle of the view may lie.
    Box cameraBounds;

    protected override void Created()
    {
        instance = this;
        camera = Owner.Find<Camera>()!;
        wanted = Owner.Position.AsVector2();
        gameViewScrollRect.Changed = share => MoveScreenToScrollPosition(share.X, share.Y);
    }

    protected override void FirstStep()
    {
        Host.Current.TargetFrameRate = 60;
        currentScreenWidthInGameUnits = screenWidthInGameUnits;
        if (clouds.Exists())
            SetTargetScreenWidthForCamera(WidthBehindClouds, 1);
        else
            SetTargetScreenWidthForCamera(screenWidthInGameUnits, screenWidthLerpSpeed);
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    public void SetTargetScreenWidthForCamera(float width, float lerpSpeed)
    {
        (goalScreenWidthInGameUnits, screenWidthLerpSpeed) = (width, lerpSpeed);
        Step();
    }

    protected override void Step()
    {
        float share = MathF.Min(1, screenWidthLerpSpeed * 60 * Time.Step),
            width = float.Lerp(currentScreenWidthInGameUnits, goalScreenWidthInGameUnits, share);
        // the last hundredth of a unit would take for ever
        currentScreenWidthInGameUnits = MathF.Abs(width - goalScreenWidthInGameUnits) < 0.01f ? goalScreenWidthInGameUnits : width;
        camera.Sharpness = Host.Current.ScreenSize.Y / 2 / HalfHeightFor(screenWidthInGameUnits);
        float halfHeight = HalfHeightFor(currentScreenWidthInGameUnits);
        if (halfHeight == camera.HalfHeight && gameViewScrollRect.Owner.Size == viewSize)
            return;
        camera.HalfHeight = halfHeight;
        viewSize = gameViewScrollRect.Owner.Size;
        UpdateScreenBounds();
    }

    float HalfHeightFor(float width)
    {
        var size = Host.Current.ScreenSize;
        return MathF.Min(width / MathF.Min(size.X / size.Y, WidestShape), town.Height) / 2;
    }

    // What can be dragged is as large as the town on the screen.
    void UpdateScreenBounds()
    {
        var room = Vector2.Max(town.Size - camera.Region.Size, Vector2.Zero);
        cameraBounds = new(town.Center - room / 2, room);
        gameViewScrollRect.Content.Place!.Size = viewSize + room * camera.PixelsPerUnit / Interface.Scale;
        SetPosition(wanted.X, wanted.Y);
    }

    // Moves the view this share of its way to a point.
    public void MoveTo(float x, float y, float lerpSpeed)
    {
        var place = Vector2.Lerp(Owner.Position.AsVector2(), new(x, y), Math.Clamp(lerpSpeed, 0, 1));
        SetPosition(place.X, place.Y);
    }

    // Moves it at an even speed that drops over the last unit.
    public void MoveToLinear(float x, float y, float speed)
    {
        var way = new Vector2(x, y) - Owner.Position.AsVector2();
        way *= speed * Time.Step / MathF.Max(1, way.Length());
        SetPosition(Owner.X + way.X, Owner.Y + way.Y);
    }

    public void FollowLegend(TownUnit legend) => MoveTo(legend.Owner.X, legend.Owner.Y + 1, Time.Step * 3);

    public void SetPosition(float x, float y)
    {
        wanted = new(x, y);
        var place = Vector2.Clamp(wanted, cameraBounds.Min, cameraBounds.Max);
        Owner.Position = new(place, Owner.Position.Z);
        var room = Vector2.Max(cameraBounds.Size, new(1e-6f)); // where there is none any share will do
        gameViewScrollRect.Position = (place - cameraBounds.Min) / room;
    }

    // From (0, 0) at the lower left end of the town to (1, 1).
    public void MoveScreenToScrollPosition(float x, float y)
    {
        var place = cameraBounds.Min + cameraBounds.Size * Vector2.Clamp(new(x, y), Vector2.Zero, Vector2.One);
        if (Vector2.Distance(place, Owner.Position.AsVector2()) < 0.001f)
            return; // only told what the view itself has done
        wanted = place;
        Owner.Position = new(place, Owner.Position.Z);
    }

    // The clouds part, and the view closes in.
    public void CloudZoom()
    {
        if (!clouds.Exists())
            return;
        SetTargetScreenWidthForCamera(screenWidthInGameUnits, 0.018f);
        clouds.Play("Leave");
        clouds.Owner.Destroy(CloudSeconds);
        clouds = null;
    }
}
