/*
 * Compares a unit's present state with what one client was last told, and sends commands only
 * where they differ. Begin sets the baseline after the creation, and Run must come after it, since
 * it measures against that baseline. The memory between calls is in told, not in this struct, so a
 * value compared there has to be recorded when it is sent, or it would go out again at the next
 * Run.
 */
using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// Tells a client how one unit has changed since it was last told.
readonly struct Follow(ClientView view, Unit unit, Told told)
{
    /// <summary>
    /// LookAhead has to stay above MoveEvery, so that a steady walk is renewed at 0.2 s, before the
    /// 0.5 s the client was given run out.
    /// </summary>
    const float MoveEvery = 0.2f,
        LookAhead = 0.5f,
        StatsEvery = 1;

    // Smaller differences nobody sees.
    const float PlaceError = 0.12f,
        HealthError = 0.004f;

    readonly Battle battle = unit.Battle;
    /// <summary>
    /// Read once at construction, so a Follow that is kept for later would work with a stale time.
    /// </summary>
    readonly float now = unit.Battle.Time;

    /// <summary>
    /// Without the null check, a viewerless client would count as the one steering a legend that
    /// nobody steers.
    /// </summary>
    bool IsSteeredHere => unit is Legend legend && legend.Will.Steering.By != null && legend.Will.Steering.By == view.Viewer;

    // Right after the creation.
    public void Begin()
    {
        (told.From, told.Goal, told.Since, told.Until) = (unit.Place, unit.Place, now, now);
        (told.Health, told.Regeneration, told.HealthAt) = (unit.Health, Reports.Regeneration(unit), now);
        // Without this baseline, a legend created at level 3 would be announced as levelling up in
        // the first Run.
        told.Level = unit.Level;
        TellStats();
        if (unit.Effects.Active.Count > 0)
            TellEffects();
        if (unit is Dragon { BeatenBy: { } victors } && victors == view.Side)
            view.Tell("customUnitCommand", Reports.Fate(unit));
        if (unit is Legend legend)
        {
            TellItems(legend);
            if (legend.Will.Objective != null)
                TellObjective(legend);
            if (legend.Will.IsSteered)
                view.Tell("control", Reports.Control(legend));
            // Walking is announced as possible without asking; if it is not, the next Run finds
            // the difference and corrects it.
            if (!legend.IsAlive)
                view.Tell("respawn", Reports.Respawn(legend));
            else
                TellWalking(true);
        }
    }

    public void Run()
    {
        if (!unit.IsAlive)
            return;
        Move();
        if (unit.Effects.Changes != told.Effects)
            TellEffects();
        // Legends get their stats at least once a second even if the change counter stands still,
        // other units only when it moves.
        if (unit.Changes != told.Stats || (unit is Legend && now >= told.StatsAt + StatsEvery))
            TellStats();
        if (unit is Legend legend)
            FollowLegend(legend);
        else if (unit is Tower tower && tower.Target != told.Target)
        {
            told.Target = tower.Target;
            view.Tell("target", new Fields(2).Put("id", unit.Id).Put("t", tower.Target?.Id ?? -1));
        }
    }

    void FollowLegend(Legend legend)
    {
        if (legend.Level > told.Level)
            view.Tell("l", new Fields(1).Put("id", unit.Id));
        told.Level = legend.Level;
        if (legend.Bag.Changes != told.Items)
            TellItems(legend);
        if (legend.Will.Objective != told.Objective)
            TellObjective(legend);
        if (unit.CanWalk != told.CanWalk)
            TellWalking(unit.CanWalk);
    }

    // Place, health and what hangs on them, in one command.
    void Move()
    {
        var fields = Reports.State(unit);
        int always = fields.Count;
        float full = unit.FullHealth,
            regeneration = Reports.Regeneration(unit);
        // The client adds regeneration by itself, so the unit's health is compared with what the
        // client shows by now. With 1000 full health the tolerance is 4: told 500 with 5 a second,
        // the client shows 510 after 2 s, so 507 sends nothing and 505 does.
        if (MathF.Abs(MathF.Min(full, told.HealthNow(now)) - unit.Health) > full * HealthError || regeneration != told.Regeneration)
        {
            (told.Health, told.Regeneration, told.HealthAt) = (unit.Health, regeneration, now);
            fields.Put("h", unit.Health).Put("r", regeneration);
        }
        // The steering client gets a place with zero duration only when the correction counter has
        // moved. The counter is recorded only then, so a correction made while another steers
        // stays pending for this client.
        if (unit is Legend legend && legend.Will.Steering.Corrections != told.Corrections && IsSteeredHere)
        {
            told.Corrections = legend.Will.Steering.Corrections;
            fields.Put("x", unit.Place.X).Put("y", unit.Place.Y).Put("l", 0f).Put("b", true);
        }
        else if (!unit.Legs.IsRushing && !(IsSteeredHere && unit is Legend { Will.Steering.IsByHand: true }))
            Walk(fields);
        // Flags alone are sent only when their number changes. If id and one flag went out last
        // time and only id is left, 1 differs from 2 and a bare command ends the flag.
        if (fields.Count > always || always != told.Flags)
            view.Tell("u", fields);
        told.Flags = always;
    }

    void Walk(Fields fields)
    {
        bool isWalking = unit.Legs.Pace != default;
        bool isAstray = Vector2.DistanceSquared(told.PlaceAt(now), unit.Place) > PlaceError * PlaceError;
        // Silent while the client's guess holds: same walking state, place within the error and,
        // for a walker, the last report under 0.2 s old.
        if (isWalking == told.IsWalking && !isAstray && (!isWalking || now < told.Since + MoveEvery))
            return;
        var goal = unit.Place;
        float speed = unit.Speed,
            time = 0;
        if (isWalking)
        {
            var way = unit.Legs.Aim - unit.Place;
            var pace = unit.Legs.Pace * unit.Legs.Headway; // or clients would show it walking into those in its way
            speed = pace.Length();
            // Never leads past the aim. At pace 4, an aim 1 away gives 0.25 s and ends there; an
            // aim 10 away gives 0.5 s and a goal 2 ahead.
            time = MathF.Min(LookAhead, way.Length() / speed);
            goal += pace * time;
        }
        (told.From, told.Goal, told.Since, told.Until, told.IsWalking) = (unit.Place, goal, now, now + time, isWalking);
        fields.Put("x", goal.X).Put("y", goal.Y).Put("l", time).Put("w", speed);
        if (IsSteeredHere)
            fields.Put("f", true);
    }

    void TellStats()
    {
        (told.StatsAt, told.Stats) = (now, unit.Changes);
        view.Tell("s", Reports.Stats(unit));
    }

    void TellEffects()
    {
        told.Effects = unit.Effects.Changes;
        view.Tell("effects", Reports.Effects(unit));
        // Only a later end is told. After a stun until 12, a freeze until 11.5 adds nothing, and
        // with neither active the maximum is 0.
        var stuns = unit.Effects.Active.Where(effect => effect.Kind is EffectKind.Stun or EffectKind.Freeze);
        float stunned = stuns.Select(effect => effect.Until).DefaultIfEmpty().Max();
        if (stunned > told.StunnedUntil)
        {
            told.StunnedUntil = stunned;
            view.Tell("u", Reports.State(unit).Put("st", stunned - now));
        }
    }

    void TellItems(Legend legend)
    {
        told.Items = legend.Bag.Changes;
        view.Tell("i", Reports.Items(legend));
    }

    void TellObjective(Legend legend)
    {
        told.Objective = legend.Will.Objective;
        view.Tell("ob", Reports.Objective(legend));
    }

    void TellWalking(bool can)
    {
        told.CanWalk = can;
        view.Tell("w", Reports.Walks(unit, can));
    }
}
