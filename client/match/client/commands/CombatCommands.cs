/// Attacks and what is shot in them.
public sealed partial class Game
{
    void ProcessAttack(Fields data)
    {
        // With an unknown attacker the whole message is dropped, including any shot in it.
        if (FindUnit(data.Int("s")) is not { } attacker)
            return;
        Vector2 from = new(data.Float("sx"), data.Float("sy")),
            to = new(data.Float("tx"), data.Float("ty"));
        // A message without "id" is a normal attack. This value later decides between Attack and
        // CastSpell.
        int target = data.Int("t"),
            damage = data.Int("d"),
            animation = data.Has("id") ? data.Int("id") : Unit.ATTACK_ANIMATION_ID;
        float duration = data.Float("as");
        bool isSteered = attacker.IsBeingControlled();
        // An attacker that is steered here or already visible keeps its present position, so it
        // does not jump. Any other is moved to the server's starting point.
        if (isSteered || attacker.IsVisible(0))
            attacker.UpdatePosition(attacker.position, 0, 0, isFromClient: isSteered, isDash: false);
        else
            attacker.UpdatePosition(from, 0.1f, attacker.actualSpeed, isFromClient: false, isDash: false);
        // The server's "df" wins. Otherwise the direction follows from x: from 5 to 3 gives -1,
        // and equal x gives 1.
        attacker.UpdateDirectionFacing(data.Has("df") ? data.Int("df") : to.X >= from.X ? 1 : -1, force: true);
        if (animation == Unit.ATTACK_ANIMATION_ID)
            attacker.Attack(duration, target);
        else
            attacker.CastSpell(animation);
        // Position, facing and animation are already applied here; only the visible result is left
        // out.
        if (!AreEffectsOn)
            return;

        // The strike falls at a share of the attack's duration: a duration of 0.8 with a share of
        // 0.5 gives a delay of 0.4.
        float launchDelay = duration * Tuner.GetUnitParameter(attacker.TunedClass, "attackStrikeTime").Number;
        // "p" takes precedence over "up". With neither, nothing is shot.
        bool isGeneral = data.Has("p"),
            isShot = isGeneral || data.Has("up");
        var kind = Tuner.Section("projectiles")[Tuner.projectileIdToNameMap.GetValueOrDefault(data.Int(isGeneral ? "p" : "up"), "")];
        // A spell gets a cast mark whether or not it shoots, with speed 0 when it does not. A
        // plain melee hit schedules its damage here, while a plain shot carries its damage in the
        // flight plan below.
        if (animation != Unit.ATTACK_ANIMATION_ID)
            CastMark.Show(attacker, animation, to, FindUnit(target), launchDelay, isShot ? kind["speed"].Number : 0);
        else if (!isShot)
            attacker.DelayedMeleeDamage(damage, launchDelay, target);
        if (!isShot)
            return;
        string? prefab = kind["prefab"].Text;
        var shot = isGeneral ? EffectsManager.GetGeneralEffect(prefab) : MakeUnitEffect(GetSourceUnit(data), prefab);
        // The shot waits for the same delay as the strike, and without "destroyAfter" its flight
        // has no time limit.
        shot?.Find<Projectile>()
            ?.Init(
                new(from, to)
                {
                    Source = attacker.id,
                    Target = target,
                    Damage = damage,
                    Speed = kind["speed"].Number,
                    Delay = launchDelay,
                    LongestFlight = kind.Has("destroyAfter") ? kind["destroyAfter"].Number : float.PositiveInfinity,
                }
            );
    }

    /// A shot that the server goes on steering.
    void ProcessProjectileMove(Fields data)
    {
        // Retarget comes first, so a shot that is already flying is steered and not launched
        // twice.
        if (AreEffectsOn && !Retarget(data))
            Launch(EffectsManager.GetGeneralEffect(PrefabOf(data)), data);
    }

    /// The same for a shot of a unit's own kind.
    void ProcessUnitProjectileMove(Fields data)
    {
        if (!AreEffectsOn)
            return;
        // A shot that is already known is retargeted, and "r" then removes it. For a new shot "r"
        // is not looked at.
        if (!Retarget(data))
            Launch(MakeUnitEffect(GetSourceUnit(data), PrefabOf(data)), data);
        else if (data.Has("r"))
            ProcessDestroyProjectileMove(data);
    }

    /// <summary>
    /// An unknown id is ignored.
    /// </summary>
    void ProcessDestroyProjectileMove(Fields data) => projectiles.GetValueOrDefault(data.Int("id"))?.Remove(false);

    static string? PrefabOf(Fields data) => Tuner.GetProjectileParameterFromId(data.Int("p"), "prefab").Text;

    /// False when there is no such shot yet.
    bool Retarget(Fields data)
    {
        if (!projectiles.TryGetValue(data.Int("id"), out var shot))
            return false;
        // If the new target's unit is not known here, the shot heads for the point "tx", "ty".
        if (data.Has("nt") && FindUnit(data.Int("nt")) is { } target)
            shot.NewTarget(target);
        else if (data.Has("nt"))
            shot.NewTarget(new Vector2(data.Float("tx"), data.Float("ty")));
        // True even without "nt": the shot exists, so the caller must not launch another.
        return true;
    }

    void Launch(SceneObject? effect, Fields data)
    {
        // Without a Projectile nothing is registered, so the next message for this id tries to
        // launch again.
        if (effect?.Find<Projectile>() is not { } shot)
            return;
        var plan = new FlightPlan(new(data.Float("sx"), data.Float("sy")), new(data.Float("tx"), data.Float("ty")))
        {
            // -1 stands for no source or no target, as 0 could be taken for a unit's id.
            Source = data.Has("s") ? data.Int("s") : -1,
            Target = data.Has("t") ? data.Int("t") : -1,
            Damage = data.Int("d"),
            Speed = data.Float("m"),
            Delay = data.Float("l"),
            LongestFlight = data.Has("td") ? data.Float("td") : float.PositiveInfinity,
        };
        shot.Init(plan, data);
        shot.id = data.Int("id");
        // Only a registered shot can be found by later move and destroy messages.
        projectiles[shot.id] = shot;
    }

    /// A copy of an effect that the unit shows in its own way. Developers may look at those enlarged.
    static SceneObject? MakeUnitEffect(Unit? source, string? name)
    {
        var effect = EffectsManager.GetUnitEffect(source, name, true);
        effect?.Find<SideTint>()?.Show(source!.isOwnedByUser);
        // The multiplier counts only with developer access; a value of 1 leaves the effect's own
        // scale alone.
        if (QuorvaleSettings.IsDevModeAccess() && DevSettingsMenu.effectsMultiplier != 1)
            effect?.LocalScale = new(DevSettingsMenu.effectsMultiplier);
        return effect;
    }
}
