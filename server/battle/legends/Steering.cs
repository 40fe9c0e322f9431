using System.Numerics;

namespace Quorvale.Battlefield;

/// A player's hand on one legend.
sealed class Steering(Legend legend)
{
    /// A client is ahead of the battle by its delay. So much more than a step it may have gone, and from this far on it is put right.
    const float Tolerance = 0.25f,
        TooFar = 1.5f;

    float reportedAt;
    Unit? target;

    public Commander? By { get; private set; }

    /// The client moves the legend itself and need not be told where it is.
    public bool IsByHand { get; private set; }

    /// Grows when the client's idea of the legend's place has to be put right.
    public int Corrections { get; private set; }

    public void Begin(Commander by)
    {
        (By, target, reportedAt) = (by, null, legend.Battle.Time);
        legend.Legs.Stop();
    }

    public void End() => By = null;

    /// The stick: where the legend is on the client, and how far it would come within the second that the client looks ahead.
    public void Push(Vector2 place, Vector2 way)
    {
        IsByHand = true;
        Agree(place);
        if (way.LengthSquared() < 0.0001f)
        {
            legend.Legs.Stop();
            return;
        }
        target = null;
        float most = legend.Speed * legend.Battle.Rules.Game.JoystickServerInterpolationTime;
        way *= MathF.Min(1, most / way.Length());
        legend.Legs.WalkTo(legend.Battle.Map.Ground.Reach(legend.Place, legend.Place + way));
    }

    public void WalkTo(Vector2 place)
    {
        (IsByHand, target) = (false, null);
        legend.Legs.WalkTo(place);
    }

    public void Attack(Unit foe)
    {
        target = foe;
        IsByHand &= legend.Weapon.Reaches(foe);
    }

    public void Act()
    {
        if (target is { IsAlive: true, CanBeHarmed: true })
            legend.Fight(target);
        else
            target = null;
    }

    /// The battle decides, but follows the client as far as the legend can have walked.
    void Agree(Vector2 place)
    {
        float since = MathF.Min(legend.Battle.Time - reportedAt, 0.5f), far = Vector2.Distance(place, legend.Place);
        reportedAt = legend.Battle.Time;
        if (far > TooFar)
            Corrections++;
        else if (legend.CanWalk && far > 0.01f)
        {
            float step = MathF.Min(far, legend.Speed * since * Tolerance);
            var nearer = Vector2.Lerp(legend.Place, place, step / far);
            if (legend.Battle.Map.Ground.IsFree(nearer))
                legend.Place = nearer;
        }
    }
}
