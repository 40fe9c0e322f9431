namespace Quorvale.Api.Model;

// Everything that changes quickly while the player waits for a match, in one answer.
public class UserStateBundle : ApiRecord
{
    public MatchMakingStatus? MatchMakingStatus { get; set; }
    public Match? CurrentMatch { get; set; }
    public Party? Party { get; set; }
}
