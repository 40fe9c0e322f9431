namespace Quorvale.Api.Model;

public class SignupResponse : ApiRecord
{
    public string? Token { get; set; }

    // The token gives access to the account and must never be logged.
    public override string ToString() => "class SignupResponse {\n  Token: \n}\n";
}
