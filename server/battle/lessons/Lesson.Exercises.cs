/*
 * Builds the exercises that lessons share, as iterators whose items a lesson's Teach passes on, or
 * as a single Exercise for the stance. Code before a yield sets the scene when the exercise is
 * fetched. Code after it clears up only when GoOn asks for the next one, which after a counted
 * exercise is after the pause of Breath. The lambdas read the battle anew at each call, and those
 * of ShowWay and ShowKeys keep state of their own between calls.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// What more than one lesson teaches.
abstract partial class Lesson
{
    /// <summary>
    /// An item in the bag of any own legend counts, so one that is there beforehand satisfies this
    /// at once.
    /// </summary>
    bool HasBought => Own.Legends.Exists(legend => legend.Bag.Items.Count > 0);

    protected IEnumerable<Exercise> WalkToFlag(Legend hero, Vector2 place)
    {
        var flag = Put(new Flag(Battle, place));
        yield return new("Walk to the flag")
        {
            Say = "Walk with the keys {W}, {A}, {S} and {D}. The golden line knows the way, and the flag loves visitors.",
            PointAt = () => flag,
            Until = () => flag.IsTouched,
            Meanwhile = ShowWay(hero, flag.Place) + ShowKeys(),
        };
        Board.Command("hideJoystickHelper");
        Board.CommandOnce("eraseLine");
        flag.TakeDown();
    }

    // Draws the golden line to a place, and anew from the base after a death and for a client that has come back.
    protected Action ShowWay(Legend hero, Vector2 place)
    {
        const float seconds = 45;
        // Lies before any finite time, so the first call with a living hero draws. Drawn at 10,
        // fallen at 30, risen at 40: 10 < 30 draws again at 40, then 40 >= 30 keeps quiet.
        float drawnAt = float.NegativeInfinity;
        return () =>
        {
            if (!hero.IsAlive || drawnAt >= MathF.Max(hero.FellAt, Board.ReadSince))
                return;
            Board.CommandOnce("eraseLine");
            Board.Draw(seconds, hero.Place, place);
            drawnAt = Battle.Time;
        };
    }

    // Each time the player begins to steer, also after a death or a lost connection: the client then shows the stick without its keys.
    Action ShowKeys()
    {
        const float untilStickIsThere = 0.5f;
        // Keeps the state of the last call, so that only a change from false to true sends the
        // command, not every step of steering.
        bool wasSteering = false;
        return () =>
        {
            if (Board.IsSteering && !wasSteering)
                Board.CommandOnce("showJoystickHelper", untilStickIsThere);
            wasSteering = Board.IsSteering;
        };
    }

    protected IEnumerable<Exercise> CastSpell(Legend hero, params Vector2[] targets)
    {
        var cousins = Array.ConvertAll(targets, target => PutDummy(target.X, target.Y));
        foreach (var cousin in cousins)
            cousin.Awaits = HasCast;
        yield return new("Cast a spell")
        {
            Say = "Bob's cousins have come to see some magic. Click on the round button of your first spell.",
            PointAt = () => "Spell1",
            Until = HasCast,
        };
        foreach (var cousin in cousins)
            cousin.Topple();

        // The dummies and the exercise share this one test, so both see the cast by the same rule.
        bool HasCast() => hero.Spells.Any(spell => spell.TimeLeft > 0);
    }

    // With a command that the client follows meanwhile.
    protected IEnumerable<Exercise> BuyItem(Legend hero, string? command = null)
    {
        // Is over at once if the hero is dead or no living tower of the foes reaches it. Patience
        // ends it otherwise, so nobody is stuck here.
        yield return new()
        {
            Say = "Well done! Now step back, out of the red ring. Nobody shops well under fire.",
            PointAt = () => Own.Towers.MinBy(hero.DistanceTo),
            Until = () => !hero.IsAlive || !Foes.Towers.Any(tower => tower.IsAlive && tower.Weapon.Reaches(hero)),
            Patience = 15,
        };
        foreach (var legend in Own.Legends)
            legend.Bag.HasCourier = true;
        var weapon = Battle.Rules.Items[hero.Rules.Items!.Build[1]]; // the item that is recommended after the boots
        // The hand follows the shop: closed, open without a choice, item chosen. Only the pointing
        // prefers the weapon; any item ends the exercise.
        yield return new("Buy an item")
        {
            Say = "Gold is heavy. Turn it into something sharp: open the shop, choose an item and buy it.",
            Command = command,
            PointAt = () =>
                !Doings.IsShopping ? "ShopButton"
                : !Doings.IsChoosingItem ? weapon.Name
                : "BUY",
            Until = () => HasBought,
            Patience = 60,
        };
        Board.CommandOnce("waitingToFinish"); // closes the shop
        foreach (var legend in Own.Legends)
            legend.Bag.HasCourier = false;
    }

    /// <summary>
    /// The last legend is just the example: a stance other than Neutral on any own legend is
    /// enough.
    /// </summary>
    protected Exercise ChangeStance() =>
        new("Change a stance")
        {
            Say = "Brave or careful? Click on a portrait, then on the stance sign below, and tell that legend how to fight.",
            PointAt = () => Board.IsShowingSigns ? "Stance" : Own.Legends[^1].Key,
            Until = () => Own.Legends.Exists(legend => legend.Directives.Stance != Stance.Neutral),
            Meanwhile = () => Board.ShowSigns(Own.Legends[^1]),
        };
}
