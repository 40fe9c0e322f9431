// Handlers for a unit's stats, inventory, status effects and controller.
public sealed partial class Game
{
    // The server always sends the full set, so a missing value means 0.
    void ProcessStatsUpdate(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        (unit.shopTimeLeft, unit.shopTimeTotal) = data.Has("bc") ? (data.Float("bc"), data.Float("bct")) : (0, 0);
        // Unlike the plain values below, orders are optional, and missing ones keep their last
        // value.
        UpdateOrders(unit, data);
        unit.SetAnimationOverride(data.Text("ao"), data.Float("as"), data.Bool("al", true));
        unit.attackSpeed = data.Float("a");
        unit.attackDamage = data.Float("d");
        unit.unitName = data.Text("n");
        unit.maxHealth = data.Int("h");
        unit.SetLvl(data.Int("l"));
        // The menu gets lvl + 1, so a unit whose lvl is 0 is shown as level 1.
        Hud.instance?.hudUnitSelectMenu?.SetUnitLvl(unit.championKey, unit.lvl + 1);
        unit.mana = data.Int("m");
        unit.maxMana = data.Int("mm");
        unit.manaRegen = data.Float("mr");
        unit.armor = data.Int("o");
        unit.magicResist = data.Int("p");
        // The cast cuts off the fraction, so 45.9 becomes 45.
        unit.abilityPower = (int)data.Float("ap");
        unit.actualSpeed = data.Float("s");
        // Spells, summoner spells and experience are exceptions to the full set: if their key is
        // missing, the earlier data stays instead of falling to 0.
        if (data.Has("sp"))
            unit.ProcessSpellData(data.List("sp"));
        if (data.Has("su"))
            unit.ProcessSummonerSpellData(data.Object("su"));
        if (data.Has("px"))
            unit.healthBar?.healthBarComponents?.expBar?.SetNewGoalXP(data.Float("px"));
    }

    void UpdateOrders(Unit unit, Fields data)
    {
        if (data.Has("ailane"))
        {
            unit.UpdateLane(data.Text("ailane"));
            Hud.instance?.hudUnitSelectMenu?.SetUnitLane(unit.championKey, unit.lane);
            // This must follow UpdateLane, because it tests the lane that was just set. It is
            // reached only when an update carries "ailane".
            FollowAtStart(unit);
        }
        if (data.Has("aistance"))
            unit.UpdateStance(data.Int("aistance"));
        if (data.Has("aihome"))
            unit.isReturningHome = data.Bool("aihome");
    }

    // If the player has not selected a unit by then, the camera follows their legend of the mid lane. Spectators see either.
    void FollowAtStart(Unit unit)
    {
        // Both bounds are exclusive: an update at 4.5 qualifies, one at exactly 4 or 5 does not.
        // If no update with a lane arrives in between, the camera is not moved from here.
        bool isDue = !hasSelectedToFollowUnitAtStartOfGame && time is > 4 and < 5,
            isMeant = unit.lane == "mid" && (unit.isOwnedByUser || IsSpectating());
        // Leaving here does not set the flag, so a later update within the window can still start
        // the following.
        if (!isDue || !isMeant || UserInterface.instance?.selectedUnit != null)
            return;
        // Set once and checked above, so further updates in the window do not select the unit
        // again.
        hasSelectedToFollowUnitAtStartOfGame = true;
        UserInterface.instance?.SelectUnit(unit, justFollow: true, forceControlToEnd: true);
    }

    // A health change: the unit flinches and a number pops out of it.
    void ProcessHealthTick(Fields data)
    {
        var spot = new Vector3(data.Point("x", "y"), 0);
        int amount = data.Int("amount");
        // The id is optional. Without a living unit the number still appears, at the point given
        // in the command, but nothing flinches.
        if (data.Has("id") && FindUnit(data.Int("id")) is { } unit)
        {
            spot.Y = AboveHealthBar(unit, spot.Y);
            // The flinch is on by default; the command has to carry "he" as false to suppress it.
            if (data.Bool("he", true))
                unit.HitEffect(amount);
        }
        // GetGeneralEffect returns null when the battlefield has no room, and the null-conditional
        // chain then drops the number quietly.
        EffectsManager
            .GetGeneralEffect("HealthTick")
            ?.Find<HealthTick>()
            ?.init(data.Int("d"), spot, amount, (HealthTick.DisplayType)data.Int("type"), data.Bool("crit"), data.Float("per"));
    }

    void ProcessWalkStateUpdate(Fields data) => FindUnit(data.Int("id"))?.SetPredictedWalkState(data.Bool("w"));

