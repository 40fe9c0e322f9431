/*
 * Runs the first scenes without a window, up to the town or to a message with a button to quit.
 * Both tests put their own task into LoadingController.Server before they load scene 0, which is
 * the scene that was added first.
 */
namespace Tests;

public sealed class SplashTests : CoreTest
{
    [Fact]
    public void The_splash_leads_over_the_loading_scene_into_the_town_once_the_server_answers()
    {
        // Completes only at SetResult, so the test decides when the server answers; until then
        // three seconds pass without leaving "Loading".
        var server = new TaskCompletionSource();
        LoadingController.Server = server.Task;
        Scenes.Add("Splash", SplashScene.Create);
        Scenes.Add("Loading", LoadingScene.Create);
        Scenes.Add("Town", () => []);
        Scenes.Load(0);
        host.Run(1);
        Assert.Equal("Splash", Scenes.Current);
        host.RunUntil(() => Scenes.Current == "Loading", 2);
        host.Run(3);
        Assert.Equal("Loading", Scenes.Current);
        server.SetResult();
        host.RunUntil(() => Scenes.Current == "Town", 1);
    }

    [Fact]
    public void The_player_reads_why_the_game_cannot_start_and_quits()
    {
        Languages.Current = "Deutsch";
        LoadingController.Server = Task.FromException(
            new DataFolderException(
                "The accounts in {0} are damaged. To play on with their last good copy, move this file away.",
                "world.jsonl"
            )
        );
        Scenes.Add("Loading", LoadingScene.Create);
        Scenes.Add("Town", () => []);
        Scenes.Load(0);
        host.RunUntil(() => ClickMap.Find("QUIT") != null, 3);
        var window = ClickMap.Find("QUIT")!.Value.Element.Parent!;
        // The message is translated first and its gap filled with the file name, which stays as it
        // is.
        Assert.Contains(window.FindAllBelow<Label>(), label => label.Text.StartsWith("Die Konten in world.jsonl sind beschädigt."));
        Expect("world.jsonl");
        host.Press("QUIT");
        Assert.True(host.IsClosing);
    }
}
