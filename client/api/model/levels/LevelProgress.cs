namespace Quorvale.Api.Model;

public class LevelProgress : ApiRecord
{
    public string? LevelId { get; set; }
    public bool? IsCompleted { get; set; }

    // Of "normal", "hard" and "insane".
    public List<string>? DifficultiesCompleted { get; set; }
}
