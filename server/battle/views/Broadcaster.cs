/*
 * Receives what happens in a battle through IBattleListener and queues commands in the joined
 * ClientViews, which hand them out later. Each handler picks its audience: those who know a unit,
 * one side, one player, spectators or everyone. Attacks, casts and health changes pass through
 * Shots and Blows first; Blows comes back through Tell, sometimes a second later. What must
 * outlast the moment goes into the shared Lasting, from which a view catches up when it begins or
 * meets a unit. A view drops commands until it has begun, so state that matters later has to be
 * recorded there as well as told.
 */
using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// Turns a battle's events into commands for the clients. An event about a unit goes only to the clients that know the unit.
sealed partial class Broadcaster : IBattleListener
{
    readonly List<ClientView> views = [];
    readonly Shots shots;
    readonly Blows blows;
    readonly Lasting lasting = new();

    public Broadcaster(Battle battle)
    {
        shots = new(battle, this);
        blows = new(battle, this);
    }

    public IReadOnlyList<ClientView> Views => views;

    /// <summary>
    /// The view needs the shared Lasting before its first Update, because it then replays
    /// landmarks, ruins and the result from it.
    /// </summary>
    public void Join(ClientView view)
    {
        view.Lasting = lasting;
        views.Add(view);
    }

    // False if the client has left already.
    public bool Leave(ClientView view)
    {
        // The setter also clears the commander's own Followed, so a player who has left no longer
        // counts as watching a unit.
        view.Followed = null;
        return views.Remove(view);
    }

    /// <summary>
    /// A null filter lets everyone through. Spectators have no side and pass the side filter too:
    /// with side 1, players of side 1 and spectators get the command, players of side 0 don't. The
    /// same Fields object is queued in each matching view, so don't change it after this call.
    /// </summary>
    public void Tell(string command, Fields fields, Unit? about = null, int? side = null)
    {
        foreach (var view in views)
            if ((about == null || view.Knows(about)) && (side == null || view.Side == null || view.Side == side))
                view.Tell(command, fields);
    }

    // To the players of a side, not to spectators: such words speak of "your" legends, or ask for a choice.
    void TellPlayers(int side, string command, Fields fields)
    {
        foreach (var view in views)
            if (view.Side == side)
                view.Tell(command, fields);
    }

    public void TellSpectators(string command, Fields fields)
    {
        foreach (var view in views)
            if (view.Viewer == null)
                view.Tell(command, fields);
    }

    // `news` has a {0} for the player's name.
    public void TellOf(Commander player, string news) => Tell("lm", new Fields(2).Put("message", news).Put("u", player.Name));

    // Whoever is still loading hears of it later.
    public void TellResult(int winner) => Tell("end", lasting.Result = new Fields(1).Put("winner", winner));

    public void OnAttack(Unit unit, Unit target, float duration, float damage) => shots.Strike(unit, target, duration, damage);

    public void OnCast(Unit unit, Spell spell, Aim aim) => shots.Cast(unit, spell, aim);

    public void OnShot(Unit unit, string projectile, Vector2 place) => shots.Shoot(unit, projectile, place);

    public void OnBounce(Unit by, string projectile, Unit from, Unit to) => shots.Bounce(projectile, from, to);

    /// <summary>
    /// Goes to those who know the caster, wherever the area lies. The shake is added only if the
    /// effect belongs to a legend's greatest spell and that spell harms with a single hit; it goes
    /// to everyone, with its place and radius in the command.
    /// </summary>
    public void OnAreaEffect(Unit by, string effect, Vector2 place, float radius, float seconds)
    {
        var fields = Effect(by, effect, seconds).Put("px", place.X).Put("py", place.Y).Put("sx", radius).Put("sy", radius);
        Tell("ue", fields, by);
        if (by is Legend { Greatest.Rules: { Harms: true, Hits: 1 } greatest } && greatest.Key == effect)
            Tell("scrnFX", Shaking(place, 0.06f, 0.3f, 4));
    }

    /// <summary>
    /// Here the filter is the unit that bears the effect, not the caster, so a client sees it even
    /// if the caster is out of its sight.
    /// </summary>
    public void OnUnitEffect(Unit by, string effect, Unit on, float seconds) => Tell("ue", Effect(by, effect, seconds).Put("t", on.Id), on);

    public void OnConeEffect(Unit by, string effect, Vector2 to, float length)
    {
        // The angle is in radians from the caster towards the aim: a way of (0, 2) gives about
        // 1.57, a way of (-3, 0) about 3.14.
        var way = to - by.Place;
        var fields = Effect(by, effect, 0).Put("x", true).Put("px", by.Place.X).Put("py", by.Place.Y);
        Tell("ue", fields.Put("a", MathF.Atan2(way.Y, way.X)).Put("sx", length).Put("sy", length), by);
    }

