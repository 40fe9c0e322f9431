using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quorvale.Desktop;

// Opens the game's window, with a server of its own unless another is named.
static class Program
{
    // How long the game runs before the screenshot that `--picture` asks for.
    const float PictureSeconds = 12;

    // How long a game that has just been closed may still be busy.
    const double SecondsToClose = 2;

    // How long the game may take to save and close after a fault.
    const double LongestEnd = 5;

    static int Main(string[] arguments)
    {
        Terminal.Join();
        LastWords.Translate = Localization.LocalizeIfKnown;
        AppDomain.CurrentDomain.UnhandledException += (_, end) => EndAfter((Exception)end.ExceptionObject);
        Options options;
        try
        {
            options = Options.Read(arguments);
        }
        catch (FormatException problem)
        {
            LastWords.Say($"{problem.Message}. Usage: {Options.Usage}");
            return 2;
        }
        try
        {
            Requirements.Check();
            if (options.IsBench)
                Bench.Run(options.BenchPart);
            else
                Play(options);
            return Environment.ExitCode;
        }
        catch (Exception problem)
        {
            Explain(problem);
            return 1;
        }
    }

    // A fault on another thread than the main one, which gets the time to save all.
    static void EndAfter(Exception problem)
    {
        Explain(problem);
        Environment.ExitCode = 1;
        Host.Current.IsClosing = true;
        Thread.Sleep(TimeSpan.FromSeconds(LongestEnd));
        Environment.Exit(1);
    }

    static void Explain(Exception problem)
    {
        if (problem is ContentException)
            LastWords.Say("A file of the game is damaged. Installing the game anew mends it.", problem.Message);
        else if (problem is InvalidDataException or IOException or UnauthorizedAccessException)
            LastWords.Say(problem.Message, problem.InnerException?.Message ?? "");
        else
            LastWords.Say("The game has ended because of a fault in it.", $"{problem}");
    }

    static void Play(Options options)
    {
        var developerScene = options.Scene is { } wanted ? DeveloperScenes.Find(wanted.Name, wanted.File) : null;
        var start = SplashScreen.ProgramStart = Process.GetCurrentProcess().StartTime.ToUniversalTime();
        ArtCache.Open(Folders.Cache());
        Logo.DrawAhead(options.Size.Height);
        using var folder = Take(Folders.Player(options));
        Preferences.Open(Folders.Settings(options), account: options.Server ?? "", isOurs: folder != null);
        var host = new WindowHost("Quorvale", options.Size.Width, options.Size.Height, start);
        using PosixSignalRegistration interrupted = CloseOn(PosixSignal.SIGINT, host),
            terminated = CloseOn(PosixSignal.SIGTERM, host),
            hungUp = CloseOn(PosixSignal.SIGHUP, host); // its terminal was closed
        LocalServices.Open(Folders.Player(options));
        SplashScreen.FirstPicture += () => host.SetIcon("art/stage/icon-small.svg");
        OwnServer? server = null;
        void StartServer()
        {
            bool isForDevelopers = options.Passcode != null || QuorvaleSettings.IsDevModeAccess();
            server = new(Folders.Accounts(options), allowsCheats: isForDevelopers);
            LoadingController.Server = server.Ready;
        }
        if (options.Server != null)
            LoginConnectingOverlay.ENDPOINT_LIVE = options.Server;
        else if (developerScene != null && folder != null)
            StartServer(); // for the way from there to the town
        else if (folder != null)
            SplashScreen.FirstPicture += StartServer;
        DevUnlockAccess.passcode = options.Passcode;
        GameScenes.Add();
        if (developerScene == null)
            Scenes.Load(0);
        else
        {
            Tuner.Load(Bench.Tuning()); // otherwise they come from the server
            Scenes.Add(DeveloperScenes.Name, developerScene);
            Scenes.Load(DeveloperScenes.Name);
        }
        try
        {
            while (host.Frame() && (options.Picture == null || Time.Real < PictureSeconds)) { }
            if (options.Picture != null)
                host.SavePicture(options.Picture);
        }
        finally // save settings and accounts however the game ended
        {
            host.Close();
            server?.Stop();
        }
    }

    // Null, and the player is told, if the folder can't be used or another game has it: both would save over each other's accounts.
    static FolderLock? Take(string folder)
    {
        try
        {
            return new(folder, SecondsToClose);
        }
        catch (DataFolderException problem)
        {
            LoadingController.Server = Task.FromException(problem);
            return null;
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
