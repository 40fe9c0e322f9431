using System.Numerics;

namespace Quorvale.Battlefield;

// Life at the own core, for who was told to defend it: at whatever comes near, and back to the post.
sealed class Guarding(Legend legend)
{
    // From the core: as far as the back towers stand, and where the guard waits.
    const float Grounds = 11,
        Post = 3.5f;

    // A target, or else the post.
    public (Unit?, Vector2) Find()
    {
        var core = legend.Army.Core;
        var intruders = legend.Battle.Around(core.Place, Grounds).Where(unit => unit is Creep && unit.IsFoeOf(legend));
        return (intruders.MinBy(core.DistanceTo), legend.Army.Lane("mid").At(legend.Side, Post));
    }
}
