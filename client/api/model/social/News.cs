/*
 * Carries a news story with its key and dates, while `NewsUpdateData` has just the text, title and
 * live flag that an edit can change.
 */
namespace Quorvale.Api.Model;

public class News : ApiRecord
{
    public string? Key { get; set; }
    public string? Content { get; set; }
    public string? Title { get; set; }

    public string? DateCreated { get; set; }
    public string? DateUpdated { get; set; }
    public bool? IsLive { get; set; }

    // File names in the news image store.
    public List<string>? Images { get; set; }
}
