// The town's camera. Players drag it; notifications and the tutorial move it to what they refer to.
public sealed class TownCameraController : SingleComponent<TownCameraController>
{
    const float WidthBehindClouds = 30,
        ShareUntilClear = 0.5f; // the town can be seen between the last clouds

    // Wider windows show more of the street instead of less of the sky.
    const float WidestShape = 16 / 9f;

    const float ReturnSeconds = 1.2f,
        ReturnSpeed = 4;

    public float screenWidthInGameUnits = 13.51304f;

    // The fraction of the remaining zoom covered in a sixtieth of a second.
    public float screenWidthLerpSpeed = 0.05f;

    // The visible area of the town.
    public required Box town;

    // The invisible scroll view that players drag.
    public required ScrollView gameViewScrollRect;

    // They hide the town until it can be entered.
    public Animator? clouds;

    Animator? leavingClouds;

    float currentScreenWidthInGameUnits,
        goalScreenWidthInGameUnits;
    Vector2 viewSize,
        wantedCenter; // the centre of the view before it is clamped to the town
    float usualHeight,
        returnEndsAt;
    Camera currentCamera = null!;

    // The area within which the centre of the view must stay.
    Box cameraBounds;

    protected override void Created()
    {
        Register();
        currentCamera = Owner.Find<Camera>()!;
        wantedCenter = Owner.Position.AsVector2();
        usualHeight = wantedCenter.Y;
        gameViewScrollRect.Changed = GameViewScrolled;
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

    public void SetTargetScreenWidthForCamera(float width, float lerpSpeed)
    {
        goalScreenWidthInGameUnits = width;
        screenWidthLerpSpeed = lerpSpeed;
        Step();
    }

    protected override void Step()
    {
        if (Input.WasPressed(Keys.B) && QuorvaleSettings.IsDevModeAccess())
            TryBattlePoints();
        if (Time.Real < returnEndsAt)
            MoveTo(Owner.X, usualHeight, Time.Step * ReturnSpeed);
        float share = MathF.Min(1, screenWidthLerpSpeed * 60 * Time.Step),
            width = float.Lerp(currentScreenWidthInGameUnits, goalScreenWidthInGameUnits, share);
        // snap at the end, as the lerp never arrives
        currentScreenWidthInGameUnits = MathF.Abs(width - goalScreenWidthInGameUnits) < 0.01f ? goalScreenWidthInGameUnits : width;
        currentCamera.Sharpness = Host.Current.ScreenSize.Y / 2 / HalfHeightFor(screenWidthInGameUnits);
        float halfHeight = HalfHeightFor(currentScreenWidthInGameUnits);
        if (halfHeight == currentCamera.HalfHeight && gameViewScrollRect.Owner.Size == viewSize)
            return;
        currentCamera.HalfHeight = halfHeight;
        viewSize = gameViewScrollRect.Owner.Size;
        UpdateScreenBounds();
    }

    // For developers: shows a gain of battle points.
    static void TryBattlePoints()
    {
        Log.Info($"Battle Points Earned: {EndGameRewards.BattlePoints}");
        CurrencyQueueController.battlePointCurrentQueue.QueueAmountToGive(
            180,
            addToTotal: true,
            delayBeforeGiving: 0.5f,
            addAfterAllOthers: true,
            source: null,
            hasAnimation: true
        );
    }

    float HalfHeightFor(float width)
    {
        var size = Host.Current.ScreenSize;
        return MathF.Min(width / MathF.Min(size.X / size.Y, WidestShape), town.Height) / 2;
    }

    // Sizes the scroll view's content to match the town on the screen.
    void UpdateScreenBounds()
    {
        var room = Vector2.Max(town.Size - currentCamera.Region.Size, Vector2.Zero);
        cameraBounds = new(town.Center - room / 2, room);
        gameViewScrollRect.Content.Place!.Size = viewSize + room * currentCamera.PixelsPerUnit / Interface.Scale;
        SetPosition(wantedCenter.X, wantedCenter.Y);
    }

    // Moves the view towards a point by the fraction `lerpSpeed` of the distance.
    public void MoveTo(float x, float y, float lerpSpeed)
    {
        var place = Vector2.Lerp(Owner.Position.AsVector2(), new(x, y), Math.Clamp(lerpSpeed, 0, 1));
        SetPosition(place.X, place.Y);
    }

    // Moves the view at constant speed, slowing down over the last unit.
    public void MoveToLinear(float x, float y, float speed)
    {
        var way = new Vector2(x, y) - Owner.Position.AsVector2();
        way *= speed * Time.Step / MathF.Max(1, way.Length());
        SetPosition(Owner.X + way.X, Owner.Y + way.Y);
    }

    public void FollowLegend(TownUnit legend)
    {
        returnEndsAt = 0;
        MoveTo(legend.Owner.X, legend.Owner.Y + 1, Time.Step * 3);
    }

    // Following a legend leaves the view so low that the roofs are cut off.
    public void ReturnToUsualHeight() => returnEndsAt = Time.Real + ReturnSeconds;

    public void SetPosition(float x, float y)
    {
        wantedCenter = new(x, y);
        var place = Vector2.Clamp(wantedCenter, cameraBounds.Min, cameraBounds.Max);
        Owner.Position = new(place, Owner.Position.Z);
        var room = Vector2.Max(cameraBounds.Size, new(1e-6f)); // avoids a division by zero
        gameViewScrollRect.Position = (place - cameraBounds.Min) / room;
    }

    // The player drags the town.
    void GameViewScrolled(Vector2 share) => MoveScreenToScrollPosition(share.X, share.Y);

    // From (0, 0) at the lower left end of the town to (1, 1).
    public void MoveScreenToScrollPosition(float x, float y)
    {
        var place = cameraBounds.Min + cameraBounds.Size * Vector2.Clamp(new(x, y), Vector2.Zero, Vector2.One);
        if (Vector2.Distance(place, Owner.Position.AsVector2()) < 0.001f)
            return; // only an echo of our own SetPosition
        wantedCenter = place;
        Owner.Position = new(place, Owner.Position.Z);
    }

    // Whether the clouds are moving away and still hide most of the town.
    public bool IsClearing => leavingClouds?.Progress < ShareUntilClear;

    // Moves the clouds away and zooms in.
    public void CloudZoom()
    {
        if (!clouds.Exists())
            return;
        SetTargetScreenWidthForCamera(screenWidthInGameUnits, 0.018f);
        clouds.Play("Leave");
        (leavingClouds, clouds) = (clouds, null);
    }
}
