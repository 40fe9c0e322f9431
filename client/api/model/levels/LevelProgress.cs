namespace Quorvale.Api.Model;

public class LevelProgress : ApiRecord
{
    public string? LevelId { get; set; }
    public bool? IsCompleted { get; set; }

    // Any of "normal", "hard" and "insane".
    public List<string>? DifficultiesCompleted { get; set; }
}
