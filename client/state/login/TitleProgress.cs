using Quorvale;
using Quorvale.Api.Client;

// The bar on the path to the gate, and a word about what the game is waiting for. One bar serves the whole start: its first half
// passes with the wait for the login, which the town's pictures run ahead of; the second half is for the server's data.
sealed class TitleProgress(ProgressBar bar, SceneObject loading, SceneObject connecting, SceneObject slow) : Component
{
    const float Width = 380,
        PatientSeconds = 10;

    // How much of the bar is the wait's, and how much of that the pictures'.
    const float WaitShare = 0.5f,
        PicturesShare = 0.3f;

    // Its share tells of the town's pictures, not yet of the server's data.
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
        bool isAway = ApiClient.wasLastMessageTimeout;
        bar.Stretch =
            isBeforeTown ? (waited * (1 - PicturesShare), waited)
            : State.HasState() && !isAway ? (1, 1) // much of the data is only fetched on demand
            : (waited, 1);

        // a server can be there and still not give what the town needs
        if (State.LoadedRatio() != loaded)
            (loaded, lastChange) = (State.LoadedRatio(), Time.Real);
        connecting.Active = isAway;
        slow.Active = !isAway && Time.Real - lastChange > PatientSeconds;
        loading.Active = !isAway && !slow.Active;
    }
}
