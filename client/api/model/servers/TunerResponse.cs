namespace Quorvale.Api.Model;

// Stored tuning tables.
public class TunerResponse : ApiRecord
{
    public string? Version { get; set; }
    public string? Description { get; set; }

    // The whole JSON document as text.
    public string? Tuner { get; set; }

    public string? Date { get; set; }
    public string? Changes { get; set; }
}
