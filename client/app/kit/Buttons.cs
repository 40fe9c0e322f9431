/// <summary>Buttons with a label, an icon or both. A screen has at most one main button.</summary>
static class Buttons
{
    // The margin on each side of the label: a fraction of the button's width, within limits.
    const float MarginShare = 0.115f,
        MinMargin = 14,
        MaxMargin = 32;

    // An icon button's area is at least this wide and high.
    const float Reach = 44;

    public static SceneObject Main(string term, Place place, Action? action = null, string? icon = null, float letters = 24)
    {
        var button = WithWord("button-main", term, place, action, icon, letters, Palette.InkOnGold);
        button.Add(Gleam.Create());
        return button;
    }

    public static SceneObject Second(string term, Place place, Action? action = null, string? icon = null) =>
        WithWord("button-second", term, place, action, icon, 20, Palette.Ink);

    public static SceneObject Danger(string term, Place place, Action? action = null, string? icon = null) =>
        WithWord("button-danger", term, place, action, icon, 20, Palette.Ink);

    public static SceneObject Confirm(string term, Place place, Action? action = null, string? icon = null) =>
        WithWord("button-confirm", term, place, action, icon, 20, Palette.Ink);

    public static SceneObject Icon(string icon, Place place, Action? action = null) => WithIcon("button-icon", icon, place, action, 0.66f);

    public static SceneObject Close(Place place, Action action) => WithIcon("button-close", "close", place, action, 0.58f);

    public static SceneObject Plus(Place place, Action action) => WithIcon("button-plus", "plus", place, action, 0.65f);

    /// <summary>
    /// The margin is worked out once, from the width in place.Size.X, so the place must carry the
    /// button's real width; a later change of size leaves the margin as it was.
    /// </summary>
    static SceneObject WithWord(string piece, string term, Place place, Action? action, string? icon, float letters, Color ink)
    {
        var word = Texts.Name(term, Place.Fill(), TextAlign.Center, size: letters);
        var label = word.Label;
        // Letters of 24 give 2.64, letters of 20 give 2.2. The value is kept because the handler
        // below sets the outline to zero while the button is disabled and needs it to bring the
        // outline back.
        float outline = letters * 0.11f;
        label.Outline = outline;
        label.OutlineColor = ink;
        label.OutlineDrop = 1.5f;
        // A width of 200 gives 23. A width of 100 would give 11.5 and is raised to 14; a width of
        // 300 would give 34.5 and is cut to 32.
        float margin = Math.Clamp(place.Size.X * MarginShare, MinMargin, MaxMargin);
        var face = new SceneObject("Face", Place.Fill(margin, 0, margin, 6)); // above the bottom edge, which disappears when pressed
        if (icon != null)
            IconAndWord.Put(face, icon, word);
        face.Add(word);
        return new(word.Name, place)
        {
            Kit.Piece(piece),
            new QuorvaleButton(action)
            {
                StateChanged = state =>
                {
                    // Every state other than Disabled restores the white label, its outline and
                    // the full icon.
                    bool isOff = state == WidgetState.Disabled;
                    label.Color = isOff ? Palette.Disabled : Palette.White;
                    label.Outline = isOff ? 0 : outline;
                    Dim(face, isOff);
                },
            },
            face,
        };
    }

    static SceneObject WithIcon(string piece, string icon, Place place, Action? action, float share)
    {
        // The height alone sets the measures. At 32, a close button's picture is 32 * 0.58 = 18.56
        // wide and high, and the hit area grows by (44 / 32 - 1) / 2 = 0.1875 of the size at each
        // edge, which makes 44. From 44 up the padding is 0.
        float size = place.Size.Y;
        var sign = Kit.Icon(icon, Place.Center(0, size * 0.045f, size * share, size * share));
        return new(icon, place)
        {
            Kit.Piece(piece),
            new QuorvaleButton(action) { StateChanged = state => Dim(sign, state == WidgetState.Disabled) },
            new ButtonHitAreaExpander { padding = MathF.Max(0, (Reach / size - 1) / 2) },
            sign,
        };
    }

    static void Dim(SceneObject face, bool isOff)
    {
        // Each colour is set afresh from white, so repeated calls do not add up, but a tint of the
        // icon's own would be lost. Labels are not touched; WithWord colours its label itself.
        foreach (var icon in face.FindAllBelow<Image>())
            icon.Color = Color.White.Fade(isOff ? 0.45f : 1);
    }
}
