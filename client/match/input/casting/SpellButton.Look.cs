// Shows whether the spell can be cast.
public sealed partial class SpellButton
{
    const float CoolingAlpha = 0.32f,
        UnusableAlpha = 0.45f;

    public required Image face,
        icon;
    public required Label mana;
    public required SceneObject lockPanel;
    public required Label lockLevel;
    public required SpellDurationRemaining duration;

    // The button's face when the spell can and cannot be cast.
    public required Picture usable,
        unusable;

    bool wasReady;

    void ShowSpell(Unit unit, Unit.Spell spell)
    {
        string owner = spell.IsSummonerSpell() ? "Legend" : unit.prefab!;
        string title = spell.IsSummonerSpell() ? Tuner.legendSpellIdToNameMap.GetValueOrDefault(spell.id, "") : spell.GetTitle();
        icon.Picture = AssetCache.GetSpellIcon($"{owner}_{title}");
        mana.Text = $"{spell.mana:0}";
        lockLevel.Text = $"{spell.unlockLevel}";
    }

    protected override void Step()
    {
        if (!unit.Exists() || spell == null)
            return;
        float ratio = spell.GetCooldownRatio();
        bool isCooling = spell.timeLeftOnCooldown > 0,
            isUsable = spell.IsUnlocked() && spell.mana <= unit.mana && (spell.isEnabled || ratio is > 0 and < 1),
            isReady = isUsable && !isCooling;
        lockPanel.Active = !spell.IsUnlocked();
        duration.Show(ratio, spell.timeLeftOnCooldown);
        face.Picture = isUsable ? usable : unusable;
        icon.Color = Color.White.Fade(
            isCooling ? CoolingAlpha
            : isUsable ? 1
            : UnusableAlpha
        );
        if (isReady && !wasReady)
            this.Tween(1.12f, 1, 0.25f, size => icon.Owner.LocalScale = new(size));
        wasReady = isReady;
    }
}
