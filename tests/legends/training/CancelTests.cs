/*
 * Plays out a cancel that the server turns down with a message. The menus are spawned and
 * initialised by hand, and the state gets one running training before the progress window opens on
 * it. The test then presses cancel, confirms, and gives the windows time between the steps. The
 * refusal has to reach the prompt in the server's own words, and the training has to stay in the
 * list.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// Against a scripted server, as the local one never refuses to cancel.
public sealed class CancelTests : GameTest
{
    [Fact]
    public void A_refused_cancel_is_told_and_the_training_goes_on()
    {
        using var server = new RestServer();
        var screen = new SceneObject("Town")
        {
            new Canvas(),
            TrainingProgressScreen.Create(),
            AreYouSureScreen.Create(),
            MessagePromptScreen.Create(),
        };
        screen.Spawn();
        foreach (var menu in screen.FindAllBelow<Menu>(withInactive: true))
            menu.Init();
        List<Training> running = [new() { Key = "drill", Stat = "armor" }];
        State.training.Set(new() { Training = running });
        server.Answer = (200, """{"success": false, "message": "Too late to stop"}""");

        TrainingProgressMenu.instance!.Show(running[0], null);
        server.Host.Run(0.4f);
        server.Host.Press("CANCEL TRAINING");
        server.Host.Run(0.4f);
        server.Host.Press(AreYouSureMenu.instance!.yesButton.Owner);
        server.Host.Run(1);

        Assert.Equal("Too late to stop", MessagePrompt.instance!.text.Text);
        // This is the very list that was handed to the state before the cancel.
        Assert.Single(running);
        Assert.Contains(server.Asked, request => request.StartsWith("GET /training"));
    }
}
