/*
 * Tests the game's HTTP client against real sockets on this machine, with servers that stay
 * silent, are gone, show a bad certificate or never stop sending. Each test listens on port 0, for
 * which the system picks a free port, and sends its request there. The answer comes as an action,
 * which runs in a frame of `host`.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Tests;

public class HttpTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();

    HttpEnd EndOf(EndPoint server, float longestSeconds)
    {
        HttpEnd? end = null;
        Http.Send(new(HttpMethod.Get, $"http://{server}"), longestSeconds, answer => () => end = answer.End);
        // `Send` must leave the action to the frame. One frame has to be enough, as `Value` throws
        // while `end` is null.
        Assert.Null(end);
        host.Frame();
        return end!.Value;
    }

    [Fact]
    public void A_silent_server_and_an_absent_one_are_told_apart()
    {
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        // Read before `Stop`, after which the listener no longer tells its real port. Nobody
        // accepts, but the system still completes the connection, so the request waits until its
        // 0.1 s are over.
        var address = listener.LocalEndpoint;
        Assert.Equal(HttpEnd.TimedOut, EndOf(address, 0.1f));

        listener.Stop();
        Assert.Equal(HttpEnd.Error, EndOf(address, 9));
    }

    /// <summary>
    /// All three certificates are self-signed and so untrusted, yet expiry or a wrong name must be
    /// reported instead where there is one. With -1 the certificate was valid from nine days ago
    /// until yesterday.
    /// </summary>
    [Theory]
    [InlineData("localhost", 1, "This computer does not trust the server's certificate.")]
    [InlineData("localhost", -1, "The server's certificate has expired, or this computer's clock is wrong.")]
    [InlineData("elsewhere.example", 1, "The server's certificate is for another address.")]
    public void A_refused_certificate_is_named_in_plain_words(string name, int daysLeft, string fault)
    {
        using var key = RSA.Create(2048);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(name);
        var request = new CertificateRequest($"CN={name}", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        request.CertificateExtensions.Add(names.Build());
        var now = TimeProvider.System.GetUtcNow(); // certificates go by the machine's clock
        using var certificate = request.CreateSelfSigned(now.AddDays(-9), now.AddDays(daysLeft));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Serve();

        Exception? error = null;
        Http.Send(
            new(HttpMethod.Get, $"https://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}"),
            9,
            answer => () => error = answer.Error
        );
        host.Frame();
        Assert.Equal(fault, error?.Message);

        async Task Serve()
        {
            using var client = await listener.AcceptTcpClientAsync();
            using var stream = new SslStream(client.GetStream());
            await stream.AuthenticateAsServerAsync(certificate);
            // Holds the connection open until the client sends something or hangs up, which is no
            // error here.
            await stream.ReadAtLeastAsync(new byte[1], 1, throwOnEndOfStream: false);
        }
    }

    [Fact]
    public void An_endless_answer_is_not_read_to_its_end()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Task.Run(async () =>
        {
            using var client = await listener.AcceptTcpClientAsync();
            await client.GetStream().WriteAsync("HTTP/1.1 200 OK\r\n\r\n"u8.ToArray());
            while (true)
                await client.GetStream().WriteAsync(new byte[1 << 16]); // until the game hangs up
        });
        // The answer states no length, so it would last until the connection closes. `Error`
        // rather than `TimedOut` shows that the client gave up before its 30 s were over.
        Assert.Equal(HttpEnd.Error, EndOf(listener.LocalEndpoint, 30));
    }
}
