// The colours of the rarities, on the platform, in its rays and in its burst.
sealed partial class LootboxPlatformRarity
{
    // The colours of a burst's four effects over their particles' life.
    public sealed record BurstRarityColors(Gradient dust, Gradient vertical, Gradient nova, Gradient baseSpikes);

    /// <summary>
    /// Static fields are initialised from top to bottom, so these four must stay above `colors` and
    /// the bursts that are built from them.
    /// </summary>
    static readonly Color common = "#B9C6DE",
        rare = "#35A8FF",
        epic = "#C55CFF",
        legendary = "#FFC22E";

    // In the order of `Rarity`.
    static readonly Color[] colors = [common, rare, epic, legendary];

    static readonly BurstRarityColors commonBurst = BurstOf(common, "#EEF3FF"),
        rareBurst = BurstOf(rare, "#B5F0FF"),
        epicBurst = BurstOf(epic, "#FFB8F4"),
        legendaryBurst = BurstOf(legendary, "#FFF3B0");

    /// <summary>
    /// The last colour drawn at random. `ChangeColor` draws it before `BuildTension` passes it to
    /// the face-down card, and `SetPlatformColor` leaves it alone.
    /// </summary>
    public Color currentColor;
    public BurstRarityColors burst = commonBurst;

    Slot? colorSlot;

    /// <summary>
    /// Looked up at first use and then kept. While the slot is missing, each access searches again.
    /// </summary>
    public Slot? ColorSlot => colorSlot ??= skel.Skeleton.FindSlot("unlock-platform-colour");

    /// <summary>
    /// Dust and spikes start white and pass through the pale tone, while the vertical streaks and
    /// the nova start pale and have the full colour by 0.3 of their life.
    /// </summary>
    static BurstRarityColors BurstOf(Color color, Color pale) =>
        new(Cooling(Color.White, pale, color), Cooling(pale, color, color), Cooling(pale, color, color), Cooling(Color.White, pale, color));

    static Gradient Cooling(Color first, Color middle, Color last) =>
        new()
        {
            { 0, first },
            { 0.3f, middle },
            { 0.6f, last.Fade(0.8f) },
            { 1, last.Fade(0) },
        };

    protected override void Created()
    {
        if (ColorSlot == null)
            Log.Warning("Couldn't find slot");
    }

    public void SetPlatformRandomColor()
    {
        var before = currentColor;
        // Draws until the colour differs, so that each change is visible. This ends only because
        // `colors` holds more than one distinct colour.
        while (currentColor == before)
            currentColor = Dice.Pick(colors);
        Paint(currentColor);
    }

    public void SetPlatformColor(Rarity rarity)
    {
        // The rarity's number is the index, so Epic (2) gives `colors[2]`. An undefined value
        // falls back to common instead of overrunning the array.
        var color = colors[Enum.IsDefined(rarity) ? (int)rarity : 0];
        SetRayColor(color);
        Paint(color);
        rays.Owner.Position = burstEffect.Owner.Position; // they lie in another layer
        rays.Play();
    }

    void Paint(Color color)
    {
        ColorSlot?.Color = color;
        skel.Skeleton.FindSlot("beam")?.Color = color;
    }

    void SetRayColor(Color color) => rays.Settings = rays.Settings with { Color = color };

    /// <summary>
    /// Must run before the burst plays, as `Reveal` does. The scale goes to the shared owner and so
    /// applies to all four effects.
    /// </summary>
    public void SetBurstColors(Rarity rarity)
    {
        (burst, float scale, float novaSize) = rarity switch
        {
            Rarity.Rare => (rareBurst, 60, 4),
            Rarity.Epic => (epicBurst, 75, 4.5f),
            Rarity.Legendary => (legendaryBurst, 90, 5),
            _ => (commonBurst, 40, 1f),
        };
        burstEffect.Owner.LocalScale = new(scale);
        burstEffect.nova.Settings = burstEffect.nova.Settings with { Size = novaSize };
        Tint(burstEffect.main, burst.dust);
        Tint(burstEffect.nova, burst.nova);
        Tint(burstEffect.vertical, burst.vertical);
        Tint(burstEffect.spikes, burst.baseSpikes);
    }

    /// <summary>
    /// Copies the settings and swaps only the gradient, so the nova keeps the size it was given
    /// just before.
    /// </summary>
    static void Tint(Particles effect, Gradient gradient) => effect.Settings = effect.Settings with { ColorOverLife = gradient };
}
