/// <summary>How much the player has of something. The icon hops when it gets more.</summary>
sealed class Counter : Component
{
    const float HopSeconds = 0.25f,
        HopHeight = 6;

    public required Label number;
    public required Group icon;

    // Null whenever the counter appears, so that the first amount does not count as a gain.
    int? shown;
    /// <summary>
    /// Infinitely long ago, so the icon rests at first and the first gain can start a hop at once.
    /// </summary>
    float hopStart = float.NegativeInfinity;

    public int Amount
    {
        set
        {
            if (value == shown)
                return;
            // A comparison with null is false, so the first amount starts no hop. A gain during a
            // hop changes the number but does not restart the movement.
            if (value > shown && Time.Real - hopStart > HopSeconds)
                hopStart = Time.Real;
            shown = value;
            Write();
        }
    }

    public static SceneObject Create(string icon, Place place, Action? plus = null)
    {
        var number = Texts.Name("", Place.Fill(32, 0, plus == null ? 14 : 40, 0), TextAlign.Right, size: 18);
        var hop = new Group();
        var counter = new SceneObject(icon, place)
        {
            Kit.Piece("counter"),
            new Counter { number = number.Label, icon = hop },
            new SceneObject("Icon", Place.Left(-17, 0, 46, 46)) { hop, Kit.Icon(icon) },
            number,
        };
        if (plus != null)
            counter.Add(Buttons.Plus(Place.Right(0, 0, 34, 34), plus));
        return counter;
    }

    void Write()
    {
        if (shown is { } amount)
            number.Text = Amounts.Grouped(amount);
    }

    /// <summary>
    /// The separators depend on the language, so the amount is written again when it changes.
    /// Deactivated has to remove the same handler, or each reappearance would add another.
    /// </summary>
    protected override void Activated() => LanguageSelectMenu.OnLanguageChanged += Write;

    protected override void Deactivated()
    {
        LanguageSelectMenu.OnLanguageChanged -= Write;
        shown = null;
    }

    protected override void Step()
    {
        // After 0.125 s of a hop t is 0.5, the sine is 1 and the icon is at its full height of 6.
        // From t = 1 on the shift is 0.
        float t = (Time.Real - hopStart) / HopSeconds;
        icon.Shift = new(0, t < 1 ? HopHeight * MathF.Sin(MathF.PI * t) : 0);
    }
}
