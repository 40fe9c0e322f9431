using System.Diagnostics;

namespace Quorvale.Desktop;

static class Program
{
    static int Main(string[] arguments)
    {
        Console.WriteLine($"main {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:F3}");
        try
        {
            var host = new WindowHost("Quorvale", 1280, 720);
            Console.WriteLine($"window {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:F3}");
            Scenes.Add("Splash", SplashScene.Create);
            Scenes.Add("Town", TownScene.Create);
            Scenes.Load("Town");
            host.Run();
            return 0;
        }
        catch (NoWindowException problem)
        {
            Console.Error.WriteLine(problem.Message);
            return 1;
        }
    }
}
