using System.Globalization;

/// <summary>How much the player has of something. A gain is counted up while the icon hops.</summary>
sealed class Counter : Component
{
    const float Seconds = 0.5f,
        Hop = 8;

    public required Label number;
    public required Group icon;

    Sequence? counting;

    public int Amount
    {
        get;
        set
        {
            int before = field;
            field = value;
            counting?.Stop();
            if (value > before && Owner.IsActive)
                counting = this.Tween(0, 1, Seconds, t => Show(float.Lerp(before, value, Ease.Out(t)), t), Ease.Linear);
            else
                Show(value, 1);
        }
    }

    public static SceneObject Create(string icon, Place place, Action? plus = null)
    {
        var number = Texts.Name("", Place.Fill(40, 0, plus == null ? 14 : 42, 0), TextAlign.Right);
        number.Label.Size = 18;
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

    void Show(float value, float share)
    {
        number.Text = MathF.Round(value).ToString("N0", CultureInfo.InvariantCulture);
        icon.Shift = new(0, Hop * MathF.Sin(MathF.PI * share));
    }
}
