using System.Numerics;

namespace Quorvale.Battlefield;

// Where a captain gathers legends, and what they attack once enough have arrived. `Called` holds those who are meant.
sealed record Rally(Vector2 Place, IReadOnlyList<Legend> Called, Unit? Prey = null, bool IsReady = false);
