/*
 * Keeps one client's picture of one unit current by comparing the unit with sent, the record of
 * what that client was last told. Begin fills this record, and each Run then sends only what
 * differs from it. Move gathers flags, health and position in one "u" command and leaves walking
 * to Walk, while the Tell methods send the rest. Whatever is sent has to be recorded as well, or
 * the next Run would send it again.
 */
using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// Sends a client the changes of one unit since the last update.
readonly struct UnitUpdate(ClientView view, Unit unit, SentState sent)
{
    /// <summary>
    /// A walking unit's path is renewed every 0.2 seconds but reaches up to 0.5 seconds ahead, so a
    /// new one normally goes out before the old one ends.
    /// </summary>
    const float MoveEvery = 0.2f,
        LookAhead = 0.5f,
        StatsEvery = 1;

    // Smaller differences are invisible and are not sent.
    const float PlaceError = 0.12f,
        HealthError = 0.004f;

    readonly float now = unit.Battle.Time;

    /// <summary>
    /// Without the null check, a view whose Viewer is null would count as steering a legend that
    /// nobody steers.
    /// </summary>
    bool IsSteeredHere => unit is Legend legend && legend.Directives.Steering.By != null && legend.Directives.Steering.By == view.Viewer;

    // Sends the initial state, right after the command that creates the unit.
    public void Begin()
    {
        // Place, health and level are only recorded here, not sent, as the starting point for the
        // comparisons in Run.
        sent.From = unit.Place;
        sent.Goal = unit.Place;
        sent.Since = now;
        sent.Until = now;
        sent.Health = unit.Health;
        sent.Regeneration = Reports.Regeneration(unit);
        sent.HealthAt = now;
        sent.IsInSight = Reports.IsInSight(unit, view.Side);
        sent.Level = unit.Level;
        TellStats();
        if (unit.Effects.Active.Count > 0)
            TellEffects();
        if (unit is Dragon { BeatenBy: { } victors } && victors == view.Side)
            view.Tell("customUnitCommand", Reports.Fate(unit, isOpen: true));
        if (unit is Legend legend)
        {
            TellItems(legend);
            if (legend.Directives.Objective != null)
                TellObjective(legend);
            if (legend.Directives.IsSteered)
                view.Tell("control", Reports.Control(legend));
            if (!legend.IsAlive)
                view.Tell("respawn", Reports.Respawn(legend));
            else
                TellWalking(true);
        }
    }

    // A fallen legend doesn't move, but its player shops and gives it orders.
    public void Run()
    {
        if (unit.IsAlive)
            Move();
        if (unit.Effects.Changes != sent.Effects)
            TellEffects();
        if (unit.Changes != sent.Stats || (unit is Legend && now >= sent.StatsAt + StatsEvery))
            TellStats();
        if (unit is Legend legend)
            FollowLegend(legend);
        else if (unit is Tower tower && tower.Target != sent.Target)
        {
            sent.Target = tower.Target;
            view.Tell("target", new Fields(2).Put("id", unit.Id).Put("t", tower.Target?.Id ?? -1));
        }
    }

    void FollowLegend(Legend legend)
    {
        if (legend.Level > sent.Level)
            view.Tell("l", new Fields(1).Put("id", unit.Id));
        sent.Level = legend.Level;
        if (legend.Bag.Changes != sent.Items)
            TellItems(legend);
        if (legend.Directives.Objective != sent.Objective)
            TellObjective(legend);
        if (unit.IsAlive && unit.CanWalk != sent.CanWalk)
            TellWalking(unit.CanWalk);
    }

    // Sends position, health and the lasting flags in one command.
    void Move()
    {
        var fields = Reports.State(unit, view.Side);
        int always = fields.Count;
        float full = unit.FullHealth,
            shown = MathF.Min(full, sent.HealthNow(now)),
            regeneration = Reports.Regeneration(unit);
        bool isWhole = unit.Health == full && shown < full; // the last little bit counts: it ends a cage's bar
        // With a full health of 1000 the tolerance is 4: shown 997 against a real 994 stays
        // unsent, while 997 against 990 is sent.
        if (isWhole || MathF.Abs(shown - unit.Health) > full * HealthError || regeneration != sent.Regeneration)
        {
            sent.Health = unit.Health;
            sent.Regeneration = regeneration;
            sent.HealthAt = now;
            fields.Put("h", unit.Health).Put("r", regeneration);
        }
        if (Reports.IsInSight(unit, view.Side) is var isInSight && isInSight != sent.IsInSight)
            fields.Put("v", sent.IsInSight = isInSight);
        // A correction puts a legend that this viewer steers at its real place in zero time.
        // During a rush no position is sent, but the rush is remembered, so that Walk reports the
        // place once it ends. Otherwise a legend that the viewer's own client moves gets no
        // position.
        if (unit is Legend legend && legend.Directives.Steering.Corrections != sent.Corrections && IsSteeredHere)
        {
            sent.Corrections = legend.Directives.Steering.Corrections;
            fields.Put("x", unit.Place.X).Put("y", unit.Place.Y).Put("l", 0f).Put("b", true);
        }
        else if (unit.Movement.IsRushing)
            sent.IsRushing = true;
        else if (sent.IsRushing || !(IsSteeredHere && unit is Legend { Directives.Steering.IsMovedByClient: true }))
            Walk(fields);
        // The flags alone are no reason to send; a change in their number since the last update
        // is.
        if (fields.Count > always || always != sent.Flags)
            view.Tell("u", fields);
        sent.Flags = always;
    }

    void Walk(Fields fields)
    {
        bool isWalking = unit.Movement.Pace != default;
        bool isAstray = Vector2.DistanceSquared(sent.PlaceAt(now), unit.Place) > PlaceError * PlaceError;
        // Nothing is sent while the client's picture holds: no rush has just ended, the unit walks
        // or stands as before, it is no more than 0.12 off and, if it walks, its last path is
        // younger than 0.2 seconds.
        if (!sent.IsRushing && isWalking == sent.IsWalking && !isAstray && (!isWalking || now < sent.Since + MoveEvery))
            return;
        sent.IsRushing = false;
        var goal = unit.Place;
        float speed = unit.Speed,
            time = 0;
        if (isWalking)
        {
            var way = unit.Movement.Aim - unit.Place;
            var pace = unit.Movement.Course; // the real one, or clients would show it walking into others
            speed = pace.Length();
            // At speed 2 with 0.6 to go, this gives 0.3 seconds; with 3 to go, 1.5 is cut to 0.5
            // and the goal lies 1 ahead.
            time = MathF.Min(LookAhead, way.Length() / speed);
            goal += pace * time;
        }
        sent.From = unit.Place;
        sent.Goal = goal;
        sent.Since = now;
        sent.Until = now + time;
        sent.IsWalking = isWalking;
        fields.Put("x", goal.X).Put("y", goal.Y).Put("l", time).Put("w", speed);
        if (IsSteeredHere)
            fields.Put("f", true);
    }

    void TellStats()
    {
        sent.StatsAt = now;
        sent.Stats = unit.Changes;
        view.Tell("s", Reports.Stats(unit));
    }

    void TellEffects()
    {
        sent.Effects = unit.Effects.Changes;
        view.Tell("effects", Reports.Effects(unit));
        var stuns = unit.Effects.Active.Where(effect => effect.Kind is EffectKind.Stun or EffectKind.Freeze);
        // At time 10, a stun until 12 and a freeze until 15 give 15, so "st" is 5. With neither,
        // the result is 0. An end no later than the one already told isn't sent again.
        float stunned = stuns.Select(effect => effect.Until).DefaultIfEmpty().Max();
        if (unit.IsAlive && stunned > sent.StunnedUntil)
        {
            sent.StunnedUntil = stunned;
            view.Tell("u", Reports.State(unit, view.Side).Put("st", stunned - now));
        }
    }

    void TellItems(Legend legend)
    {
        sent.Items = legend.Bag.Changes;
        view.Tell("i", Reports.Items(legend));
    }

    void TellObjective(Legend legend)
    {
        sent.Objective = legend.Directives.Objective;
        view.Tell("ob", Reports.Objective(legend));
    }

    void TellWalking(bool can)
    {
        sent.CanWalk = can;
        view.Tell("w", Reports.Walks(unit, can));
    }
}
