// Handlers for attacks and projectiles.
public sealed partial class Game
{
    void ProcessAttack(Fields data)
    {
        // Nothing can be shown without the attacker, so its projectile is skipped too.
        if (FindUnit(data.Int("s")) is not { } attacker)
            return;
        Vector2 from = data.Point("sx", "sy"),
            to = data.Point("tx", "ty");
        // Without "id" this falls back to the normal attack, which selects Attack below; any other
        // value goes to CastSpell.
        int animation = data.Int("id", Unit.ATTACK_ANIMATION_ID);
        bool isControlled = attacker.IsBeingControlled();
        // The unit the player controls, or one in view, stays where the client shows it. One out
        // of view is brought to the server's "sx", "sy" first.
        if (isControlled || attacker.IsVisible(0))
            attacker.UpdatePosition(attacker.position, 0, 0, isFromClient: isControlled, isDash: false);
        else
            attacker.UpdatePosition(from, 0.1f, attacker.actualSpeed, isFromClient: false, isDash: false);
        // Without "df" the attacker faces its target point: from x 2 to x 6 gives 1, from 6 to 2
        // gives -1, and a tie gives 1.
        attacker.UpdateDirectionFacing(data.Int("df", to.X >= from.X ? 1 : -1), force: true);
        if (animation == Unit.ATTACK_ANIMATION_ID)
            attacker.Attack(data.Float("as"), data.Int("t"));
        else
            attacker.CastSpell(animation);
        // The unit's own state is updated even while catching up, but hits and projectiles of past
        // attacks are not replayed.
        if (AreEffectsOn && !IsCatchingUp)
            ShowAttackResult(attacker, animation, from, to, data);
    }

    // Shows the result of an attack: a melee hit or a projectile.
    static void ShowAttackResult(Unit attacker, int animation, Vector2 from, Vector2 to, Fields data)
    {
        int target = data.Int("t"),
            damage = data.Int("d");
        // attackStrikeTime is a fraction of the attack's duration "as": 1.2 with 0.25 puts the hit
        // or launch at 0.3.
        float launchDelay = data.Float("as") * Tuner.GetUnitParameter(attacker.TunedClass, "attackStrikeTime").Number;
        bool isGeneral = data.Has("p"),
            isShot = isGeneral || data.Has("up");
        // Without a projectile only a normal attack schedules damage here; a spell adds nothing
        // more.
        if (!isShot)
        {
            if (animation == Unit.ATTACK_ANIMATION_ID)
                attacker.DelayedMeleeDamage(damage, launchDelay, target);
            return;
        }
        // The id is turned into a name first, because the "projectiles" section is keyed by name.
        var kind = Tuner.Section("projectiles")[Tuner.projectileIdToNameMap.GetValueOrDefault(data.Int(isGeneral ? "p" : "up"), "")];
        string? prefab = kind["prefab"].Text;
        // A general projectile needs no unit. A unit-specific one is made for the source unit
        // named in the message.
        var shot = isGeneral ? EffectsManager.GetGeneralEffect(prefab) : MakeUnitEffect(GetSourceUnit(data), prefab);
        // If the effect is missing or has no Projectile, the attack animation plays without a
        // shot.
        shot?.Find<Projectile>()
            ?.Init(
                new(from, to)
                {
                    Source = attacker.id,
                    Target = target,
                    Damage = damage,
                    IsSpell = animation != Unit.ATTACK_ANIMATION_ID,
                    Speed = kind["speed"].Number,
                    Delay = launchDelay,
                    LongestFlight = kind.Has("destroyAfter") ? kind["destroyAfter"].Number : float.PositiveInfinity,
                }
            );
    }

    // Launches or retargets a projectile that the server keeps track of.
    void ProcessProjectileMove(Fields data)
    {
        // A known id is only steered, so repeated messages do not create duplicates.
        if (!Retarget(data))
            Launch(EffectsManager.GetGeneralEffect(PrefabOf(data)), data);
    }

    // The same for a unit-specific projectile.
    void ProcessUnitProjectileMove(Fields data)
    {
        // "r" is honoured only for a projectile that already exists: it gets its new target first
        // and is then removed.
        if (!Retarget(data))
            Launch(MakeUnitEffect(GetSourceUnit(data), PrefabOf(data)), data);
        else if (data.Has("r"))
            ProcessDestroyProjectileMove(data);
    }

    void ProcessDestroyProjectileMove(Fields data) => projectiles.GetValueOrDefault(data.Int("id"))?.Remove(false);

    static string? PrefabOf(Fields data) => Tuner.GetProjectileParameterFromId(data.Int("p"), "prefab").Text;

    // Returns false if the projectile does not exist yet.
    bool Retarget(Fields data)
    {
        if (!projectiles.TryGetValue(data.Int("id"), out var shot))
            return false;
        // A unit is preferred as target. If "nt" names one that is not found, the fixed point is
        // used instead.
        if (data.Has("nt") && FindUnit(data.Int("nt")) is { } target)
            shot.NewTarget(target);
        else if (data.Has("nt"))
            shot.NewTarget(data.Point("tx", "ty"));
        // Without "nt" the flight stays unchanged, but true still keeps the caller from launching
        // a second projectile.
        return true;
    }

    void Launch(SceneObject? effect, Fields data)
    {
        if (effect?.Find<Projectile>() is not { } shot)
            return;
        // Unlike in ShowAttackResult, speed and delay come from the message and not from the
        // tuning data.
        var plan = new FlightPlan(data.Point("sx", "sy"), data.Point("tx", "ty"))
        {
            Source = data.Int("s", -1),
            Target = data.Int("t", -1),
            Damage = data.Int("d"),
            Speed = data.Float("m"),
            Delay = data.Float("l"),
            LongestFlight = data.Float("td", float.PositiveInfinity),
        };
        shot.Init(plan, data);
        shot.id = data.Int("id");
        // Registration comes last, so the table holds only projectiles that have been initialised
        // and have their id.
        projectiles[shot.id] = shot;
    }

    // Instantiates a unit-specific effect, scaled by the developer setting if there is one.
    static SceneObject? MakeUnitEffect(Unit? source, string? name)
    {
        var effect = EffectsManager.GetUnitEffect(source, name, true);
        effect?.Find<SideTint>()?.Show(source!.isOwnedByUser);
        // Without developer access the multiplier is ignored, whatever its value.
        if (QuorvaleSettings.IsDevModeAccess() && DevSettingsMenu.effectsMultiplier != 1)
            effect?.LocalScale = new(DevSettingsMenu.effectsMultiplier);
        return effect;
    }
}
