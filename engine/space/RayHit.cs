namespace Engine;

/// <summary>Where a ray met a collider. The normal points back to the side from which it came.</summary>
public readonly record struct RayHit(PolygonCollider Collider, Vector2 Point, Vector2 Normal, float Distance);
