namespace Engine;

public static class Directions
{
    extension(Vector2 vector)
    {
        /// The same direction with length 1; of nothing, nothing.
        public Vector2 Unit => vector.LengthSquared() > 1e-10f ? Vector2.Normalize(vector) : default;
    }

    extension(Vector3 vector)
    {
        /// The same direction with length 1; of nothing, nothing.
        public Vector3 Unit => vector.LengthSquared() > 1e-10f ? Vector3.Normalize(vector) : default;
    }
}
