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
        catch (Exception problem) when (problem is NoWindowException or InvalidDataException)
        {
            Console.Error.WriteLine(problem.Message);
            return 1;
        }
    }

    static void Play(Options options)
    {
        var host = new WindowHost("Quorvale", options.Size.Width, options.Size.Height);
        Preferences.Open(Folders.Settings(options));
        ArtCache.Open(Folders.Cache());
        GameScenes.Add();
        Scenes.Load(0);
        if (options.Picture == null)
            host.Run();
        else
            Show(host, options.Picture);
    }

    /// For machines without a screen: some seconds of the game and a picture of them.
    static void Show(WindowHost host, string picture)
    {
        const float seconds = 8;
        while (host.Frame() && Time.Real < seconds) { }
        host.SavePicture(picture);
        host.Close();
    }
}
