namespace Quorvale.Api.Model;

// A statistic summed over matches; its mean is `Value` / `NumEntries`.
public class AverageStatistic : ApiRecord
{
    public string? Name { get; set; }
    public double? Value { get; set; }
    public double? NumEntries { get; set; }
}
