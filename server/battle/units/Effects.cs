namespace Quorvale.Battlefield;

// The status effects on a unit.
sealed class Effects(Unit unit)
{
    const float MostMarked = 0.3f;

    // These get no aura: the figure itself shows them, or they are not shown at all.
    static readonly EffectKind[] withoutAura =
    [
        EffectKind.Invisible,
        EffectKind.TreeEntWisps,
        EffectKind.OgreMeleeMode,
        EffectKind.HealerChannel,
        EffectKind.HomeBaseRegeneration,
    ];

    // These have no strength, or get it from their spell.
    static readonly EffectKind[] withoutAmount =
    [
        EffectKind.Stun,
        EffectKind.Root,
        EffectKind.Silence,
        EffectKind.Freeze,
        EffectKind.Shield,
        EffectKind.Invisible,
        EffectKind.HealerChannel,
        EffectKind.HomeBaseRegeneration,
    ];

    readonly List<Effect> active = [];
    float nextSecond;

    public IReadOnlyList<Effect> Active => active;

    // Incremented on every change, so that views know when to send the effects again.
    public int Changes { get; private set; }

    // Multipliers for walking speed, attack speed and damage dealt.
    public float Pace { get; private set; } = 1;
    public float Haste { get; private set; } = 1;
    public float Strength { get; private set; } = 1;
    public float Armor { get; private set; }

    public static bool WorksWithoutAmount(EffectKind kind) => withoutAmount.Contains(kind);

    public bool Has(EffectKind kind) => Find(kind) != null;

    public float Amount(EffectKind kind) => Find(kind)?.Amount ?? 0;

    // Adding an effect that is already active takes the new amount. When its time is over, a longer one goes on, unless that only shows
    // something. Without a time only the amount changes.
    public void Add(EffectKind kind, float time, float amount = 0, Unit? by = null)
    {
        if (!unit.IsAlive)
            return; // the blow that felled it would still burn or weaken it when it is back
        var effect = Find(kind);
        if (effect == null)
        {
            active.Add(effect = new() { Kind = kind });
            if (!withoutAura.Contains(kind))
                Show(effect, by);
        }
        float until = unit.Battle.Time + time;
        if (until > effect.Until || (effect.Amount == 0 && amount > 0))
        {
            effect.Until = until;
            effect.Time = time;
            effect.Older = null;
        }
        else if (time > 0 && amount != (effect.Older ?? effect.Amount))
        {
            effect.Older ??= effect.Amount;
            effect.OlderReturns = until;
        }
        effect.Amount = amount;
        effect.Full = amount;
        effect.By = by;
        Sum();
    }

    public void End(EffectKind kind) => Remove(effect => effect.Kind == kind);

    public void Cleanse() => Remove(effect => unit.Battle.Rules.Effects[effect.Kind].Harms);

    public void Clear() => Remove(_ => true);

    // Lets a shield absorb damage, and returns the rest.
    public float Absorb(float damage)
    {
        if (Find(EffectKind.Shield) is not { } shield)
            return damage;
        float taken = MathF.Min(damage, shield.Amount);
        shield.Amount -= taken;
        if (shield.Aura != null)
            unit.Battle.Listener?.OnShieldChanged(shield.Aura, shield.Full, shield.Amount);
        if (shield.Amount <= 0)
            End(EffectKind.Shield);
        return damage - taken;
    }

    public void Step()
    {
        if (active.Count == 0)
            return;
        float now = unit.Battle.Time;
        if (now >= nextSecond)
        {
            nextSecond = now + 1;
            EverySecond();
        }
        foreach (var effect in active)
            if (effect.Older is { } older && effect.OlderReturns <= now)
            {
                (effect.Amount, effect.Older) = (older, null);
                Sum();
            }
        if (active.Exists(effect => effect.Until <= now))
            Remove(effect => effect.Until <= now);
    }

    void EverySecond()
    {
        if (Find(EffectKind.Burn) is { } burn)
            unit.Harm(burn.Amount, DamageType.Magic, burn.By);
        if (Find(EffectKind.Poison) is { } poison)
            unit.Harm(poison.Amount, DamageType.Magic, poison.By);
        if (Find(EffectKind.Regeneration) is { } regeneration)
            unit.Heal(regeneration.Amount);
    }

    void Show(Effect effect, Unit? by)
    {
        string name = unit.Battle.Rules.Effects[effect.Kind].Key + "Status";
        effect.Aura = new(unit.Battle.NewVisualId(), name, unit, by);
        unit.Battle.Listener?.OnAuraStarted(effect.Aura);
    }

    Effect? Find(EffectKind kind)
    {
        foreach (var effect in active)
            if (effect.Kind == kind)
                return effect;
        return null;
    }

    void Remove(Predicate<Effect> which)
    {
        foreach (var effect in active)
            if (effect.Aura != null && which(effect))
                unit.Battle.Listener?.OnAuraEnded(effect.Aura);
        if (active.RemoveAll(which) > 0)
            Sum();
    }

    void Sum()
    {
        Changes++;
        unit.MarkChanged();
        float both = Amount(EffectKind.Haste) + Amount(EffectKind.RockGiantTotem);
        Pace = (1 + both + Amount(EffectKind.Sprint)) * (1 - MathF.Min(Amount(EffectKind.Slow), unit.Battle.Rules.Game.MaxSlow));
        Haste = 1 + both + Amount(EffectKind.OgreMeleeMode);
        Strength = (1 - Amount(EffectKind.Weak)) * (1 + Amount(EffectKind.Rage));
        Armor = Amount(EffectKind.Ironskin);
        if (Find(EffectKind.Marked) is { } marked)
            marked.Amount = MathF.Min(marked.Amount, MostMarked);
    }
}