    // Clients use the source unit to pick the effect's look and sound.
    static Fields Effect(Unit by, string effect, float seconds)
    {
        var fields = new Fields(10).Put("uID", by.Id).Put("p", effect).Put("s", true);
        // Without a duration the field is left out, as for a cone, which passes 0.
        return seconds > 0 ? fields.Put("d", seconds) : fields;
    }

    public void OnAuraStarted(Aura aura)
    {
        // Recorded for clients that don't know the unit yet: they get the aura when their view
        // introduces it.
        lasting.Start(aura);
        Tell("e", Lasting.Creation(aura), aura.On);
    }

    /// <summary>
    /// The record changes along with the clients, or one that meets the unit later would be sent an
    /// outdated state.
    /// </summary>
    public void ChangeAura(Aura aura, Fields state)
    {
        lasting.Change(aura, state);
        Tell("e", Lasting.State(aura, state), aura.On);
    }

    public void OnShieldChanged(Aura aura, float full, float left) => ChangeAura(aura, new Fields(2).Put("t", full).Put("v", left));

    // Clients that have lost sight of the unit hear of it too: they hide a beam until both of its ends are back.
    public void OnAuraEnded(Aura aura)
    {
        lasting.End(aura);
        Tell("e", Lasting.Removal(aura));
    }

    public void OnHealthChanged(Unit unit, float amount, HealthChange kind, Unit? by, bool isCritical) =>
        blows.Take(unit, amount, kind, by, isCritical);

    /// <summary>
    /// Built separately for each view, since the state depends on the viewer's side and the forced
    /// flag on who steers the legend.
    /// </summary>
    public void OnRush(Unit unit, Spell? spell, Vector2 to, float seconds)
    {
        foreach (var view in views)
        {
            if (!view.Knows(unit))
                continue;
            // Seconds must be above zero. A rush over 6 units in 0.5 seconds gives a speed of 12.
            float speed = Vector2.Distance(unit.Place, to) / seconds;
            var fields = Reports.State(unit, view.Side).Put("x", to.X).Put("y", to.Y).Put("l", seconds).Put("w", speed).Put("ds", true);
            if (spell?.Rules.Move == SpellMove.Dash)
                fields.Put("a", spell.Slot);
            // a client ignores positions for the legend that it steers unless they are forced
            if (unit is Legend legend && view.Viewer != null && legend.Directives.Steering.By == view.Viewer)
                fields.Put("f", true);
            view.Tell("w", Reports.Walks(unit, false));
            view.Tell("u", fields);
        }
        // This also returns when there is no spell, so the spell is not null below.
        if (spell?.Rules.Move != SpellMove.Dash)
            return;
        Tell("e", CastMark.OfDash(unit, spell.Rules, to, seconds), unit);
        OnUnitEffect(unit, spell.Rules.Key, unit, seconds);
    }

    public void OnKnockUp(Unit unit, float seconds) => TellState(unit, side => Reports.State(unit, side).Put("k", seconds));

    // What a unit's "u" holds depends on the side of the viewer.
    void TellState(Unit unit, Func<int?, Fields> state)
    {
        // The function runs once per view, so each gets Fields of its own.
        foreach (var view in views)
            if (view.Knows(unit))
                view.Tell("u", state(view.Side));
    }

    public void OnTeleport(Unit unit, bool isRecall)
    {
        TellState(unit, side => Reports.Moved(unit, side).Put(isRecall ? "teleport" : "b", true));
        if (!isRecall && unit.Rules.Key == "magician")
            shots.Trick(unit, MagicTrick.OutOfRabbits);
    }

    /// <summary>
    /// A legend returns early and is not forgotten: it will respawn, and OnRespawn reaches only
    /// views that still know it. Any other unit is told as dead and then forgotten.
    /// </summary>
    public void OnDeath(Unit unit, Unit? by, IReadOnlyList<Legend> helpers)
    {
        // Goes to everyone, even those who don't see the place. A death without a killer, such as
        // a turret whose time is up, makes no news.
        if (by != null && Kills.IsNews(unit))
            Tell("kill", Kills.News(unit, by, helpers));
        if (unit is Legend legend)
        {
            OnSteeringChanged(legend);
            Tell("w", Reports.Walks(unit, false), unit);
            Tell("respawn", Reports.Respawn(legend), unit);
            return;
        }
        if (unit is Tower)
            Tell("scrnFX", Shaking(unit.Place, 0.12f, 0.6f, 9));
        // Only recorded here; clients that begin later receive the ruins as landmarks.
        if (unit is Building and not (Core or Flag))
            lasting.Ruins.Add(Reports.Landmark(unit, unit.Rules.Prefab + "Ruin", unit.Place));
        // Must come before Forget, because Tell skips views that don't know the unit. The killer's
        // side is -1 if there is no killer or a neutral one.
        Tell("d", new Fields(4).Put("id", unit.Id).Put("d", true).Put("GE", by is Legend).Put("reTE", by?.Side ?? -1), unit);
        Forget(unit);
    }

