using System.Numerics;

namespace Quorvale.Battlefield;

// How a unit gets about: straight where it can, round the woods where it must.
sealed class Legs(Unit unit)
{
    const float LooksEvery = 0.4f;

    // Shares: who is held up still seems to get on a little, and the last step counts so much.
    const float LeastHeadway = 0.3f,
        HeadwayChange = 0.5f;

    Vector2 aim,
        before;
    float looksAt,
        rushSpeed;
    Action? arrive;

    public bool IsWalking { get; private set; }
    public Vector2 Goal { get; private set; } = unit.Place;

    // A dash or a leap: nothing but its end stops it.
    public bool IsRushing => rushSpeed > 0;

    // Where the unit is heading in a straight line.
    public Vector2 Aim => IsWalking || IsRushing ? aim : unit.Place;

    // The way of the last step.
    public Vector2 Pace { get; private set; }

    // How much of its pace the crowd has left to the unit of late.
    public float Headway { get; private set; } = 1;

    public void WalkTo(Vector2 place)
    {
        if (IsRushing)
            return;
        if (!IsWalking || Vector2.DistanceSquared(place, Goal) > 1)
            looksAt = 0;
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

    // Stops even a leap, as only death does.
    public void Collapse() => (IsWalking, rushSpeed, arrive) = (false, 0, null);

    public void Rush(Vector2 to, float speed, Action? arrive = null, Spell? by = null)
    {
        (aim, rushSpeed, this.arrive) = (to, speed, arrive);
        IsWalking = false;
        unit.Face(to);
        float time = MathF.Max(Battle.StepTime, Vector2.Distance(unit.Place, to) / speed);
        unit.BusyUntil = unit.Battle.Time + time;
        unit.Battle.Audience?.Rushes(unit, by, to, time);
    }

    public void Step()
    {
        if (Pace != default && !IsRushing)
        {
            float made = Vector2.Dot(unit.Place - before, Pace) / (Pace.LengthSquared() * Battle.StepTime);
            Headway = float.Lerp(Headway, Math.Clamp(made, LeastHeadway, 1), HeadwayChange);
        }
        (Pace, before) = (default, unit.Place);
        if (IsRushing)
            Move(rushSpeed);
        else if (IsWalking && unit.CanWalk)
        {
            if (unit.Battle.Time >= looksAt)
            {
                looksAt = unit.Battle.Time + LooksEvery;
                aim = unit.Battle.Map.Ways.Next(unit.Place, Goal);
            }
            Move(unit.Speed);
        }
    }

    void Move(float speed)
    {
        var left = aim - unit.Place;
        float far = left.Length(),
            step = speed * Battle.StepTime;
        unit.Face(aim);
        if (far > step)
        {
            Pace = left * (speed / far);
            unit.Place += left * (step / far);
            return;
        }
        unit.Place = aim;
        if (IsRushing)
            Arrive();
        else if (aim == Goal)
            IsWalking = false;
        else
            looksAt = 0;
    }

    void Arrive()
    {
        rushSpeed = 0;
        var then = arrive;
        arrive = null;
        then?.Invoke();
    }
}
