using System.Numerics;

namespace Quorvale.Battlefield;

sealed record Coin(int Id, float Gold, Vector2 Place, Commander Owner, Legend? Finder);
