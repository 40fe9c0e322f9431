/*
 * Resets the tutorial against a server with one fixed answer: with status 200 three requests go
 * out and Town is loaded, while a 500 on the first stops the rest and Levels stays.
 */
namespace Tests;

public sealed class QuestMenuTests : GameTest
{
    [Theory]
    [InlineData(200, 3, "Town")]
    [InlineData(500, 1, "Levels")]
    public void The_tutorial_begins_anew_only_if_all_its_progress_is_gone(int status, int asked, string scene)
    {
        using var server = new RestServer { Answer = (status, """{"response": "ok"}""") };
        Scenes.Add("Levels", () => []);
        Scenes.Add("Town", () => []);
        Scenes.Load("Levels");
        server.Host.Frame();
        new QuestMenu().ResetTutorialProgress();
        server.Host.Run(1);
        Assert.Equal(asked, server.Asked.Count(request => request.StartsWith("POST /user/campaign/goblinTutorial")));
        Assert.Equal(scene, Scenes.Current);
    }
}
