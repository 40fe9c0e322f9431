// Shows the remaining seconds in a label, with tenths for the last few.
sealed class Countdown(Label text, string unit = "")
{
    const float TenthsBelow = 5;

    (bool ShowsTenths, int Number)? shown;

    public void Show(float seconds)
    {
        bool showsTenths = seconds <= TenthsBelow;
        int number = (int)MathF.Round(showsTenths ? MathF.Max(seconds, 0) * 10 : seconds);
        if (shown == (showsTenths, number))
            return;
        shown = (showsTenths, number);
        text.Text = (showsTenths ? (number / 10f).ToString("0.0", Languages.Numbers) : $"{number}") + unit;
    }
}
