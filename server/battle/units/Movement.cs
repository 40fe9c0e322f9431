using System.Numerics;

namespace Quorvale.Battlefield;

// Moves a unit: in a straight line where possible, else around the forests.
sealed class Movement(Unit unit)
{
    const float RepathEvery = 0.4f;

    // The least share of its speed in `Course`, and the weight of the latest step in that average.
    const float LeastHeadway = 0.3f,
        CourseChange = 0.4f;

    Vector2 aim,
        before;
    float repathAt,
        rushSpeed;
    Action? arrive;

    public bool IsWalking { get; private set; }
    public Vector2 Goal { get; private set; } = unit.Place;

    // A dash or a leap, which `Stop` doesn't interrupt.
    public bool IsRushing => rushSpeed > 0;

    // Where the unit is heading in a straight line.
    public Vector2 Aim => IsWalking || IsRushing ? aim : unit.Place;

    // The velocity in the last step.
    public Vector2 Pace { get; private set; }

    // The velocity with which it has recently walked while others pushed it aside.
    public Vector2 Course { get; private set; }

    public void WalkTo(Vector2 place)
    {
        if (IsRushing)
            return;
        if (!IsWalking || Vector2.DistanceSquared(place, Goal) > 1)
            repathAt = 0;
        else if (aim == Goal)
            aim = place;
        Goal = place;
        IsWalking = true;
    }

    public void Stop()
    {
        if (!IsRushing)
            IsWalking = false;
    }

    // Stops all movement, even a dash or a leap. Used on death.
    public void Abort()
    {
        IsWalking = false;
        rushSpeed = 0;
        arrive = null;
    }

    public void Rush(Vector2 to, float speed, Action? arrive = null, Spell? by = null)
    {
        if (!unit.IsAlive)
            return; // the same blow may kill and push, and clients would show the fallen on its feet
        aim = to = Landing.Near(to, unit);
        rushSpeed = speed;
        this.arrive = arrive;
        IsWalking = false;
        unit.Face(to);
        float time = MathF.Max(Battle.StepTime, Vector2.Distance(unit.Place, to) / speed);
        unit.BusyUntil = unit.Battle.Time + time;
        unit.Battle.Listener?.OnRush(unit, by, to, time);
    }

    public void Step()
    {
        if (Pace != default && !IsRushing)
        {
            Course = Vector2.Lerp(Course, (unit.Place - before) / Battle.StepTime, CourseChange);
            float speed = Course.Length();
            if (speed > unit.Speed) // it was pushed ahead, or has jumped
                Course *= unit.Speed / speed;
            else if (speed < LeastHeadway * unit.Speed)
                Course = Pace * LeastHeadway;
        }
        else
            Course = default;
        Pace = default;
        before = unit.Place;
        if (IsRushing)
            Move(rushSpeed);
        else if (IsWalking && unit.CanWalk)
        {
            if (unit.Battle.Time >= repathAt)
            {
                repathAt = unit.Battle.Time + RepathEvery;
                aim = unit.Battle.Map.Pathfinder.Next(unit.Place, Goal);
            }
            Move(unit.Speed);
        }
        if (Course == default)
            Course = Pace;
    }

    void Move(float speed)
    {
        var left = aim - unit.Place;
        float far = left.Length(),
            step = speed * Battle.StepTime;
        unit.Face(aim);
        var next = far > step ? unit.Place + left * (step / far) : aim;
        unit.Place = IsRushing ? next : unit.Battle.Map.Ground.Slide(unit.Place, next);
        if (far > step)
            Pace = left * (speed / far);
        else if (IsRushing)
            Arrive();
        else if (aim == Goal || aim == before)
            IsWalking = false; // there, or as near as one can get
        else
            repathAt = 0;
    }

    void Arrive()
    {
        rushSpeed = 0;
        var then = arrive;
        arrive = null;
        then?.Invoke();
    }
}
