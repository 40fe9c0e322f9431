using System.Numerics;

namespace Quorvale.Battlefield;

// The behaviour of a legend told to defend the core: attack the creeps that come near, then return to the post.
sealed class Guarding(Legend legend)
{
    // Distances from the core: the guarded area, which reaches to the back towers, and the place where the guard waits.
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
