/// <summary>A red count of new items on a button's upper right corner; hidden at zero.</summary>
sealed class Badge : Component
{
    const float Height = 28;

    public required Label number;

    int count;

    public int Count
    {
        get => count;
        set
        {
            if (count == value)
                return;
            count = value;
            number.Text = value > 99 ? "99+" : $"{value}";
            Owner.Active = value > 0;
            Owner.Find<Animator>()!.Play("Pop");
        }
    }

    /// <summary>Add the result to the element that it marks.</summary>
    public static SceneObject Create()
    {
        var number = Texts.Name("", Place.Center(0, Height), TextAlign.Center, size: 15);
        number.Label.Fit = Fit.Width;
        var badge = new SceneObject(
            "Badge",
            new()
            {
                AnchorMin = Vector2.One,
                AnchorMax = Vector2.One,
                Offset = new(-5, -6),
                Size = new(Height),
            }
        )
        {
            Kit.Piece("badge"),
            new Badge { number = number.Label },
            new Sizing { Min = new(Height, 0) },
            new Row
            {
                Fit = Fit.Width,
                Padding = new(7, 0),
                Align = new(0.5f),
            },
            Motions.Pop(),
            number,
        };
        badge.Active = false;
        return badge;
    }

    /// <summary>An exclamation mark in place of the count. Its menu shows and hides it.</summary>
    public static SceneObject CreateAlert()
    {
        var badge = Create();
        badge.Label.Text = "!";
        badge.Find<Animator>()!.Start = "Pop";
        return badge;
    }

    /// <summary>The level of a player or legend in its crest, 48×52.</summary>
    public static SceneObject Level(Place place)
    {
        float size = 18 * place.Size.Y / 52,
            side = place.Size.X / 8;
        var number = Texts.OverWorld("", Place.Fill(side, 0, side, 0), size);
        number.Label.Outline = 2;
        number.Label.MinSize = size * 0.7f; // for three digits
        return new("Level", place) { Kit.Piece("badge-level"), number };
    }
}
