using System.Net;
using System.Net.Sockets;

namespace Tests;

public class HttpTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();

    HttpEnd EndOf(EndPoint server, float longestSeconds)
    {
        HttpEnd? end = null;
        Http.Send(new(HttpMethod.Get, $"http://{server}"), longestSeconds, answer => () => end = answer.End);
        Assert.Null(end);
        host.Frame();
        return end!.Value;
    }

    [Fact]
    public void A_silent_server_and_an_absent_one_are_told_apart()
    {
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var address = listener.LocalEndpoint;
        Assert.Equal(HttpEnd.TimedOut, EndOf(address, 0.1f));

        listener.Stop();
        Assert.Equal(HttpEnd.Error, EndOf(address, 9));
    }
}
