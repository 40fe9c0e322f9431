/*
 * Serves both UserApi.UsersOnline and UserApi.RecentlyOnline, without saying which answered.
 */
namespace Quorvale.Api.Model;

public class ListProfileResponse : ApiRecord
{
    public List<Profile>? Profiles { get; set; }
}
