// Handlers that create, move, kill and remove units.
public sealed partial class Game
{
    // A larger unit would hide the battlefield.
    const float LargestScale = 10;

    // Null for −1 and for destroyed units.
    public static Unit? FindUnit(int id) =>
        instance.Exists() && instance.units.TryGetValue(id, out var unit) && unit.Exists() ? unit : null;

    // The unit that an effect, sound or projectile belongs to. May be a template if the legend is not on the battlefield.
    static Unit? GetSourceUnit(Fields data) =>
        FindUnit(data.Int("uID", -1)) ?? (data.Text("uK") is { } key ? legendPrefabsFromKey.GetValueOrDefault(key) : null);

    // Creates or updates a unit.
    void ProcessMove(Fields data)
    {
        int id = data.Int("id");
        var unit = FindUnit(id);
        // Only a differing prefab name shows that the id was reused; updates that omit the prefab
        // keep the current unit.
        if (unit != null && data.Has("prefab") && data.Text("prefab") != unit.prefab)
        {
            // This has to happen before CreateUnit, which registers the new unit under the same
            // id; later it would remove the new entry.
            Forget(unit); // the id has been reused for a different unit
            unit.Owner.DestroyNow();
            unit = null;
        }
        bool isNew = unit == null;
        // CreateUnit returns null for an unknown id without a usable prefab or when there is no
        // room, and the command is then dropped.
        unit ??= CreateUnit(id, data);
        if (unit == null)
            return;
        UpdateOwner(unit, data);
        UpdateState(unit, data, isNew);
        // Sets the starting point before UpdatePlace handles "x" and "y", so a new unit with a
        // movement goal sets off from here.
        if (isNew && data.Has("px") && data.Has("py"))
            unit.SetPlace(data.Point("px", "py"));
        UpdatePlace(unit, data);
        UpdateLook(unit, data);
        // Checked on every update, after UpdateOwner, so a legend that becomes the user's later is
        // also entered.
        if (unit.isChampion && (unit.isOwnedByUser || IsSpectating()))
            legendsOwnedByUser[unit.championKey] = unit;
    }

    void UpdateOwner(Unit unit, Fields data)
    {
        // A command without "o" says nothing about ownership, so the current owner stays.
        if (!data.Has("o"))
            return;
        bool isOwned = IsOwned(unit.side, data);
        // Returning when nothing changed avoids setting up the health bar again on each update.
        if (unit.isOwnedByUser == isOwned)
            return;
        unit.isOwnedByUser = isOwned;
        unit.healthBar?.SetUpHealthBar();
    }

    // Spectators count as owning the side that they watch.
    bool IsOwned(int team, Fields data) => IsSpectatingTeam(team) || data.Bool("o");

    // Emotes, recalls and hiding end with the first update that omits them.
    static void UpdateState(Unit unit, Fields data, bool isNew)
    {
        // Each value falls back to the current one if missing. A scale of 14 is cut to 10 and a
        // negative one to 0.
        unit.scale = Math.Clamp(data.Float("scale", unit.scale), 0, LargestScale);
        unit.speed = data.Float("w", unit.speed);
        unit.maxHealth = data.Float("m", unit.maxHealth);
        unit.mana = data.Float("ma", unit.mana);
        unit.maxMana = data.Float("mm", unit.maxMana);
        if (data.Has("k"))
            unit.KnockUp(data.Float("k"));
        if (data.Has("emote"))
            unit.Emote();
        else
            unit.CancelEmote();
        if (data.Has("teleporting"))
            unit.Teleport();
        else
            unit.CancelTeleport();
        if (!data.Has("h"))
            return;
        // Comes after maxHealth was updated above, so the new health is matched against the new
        // maximum.
        ProcessHealthUpdate(unit, data);
        if (isNew)
            unit.healthBar?.ScaleHealthBar(false);
    }

    static void ProcessHealthUpdate(Unit unit, Fields data)
    {
        unit.MatchServerHealth(data.Float("h"));
        unit.healthRegen = data.Float("r");
    }

