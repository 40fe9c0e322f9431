namespace Engine;

public static class Directions
{
    extension(Vector2 vector)
    {
        /// <summary>The same direction with length 1; of nothing, nothing.</summary>
        public Vector2 Unit => vector.LengthSquared() > 1e-10f ? Vector2.Normalize(vector) : default;
    }

    extension(Vector3 vector)
    {
        /// <summary>The same direction with length 1; of nothing, nothing.</summary>
        public Vector3 Unit => vector.LengthSquared() > 1e-10f ? Vector3.Normalize(vector) : default;
    }
}
