namespace Quorvale.Api.Model;

// Accounts that came from one address.
public class IpEntry : ApiRecord
{
    public List<string>? UserKeys { get; set; }
    public List<string>? Usernames { get; set; }
    public int? NumUsers { get; set; }
}
