namespace Tests;

public sealed class SplashTests : CoreTest
{
    [Fact]
    public void The_splash_leads_over_the_loading_scene_into_the_town_once_the_server_answers()
    {
        var server = new TaskCompletionSource();
        LoadingController.Server = server.Task;
        Scenes.Add("Splash", SplashScene.Create);
        Scenes.Add("Loading", LoadingScene.Create);
        Scenes.Add("Town", () => []);
        Scenes.Load(0);
        host.Run(1);
        Assert.Equal("Splash", Scenes.Current);
        Assert.True(host.RunUntil(() => Scenes.Current == "Loading", 2));
        host.Run(3);
        Assert.Equal("Loading", Scenes.Current);
        server.SetResult();
        Assert.True(host.RunUntil(() => Scenes.Current == "Town", 1));
        Assert.Empty(errors);
    }
}
