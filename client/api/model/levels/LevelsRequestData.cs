namespace Quorvale.Api.Model;

public class LevelsRequestData : ApiRecord
{
    // Ids that all versions of a level share.
    public List<string>? Levels { get; set; }
}
