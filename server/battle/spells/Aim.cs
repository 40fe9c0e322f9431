using System.Numerics;

namespace Quorvale.Battlefield;

// What a spell is cast at: a unit, or just a place.
readonly record struct Aim(Vector2 Place, Unit? Target = null)
{
    public static Aim At(Unit target) => new(target.Place, target);
}
