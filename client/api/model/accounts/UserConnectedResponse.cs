/*
 * Lists profiles under Users, where ListProfileResponse has them under Profiles.
 */
namespace Quorvale.Api.Model;

public class UserConnectedResponse : ApiRecord
{
    public List<Profile>? Users { get; set; }
}
