/*
 * Finds the legends that an order is meant for and runs the handler registered under its name.
 * Orders about the dragon and cheers are handled apart, since they do not go to one of the
 * player's own legends. Direct control has its own sequence: Control makes the player the legend's
 * steerer, the Steered orders then move it, attack and cast, and ControlEnd pauses the steering. A
 * cast is aimed when the order arrives, runs once the legend is free, and is reported back to the
 * client if it fails.
 */
using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// Handles the command "u": an order to a legend, named in the field "c".
sealed class UnitOrders
{
    readonly Battle battle;
    readonly Broadcaster broadcaster;
    readonly Dictionary<string, Action<ClientView, Legend, Fields>> orders;

    public UnitOrders(Battle battle, Broadcaster broadcaster)
    {
        this.battle = battle;
        this.broadcaster = broadcaster;
        // Orders wrapped in Steered need control of the legend first. Control, ControlEnd and
        // ControlCastEnd can't be wrapped that way and check the steering themselves.
        orders = new()
        {
            ["Top"] = (_, legend, _) => legend.Directives.GoTo("top"),
            ["Jungle"] = (_, legend, _) => legend.Directives.GoTo("jun"),
            ["Mid"] = (_, legend, _) => legend.Directives.GoTo("mid"),
            ["Bot"] = (_, legend, _) => legend.Directives.GoTo("bot"),
            ["DefendNexus"] = (_, legend, _) => legend.Directives.GoTo("nex"),
            ["Defensive"] = (_, legend, _) => legend.Directives.Be(Stance.Defensive),
            ["Neutral"] = (_, legend, _) => legend.Directives.Be(Stance.Neutral),
            ["Aggressive"] = (_, legend, _) => legend.Directives.Be(Stance.Aggressive),
            ["TargetEntity"] = Target,
            ["TargetCamp"] = Target,
            ["CancelObjective"] = (_, legend, _) => legend.Directives.Objective = null,
            ["ReturnHome"] = (_, legend, _) => legend.Directives.Objective = new(ObjectiveKind.ReturnToBase),
            ["Teleport"] = (_, legend, _) => legend.Recall.Start(),
            ["CancelTeleport"] = (_, legend, _) => CancelRecall(legend),
            ["Emote"] = (_, legend, _) => legend.Emote(),
            ["Control"] = Control,
            ["ControlEnd"] = (view, legend, _) => LetGo(view, legend),
            ["j"] = Steered((_, legend, fields) => legend.Directives.Steering.Push(fields.Place("x", "y"), fields.Place("vx", "vy"))),
            ["ControlPosition"] = Steered((_, legend, fields) => legend.Directives.Steering.WalkTo(fields.Place("x", "y"))),
            ["ControlAttack"] = Steered((view, legend, _) => Attack(view, legend, Nearest(legend))),
            ["ControlAttackTarget"] = Steered((view, legend, fields) => Attack(view, legend, battle.Find(fields.Int("targetId")))),
            ["ControlCast"] = Steered((view, legend, fields) => Cast(view, legend, SpellOf(legend, fields), fields)),
            ["ControlCastSummoner"] = Steered((view, legend, fields) => Cast(view, legend, legend.LegendSpell, fields)),
            ["ControlCastContinuous"] = Steered((_, legend, fields) => Redirect(legend, SpellOf(legend, fields), fields.Place("x", "y"))),
            ["ControlCastEnd"] = Release,
        };
    }

    public void Take(ClientView view, Fields fields)
    {
        string name = fields.Text("c") ?? "";
        // These come before the lookup because their id names a dragon or anybody's legend, which
        // Own below would turn down.
        if (name is "SlayDragon" or "CaptureDragon")
            Decide(view, battle.Find(fields.Int("id")), name);
        else if (name == "Cheer")
            Cheer(view, battle.Find(fields.Int("id")));
        else if (!orders.TryGetValue(name, out var order))
            return;
        else if (fields.Has("id"))
        {
            // An id that is unknown or belongs to somebody else's side ends here. It does not fall
            // back to all of the player's legends.
            if (view.Own(battle.Find(fields.Int("id"))) is { } legend)
                order(view, legend, fields);
        }
        else if (view.Viewer != null)
            // with nobody selected all of the player's legends are meant
            foreach (var legend in battle.Sides[view.Viewer.Side].Legends.Where(legend => legend.Commander == view.Viewer))
                order(view, legend, fields);
    }

