namespace Quorvale.Battlefield;

// Does everything before it is asked to.
sealed class EagerPupil(Classroom room) : Pupil(room)
{
    public override void Begin()
    {
        Step();
        Press("BUY");
        Press("Spell1");
        Press("LaneBot");
    }
}

// Clicks everything twice.
sealed class DoublingPupil(Classroom room) : Pupil(room)
{
    protected override void Act()
    {
        base.Act();
        base.Act();
    }
}

// Never touches a key.
sealed class SleepingPupil(Classroom room) : Pupil(room)
{
    protected override void Hear(string command, Fields fields) { }

    protected override void Act() { }
}

// Runs into the foes' base whenever it can.
sealed class RecklessPupil(Classroom room) : Pupil(room)
{
    protected override void Hear(string command, Fields fields) { }

    protected override void Act()
    {
        var core = Room.Battle.Sides[1].Core.Place;
        if (Room.View.Steered is { } hero)
            Room.Order(hero, "ControlPosition", new Fields().Put("x", core.X).Put("y", core.Y));
        else
            Room.Order(Room.Hero, "Control");
    }
}

// Its client breaks off again and again.
sealed class ReturningPupil(Classroom room) : Pupil(room)
{
    const int Often = 30;

    int acts;

    protected override void Act()
    {
        if (++acts % Often == 0)
            Room.Enter();
        else
            base.Act();
    }
}
