using System.Diagnostics;
using System.Net;
using Quorvale.Api;
using Quorvale.Api.Client;

namespace Quorvale.Desktop;

// Compares an API call, from the endpoint's method to its callback, with the same request made with a bare `HttpClient`.
static class CallOverhead
{
    const int Rounds = 400;

    // The ratio of the medians, without any waiting for a frame.
    public static double Measure()
    {
        using var server = Start(out string address);
        using var bare = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        var host = new HeadlessHost();
        var before = Configuration.DefaultApiClient;
        Configuration.DefaultApiClient = new(address);

        var ours = new double[Rounds];
        var theirs = new double[Rounds];
        // the first rounds only warm up
        for (int round = -Rounds; round < Rounds; round++)
        {
            double call = Clock(() =>
            {
                bool isAnswered = false;
                ClientApi.CheckVersion("1.0", _ => isAnswered = true);
                while (!isAnswered)
                    host.Frame(0);
            });
            double request = Clock(() =>
            {
                var answer = bare.GetStringAsync(address + "/client/version/1.0");
                for (var wait = new SpinWait(); !answer.IsCompleted; )
                    wait.SpinOnce(sleep1Threshold: -1);
            });
            if (round >= 0)
            {
                ours[round] = call;
                theirs[round] = request;
            }
        }
        Configuration.DefaultApiClient = before;
        return Bench.Median(ours) / Bench.Median(theirs);
    }

    static double Clock(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds;
    }

    // Answers everything with the same small record.
    static HttpListener Start(out string address)
    {
        using (var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            address = $"http://{probe.LocalEndpoint}";
        }
        var server = new HttpListener { Prefixes = { address + "/" } };
        server.Start();
        _ = Task.Run(async () =>
        {
            while (server.IsListening)
            {
                var context = await server.GetContextAsync();
                context.Response.Close("""{"success":true,"message":"ok"}"""u8.ToArray(), willBlock: false);
            }
        });
        return server;
    }
}
