using System.Numerics;

namespace Quorvale.Battlefield;

// Where a captain gathers the legends, and what they attack once enough have arrived.
sealed record Rally(Vector2 Place, Unit? Prey = null, bool IsReady = false);
