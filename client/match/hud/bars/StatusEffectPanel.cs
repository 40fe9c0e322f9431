// The selected unit's status effects.
public class StatusEffectPanel : Component
{
    // One for each of a unit's status slots.
    public required HUDStatusEffect[] statusEffects;

    /// <summary>
    /// Null until the first selection; both the icons and their tooltips read it.
    /// </summary>
    Unit? selectedUnit;

    public static SceneObject Create(Place place, float size)
    {
        var icons = Several.Of(Match.StatusSlots, () => HUDStatusEffect.Create(size));
        var panel = new StatusEffectPanel { statusEffects = icons.Each<HUDStatusEffect>() };
        // The tooltip's text is looked up through the panel when the function runs, so selecting
        // another unit needs no new tooltips.
        foreach (var (i, icon) in icons.Index())
            icon.Add(CustomTooltip.Create(() => panel.Describe(i)));
        return new("Effects", place)
        {
            new Row { Spacing = 2 },
            panel,
            icons,
        };
    }

    public void SelectNewUnit(Unit unit) => selectedUnit = unit;

    /// <summary>
    /// Gives an empty text without a unit or when the "effects" table has no entry for the slot's
    /// status.
    /// </summary>
    string Describe(int index) =>
        selectedUnit.Exists() && Tuner.Section("effects")[selectedUnit.activeStatusEffects[index].statusName] is { Exists: true } effect
            ? CustomTooltip.Headed(effect.Words("name"), effect.Words("description"))
            : "";

    protected override void LateStep()
    {
        if (!selectedUnit.Exists())
            return;
        // Icon i always stands for slot i, as `Describe` relies on the same index. With slots 0
        // and 2 active, icon 1 is turned off and not filled from slot 2. A dead unit turns all
        // icons off.
        for (int i = 0; i < statusEffects.Length; i++)
            if (!selectedUnit.isDead && selectedUnit.activeStatusEffects[i] is { isActive: true } slot)
                statusEffects[i].UpdateEffect(slot.showCoolDown, slot.remainingTime, slot.maxTime, slot.icon, slot.displayInfo);
            else
                statusEffects[i].TurnOff();
    }
}
