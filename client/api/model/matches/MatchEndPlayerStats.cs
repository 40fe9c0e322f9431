/*
 * Carries one player's part of a `MatchEndData` report, whose `Players` list holds these.
 */
namespace Quorvale.Api.Model;

public class MatchEndPlayerStats : ApiRecord
{
    public string? UserKey { get; set; }
    public int? CollectedCoins { get; set; }
}
