/// <summary>What a legend's training adds to one of its stats in battle.</summary>
sealed class StatFromAttributesCard : Component
{
    public const float Height = 26;

    /// <summary>
    /// Create leaves both labels empty; Init writes them.
    /// </summary>
    public required Label statNameText,
        statValueText;
    public required Image icon;

    public static SceneObject Create()
    {
        var icon = Kit.Icon("star", Place.Center(22, 22));
        var name = Texts.Caption("", Place.Center(0, Height), size: 13);
        var value = Texts.Name("", Place.Center(0, Height), TextAlign.Right, Palette.Gain, size: 14);
        // The value takes just the width of its text, which leaves the rest of the row to the
        // name.
        value.Label.Fit = Fit.Width;
        return new SceneObject("Stat", Place.Center(0, Height))
        {
            new Row
            {
                Spacing = 5,
                Padding = new(3, 0, 5, 0),
                Align = new(0, 0.5f),
            },
            new StatFromAttributesCard
            {
                statNameText = name.Label,
                statValueText = value.Label,
                icon = icon.Image,
            },
            icon,
            name.Wide(),
            value,
        }.Wide();
    }

    /// <summary>
    /// The stat is a key of the "stats" section, and the value is its summed gain from
    /// DetermineStats. The panel passes gains above zero only, which suits the fixed plus sign.
    /// </summary>
    public void Init(Champion champion, string stat, float value)
    {
        statNameText.Text = Tuner.Section("stats")[stat].Words("name").ToUpperInvariant();
        FormatStatText(statValueText, stat, value);
        icon.Picture = AssetCache.GetStatIcon(stat); // drawn in the stat's colour already
    }

    /// <summary>Writes a gain with as many decimals as its stat has: "+12.3", "+0.64%".</summary>
    public static void FormatStatText(Label text, string stat, float value)
    {
        var tuning = Tuner.Section("stats")[stat];
        // One decimal is allowed in any case and decimalPlaces adds to it: 1 gives "###0.##",
        // which writes 0.64 as 0.64 and 12.30 as 12.3, because "#" drops closing zeros. Math.Max
        // is needed since a negative count would throw in the string constructor.
        string format = "###0.#" + new string('#', Math.Max(0, (int)tuning["decimalPlaces"].Number));
        text.Text = $"+{value.ToString(format, Languages.Numbers)}{(tuning["isTrainedByPercentage"].IsTrue ? "%" : "")}";
    }
}
