namespace Quorvale.Battlefield;

sealed class Effect
{
    public required EffectKind Kind { get; init; }

    // The total duration in seconds, and the battle time at which the effect ends.
    public float Time { get; set; }
    public float Until { get; set; }
    public float Amount { get; set; }

    // The amount at the beginning.
    public float Full { get; set; }
    public Unit? By { get; set; }
    public Aura? Aura { get; set; }

    // While a shorter effect of the same kind works: the amount of the longer one, and the battle time at which it returns.
    public float? Older { get; set; }
    public float OlderReturns { get; set; }
}
