namespace Quorvale.Api.Model;

// The editable fields of a news story.
public class NewsUpdateData : ApiRecord
{
    public string? Content { get; set; }
    public string? Title { get; set; }
    public bool? IsLive { get; set; }
}
