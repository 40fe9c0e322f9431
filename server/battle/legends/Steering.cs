using System.Numerics;

namespace Quorvale.Battlefield;

// A player's hand on one legend.
sealed class Steering(Legend legend)
{
    // A client may be so much faster than its legend, and save up so many game units of that: its reports come unevenly.
    const float Tolerance = 1.2f,
        MostCredit = 1;

    // From this far on the client is put right.
    const float TooFar = 1.5f;

    // Who was in reach is followed only so far beyond it: nobody is lured away by a held attack.
    const float Leash = 1;

    Vector2 reported;
    float reportedAt,
        credit;

    Unit? target;
    bool wasInReach,
        hasTried;

    // What was ordered in the middle of a blow or a cast.
    Action? next;

    public Commander? By { get; private set; }

    // The client moves the legend itself and need not be told where it is.
    public bool IsByHand { get; private set; }

    // Grows when the client's idea of the legend's place has to be put right.
    public int Corrections { get; private set; }

    public void Begin(Commander by)
    {
        (By, target, next) = (by, null, null);
        (reported, reportedAt, credit) = (legend.Place, legend.Battle.Time, 0);
        legend.Will.Objective = null;
        legend.Legs.Stop();
    }

    public void End() => (By, IsByHand) = (null, false);

    // The stick: where the legend is on the client, and how far it would come within the second that the client looks ahead.
    public void Push(Vector2 place, Vector2 way)
    {
        IsByHand = true;
        Agree(place);
        if (way.LengthSquared() < 0.0001f)
        {
            legend.Legs.Stop();
            return;
        }
        if (hasTried)
            target = null; // else it may strike on the run
        float most = legend.Speed * legend.Battle.Rules.Game.JoystickServerInterpolationTime;
        way *= MathF.Min(1, most / way.Length());
        legend.Legs.WalkTo(legend.Battle.Map.Ground.Reach(legend.Place, legend.Place + way));
    }

    public void WalkTo(Vector2 place)
    {
        (IsByHand, target) = (false, null);
        legend.Legs.WalkTo(place);
    }

    public void Attack(Unit foe) => (target, wasInReach, hasTried) = (foe, false, false);

    // At once, or as soon as the legend has its hands free. Of several that wait the last one counts.
    public void WhenFree(Action deed)
    {
        next = legend.IsBusy ? deed : null;
        if (next == null)
            deed();
    }

    public void Forget() => next = null;

    public void Act()
    {
        if (next != null)
        {
            WhenFree(next);
            return;
        }
        hasTried = true;
        if (target is not { IsAlive: true, CanBeHarmed: true } || wasInReach && !legend.Weapon.Reaches(target, Leash))
        {
            if (target != null && !IsByHand)
                legend.Legs.Stop();
            target = null;
            return;
        }
        bool isInReach = legend.Weapon.Reaches(target);
        wasInReach |= isInReach;
        IsByHand &= isInReach;
        if (!isInReach || legend.Weapon.IsReady || !IsByHand)
            legend.Fight(target);
    }

    // The battle decides, but follows the client as far as the legend can have walked.
    void Agree(Vector2 place)
    {
        if (!legend.CanWalk)
            return;
        float gone = Vector2.Distance(reported, legend.Place),
            ahead = Vector2.Distance(reported, place) - gone;
        credit = MathF.Min(MostCredit, credit + MathF.Max(0, Tolerance * legend.Speed * (legend.Battle.Time - reportedAt) - gone));
        if (Vector2.Distance(place, legend.Place) > TooFar)
            Corrections++;
        else if (legend.Battle.Map.Ground.FreeNear(ahead > credit ? Vector2.Lerp(legend.Place, place, credit / ahead) : place) is { } free)
            (legend.Place, credit) = (free, MathF.Max(0, credit - ahead));
        (reported, reportedAt) = (legend.Place, legend.Battle.Time);
    }
}
