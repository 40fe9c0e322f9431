using System.Numerics;

namespace Quorvale.Battlefield;

// Something that has its place on the map: a tower, a core, the camp of a monster.
sealed record MapObject(string Name, int Team, string Modifier, Vector2 Place, float ColliderRadius);