    public void OnRemoved(Unit unit)
    {
        Tell("d", new Fields(2).Put("id", unit.Id).Put("ir", true), unit);
        Forget(unit);
    }

    public void OnGoldEarned(Legend legend, Unit fallen, float gold, bool isLastHit)
    {
        if (fallen is Creep && !isLastHit)
            return; // a number for each of those who stood near would cover the fight
        // a high level of the victim shows as a bonus
        int bonus = fallen is Legend && isLastHit ? (int)(fallen.Battle.Rules.Game.KillGoldPerLevel * fallen.Level) : 0;
        // The two numbers add up to the whole gold: if the rules gave 10 per level, a last hit
        // worth 300 on a level 7 legend would show 230 and a bonus of 70.
        var fields = new Fields(6)
            .Put("id", legend.Id)
            .Put("g", (int)gold - bonus)
            .Put("b", bonus)
            .Put("x", fallen.Place.X)
            .Put("y", fallen.Place.Y)
            .Put("lh", isLastHit);
        // Needs both sight of the fallen unit and the earner's side; spectators pass the side
        // check.
        Tell("c", fields, fallen, legend.Side);
    }

    public void OnRespawn(Legend legend)
    {
        TellState(legend, side => Reports.Moved(legend, side).Put("w", legend.Speed).Put("h", legend.Health).Put("r", 0f));
        Tell("w", Reports.Walks(legend, true), legend);
        // its player hears that it is back
        ViewOf(legend.Commander)?.Tell("use", new Fields(3).Put("uID", legend.Id).Put("uK", legend.Key).Put("s", "Understood"));
    }

    public void OnGoldDropped(Coin coin) => ViewOf(coin.Owner)?.Tell("goldToCollect", Reports.Gold(coin));

    /// <summary>
    /// Null for a commander without a joined view, such as a computer player or someone who has
    /// left; callers then send nothing.
    /// </summary>
    ClientView? ViewOf(Commander commander) => views.Find(view => view.Viewer == commander);

    public void OnItemBought(Legend legend, ItemRules item, Commander by)
    {
        // The id is 0 when the buyer has no view. Of the two commands below, the first goes to
        // those who know the legend, the second to its whole side and to spectators, in sight or
        // not.
        int player = ViewOf(by)?.PlayerId ?? 0;
        Tell("bi", new Fields(2).Put("uid", legend.Id).Put("id", item.Id), legend);
        var bought = new Fields(4).Put("id", legend.Id).Put("pID", player).Put("item", item.Id).Put("s", legend.Bag.Items.Count);
        Tell("boughtItem", bought, side: legend.Side);
    }

    public void OnItemDelivered(Legend legend, ItemRules item)
    {
        var core = legend.Army.Core.Place;
        Tell("pi", new Fields(4).Put("uid", legend.Id).Put("x", core.X).Put("y", core.Y).Put("id", item.Id), legend);
    }

    public void OnCrumbling() => Tell("lm", new Fields(1).Put("message", "The towers begin to crumble!"));

    public void OnCreepsUpgraded(Side side)
    {
        TellPlayers(side.Index, "message", new Fields(2).Put("message", "Your super minions march!").Put("t", 3f));
        TellPlayers(side.Other.Index, "message", new Fields(2).Put("message", "Enemy super minions march!").Put("t", 3f));
    }

    public void OnMessage(int side, string message) => TellPlayers(side, "lm", new Fields(1).Put("message", message));

    public void OnMessage(Commander to, string message) => ViewOf(to)?.Tell("lm", new Fields(1).Put("message", message));

    // A player has started or stopped steering the legend.
    public void OnSteeringChanged(Legend legend)
    {
        // Null when nobody steers. The checks for a viewer below keep spectators, whose viewer is
        // null too, from matching that and being told that they steer. When control passes from
        // one player to another, the first gets controlEnd and the second controlStart. A player
        // who keeps control gets controlStart again at each call, for instance when the legend
        // dies.
        var by = legend.Directives.Steering.By;
        Tell("control", Reports.Control(legend));
        foreach (var view in views)
            if (view.Viewer != null && view.Steered == legend && view.Viewer != by)
            {
                view.Steered = null;
                view.Tell("controlEnd", new());
            }
            else if (view.Viewer != null && view.Viewer == by)
            {
                view.Steered = legend;
                view.Tell("controlStart", new Fields(1).Put("id", legend.Id));
            }
    }

    static Fields Shaking(Vector2 place, float strength, float seconds, float radius) =>
        new Fields(6).Put("type", 0).Put("m", strength).Put("d", seconds).Put("eX", place.X).Put("eY", place.Y).Put("r", radius);

    /// <summary>
    /// A view would introduce the unit again if it were still in the battle, in sight and not gone.
    /// </summary>
    void Forget(Unit unit) => views.ForEach(view => view.Forget(unit));
}
