namespace Quorvale.Api.Model;

public class SignupResponse : ApiRecord
{
    public string? Token { get; set; }

    // The token opens the account, so no log may hold it.
    public override string ToString() => "class SignupResponse {\n  Token: \n}\n";
}
