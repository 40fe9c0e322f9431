using System.Numerics;

namespace Quorvale.Battlefield;

// `Until` is when it comes to its owner by itself.
sealed record Coin(int Id, float Gold, Vector2 Place, Commander Owner, Legend? Finder, float Until);
