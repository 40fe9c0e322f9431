namespace Quorvale.Analytics;

// A named value sent with an event: a string or a number.
public sealed class Parameter
{
    public readonly string key;
    public readonly string? stringValue;
    public readonly double doubleValue;
    public readonly bool isStringValue,
        isDoubleValue;

    public Parameter(string key, string? value)
    {
        this.key = key;
        stringValue = value;
        isStringValue = true;
    }

    public Parameter(string key, double value)
    {
        this.key = key;
        doubleValue = value;
        isDoubleValue = true;
    }

    // If two parameters have the same key, the later one wins.
    public static Dictionary<string, object?> PrepareEngineParameters(IEnumerable<Parameter> parameters)
    {
        var values = new Dictionary<string, object?>();
        foreach (var parameter in parameters)
            values[parameter.key] = parameter.isDoubleValue ? parameter.doubleValue : parameter.stringValue;
        return values;
    }

    public static Dictionary<string, object?> PrepareProductAnalyticsParameters(IEnumerable<Parameter> parameters) =>
        PrepareEngineParameters(parameters);

    // String values only.
    public static Dictionary<string, object?> PrepareAttributionParameters(IEnumerable<Parameter> parameters) =>
        PrepareEngineParameters(parameters.Where(parameter => parameter is { isStringValue: true, stringValue: not null }));
}
