// A unit's status effects, inventory and objective.
public partial class Unit
{
    public readonly record struct InventoryItem(int id, bool hasBeenPickedUp);

    public readonly StatusEffect[] activeStatusEffects = [.. Enumerable.Range(0, Match.StatusSlots).Select(_ => new StatusEffect())];

    public List<InventoryItem> inventory = [];

    // "t" is the kind of objective, "target" the id of the target unit.
    public Fields objective = new();

    // "top", "jun", "mid", "bot" or "nex", the defence of the base.
    public string lane = "";

    // 0 defensive, 1 neutral, 2 aggressive.
    public int stance = 1;

    public bool isReturningHome;

    // Effects that the server does not list have ended.
    public void ReadStatusEffects(FieldList effects)
    {
        // Clearing first leaves off the slots past the end of the list and those with an unknown
        // id: with 2 effects sent, slots 2 and up stay inactive.
        ClearAllStatusEffects();
        if (effects.Count > Match.StatusSlots)
            Log.WarnOnce($"More than {Match.StatusSlots} status effects on one unit");
        for (int i = 0; i < Math.Min(effects.Count, Match.StatusSlots); i++)
            AddNewStatusEffect(activeStatusEffects[i], effects.Object(i));
    }

    public void ClearAllStatusEffects()
    {
        foreach (var slot in activeStatusEffects)
            slot.isActive = false;
    }

    /// <summary>
    /// Expects a slot that is already switched off, because an unknown id returns early and leaves
    /// `isActive` as it was.
    /// </summary>
    static void AddNewStatusEffect(StatusEffect slot, Fields data)
    {
        slot.statusID = data.Int("id");
        if (!Tuner.statusEffectIdToNameMap.TryGetValue(slot.statusID, out string? name))
        {
            Log.WarnOnce($"No status effect {slot.statusID}");
            return;
        }
        slot.isActive = true;
        slot.statusName = name;
        slot.data = data;
        slot.maxTime = data.Float("d");
        // "t" is the part already elapsed: with "d" 5 and "t" 2, 3 seconds remain.
        slot.remainingTime = data.Float("d") - data.Float("t");
        slot.icon = AssetCache.GetStatusEffect(name);
        slot.displayInfo = data.Text("i") ?? "";
        var shows = Tuner.GetStatusEffectParameter(name, "showCooldownInClient");
        // A missing parameter counts as true. When this is false, `Update` skips the slot, so the
        // effect does not run out by itself.
        slot.showCoolDown = !shows.Exists || shows.IsTrue;
    }

    void UpdateStatusEffects()
    {
        foreach (var slot in activeStatusEffects)
            slot.Update();
    }

    public bool HasStatusEffect(string name) => GetStatusEffect(name) != null;

    /// <summary>
    /// Returns the first match in slot order, or null. Ended slots keep their old name, so
    /// `isActive` must be checked as well.
    /// </summary>
    public StatusEffect? GetStatusEffect(string name)
    {
        foreach (var slot in activeStatusEffects)
            if (slot.isActive && slot.statusName == name)
                return slot;
        return null;
    }

    /// <summary>
    /// Builds a new list each time, so a reference to the earlier `inventory` goes stale.
    /// </summary>
    public void ReceiveInventory(FieldList items) =>
        inventory = [.. items.Objects.Select(item => new InventoryItem(item.Int("id"), item.Bool("p")))];

    public void ReceiveObjective(Fields data)
    {
        // Stored first, because both checks below read `objective`.
        objective = data;
        if (healthBar.Exists() && GetObjectiveTarget() != null && IsInObjective() && !Game.IsSpectating())
            ShowCommandedConfirmationEffect(AssetCache.GetCommandIcon("Stance_swords"), isFlipped: false);
    }

    public Unit? GetObjectiveTarget() => objective.Has("target") ? Game.FindUnit(objective.Int("target")) : null;

    /// <summary>
    /// False for units the user does not own, and when "t" is absent or "None".
    /// </summary>
    public bool IsInObjective() => isOwnedByUser && objective.Text("t") is { } kind && kind != "None";

    /// <summary>
    /// Unlike `IsInObjective`, this holds for units of either side.
    /// </summary>
    public bool IsInReturnHomeObjective() => objective.Text("t") == "ReturnToBase";
}