    // Wraps an order so that only the steering player can give it, and only while the legend is alive.
    static Action<ClientView, Legend, Fields> Steered(Action<ClientView, Legend, Fields> order) =>
        (view, legend, fields) =>
        {
            // Take reaches this only for a view with a player, so view.Viewer is not null and
            // can't match a legend that has no steerer.
            if (legend.Directives.Steering.By == view.Viewer && legend.IsAlive)
                order(view, legend, fields);
        };

    /// <summary>
    /// Null for an index outside the list, negative ones included, so callers must cope with having
    /// no spell.
    /// </summary>
    static Spell? SpellOf(Legend legend, Fields fields) => legend.Spells.ElementAtOrDefault(fields.Int("s"));

    /// <summary>
    /// Null if no foe is in reach, which Victim accepts and turns into no attack.
    /// </summary>
    static Unit? Nearest(Legend legend) =>
        legend
            .Battle.Units.Where(unit => CanStrike(legend, unit) && unit.CanBeHarmed && legend.Weapon.Reaches(unit))
            .MinBy(legend.DistanceTo);

    static bool CanStrike(Legend legend, Unit unit) => unit.IsAlive && unit.IsFoeOf(legend) && !unit.IsHiddenFrom(legend.Side);

    // Everybody may cheer for any legend that they see, spectators too.
    void Cheer(ClientView view, Unit? unit)
    {
        const int plainWord = 4; // the client would put a "+" before a healing one
        if (unit is Legend { IsAlive: true } && view.Knows(unit))
            broadcaster.Tell("cheer", new Fields(3).Put("id", unit.Id).Put("type", plainWord).Put("u", view.Name), unit);
    }

    void Decide(ClientView view, Unit? unit, string name)
    {
        // Only a player of the side that has beaten the dragon may decide, and only while it is
        // alive.
        if (unit is not Dragon { IsAlive: true } dragon || view.Viewer == null || dragon.BeatenBy != view.Side)
            return;
        bool isSlain = name == "SlayDragon";
        if (isSlain)
            dragon.Slay();
        else
            dragon.Capture();
        if (broadcaster.Views.Any(mate => mate != view && mate.Side == view.Side)) // who could have chosen as well
            broadcaster.TellOf(view.Viewer, isSlain ? "{0} has slain the dragon." : "{0} has captured the dragon.");
    }

    void Target(ClientView view, Legend legend, Fields fields)
    {
        // Victim may already have told the client why a tower can't be harmed. The else branch
        // comes in addition, and sends the objective that still holds.
        if (Victim(view, legend, battle.Find(fields.Int("targetId"))) is { } target)
            legend.Directives.Objective = new(
                fields.Text("c") == "TargetCamp" ? ObjectiveKind.TargetCamp : ObjectiveKind.TargetEntity,
                target
            );
        else
            view.Tell("ob", Reports.Objective(legend)); // the client shows the refused objective already
    }

    // A legend that a team-mate is steering can't be taken over.
    static bool CanSteer(ClientView view, Legend legend) =>
        legend.IsAlive && (!legend.Directives.IsSteered || legend.Directives.Steering.By == view.Viewer);

    void Control(ClientView view, Legend legend, Fields fields)
    {
        if (!CanSteer(view, legend))
            return;
        // A player steers one legend at a time. Going from one to another first pauses the old one
        // and announces that, then begins with the new one.
        if (view.Steered is { } other && other != legend)
            LetGo(view, other);
        // Repeating the order for a legend already under control does not begin again, but the
        // state is still announced.
        if (!legend.Directives.IsSteered)
            legend.Directives.Steering.Begin(view.Viewer!);
        broadcaster.OnSteeringChanged(legend);
    }

    // Also drops an order to return home, which would restart the teleport at once.
    static void CancelRecall(Legend legend)
    {
        legend.Recall.Stop();
        if (legend.Directives.Objective?.Kind == ObjectiveKind.ReturnToBase)
            legend.Directives.Objective = null;
    }

    void LetGo(ClientView view, Legend legend)
    {
        // Keeps a player from ending a team-mate's control.
        if (legend.Directives.Steering.By != view.Viewer)
            return;
        legend.Directives.Steering.Pause();
        broadcaster.OnSteeringChanged(legend);
    }

    static void Attack(ClientView view, Legend legend, Unit? target)
    {
        if (Victim(view, legend, target) is { } victim)
            legend.Directives.Steering.Attack(victim);
    }

    // The target, if it can be harmed now.
    static Unit? Victim(ClientView view, Legend legend, Unit? target)
    {
        // Dead, friendly and hidden units are refused without a word. Only a protected tower gets
        // an explanation, below.
        if (target == null || !CanStrike(legend, target))
            return null;
        if (target is Tower { CanBeHarmed: false } tower)
            view.Tell("message", new Fields(2).Put("message", WhyUnharmed(tower)).Put("t", 2f));
        return target.CanBeHarmed ? target : null;
    }

