// The health bar above a unit.
public partial class HealthBar : Component
{
    // Seconds before a legend's lost health starts to drain from the bar.
    const float catchUpBarDelay = 0.25f;

    public HealthBarComponents? healthBarComponents;

    Unit unit = null!;
    int shownHealth;

    protected override void Created()
    {
        unit = Owner.FindAbove<Unit>()!;
        originalLocalPosition = Owner.LocalPosition;
    }

    // What a unit lost out of sight does not drain from the bar when it is back.
    protected override void Activated() => ScaleHealthBar(isTween: false);

    // Called for a new unit and when a unit changes sides.
    public void SetUpHealthBar()
    {
        healthBarComponents?.Owner.DestroyNow();
        healthBarComponents = EffectsManager
            .GetGeneralEffect(unit.isChampion ? "ChampionHealthBar" : "MinionHealthBar")
            ?.Find<HealthBarComponents>();
        if (healthBarComponents is not { } parts)
            return;
        parts.Owner.SetParent(Owner, keepWorldPlacement: false);
        parts.healthBar.catchUpDelay = unit.isChampion ? catchUpBarDelay : 0;
        if (unit is Building or Dragon)
        {
            parts.healthBar.Owner.Place!.Size = HealthBars.Large;
            parts.remainingHealth!.Owner.Active = true;
        }
        parts.cheerPanel?.Button.Action = unit.CommandCheer;
        if (!unit.isOwnedByUser) // still tells the side when the bar itself is nearly empty
            parts.levelBacking?.Picture = Kit.PieceNamed("badge-level-enemy");
        prevLvl = -1;
        shownHealth = -1;
        UpdateHealthBar();
        UpdateStatusEffects();
        FixOrientation();
    }

    protected override void LateStep() => UpdateHealthBar();

    void UpdateHealthBar()
    {
        if (healthBarComponents is not { } parts)
            return;
        bool wasShown = parts.Owner.Active;
        parts.Owner.Active = unit.IsRendererVisible() && (DevSettingsMenu.healthBarsEnabled || !QuorvaleSettings.IsDevModeAccess());
        ScaleHealthBar(isTween: wasShown);
        ShowLevel(parts);
        if (!parts.Owner.Active)
            return;
        parts.healthBar.bar.Picture = FillFrom(parts);
        ShowExtras(parts);
        KeepOnScreen();
    }

    bool IsFollowed => unit.isOwnedByUser && UserInterface.instance?.followUnit == unit;

    Picture FillFrom(HealthBarComponents parts) =>
        IsFollowed ? parts.controlledHealthBarSprite
        : unit.isOwnedByUser ? parts.friendlyHealthBarSprite
        : unit.side is 0 or 1 ? parts.enemyHealthBarSprite
        : parts.neutralHealthBarSprite;

    // Updates health and mana on the bar, and health on the legend's card.
    public void ScaleHealthBar(bool isTween)
    {
        if (healthBarComponents is not { } parts)
            return;
        float ratio = unit.health / unit.maxHealth;
        parts.healthBar.Set(ratio, isTween);
        parts.manaBar?.Set(unit.mana / unit.maxMana, isTween);
        parts.marks?.Show(unit.maxHealth);
        if (parts.remainingHealth is { Owner.IsActive: true } number && shownHealth != HudProfileDisplay.Round(unit.health))
        {
            shownHealth = HudProfileDisplay.Round(unit.health);
            number.Text = $"{shownHealth}";
        }
        if (unit.isChampion && unit.isOwnedByUser)
            Hud.instance?.hudUnitSelectMenu?.SetUnitHealth(unit.championKey, ratio);
    }

    // Shows the status effects that the tables mark with "showOnLegend".
    public void UpdateStatusEffects()
    {
        if (healthBarComponents is not { statusEffects: { Length: > 0 } icons })
            return;
        int next = 0;
        foreach (var slot in unit.activeStatusEffects)
            if (slot.isActive && Tuner.HasStatusEffectParameter(slot.statusName, "showOnLegend"))
                icons[next++].UpdateEffect(slot.showCoolDown, slot.remainingTime, slot.maxTime, slot.icon, slot.displayInfo);
        for (; next < icons.Length; next++)
            icons[next].TurnOff();
    }
}
