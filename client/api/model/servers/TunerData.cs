namespace Quorvale.Api.Model;

// Tuning tables to store.
public class TunerData : ApiRecord
{
    // The whole JSON document as text.
    public string? Tuner { get; set; }

    public string? Description { get; set; }
    public string? Changes { get; set; }
}