    static string WhyUnharmed(Tower tower) =>
        tower.IsFront ? "The tower is fortified: nothing harms it for a moment!" : "Bring down the tower before it first!";

    // Also sent by a player who is about to take control of a healer.
    static void Release(ClientView view, Legend legend, Fields fields)
    {
        // Unlike the Steered orders, this one also accepts a legend that nobody steers, but not
        // one that a team-mate does.
        if (!CanSteer(view, legend))
            return;
        legend.Directives.Steering.Forget();
        SpellOf(legend, fields)?.Release();
    }

    // Turns a channelled spell to whoever stands where the player aims.
    static void Redirect(Legend legend, Spell? spell, Vector2 place)
    {
        const float widest = 0.8f; // about 37 degrees to either side
        // Both directions have length 1, so their dot product is the cosine of the angle between
        // them: a unit 30 degrees off scores 0.87 and qualifies, one 45 degrees off scores 0.71
        // and does not. Normalizing a zero vector gives NaN, which fails the comparison, so then
        // nobody is chosen.
        var way = Vector2.Normalize(Ellipse.ToGround(place - legend.Place));
        var target = legend
            .Battle.Units.Where(unit => unit is Legend && unit != legend && spell?.Suits(unit) == true && spell.Reaches(Aim.At(unit)))
            .Where(unit => Closeness(unit) > widest)
            .MaxBy(Closeness);
        // A null spell suits nobody and leaves the target null, so spell is set here.
        if (target != null)
            spell!.Redirect(target);

        float Closeness(Unit unit) => Vector2.Dot(way, Vector2.Normalize(Ellipse.ToGround(unit.Place - legend.Place)));
    }

    // The client repeats the order when the button of a channelled spell is let go.
    void Cast(ClientView view, Legend legend, Spell? spell, Fields fields)
    {
        // A held spell is released at once, without waiting or aiming. Otherwise the aim is worked
        // out now and the cast waits for WhenFree. An aim at a unit is made anew at that moment,
        // while an aim at a place stays as ordered. The "is var aim" always matches and only names
        // the value.
        if (spell is { IsHeld: true })
            spell.Release();
        else if (spell != null && AimOf(legend, spell, fields) is var aim)
            legend.Directives.Steering.WhenFree(() => Cast(view, legend, spell, aim.Target is { } target ? Aim.At(target) : aim));
    }

    static void Cast(ClientView view, Legend legend, Spell spell, Aim aim)
    {
        // False means that the spell was not cast. The legend's own extra spell is corrected
        // through its stats, the others through the spell report, and "FSCancel" follows in both
        // cases.
        if (spell.Cast(aim))
            return;
        // the cast failed, so reset the cooldown that the client has already started
        if (spell == legend.LegendSpell)
            view.Tell("s", Reports.Stats(legend));
        else
            view.Tell("spR", new Fields(2).Put("id", legend.Id).Put("sp", Reports.Spells(legend)));
        view.Tell("FSCancel", new Fields(1).Put("id", legend.Id));
    }

    Aim AimOf(Legend legend, Spell spell, Fields fields)
    {
        // The first case that applies wins: a continuous spell ignores the client's aim and picks
        // the neediest legend or the caster, then comes a target, then a place, then a direction.
        // A target that no longer exists becomes an aim at the caster's own place.
        if (spell.Rules.IsContinuous)
            return Aim.At(Neediest(spell) ?? legend);
        if (fields.Has("t"))
            return battle.Find(fields.Int("t")) is { } target ? Aim.At(target) : new(legend.Place);
        if (fields.Has("x"))
            return new(spell.Within(fields.Place("x", "y")));
        var way = fields.Has("jx") ? fields.Place("jx", "jy") : default;
        // The aim lies one unit from the legend: a direction of (3, 4) becomes an offset of (0.6,
        // 0.8). Without a direction it is where the legend faces, which also keeps a zero vector
        // out of Normalize.
        return new(legend.Place + (way == default ? new Vector2(legend.Facing, 0) : Vector2.Normalize(way)));
    }

    /// <summary>
    /// Compares shares, not points: 300 of 1000 health (0.3) goes before 200 of 400 (0.5). Null if
    /// the spell suits or reaches nobody.
    /// </summary>
    Unit? Neediest(Spell spell) =>
        battle
            .Units.Where(unit => unit is Legend && spell.Suits(unit) && spell.Reaches(Aim.At(unit)))
            .MinBy(unit => unit.Health / unit.FullHealth);
}
