static class Strips
{
    extension(Place)
    {
        /// <summary>Full width along the upper edge, less the given margins.</summary>
        public static Place TopStrip(float height, float left = 0, float right = 0) =>
            new()
            {
                AnchorMin = new(0, 1),
                AnchorMax = Vector2.One,
                Pivot = new(0.5f, 1),
                Offset = new((left - right) / 2, 0),
                Size = new(-left - right, height),
            };
    }
}