    void ProcessGoldForCreepKill(Fields data)
    {
        float y = data.Float("y");
        // The depth comes from the y before the 0.15 lift, so raising the text does not change its
        // layer. With y = 2 the text sits at 2.15 but is layered as if at 2.
        var place = new Vector3(data.Float("x"), y + 0.15f, y * Z_LAYERING_MULTIPLICATION_FACTOR);
        bool isLastHit = data.Bool("lh");
        // The coin burst needs a last hit by the selected unit, or by any known unit when
        // spectating. The gold text below is requested in every case.
        if (isLastHit && FindUnit(data.Int("id")) is { } earner && (IsSpectating() || UserInterface.instance?.selectedUnit == earner))
            PlayGoldBurst(place, data.Int("g"));
        EffectsManager.GetGeneralEffect("Gold Text")?.FindBelow<GoldTick>()?.init(0, place, data.Int("g"), isLastHit, data.Int("b"));
    }

    // The more gold, the more coins.
    public static void PlayGoldBurst(Vector3 position, int goldForKilling)
    {
        // Played before the effect is requested, so the coins are still heard when no burst can be
        // created.
        SoundManager.PlayRandomSound("CoinSound", position, onlyIfOnScreen: true, mixerGroup: SoundManager.MIXER_GROUP.UI);
        if (EffectsManager.GetGeneralEffect("CreepGoldEarned") is not { } burst)
            return;
        burst.Position = position;
        // The rate is set on each use because a pooled burst may still carry the rate of its last
        // one. 20 gold gives a rate of 36.
        if (burst.FindBelow<Particles>() is { } coins)
            coins.Settings = coins.Settings with { Rate = goldForKilling * 1.8f };
    }

    // Only the sound and the text; the new level arrives with the stats update.
    void ProcessLevelUp(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        // The sound is only for the user's own units, while the text appears for any unit that
        // levels up.
        if (unit.isOwnedByUser)
            SoundManager.PlayRandomSound("lvlup", unit.Owner.Position, volumeModifier: 0.5f);
        var feet = new Vector3(unit.Owner.X, unit.Owner.Y, 0);
        EffectsManager
            .GetGeneralEffect("HealthTick")
            ?.Find<HealthTick>()
            ?.init(0, feet, Localization.Localize("Level Up!"), HealthTick.DisplayType.Exp);
    }

    void ProcessInventory(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        // The unit takes its new items before the profile display and shop refresh, so that they
        // do not redraw the old ones.
        unit.ReceiveInventory(data.List("i"));
        CommandHud.instance?.hudProfileDisplay?.UpdateInventory();
        Shop.instance?.Refresh();
    }

    // A legend has died; the command carries its respawn time.
    void ProcessRespawn(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        // Both times use the client's clock, with "t" as a duration from now: a value of 12 puts
        // the respawn 12 after Time.Now. They are set first so that they are in place when Death
        // runs.
        unit.timeRespawned = Time.Now;
        unit.timeTillRespawn = Time.Now + data.Float("t");
        unit.Death();
    }

    void ProcessObjective(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        unit.ReceiveObjective(data);
        Hud.instance?.hudUnitSelectMenu?.ReceiveObjective(unit);
    }

    void ProcessPath(Fields data)
    {
        if (FindUnit(data.Int("id")) is { } unit)
            UserInterface.instance?.legendPath?.SetPath(unit, data);
    }

    /// <summary>
    /// A missing unit or one that is not a Tower becomes null here, and the command is ignored.
    /// </summary>
    void ProcessTarget(Fields data) => (FindUnit(data.Int("id")) as Tower)?.SetTarget(data.Int("t"));

    // A player takes control of a legend. An empty user key means that control was released.
    void ProcessControl(Fields data)
    {
        if (data.Text("c") is not { Length: > 0 } legend)
            return;
        // A missing user key is treated like an empty one, as a release.
        string user = data.Text("id") ?? "";
        if (user == "")
            controlUnitMap.Remove(legend);
        else
            controlUnitMap[legend] = user;
        // The map above records every controller, even for a legend that is not on the
        // battlefield. The unit itself is told only of a release or of control by this client's
        // own user.
        if (unitsFromKey.TryGetValue(legend, out var unit) && unit.Exists() && (user == "" || user == State.profile.t?.Key))
            unit.SetControllingUser(user);
    }

    void ProcessStatusEffects(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        // The effects are read into the unit first, since the health bar call takes no data of its
        // own.
        unit.ReadStatusEffects(data.List("e"));
        unit.healthBar?.UpdateStatusEffects();
    }

    // A command specific to this kind of unit.
    void ProcessCustomUnitCommand(Fields data)
    {
        if (FindUnit(data.Int("id")) is not { } unit)
            return;
        // A text in "f" goes to the overload for a named function; without it the unit receives
        // the whole command to read for itself.
        if (data.Text("f") is { } function)
            unit.CustomServerCommand(function);
        else
            unit.CustomServerCommand(data);
    }

    void ReintroduceSpellData(Fields data)
    {
        if (FindUnit(data.Int("id")) is { } unit)
            unit.ProcessSpellData(data.List("sp"));
        else
            Log.Info("No unit with this ID for spell data");
    }
}
