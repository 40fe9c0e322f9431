using System.Net;
using System.Text;
using Quorvale.Api.Client;

namespace Tests;

// A REST server that notes what it is asked, with a fresh game in front of it.
sealed class RestServer : IDisposable
{
    readonly HttpListener listener = new();

    public RestServer()
    {
        using (var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Address = $"http://{probe.LocalEndpoint}";
        }
        listener.Prefixes.Add(Address + "/");
        listener.Start();
        _ = Task.Run(Serve);

        Host = FreshGame.Start();
        Configuration.DefaultApiClient = new(Address);
        Configuration.ApiKey["Authorization"] = "token";
        Configuration.ApiKeyPrefix["Authorization"] = "Basic";
    }

    public string Address { get; }
    public HeadlessHost Host { get; }

    // What every request gets.
    public (int Status, string Text) Answer { get; set; } = (200, "null");

    // One line a request: method, address as it was sent, token, type and text of the body.
    public List<string> Asked { get; } = [];

    public void Dispose() => listener.Close();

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
            context.Response.Close(Encoding.UTF8.GetBytes(Answer.Text), willBlock: false);
        }
    }
}
