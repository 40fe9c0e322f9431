using System.Numerics;

namespace Quorvale.Battlefield;

// A player's direct control of one legend.
sealed class Steering(Legend legend)
{
    // Position reports arrive unevenly, so a client may move faster than its legend by this factor and bank up to this distance.
    const float Tolerance = 1.2f,
        MostCredit = 1;

    // If the client's position is further off than this, it is corrected.
    const float TooFar = 1.5f;

    // A target that was in range is chased only this far beyond it, so that a held attack key can't lure the legend away.
    const float Leash = 1;

    // Seconds without a step after which the legend hits back by itself: its player is in a menu or writes to the others.
    const float Unattended = 2;

    Vector2 reported;
    float reportedAt,
        credit;

    Unit? target;
    float leash;
    bool wasInReach,
        hasTried;

    // An order that arrived during an attack or a cast, and runs after it.
    Action? next;

    // The player who has let go of the legend for a moment, for example to shop.
    Commander? absent;

    public Commander? By { get; private set; }

    // Whether that player still looks at it. Who has turned to another legend leaves this one to itself.
    public bool IsAwaited => absent?.Followed == legend;

    // The client moves the legend itself and need not be told where it is.
    public bool IsMovedByClient { get; private set; }

    // Incremented when the client's position has to be corrected.
    public int Corrections { get; private set; }

    public void Begin(Commander by)
    {
        By = by;
        absent = null;
        target = null;
        next = null;
        reported = legend.Place;
        reportedAt = legend.Battle.Time;
        credit = 0;
        legend.Directives.Objective = null;
        legend.Movement.Stop();
    }

    public void End()
    {
        By = absent = null;
        IsMovedByClient = false;
    }

    // Ends it for a moment: the legend guards its place until it is steered again or sent away.
    public void Pause()
    {
        var player = By;
        End();
        absent = player;
    }

    public void SendAway() => absent = null;

    // That player now looks elsewhere, and may come back only to watch.
    public void Forsake(Commander by)
    {
        if (absent == by)
            absent = null;
    }

    // Joystick input: the legend's position on the client, and the offset by which it would move in the next second.
    public void Push(Vector2 place, Vector2 way)
    {
        IsMovedByClient = true;
        AcceptPosition(place);
        if (way.LengthSquared() < 0.0001f)
        {
            legend.Movement.Stop();
            return;
        }
        if (hasTried)
            target = null; // a target not yet tried is kept, so that the legend can attack while moving
        float most = legend.Speed * legend.Battle.Rules.Game.JoystickServerInterpolationTime;
        way *= MathF.Min(1, most / way.Length());
        legend.Movement.WalkTo(legend.Battle.Map.Ground.Reach(legend.Place, legend.Place + way));
    }

    public void WalkTo(Vector2 place)
    {
        IsMovedByClient = false;
        target = null;
        legend.Movement.WalkTo(place);
    }

    public void Attack(Unit foe)
    {
        target = foe;
        leash = Leash;
        wasInReach = false;
        hasTried = false;
    }

    public void HitBack(Unit foe)
    {
        bool isAttended = target != null || legend.Movement.IsWalking || legend.Battle.Time < reportedAt + Unattended;
        if (By == null || isAttended || !legend.Weapon.Reaches(foe))
            return;
        Attack(foe);
        leash = 0; // it doesn't leave its place for this
        wasInReach = true;
    }

    // Runs the action now, or when the current attack or cast ends. A later action replaces a waiting one.
    public void WhenFree(Action action)
    {
        next = legend.IsBusy ? action : null;
        if (next == null)
            action();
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
        if (
            target is not { IsAlive: true, CanBeHarmed: true }
            || target.IsHiddenFrom(legend.Side)
            || wasInReach && !legend.Weapon.Reaches(target, leash)
        )
        {
            if (target != null && !IsMovedByClient)
                legend.Movement.Stop();
            target = null;
            return;
        }
        bool isInReach = legend.Weapon.Reaches(target);
        wasInReach |= isInReach;
        IsMovedByClient &= isInReach;
        if (!isInReach || legend.Weapon.IsReady || !IsMovedByClient)
            legend.Fight(target);
    }

    // Accepts the client's position, but only as far as the legend can have walked.
    void AcceptPosition(Vector2 place)
    {
        if (!legend.CanWalk)
            return;
        float gone = Vector2.Distance(reported, legend.Place),
            ahead = Vector2.Distance(reported, place) - gone;
        credit = MathF.Min(MostCredit, credit + MathF.Max(0, Tolerance * legend.Speed * (legend.Battle.Time - reportedAt) - gone));
        if (Vector2.Distance(place, legend.Place) > TooFar)
            Corrections++;
        else if (legend.Battle.Map.Ground.FreeNear(ahead > credit ? Vector2.Lerp(legend.Place, place, credit / ahead) : place) is { } free)
        {
            legend.Place = free;
            credit = MathF.Max(0, credit - ahead);
        }
        reported = legend.Place;
        reportedAt = legend.Battle.Time;
    }
}
