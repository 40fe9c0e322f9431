namespace Engine;

// A side of the ground's outline from left to right. `Step` is 1 where the ground, or a hole in it, begins above it, −1 where it ends.
sealed record NavigationEdge(Vector2 A, Vector2 B, int Step, bool IsHole)
{
    public float HeightAt(float x) => A.Y + (B.Y - A.Y) * (x - A.X) / (B.X - A.X);
}
