using Quorvale.Server;

namespace Quorvale.Desktop;

// The longest frame when a menu opens for the first time: each menu of title, town and match once, found by its class.
// It needs a process of its own, in which nothing has been opened.
static class MenuOpening
{
    const int Frames = 40;

    // Real time for what is made in the background, as frames here take much less than they do on a screen.
    const int Pause = 2; // milliseconds

    // Frames of a match before its windows open.
    const int Fight = 1800;

    // The milliseconds of each menu, the longest first.
    public static IEnumerable<(double Longest, string Name)> Measure() => OpenTown().Concat(OpenMatch()).OrderDescending();

    static List<(double Longest, string Name)> OpenTown()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var server = LocalServer.Start(new() { MatchPort = 0, DataFolder = folder }).Result;
        try
        {
            var host = new HeadlessHost { MakesArt = true };
            LoginConnectingOverlay.ENDPOINT_LIVE = server.Address;
            LoginConnectingOverlay.SetToken(server.World.Change(() => RichPlayer.SignUp(server.World)));
            GameScenes.Add();
            AppServices.Create().Spawn();
            Scenes.Load("Town");
            host.RunUntil(() => ClickMap.Find("PLAY") != null);
            host.Press("PLAY");
            host.Run(2);
            var town = TownController.instance!;
            var menus = town.townUI.FindAllBelow<Menu>(withInactive: true).Where(menu => menu is not OverlayMenu && !menu.IsShowing());
            return [.. menus.ToArray().Select(menu => Open(host, menu, menu.ShowMenu, () => town.CloseAllMenus(forceClose: true)))];
        }
        finally
        {
            server.Stop().Wait();
            Directory.Delete(folder, recursive: true);
        }
    }

    static List<(double Longest, string Name)> OpenMatch()
    {
        var match = new FollowedMatch();
        var fight = new FrameTimes();
        for (int i = 0; i < Fight; i++)
            match.AddFrame(fight);
        var windows = Engine.World.FindAll<MatchWindow>(withInactive: true);
        var shop = CommandHud.instance!;
        return
        [
            .. windows.Select(window => Open(match.Host, window, window.Open, window.Close)),
            Open(match.Host, shop, shop.OpenShop, shop.CloseShop),
        ];
    }

    static (double Longest, string Name) Open(HeadlessHost host, Component menu, Action open, Action close)
    {
        var times = new FrameTimes();
        times.Add(host, open);
        for (int i = 1; i < Frames; i++)
        {
            Thread.Sleep(Pause);
            times.Add(host);
        }
        close();
        host.Run(0.3f); // the closing animation
        return (times.Longest, menu.Owner.Name);
    }
}
