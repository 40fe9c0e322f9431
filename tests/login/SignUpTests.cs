/*
 * Feeds the sign-up broken JSON, wrong shapes, unusable tokens and a server error, then a good
 * answer, which a second attempt must pick up.
 */
namespace Tests;

public sealed class SignUpTests : RestTest
{
    [Theory]
    [InlineData(200, "{\"token\": \"ha")]
    [InlineData(200, "[]")]
    [InlineData(200, "{}")]
    [InlineData(200, "{\"token\": \"\"}")]
    [InlineData(200, "{\"token\": \"a b\"}")]
    [InlineData(200, "")]
    [InlineData(500, "out of order")]
    public void A_failed_sign_up_is_tried_again(int status, string text)
    {
        Expect("Signup Error");
        Allow("An answer is no", "API Status failed");
        var host = new ClientRun(server.Address).Host;
        server.Answer = (status, text);
        // One attempt has failed by now, and the next falls within the 0.3 seconds run below.
        host.Run(11.9f);
        Assert.Equal(1, server.Asked.Count(request => request == "POST /signup"));
        // Nothing from a bad answer may be stored as a token.
        Assert.False(Preferences.Has("token.v14"));

        server.Answer = (200, "{\"token\": \"abc\"}");
        host.Run(0.3f);
        Assert.Equal("abc", Preferences.GetText("token.v14"));
        Assert.Contains("GET /user Basic abc", server.Asked);
    }
}
