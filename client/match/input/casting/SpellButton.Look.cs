// What the button shows: whether the legend can use it now, and for how long it can't.
public partial class SpellButton
{
    const float CoolingAlpha = 0.32f,
        UnusableAlpha = 0.45f;

    static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    public required Image icon;

    // The cooldown of a spell, or the rest of a recall.
    public SpellDurationRemaining? duration;

    // Only on a spell's button.
    public Label? mana;
    public SceneObject? lockPanel;
    public Label? lockLevel;

    // The button's face, and its pictures when the spell can and cannot be cast.
    public Image? face;
    public Picture? usable,
        unusable;

    bool wasReady;

    void ShowSpell(Unit.Spell spell)
    {
        icon.Picture = IconOf(spell);
        mana?.Text = $"{spell.mana:0}";
        lockLevel?.Text = $"{spell.unlockLevel}";
    }

    public static Picture? IconOf(Unit.Spell spell)
    {
        string owner = spell.IsSummonerSpell() ? "Legend" : spell.unit.prefab!;
        string title = spell.IsSummonerSpell() ? Tuner.legendSpellIdToNameMap.GetValueOrDefault(spell.id, "") : spell.GetTitle();
        return AssetCache.GetSpellIcon($"{owner}_{title}");
    }

    // What its tooltip says.
    public string Describe() => spell?.Describe() ?? "";

    protected override void Step()
    {
        if (!unit.Exists())
            return;
        if (type == Type.EMOTE)
            icon.Color = unit.IsInEmoteAnimation() ? grey : Color.White;
        else if (type == Type.TELEPORT && !unit.isDead)
            ShowTeleport(unit);
        else if (spell != null)
            ShowReadiness(unit, spell);
    }

    void ShowReadiness(Unit unit, Unit.Spell spell)
    {
        float ratio = spell.GetCooldownRatio();
        bool isCooling = spell.timeLeftOnCooldown > 0,
            isUsable = spell.IsUnlocked() && spell.mana <= unit.mana && (spell.isEnabled || ratio is > 0 and < 1),
            isReady = isUsable && !isCooling;
        lockPanel?.Active = !spell.IsUnlocked();
        duration?.Show(ratio, spell.timeLeftOnCooldown);
        face?.Picture = isUsable ? usable : unusable;
        icon.Color = Color.White.Fade(
            isCooling ? CoolingAlpha
            : isUsable ? 1
            : UnusableAlpha
        );
        if (isReady && !wasReady)
            this.Tween(1.12f, 1, 0.25f, size => icon.Owner.LocalScale = new(size));
        wasReady = isReady;
    }

    public void TurnOffManaBar() => mana?.Owner.Active = false;

    void ShowTeleport(Unit unit)
    {
        bool isShown = duration?.Owner.Active == true;
        if (isShown && !unit.IsTeleporting())
            CancelTeleport();
        else if (!isShown && unit.IsTeleporting())
            StartTeleport();
        SetupTeleportText();
    }

    // Shows how long the legend's recall still takes.
    public void StartTeleport()
    {
        if (unit.Exists())
            duration?.SetUpSpellDuration(unit.currentTPTimeRemaining);
    }

    public void CancelTeleport() => duration?.RemoveDuration();

    protected virtual void SetupTeleportText() { }
}
