namespace Quorvale.Api.Model;

// What an administrator can change of a user.
public class UpdateUserRequestAdmin : ApiRecord
{
    public string? Username { get; set; }
    public int? RankedPoints { get; set; }
    public int? Elo { get; set; }
}
