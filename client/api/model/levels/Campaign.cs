namespace Quorvale.Api.Model;

// Levels by id, in the order in which they are played.
public class Campaign : ApiRecord
{
    public List<string>? Levels { get; set; }
    public string? Name { get; set; }
}
