namespace Quorvale.Api.Model;

// A figure summed over matches: its mean is the value divided by the number of entries.
public class AverageStatistic : ApiRecord
{
    public string? Name { get; set; }
    public double? Value { get; set; }
    public double? NumEntries { get; set; }
}
