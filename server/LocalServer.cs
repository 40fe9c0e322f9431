using System.Net;

namespace Quorvale.Server;

// The game's server. It listens on the loopback address only, because some routes give away gems and coins.
public sealed class LocalServer
{
    const int LargestBody = 64 << 10;

    readonly WebApplication web;

    LocalServer(World world, WebApplication web)
    {
        this.web = web;
        World = world;
        web.Use(RefuseWebPages);
        var known = new HashSet<string>();
        foreach (var endpoint in new Routes(world).All)
        {
            if (!known.Add($"{endpoint.Method} {endpoint.Path}"))
                throw new InvalidOperationException($"Routes.cs has two lines for {endpoint.Method} {endpoint.Path}");
            web.MapMethods(endpoint.Path, [endpoint.Method], endpoint.Answer);
        }
        web.MapFallback("{*path}", () => Results.Text("There is no such call", statusCode: StatusCodes.Status404NotFound));
    }

    public string Address => web.Urls.First();

    internal World World { get; }

    public static async Task<LocalServer> Start(ServerOptions options)
    {
        // both are slow, so they run in parallel and off the game's thread
        var opening = Task.Run(() => new World(options));
        var web = await Task.Run(() => Build(options.Port));
        World? world = null;
        try
        {
            var server = new LocalServer(world = await opening, web);
            await web.StartAsync();
            return server;
        }
        catch
        {
            await web.DisposeAsync();
            world?.Dispose();
            throw;
        }
    }

    public async Task Stop()
    {
        await web.DisposeAsync();
        World.Dispose();
    }

    // A page that the player has open in a browser can call this server too: from its own site, or under a name of its own that leads
    // to this machine. The game sends no origin and calls a loopback name, also through a tunnel.
    static Task RefuseWebPages(HttpContext context, RequestDelegate next)
    {
        var (host, origin) = (context.Request.Host.Host, context.Request.Headers.Origin.ToString());
        if (IsLoopback("http://" + host) && (origin == "" || IsLoopback(origin)))
            return next(context);
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return context.Response.WriteAsync("Only programs on this machine are served");
    }

    static bool IsLoopback(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsLoopback;

    static WebApplication Build(int port)
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder
            .WebHost.UseKestrelCore()
            .ConfigureKestrel(kestrel =>
            {
                kestrel.Listen(IPAddress.Loopback, port);
                kestrel.AddServerHeader = false;
                kestrel.Limits.MaxRequestBodySize = LargestBody;
            });
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, ManualLifetime>();
        return builder.Build();
    }

    // Ignores Ctrl+C and other signals: the code that started the server also stops it.
    sealed class ManualLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}
