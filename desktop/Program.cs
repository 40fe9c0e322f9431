using System.Diagnostics;

namespace Quorvale.Desktop;

/// Opens the game's window, with a server of its own unless another is named.
static class Program
{
    static int Main(string[] arguments)
    {
        try
        {
            var options = Options.Read(arguments);
            if (options.IsBench)
                Bench.Run();
            else
                Play(options);
            return 0;
        }
        catch (FormatException problem)
        {
            Console.Error.WriteLine($"{problem.Message}. Usage: {Options.Usage}");
            return 2;
        }
        catch (Exception problem) when (problem is ContentException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(problem.Message);
            return 1;
        }
    }

    static void Play(Options options)
    {
        SplashScreen.ProgramStart = Process.GetCurrentProcess().StartTime.ToUniversalTime();
        ArtCache.Open(Folders.Cache());
        Logo.DrawAhead(options.Size.Height);
        var host = new WindowHost("Quorvale", options.Size.Width, options.Size.Height);
        Preferences.Open(Folders.Settings(options));
        LocalServices.Open(Folders.Player(options));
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
        while (host.Frame() && !IsOver(options))
            server?.Check();
        if (options.Picture != null)
            host.SavePicture(options.Picture);
        host.Close();
        server?.Stop();
    }

    /// On machines without a screen the game runs just long enough for a picture.
    static bool IsOver(Options options) => options.Picture != null && Time.Real > 12;
}
