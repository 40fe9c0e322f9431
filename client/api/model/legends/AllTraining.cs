/*
 * Carries a list of running trainings as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class AllTraining : ApiRecord
{
    public List<Training>? Training { get; set; }
}
