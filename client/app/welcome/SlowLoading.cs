using Quorvale;

/// Says so when nothing new arrives for long. A server can be there and still not give what the town needs.
sealed class SlowLoading : Component
{
    const float PatientSeconds = 10;

    public required SceneObject usual,
        slow;

    float loaded,
        lastChange;

    public static SceneObject Create(Place place)
    {
        var usual = Texts.OverWorld("Loading…", Place.Fill(), 20);
        var slow = Texts.OverWorld("This takes longer than usual. We keep trying!", Place.Fill(), 20);
        return new("Word", place)
        {
            new SlowLoading { usual = usual, slow = slow },
            usual,
            slow,
        };
    }

    protected override void Activated() => lastChange = Time.Real;

    protected override void Step()
    {
        float now = State.LoadedRatio();
        if (now != loaded)
            (loaded, lastChange) = (now, Time.Real);
        slow.Active = Time.Real - lastChange > PatientSeconds;
        usual.Active = !slow.Active;
    }
}
