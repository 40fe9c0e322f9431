namespace Quorvale.Api.Model;

// Stored tuning tables.
public class TunerResponse : ApiRecord
{
    // The name of the default tables, and of the game server that plays by them.
    public const string Production = "production";

    public string? Version { get; set; }
    public string? Description { get; set; }

    // The whole JSON document as text.
    public string? Tuner { get; set; }

    public string? Date { get; set; }
    public string? Changes { get; set; }
}
