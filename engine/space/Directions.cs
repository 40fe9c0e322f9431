namespace Engine;

/// <summary>Extensions for direction vectors.</summary>
public static class Directions
{
    extension(Vector2 vector)
    {
        /// <summary>The normalised vector; zero for a zero vector.</summary>
        public Vector2 Unit => vector.LengthSquared() > 1e-10f ? Vector2.Normalize(vector) : default;
    }

    extension(Vector3 vector)
    {
        /// <summary>The normalised vector; zero for a zero vector.</summary>
        public Vector3 Unit => vector.LengthSquared() > 1e-10f ? Vector3.Normalize(vector) : default;
    }
}
