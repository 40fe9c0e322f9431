// A number that counts towards its new value.
public class ResourceDisplay : Component
{
    // Within this distance it snaps to the target.
    const float SnapDistance = 0.5f;

    public required Label text;
    public string displayFormat = "#,##0";

    float currentValue,
        targetValue;

    // The fraction of the remaining difference covered per sixtieth of a second.
    float k = 0.1f;
    bool isFirst = true;

    public void Set(float newValue, float k)
    {
        targetValue = newValue;
        this.k = k;
        if (isFirst || k == 1 || !Owner.IsActive)
            Show(newValue);
    }

    public void SetColor(Color color) => text.Color = color;

    protected override void Step()
    {
        if (currentValue == targetValue)
            return;
        float next = float.Lerp(currentValue, targetValue, Smoothing.Factor(k));
        Show(MathF.Abs(next - targetValue) < SnapDistance ? targetValue : next);
    }

    void Show(float value)
    {
        if (value == currentValue && !isFirst)
            return;
        currentValue = value;
        isFirst = false;
        text.Text = value == 0 ? "0" : value.ToString(displayFormat, Languages.Numbers);
    }
}
