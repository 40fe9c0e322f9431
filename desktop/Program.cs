using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quorvale.Desktop;

// Opens the game's window, with a server of its own unless another is named.
static class Program
{
    // How long the game runs before the screenshot that `--picture` asks for.
    const float PictureSeconds = 12;

    static int Main(string[] arguments)
    {
        Options options;
        try
        {
            options = Options.Read(arguments);
        }
        catch (FormatException problem)
        {
            Console.Error.WriteLine($"{problem.Message}. Usage: {Options.Usage}");
            return 2;
        }
        try
        {
            if (options.IsBench)
                Bench.Run();
            else
                Play(options);
            return 0;
        }
        catch (Exception problem) when (problem is ContentException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(problem.Message);
            return 1;
        }
    }

    static void Play(Options options)
    {
        var start = SplashScreen.ProgramStart = Process.GetCurrentProcess().StartTime.ToUniversalTime();
        ArtCache.Open(Folders.Cache());
        Logo.DrawAhead(options.Size.Height);
        var host = new WindowHost("Quorvale", options.Size.Width, options.Size.Height, DateTime.UtcNow - start);
        using PosixSignalRegistration interrupted = CloseOn(PosixSignal.SIGINT, host),
            terminated = CloseOn(PosixSignal.SIGTERM, host);
        Preferences.Open(Folders.Settings(options));
        LocalServices.Open(Folders.Player(options));
        SplashScreen.FirstPicture += () => host.SetIcon("art/stage/icon-small.svg");
        OwnServer? server = null;
        if (options.Server != null)
            LoginConnectingOverlay.ENDPOINT_LIVE = options.Server;
        else
            SplashScreen.FirstPicture += () =>
            {
                server = new(Folders.Accounts(options));
                LoadingController.Server = server.Ready;
            };
        GameScenes.Add();
        Scenes.Load(0);
        try
        {
            while (host.Frame() && (options.Picture == null || Time.Real < PictureSeconds))
                server?.Check();
            if (options.Picture != null)
                host.SavePicture(options.Picture);
        }
        finally // save settings and accounts however the game ended
        {
            host.Close();
            server?.Stop();
        }
    }

    // The first signal shuts the game down cleanly; a second one kills it.
    static PosixSignalRegistration CloseOn(PosixSignal signal, WindowHost host) =>
        PosixSignalRegistration.Create(
            signal,
            context =>
            {
                context.Cancel = !host.IsClosing;
                host.IsClosing = true;
            }
        );
}
