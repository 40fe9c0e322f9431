/*
 * Wraps the entries that UserApi.GetAllRecentFeedback delivers; check for null first.
 */
namespace Quorvale.Api.Model;

public class FeedbackList : ApiRecord
{
    public List<Feedback>? Feedbacks { get; set; }
}
