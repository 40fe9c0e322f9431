namespace Quorvale.Api.Model;

// How many people are in the community chat.
public class DiscordData : ApiRecord
{
    public int? UsersOnline { get; set; }
    public int? UsersTotal { get; set; }
}
