namespace Quorvale.Desktop;

static class Program
{
    static int Main(string[] arguments)
    {
        try
        {
            var host = new WindowHost("Quorvale", 1280, 720);
            Scenes.Add("Splash", SplashScene.Create);
            Scenes.Load(0);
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
