using System.Net;

namespace Quorvale.Server;

// The game's server for this machine. It listens to nobody else: some of what it grants would be worth something elsewhere.
public sealed class LocalServer
{
    const int LargestBody = 64 << 10;

    readonly WebApplication web;

    LocalServer(World world, WebApplication web)
    {
        this.web = web;
        World = world;
        foreach (var endpoint in new Routes(world).All)
            web.MapMethods(endpoint.Path, [endpoint.Method], endpoint.Answer);
        web.MapFallback("{*path}", () => Results.Text("There is no such call", statusCode: StatusCodes.Status404NotFound));
    }

    public string Address => web.Urls.First();

    internal World World { get; }

    public static async Task<LocalServer> Start(ServerOptions options)
    {
        // both take their time, and the game waits for neither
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
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, OwnersLifetime>();
        return builder.Build();
    }

    // Whoever started the server ends it; a key pressed in the terminal is none of its business.
    sealed class OwnersLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}
