// The radial shade over an icon, with the remaining seconds of a cooldown or a recall.
public sealed class SpellDurationRemaining : Component
{
    // At or below this many seconds, tenths are shown.
    const float ShowTenthsBelow = 0.8f;

    public required Image cooldown;
    public required Polyline edges;
    public required Label cooldownText;

    int shownTenths;

    // Seconds of a countdown that runs by itself.
    float maxTime,
        currentTime;

    public static SceneObject Create(float size)
    {
        float radius = size * 0.375f;
        var number = Texts.OverWorld("", Place.Fill(), size * 0.3f);
        var ring = new SpellDurationRemaining
        {
            cooldown = new(Kit.PieceNamed("spell-cooldown")) { Fill = ImageFill.CounterClockwise, IsTouchable = false },
            edges = new() { Color = Color.White.Fade(0.55f) },
            cooldownText = number.Label,
        };
        return new("Cooldown", Place.Center(radius * 2, radius * 2)) { ring, ring.cooldown, ring.edges, number };
    }

    // Starts a recall's countdown, with this many seconds left.
    public void SetUpSpellDuration(float left)
    {
        maxTime = Tuner.GetGameParameter("teleportChannelingTime").Number;
        if (maxTime == 0)
            Log.WarnOnce("Couldn't find teleport channel time");
        currentTime = left;
        Show(left / maxTime, left);
    }

    public void RemoveDuration() => Show(0, currentTime = 0);

    protected override void Step()
    {
        if (currentTime <= 0)
            return;
        currentTime -= Time.Step;
        Show(currentTime / maxTime, currentTime);
    }

    // `share` is the remaining fraction of the total time.
    public void Show(float share, float left)
    {
        Owner.Active = left > 0;
        if (left <= 0)
            return;
        cooldown.Share = share;
        float radius = Owner.Size.Y / 2;
        var (sin, cos) = MathF.SinCos(-share * MathF.Tau);
        edges.SetPoints(new Vector2(0, radius), default, new Vector2(sin, cos) * radius);
        int tenths = left > ShowTenthsBelow ? (int)MathF.Round(left) * 10 : (int)MathF.Round(left * 10);
        if (tenths == shownTenths)
            return;
        shownTenths = tenths;
        cooldownText.Text = (tenths / 10f).ToString(left > ShowTenthsBelow ? "0" : "0.0", Languages.Numbers);
    }
}
