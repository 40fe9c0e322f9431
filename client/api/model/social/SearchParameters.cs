/*
 * Carries the username that a user search looks for.
 */
namespace Quorvale.Api.Model;

public class SearchParameters : ApiRecord
{
    public string? Username { get; set; }
}
