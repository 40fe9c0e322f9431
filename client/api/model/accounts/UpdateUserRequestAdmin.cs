namespace Quorvale.Api.Model;

// The fields of a user that an administrator can change.
public class UpdateUserRequestAdmin : ApiRecord
{
    public string? Username { get; set; }
    public int? RankedPoints { get; set; }
    public int? Elo { get; set; }
}
