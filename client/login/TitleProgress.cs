using Quorvale.Api.Client;

// The loading bar and its status text. One bar covers the whole start-up: the first half is the wait for the login,
// during which the town's pictures are prepared; the second half is the loading of the server's data.
sealed class TitleProgress(ProgressBar bar, SceneObject loading, SceneObject connecting, SceneObject slow) : Component
{
    const float Width = 380,
        SecondsUntilSlowNotice = 10;

    // The wait's fraction of the bar, and the pictures' fraction of the wait.
    const float WaitShare = 0.5f,
        PicturesShare = 0.3f;

    // The bar's value is the progress of the town's pictures rather than of the server's data.
    bool isBeforeTown;

    float loaded,
        lastChange;

    public static SceneObject Create(bool isBeforeTown)
    {
        var bar = ProgressBar.Create("gold", Place.Bottom(0, 0, Width, 28));
        var loading = Texts.OverWorld("Loading…", Place.TopStrip(30), 20);
        var connecting = Texts.OverWorld("Connecting…", Place.TopStrip(30), 20);
        var slow = Texts.OverWorld("This takes longer than usual. We keep trying!", Place.Top(0, 0, 720, 30), 20);
        var progress = new TitleProgress(bar.Find<ProgressBar>()!, loading, connecting, slow) { isBeforeTown = isBeforeTown };
        return new("Connecting", Place.Bottom(0, 22, Width, 64)) { progress, loading, connecting, slow, bar };
    }

    protected override void Activated()
    {
        lastChange = Time.Real;
        Step();
    }

    protected override void Step()
    {
        float waited = WaitShare * MathF.Min(Time.Real / LoginConnectingOverlay.FirstAttemptTime, 1);
        bool isUnreachable = ApiClient.wasLastMessageTimeout;
        bar.Section =
            isBeforeTown ? (waited * (1 - PicturesShare), waited)
            : State.HasState() && !isUnreachable ? (1, 1) // full: the remaining data is only fetched on demand
            : (waited, 1);

        // a reachable server may still fail to deliver what the town needs
        if (State.LoadedRatio() != loaded)
        {
            loaded = State.LoadedRatio();
            lastChange = Time.Real;
        }
        connecting.Active = isUnreachable;
        slow.Active = !isUnreachable && Time.Real - lastChange > SecondsUntilSlowNotice;
        loading.Active = !isUnreachable && !slow.Active;
    }
}
