using System.Net;
using System.Text;
using Quorvale.Api.Client;

namespace Tests;

// A fake REST server that records its requests, and a fresh game that is connected to it.
sealed class RestServer : IDisposable
{
    readonly HttpListener listener = Listen();

    public RestServer()
    {
        Address = listener.Prefixes.Single().TrimEnd('/');
        _ = Task.Run(Serve);

        Host = FreshGame.Start();
        Configuration.DefaultApiClient = new(Address);
        Configuration.ApiKey["Authorization"] = "token";
        Configuration.ApiKeyPrefix["Authorization"] = "Basic";
    }

    public string Address { get; }
    public HeadlessHost Host { get; }

    // The response to every request.
    public (int Status, string Text) Answer { get; set; } = (200, "null");

    // Sent in place of the text.
    public byte[]? File { get; set; }

    // One line per request: method, raw URL, authorization, content type and body.
    public List<string> Asked { get; } = [];

    public void Dispose()
    {
        Http.AwaitAnswers(); // a listener that closes answers with a page
        listener.Close();
    }

    static HttpListener Listen(int tries = 10)
    {
        string address;
        using (var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            address = $"http://{probe.LocalEndpoint}/";
        }
        var listener = new HttpListener { Prefixes = { address } };
        try
        {
            listener.Start();
            return listener;
        }
        catch (HttpListenerException) when (tries > 1) // another program has taken that port meanwhile
        {
            return Listen(tries - 1);
        }
    }

    async Task Serve()
    {
        while (listener.IsListening)
        {
            var context = await listener.GetContextAsync();
            var request = context.Request;
            string body = await new StreamReader(request.InputStream).ReadToEndAsync();
            string?[] parts = [request.HttpMethod, request.RawUrl, request.Headers["Authorization"], request.ContentType, body];
            Asked.Add(string.Join(" ", parts.Where(p => !string.IsNullOrEmpty(p))));
            context.Response.StatusCode = Answer.Status;
            try
            {
                context.Response.Close(File ?? Encoding.UTF8.GetBytes(Answer.Text), willBlock: true);
            }
            catch (HttpListenerException) { } // the client did not want to read it all
        }
    }
}
