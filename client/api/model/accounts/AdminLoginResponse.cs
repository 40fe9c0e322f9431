/*
 * Carries the token from an administrator's login, null if absent.
 */
namespace Quorvale.Api.Model;

public class AdminLoginResponse : ApiRecord
{
    public string? AdminToken { get; set; }
}
