using System.Globalization;

// Writes the seconds that are left: whole ones, and tenths at the end.
sealed class Countdown(Label text, string unit = "")
{
    const float Soon = 5;

    (bool IsSoon, int Number)? shown;

    public void Show(float seconds)
    {
        bool isSoon = seconds <= Soon;
        int number = (int)MathF.Round(isSoon ? MathF.Max(seconds, 0) * 10 : seconds);
        if (shown == (isSoon, number))
            return;
        shown = (isSoon, number);
        text.Text = (isSoon ? (number / 10f).ToString("0.0", CultureInfo.InvariantCulture) : $"{number}") + unit;
    }
}
