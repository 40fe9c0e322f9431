/*
 * Carries the count for both OnlineHeartBeat and NumberOfUsersOnline in UserApi.
 */
namespace Quorvale.Api.Model;

public class UsersOnlineResponse : ApiRecord
{
    public int? UsersOnline { get; set; }
}
