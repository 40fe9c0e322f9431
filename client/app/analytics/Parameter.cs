namespace Quorvale.Analytics;

// One thing that an event tells beside its name: a text or a number.
public sealed class Parameter
{
    public readonly string key;
    public readonly string? stringValue;
    public readonly double doubleValue;
    public readonly bool isStringValue,
        isDoubleValue;

    public Parameter(string key, string? value) => (this.key, stringValue, isStringValue) = (key, value, true);

    public Parameter(string key, double value) => (this.key, doubleValue, isDoubleValue) = (key, value, true);

    // Of two with one key the later counts.
    public static Dictionary<string, object?> PrepareEngineParameters(IEnumerable<Parameter> parameters)
    {
        var values = new Dictionary<string, object?>();
        foreach (var parameter in parameters)
            values[parameter.key] = parameter.isDoubleValue ? parameter.doubleValue : parameter.stringValue;
        return values;
    }

    public static Dictionary<string, object?> PrepareProductAnalyticsParameters(IEnumerable<Parameter> parameters) =>
        PrepareEngineParameters(parameters);

    // Texts only.
    public static Dictionary<string, object?> PrepareAttributionParameters(IEnumerable<Parameter> parameters) =>
        PrepareEngineParameters(parameters.Where(parameter => parameter is { isStringValue: true, stringValue: not null }));
}
