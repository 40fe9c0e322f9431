/*
 * Couples a real server battle with the client under test, so that spells run through the actual
 * rules and messages. Begin must come first: it builds the battle, joins a view as listener and
 * puts the legends in place. Run then steps the battle and feeds the view's commands to the
 * client, and Cast makes the first legend use a spell. The properties read the battle's current
 * state, so they follow whichever battle Begin made last.
 */
using Quorvale.Battlefield;

namespace Tests;

// A real battle whose legends stand still until the test says otherwise, and a client that receives its commands.
public abstract class SpellTest : EffectTest
{
    const int Level = 10;

    static readonly Vector2 middle = new(-14, 0);

    private protected Battle Battle { get; private set; } = null!;
    private protected Legend Caster => Battle.Sides[0].Legends[0];
    private protected Legend Friend => Battle.Sides[0].Legends[1];
    private protected Legend Foe => Battle.Sides[1].Legends[0];

    ClientView view = null!;

    // The client's unit for a legend of the server.
    private protected global::Unit Seen(Legend legend) => game.units[legend.Id];

    private protected void Begin(string caster, string legendSpell = "heal")
    {
        // The side number is part of the names, which keeps those of the two sides apart.
        SidePlan Side(int side, string first) =>
            new()
            {
                Commanders = [new($"{side}", "", true)],
                Legends =
                [
                    new($"{side}-first", first, first, "mid", LegendSpell: legendSpell),
                    new($"{side}-second", "ogre", "ogre", "mid"),
                ],
            };
        Battle = new(
            Battlefields.Rules,
            Battlefields.Map,
            new()
            {
                Sides = [Side(0, caster), Side(1, "fighter")],
                IsSingleLane = true,
                StartLevel = Level,
            },
            1
        );
        var broadcaster = new Broadcaster(Battle);
        Battle.Listener = broadcaster;
        view = new(Battle, Battle.Sides[0].Commanders[0], "", 1) { IsReady = true };
        broadcaster.Join(view);
        view.Look(middle, new(14, 8));
        game.side = 0;
        // Steering by a commander who gives no orders keeps the legends where they are put below.
        foreach (var legend in Battle.Sides.SelectMany(side => side.Legends))
            legend.Directives.Steering.Begin(new Commander(new("", "", false), legend.Side));
        Caster.Place = middle;
        Friend.Place = middle + new Vector2(-1, 1);
        Foe.Place = middle + new Vector2(1.6f, 0);
        Battle.Sides[1].Legends[1].Place = middle + new Vector2(1, 1);
        // Lets the client hear of the units before anything looks them up. Only then is health
        // halved, which leaves room for healing as well as for damage.
        Run(0.3f);
        foreach (var legend in Battle.Sides.SelectMany(side => side.Legends))
            legend.Harm(legend.FullHealth / 2, DamageType.Pure, null);
    }

    // Advances the battle and the client together, one battle step at a time.
    protected void Run(float seconds)
    {
        // A part of a step counts as a whole one, because the loop runs while i is below the
        // quotient.
        for (int i = 0; i < seconds / Battle.StepTime; i++)
        {
            Battle.Step();
            view.Update();
            foreach (var (command, fields) in view.Take())
                if (command != "start")
                    Say(command, fields);
            host.Run(Battle.StepTime);
        }
    }

    private protected void Cast(Quorvale.Battlefield.Spell spell)
    {
        // Removes the wait and the cost as obstacles, so a test can cast the same spell again.
        // Spells for allies go to the friend and the others to the foe, by unit or by place as the
        // rules ask.
        spell.Hasten(1000);
        Caster.Mana = Caster.FullMana;
        var target = spell.Rules.TargetType == TargetType.Ally ? Friend : Foe;
        Assert.True(spell.Cast(spell.Rules.NeedsTarget ? Aim.At(target) : new(target.Place)), spell.Rules.Key);
    }
}
