/// <summary>The colours of texts and backgrounds.</summary>
static class Palette
{
    public static readonly Color White = Color.White,
        Second = "#C9BDEB",
        Hint = "#8F80C4",
        Gold = "#FFD35C",
        Gain = "#9BF07A",
        Loss = "#FFB9A8",
        Foe = "#FF5A4D",
        Disabled = "#C9C3DC",
        OnCream = "#2A1A33",
        SecondOnCream = "#5A4A6B",
        Ink = "#2A1A33",
        InkOnGold = "#7A3B0A",
        Night = "#1B1030",
        Darkness = "#0E0820BD", // dims the screen behind a window
        Header = "#140C288C";
}
