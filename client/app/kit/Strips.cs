/// Places that reach from side to side.
static class Strips
{
    extension(Place)
    {
        public static Place TopStrip(float height, float left = 0, float right = 0) => Strip(1, height, left, right);

        public static Place BottomStrip(float height, float left = 0, float right = 0) => Strip(0, height, left, right);
    }

    static Place Strip(float side, float height, float left, float right) =>
        new()
        {
            AnchorMin = new(0, side),
            AnchorMax = new(1, side),
            Pivot = new(0.5f, side),
            Offset = new((left - right) / 2, 0),
            Size = new(-left - right, height),
        };
}
