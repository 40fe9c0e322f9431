/*
 * Carries a report's text, without naming who or what it concerns.
 */
namespace Quorvale.Api.Model;

public class ReportData : ApiRecord
{
    public string? Message { get; set; }
}
