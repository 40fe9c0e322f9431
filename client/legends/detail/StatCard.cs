/// <summary>One attribute of a legend: its name, its level and a bar that grows to it.</summary>
sealed class StatCard : Component
{
    public const float Width = 230,
        Height = 68;

    // A shorter bar would lose its round ends.
    const float ShortestBar = 0.1f;

    const float LongestWait = 0.5f,
        GrowthRate = 3;

    public required Label name,
        current;
    public required Image bar,
        statImage;

    float ratioToAimFor,
        currentRatio,
        timeToWaitBeforeInterpolating,
        t;

    // As JSON text.
    string? previousChampionStat;

    public static SceneObject Create()
    {
        var icon = Kit.Icon("training", Place.Left(Space.Small, 0, 52, 52));
        var name = Texts.Name("", Place.TopLeft(64, 10, Width - 72, 22), size: 15);
        var level = Texts.Name("", Place.BottomRight(10, 9, 72, 28), TextAlign.Right, size: 21);
        level.Label.IsRich = true;
        var track = CreateBar("gold", Place.BottomLeft(62, 14, 84, 17), out var bar);
        return new("Attribute", Place.Center(Width, Height))
        {
            Kit.Piece("row"),
            new StatCard
            {
                name = name.Label,
                current = level.Label,
                bar = bar,
                statImage = icon.Image,
            },
            icon,
            name,
            level,
            track,
        };
    }

    /// <summary>A track with a <c>bar</c> for <c>SetBarToRatio</c>, in one of the colours of <c>ProgressBar</c>.</summary>
    public static SceneObject CreateBar(string color, Place place, out Image bar)
    {
        var track = ProgressBar.Track(color, place, Place.Fill());
        bar = track.FindChild("Bar")!.Image;
        return track;
    }

    /// <summary>Sizes a bar that is stretched in its parent. It keeps a tenth of its length at least.</summary>
    public static void SetBarToRatio(float ratio, Image bar) => Resize(bar, MathF.Max(ratio, ShortestBar));

    public void SetBarToRatio(float ratio, float ratioToAimFor) =>
        Resize(bar, ratio == 0 && ratioToAimFor == 0 ? 0 : MathF.Max(ratio, ShortestBar));

    // By its anchor, so that the length is right even if a layout changes the parent's width afterwards.
    static void Resize(Image bar, float ratio)
    {
        var place = bar.Owner.Place!;
        place.AnchorMax = new(MathF.Min(ratio, 1), 1);
        place.Size = Vector2.Zero;
    }

    public void Load(Champion champion, ChampionStats championStat)
    {
        string record = championStat.ToJson();
        if (record == previousChampionStat)
            return;
        previousChampionStat = record;
        string attribute = championStat.Name ?? "";
        name.Text = TrainingMenu.NameOf(attribute).ToUpperInvariant();
        statImage.Picture = AssetCache.GetAttributeIcon(attribute);
        bar.Picture = Kit.PieceNamed($"bar-fill-{ColorOf(attribute)}");
        ratioToAimFor = (float)(championStat.Current ?? 0);
        int level = new AttributeLevel(championStat.Current ?? 0).Shown;
        current.Text = $"<size=10>{Localization.Localize("LVL")}</size> {level}";
        current.Color = level > 0 ? Palette.White : Palette.Second;
        t = 0;
        currentRatio = 0;
        timeToWaitBeforeInterpolating = Dice.Between(0, LongestWait);
        SetBarToRatio(0, ratioToAimFor);
    }

    static string ColorOf(string attribute) =>
        attribute switch
        {
            "attackDamage" or "health" => "red",
            "armor" or "mana" or "manaRegen" => "blue",
            "abilityPower" or "magicResist" => "violet",
            "healthRegen" => "green",
            "speed" => "gem",
            _ => "gold",
        };

    protected override void Step()
    {
        t += Time.Step;
        if (t > timeToWaitBeforeInterpolating)
            currentRatio = float.Lerp(currentRatio, ratioToAimFor, MathF.Min(GrowthRate * Time.Step, 1));
        if (ratioToAimFor != 0)
            SetBarToRatio(currentRatio, ratioToAimFor);
    }

    protected override void Deactivated() => previousChampionStat = null;
}
