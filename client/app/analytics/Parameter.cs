namespace Quorvale.Analytics;

/// One thing that an event tells beside its name: a text or a number.
public sealed class Parameter
{
    public readonly string key;
    public readonly string? stringValue;
    public readonly double doubleValue;
    public readonly bool isDoubleValue;

    public Parameter(string key, string? value) => (this.key, stringValue) = (key, value);

    public Parameter(string key, double value) => (this.key, doubleValue, isDoubleValue) = (key, value, true);

    public object? Value => isDoubleValue ? doubleValue : stringValue;
}