    static void UpdatePlace(Unit unit, Fields data)
    {
        if (!data.Has("x") && !data.Has("y"))
            return;
        // A missing coordinate is taken from the last goal: with a goal of (3, 5), a command with
        // only x = 4 leads to (4, 5).
        var goal = new Vector2(data.Float("x", unit.serverGoalPosition.X), data.Float("y", unit.serverGoalPosition.Y));
        // Without "l" the unit is put at the goal immediately, and a dead unit is not revived.
        if (!data.Has("l"))
        {
            unit.SetPlace(goal);
            return;
        }
        // ProcessDestroyMove keeps a dead legend registered, so its next movement command finds
        // the same object and revives it.
        if (unit.isDead)
            unit.Revive();
        // The first match wins: a teleport goes before a blink, and a blink before ordinary
        // movement or a dash.
        if (data.Has("teleport"))
            unit.UpdateTeleport(goal);
        else if (data.Has("b"))
            unit.UpdateBlink(goal);
        else
            unit.UpdatePosition(goal, data.Float("l"), unit.speed, isFromClient: data.Has("f") || data.Has("st"), isDash: data.Has("ds"));
    }

    void UpdateLook(Unit unit, Fields data)
    {
        if (data.Has("ao"))
            unit.WalkAnimationOverride(data.Text("ao"));
        if (data.Has("a"))
            unit.CustomSpellRun(data.Int("a"));
        if (data.Has("c"))
            unit.Stand();
        if (data.Has("d"))
            unit.UpdateDirectionFacing(data.Int("d"), force: false);
        if (data.Has("showPortrait"))
        {
            unit.shouldShowPortrait = data.Bool("showPortrait");
            // Ownership is read from this command, not from isOwnedByUser, so for a player the
            // command must carry "o" along with the portrait.
            if (unit.isChampion && unit.shouldShowPortrait && (data.Bool("o") || IsSpectatingTeam(unit.side)))
                Hud.instance?.hudUnitSelectMenu?.SetUnitCard(data.Text("key"), unit.unitClass, unit.id);
        }
        if (data.Has("st"))
            unit.SetStun(data.Float("st"));
        unit.Hidden = data.Has("hidden");
        // The property is the opposite of "v": true clears it, false sets it, and a missing value
        // leaves it as it was.
        if (data.Has("v"))
            unit.IsAlwaysVisibleButCurrentlyInFogOfWar = !data.Bool("v");
    }

    // A unit died or was removed. A dead legend is kept, because it respawns.
    void ProcessDestroyMove(Fields data)
    {
        // Reads the map directly instead of using FindUnit, so that a unit whose object is already
        // destroyed is still cleared from the maps below.
        if (!units.TryGetValue(data.Int("id"), out var unit))
            return;
        // "ir" skips the death handling and overrides both exceptions for legends, so the unit is
        // destroyed and forgotten at once.
        bool isAtOnce = data.Bool("ir");
        if (data.Has("d") && !isAtOnce)
        {
            if (unit.IsMinion())
                unit.MinionDeath(data.Bool("GE"));
            else if (unit.IsJungleMinion())
                unit.NeutralMinionDeath(data.Int("reTE") == side);
            else
                unit.Death();
            if (unit.isChampion)
                return;
        }
        else if (unit.isChampion && unit.isOwnedByUser && !isAtOnce && !data.Has("remove"))
            return; // players never lose sight of their own legends
        else
            unit.Owner.Destroy();
        // Minions get here after their death call, so their id is free for reuse from now on.
        Forget(unit);
    }

    /// <summary>
    /// Drops the unit from the lookups by id, but does not destroy its object. unitsFromKey keeps
    /// its entry, so code that reads that map has to test Exists().
    /// </summary>
    void Forget(Unit unit)
    {
        units.Remove(unit.id);
        legends.Remove(unit.id);
        towers.Remove(unit.id);
        // The identity check protects a newer unit that has taken over the same champion key.
        if (legendsOwnedByUser.GetValueOrDefault(unit.championKey) == unit)
            legendsOwnedByUser.Remove(unit.championKey);
    }
}
