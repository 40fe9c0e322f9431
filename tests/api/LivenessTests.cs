/*
 * Checks ApiClient.IsOnline against a local server, moving the game clock with Host.Frame instead
 * of waiting.
 */
using Quorvale.Api.Client;

namespace Tests;

public sealed class LivenessTests : RestTest
{
    [Fact]
    public void Any_answer_is_a_sign_of_life_and_silence_is_pinged()
    {
        // A status of 500 is an answer like any other here.
        server.Answer = (500, "");
        Assert.False(ApiClient.IsOnline());
        server.Host.Frame(0);
        Assert.True(ApiClient.IsOnline());

        server.Host.Frame(6.9f);
        Assert.True(ApiClient.IsOnline());
        Assert.Equal(["GET /"], server.Asked);

        // This makes 7.1 seconds of silence. Two calls in a row lead to one more request, not two.
        server.Host.Frame(0.2f);
        Assert.True(ApiClient.IsOnline());
        Assert.True(ApiClient.IsOnline());
        server.Host.Frame(0);
        Assert.Equal(["GET /", "GET /"], server.Asked);
    }

    [Fact]
    public void After_22_silent_seconds_the_server_counts_as_gone()
    {
        AllowNoServer();
        ApiClient.IsOnline();
        server.Host.Frame(0);
        server.Dispose();

        // The server is closed by now, so the silence lasts: 21.9 seconds still count as online,
        // 22.1 do not.
        server.Host.Frame(21.9f);
        Assert.True(ApiClient.IsOnline());
        server.Host.Frame(0.2f);
        Assert.False(ApiClient.IsOnline());
        Assert.True(ApiClient.wasLastMessageTimeout);
    }
}
