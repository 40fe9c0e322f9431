using System.Numerics;

namespace Quorvale.Battlefield;

// A fixed object on the map: a tower, a core or a monster's camp.
sealed record MapObject(string Name, int Team, string Modifier, Vector2 Place, float ColliderRadius);
