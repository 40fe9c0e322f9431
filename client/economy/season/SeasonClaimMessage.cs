/// <summary>The bubble that explains why a reward cannot be claimed yet.</summary>
sealed class SeasonClaimMessage : Component
{
    const float Width = 310,
        Height = 66,
        Seconds = 3;

    public required Label mainText,
        shadow;
    public required Animator anim;
    public required SceneObject bubble,
        tip;

    /// <summary>It calls <c>dismiss</c> when it is tapped or has been shown long enough.</summary>
    public static SceneObject Create(Action dismiss)
    {
        // The same words twice, with insets that differ by 2, so that the white copy shows along
        // the edge of the main text.
        var shadow = Words(Place.Fill(0, 2, 0, 0), Palette.White);
        var mainText = Words(Place.Fill(0, 0, 0, 2), Palette.OnCream);
        var tip = new SceneObject("Tip", Place.Bottom(0, -15, 24, 18)) { Kit.Piece("tooltip-arrow") };
        var bubble = new SceneObject("Bubble", Place.Center(Width, Height))
        {
            Kit.Piece("tooltip"),
            new QuorvaleButton(dismiss),
            tip,
            shadow,
            mainText,
        };
        // Fades in within 0.1 seconds, begins to fade out at 2.85 and calls dismiss at 3. It runs
        // in real time, so the game's time scale does not stretch it.
        var anim = new Animator
        {
            IsInRealTime = true,
            Start = "Show",
            States =
            {
                new("Show", Seconds)
                {
                    { "Bubble", Aspect.Scale, 0.6f, 1, Ease.Overshoot, 0, 0.2f },
                    { "", Aspect.Alpha, 0, 1, Ease.Out, 0, 0.1f },
                    { "", Aspect.Alpha, 1, 0, Ease.In, Seconds - 0.15f },
                    { Seconds, dismiss },
                },
            },
        };
        return new("Message", Place.Center(0, 0))
        {
            new SeasonClaimMessage
            {
                mainText = mainText.Label,
                shadow = shadow.Label,
                anim = anim,
                bubble = bubble,
                tip = tip,
            },
            anim,
            bubble,
        };
    }

    static SceneObject Words(Place place, Color color)
    {
        var words = Texts.Body("", place, TextAlign.Center, color);
        words.Label.Weight = Weight.Bold;
        words.Label.IsRich = true;
        return words;
    }

    /// <summary>
    /// Both labels must get the same text. The replay restarts the countdown, so a new message gets
    /// its full three seconds even if the bubble was already showing.
    /// </summary>
    public void SetMessage(string text)
    {
        mainText.Text = shadow.Text = text;
        anim.Replay();
    }

    /// <summary>Puts the tip over the element, and the bubble as near to that as the parent's sides allow.</summary>
    public void PointAt(SceneObject element)
    {
        // How far the tip stays from the bubble's ends, which leaves it 155 - 28 = 127 to either
        // side of the middle.
        const float corner = 28;
        var area = Owner.Parent!;
        // In a parent from -400 to 400, an element at 380 puts the bubble's middle at 245, where
        // its right side meets the parent's. The parent must be at least as wide as the bubble, or
        // Math.Clamp throws.
        float x = area.ToLocal(element.ToWorld(new(element.Rect.Center, 0))).X,
            middle = Math.Clamp(x, area.Rect.Left + Width / 2, area.Rect.Right - Width / 2);
        // The middle is in the parent's coordinates, and the offset counts from this object, hence
        // the subtraction.
        bubble.Place!.Offset = new(middle - Owner.LocalPosition.X, 0);
        // The tip makes up for what the bubble could not move: here 380 - 245 = 135, limited to
        // 127.
        tip.Place!.Offset = tip.Place.Offset with { X = Math.Clamp(x - middle, corner - Width / 2, Width / 2 - corner) };
    }
}
