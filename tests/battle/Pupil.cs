/*
 * Plays a tutorial battle without a person, so that the lesson's own hints must be enough to lead
 * through it. Step advances the room and hands the resulting commands to Hear, which remembers
 * what was pointed at last and answers gold and level messages at once. On every tenth step,
 * unless a story message is still being read, Act turns the remembered target into an order:
 * Approach for a unit, Press for a named control. Subclasses can override Begin, Hear and Act.
 */
using Tests;

namespace Quorvale.Battlefield;

// Plays a lesson by doing only what the hand points at.
class Pupil(Classroom room)
{
    // How often it looks at the screen, in battle steps.
    const int Attention = 10;

    /// <summary>
    /// Holds a Unit, the name of a control as a string, or null, and Act tells them apart by type.
    /// It stays set after use, so the same hint is followed again until another arrives.
    /// </summary>
    object? target;
    Legend? chosen;
    int steps;
    float readUntil;

    protected Classroom Room => room;

    public virtual void Begin() { }

    public void Step()
    {
        foreach (var (command, fields) in room.Step())
            Hear(command, fields);
        // The commands are heard first, so a story message from this very step already holds the
        // pupil back.
        if (++steps % Attention == 0 && room.Battle.Time > readUntil)
            Act();
    }

    protected virtual void Hear(string command, Fields fields)
    {
        if (command == "storyMessage")
            readUntil = room.Battle.Time + fields.Float("t");
        if (command == "interface" && fields.Text("m") is "pointAt" or "pointAtThumb")
            target = fields.Text("e") ?? (object?)room.Battle.Find(fields.Int("u"));
        else if (command == "goldToCollect")
            room.Order("collectGold", new Fields().Put("id", fields.Int("id")));
        else if (command == "levelMessage")
            room.Order("u", new Fields().Put("c", "OkayMessage"));
    }

    protected virtual void Act()
    {
        if (target is Unit { IsAlive: true } unit)
            Approach(unit);
        else if (target is string control)
            Press(control);
        else if (room.View.Steered is { } steered)
            room.Order(steered, "ControlEnd"); // left alone, it fights by itself
    }

    void Approach(Unit unit)
    {
        if (room.View.Knows(unit))
            Assert.Equal([unit.Id], room.Marked);
        if (room.View.Steered is not { } hero)
        {
            foreach (var legend in room.Battle.Sides[0].Legends)
                room.Order(legend, unit is Monster ? "TargetCamp" : "TargetEntity", new Fields().Put("targetId", unit.Id));
            return;
        }
        // Friends can't be attacked and distant foes can't be hit yet, so both are walked to.
        if (unit.Side == hero.Side || !hero.Weapon.Reaches(unit))
            room.Order(hero, "ControlPosition", new Fields().Put("x", unit.Place.X).Put("y", unit.Place.Y));
        else
            room.Order(hero, "ControlAttackTarget", new Fields().Put("targetId", unit.Id));
    }

    /// <summary>
    /// The order of the tests matters: plain "Lane" must come before the prefix, where "LaneTop"
    /// gives the order "Top". A name that matches nothing is ignored.
    /// </summary>
    protected void Press(string control)
    {
        var legends = room.Battle.Sides[0].Legends;
        if (control == "Spell1")
            room.Order(room.Hero, "ControlCast", new Fields().Put("s", 0).Put("x", room.Hero.Place.X + 2).Put("y", room.Hero.Place.Y));
        else if (control == "ShopButton")
            Report("hasOpenedShop");
        else if (control == "BUY")
            room.Order("b", new Fields().Put("itemId", Battlefields.Rules.Items["boots"].Id).Put("unitId", room.Hero.Id));
        else if (control == "Lane")
            room.Order(legends[^1], "Top");
        else if (control == "Stance")
            room.Order(legends[^1], "Aggressive");
        else if (control == "home")
            room.Order(legends[^1], "ReturnHome");
        else if (control.StartsWith("Lane"))
            room.Order(legends[1], control[4..]);
        else if (Battlefields.Rules.Items.Values.Any(item => item.Name == control))
            Report("hasOpenedShop", "hasSelectedItem");
        else if (legends.Find(legend => legend.Key == control) is { } legend)
            Choose(legend);
    }

    // The first click on a card selects the legend, the second steers it.
    void Choose(Legend legend)
    {
        room.Order("level", new Fields().Put("m", "hasSelectedALegend").Put("id", legend.Id));
        if (legend == chosen)
            room.Order(legend, "Control");
        else if (room.View.Steered is { } other)
            room.Order(other, "ControlEnd");
        // Stored last, because the comparison above needs the previous choice.
        chosen = legend;
        room.Order("c", new Fields().Put("x", 0f).Put("y", 0f).Put("w", 1f).Put("h", 1f).Put("s", legend.Id));
    }

    void Report(params string[] milestones)
    {
        foreach (string milestone in milestones)
            room.Order("level", new Fields().Put("m", milestone));
    }
}
