namespace Quorvale.Api.Model;

// All versions of a level, and the keys of those that players and testers get.
public class VersionedLevel : ApiRecord
{
    public string? Production { get; set; }
    public string? Testing { get; set; }
    public List<Level>? Levels { get; set; }
}
