/*
 * Wraps news stories; nothing here filters them by `IsLive`.
 */
namespace Quorvale.Api.Model;

public class AllNewsResponse : ApiRecord
{
    public List<News>? News { get; set; }
}
