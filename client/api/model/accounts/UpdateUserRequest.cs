/*
 * Limits what UserApi.Update can change to the username.
 */
namespace Quorvale.Api.Model;

public class UpdateUserRequest : ApiRecord
{
    public string? Username { get; set; }
}
