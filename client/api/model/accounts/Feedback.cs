/*
 * Holds one piece of feedback, as UserApi.LeaveFeedback sends it.
 */
namespace Quorvale.Api.Model;

public class Feedback : ApiRecord
{
    public string? Key { get; set; }
    public string? Text { get; set; }
    public int? Rating { get; set; }
}
