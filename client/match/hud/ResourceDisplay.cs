using System.Globalization;

// A number that runs to its new value.
public class ResourceDisplay : Component
{
    // So near it is there.
    const float Near = 0.5f;

    public required Label text;
    public string displayFormat = "#,##0";

    float currentValue,
        targetValue;

    // Share of the way that it goes in each picture.
    float k = 0.1f;
    bool isFirst = true;

    public void Set(float newValue, float k)
    {
        (targetValue, this.k) = (newValue, k);
        if (isFirst || k == 1 || !Owner.IsActive)
            Show(newValue);
    }

    public void SetColor(Color color) => text.Color = color;

    protected override void Step()
    {
        if (currentValue == targetValue)
            return;
        float next = float.Lerp(currentValue, targetValue, PerFrame.Part(k));
        Show(MathF.Abs(next - targetValue) < Near ? targetValue : next);
    }

    void Show(float value)
    {
        if (value == currentValue && !isFirst)
            return;
        (currentValue, isFirst) = (value, false);
        text.Text = value == 0 ? "0" : value.ToString(displayFormat, CultureInfo.InvariantCulture);
    }
}
