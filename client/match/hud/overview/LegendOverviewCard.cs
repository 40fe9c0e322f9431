// One legend's row in the overview.
public sealed class LegendOverviewCard : Component
{
    public required Label legendText,
        legendLevelText;
    public required Image legendProfileImage,
        deathCooldownImage;
    public required HealthBarDisplay healthBarImage;
    public required OverviewKDA kda;
    public required Image[] items;

    string legendKey = "";
    /// <summary>
    /// Differs from the 1 that is shown without a unit, so the first call of `ShowLevel` writes the
    /// text.
    /// </summary>
    int level = -1;
    /// <summary>
    /// The list that was last drawn. `Describe` reads it too, so a tooltip matches the icons in the
    /// slots.
    /// </summary>
    List<Unit.InventoryItem>? inventory;

    public void Init(string legend)
    {
        // Stored before the lookup, so that `Step` can find the scores and the unit even if the
        // profile is missing.
        legendKey = legend;
        if (!Game.legendProfiles.TryGetValue(legend, out var profile))
        {
            Log.Warning($"Couldn't find legend in map: {legend}");
            return;
        }
        legendText.Text = profile.Name ?? "";
        legendProfileImage.Picture = AssetCache.GetProfile(profile);
    }

    protected override void Step()
    {
        if (Game.instance is not { } match)
            return;
        var stats = match.unitStats.GetValueOrDefault(legendKey);
        kda.SetKDA(stats?.Kills ?? 0, stats?.Deaths ?? 0, stats?.Assists ?? 0);
        var unit = match.unitsFromKey.GetValueOrDefault(legendKey);
        // A unit that is found but no longer exists counts as none, so the lines below only test
        // for null. Such a legend shows level 1 and full health.
        unit = unit.Exists() ? unit : null;
        ShowLevel(unit == null ? 1 : unit.lvl + 1);
        healthBarImage.Set(
            unit == null ? 1
                : unit.isDead ? 0
                : unit.health / unit.maxHealth,
            isTween: false
        );
        deathCooldownImage.Owner.Active = unit is { isOwnedByUser: true, isDead: true };
        if (unit == null)
            return;
        // The part of the waiting time that is left. With `timeRespawned` at 100,
        // `timeTillRespawn` at 120 and the time at 115, it is 5 / 20 = 0.25.
        deathCooldownImage.Share = (unit.timeTillRespawn - Time.Now) / (unit.timeTillRespawn - unit.timeRespawned);
        // Compares the lists by reference, not by content, so the icons are set only when the unit
        // has a different list.
        if (unit.inventory != inventory)
            ShowItems(unit);
    }

    // What an item's tooltip says.
    public string Describe(int index) =>
        index < inventory?.Count && Game.instance?.unitsFromKey.GetValueOrDefault(legendKey) is { } owner
            ? ItemTexts.Describe(inventory[index], owner)
            : "";

    void ShowLevel(int now)
    {
        if (now == level)
            return;
        level = now;
        legendLevelText.Text = $"{level}";
    }

    // A unit's inventory list is replaced on every change. Enemy items stay hidden until they are picked up.
    void ShowItems(Unit unit)
    {
        inventory = unit.inventory;
        for (int i = 0; i < items.Length; i++)
        {
            // Hides the item inside the slot, not the slot's frame. Items beyond the last slot are
            // not shown.
            items[i].Owner.Active = i < inventory.Count;
            if (i < inventory.Count)
                items[i].Picture = ItemIcons.Of(inventory[i].id, unit, inventory[i].hasBeenPickedUp);
        }
    }
}
