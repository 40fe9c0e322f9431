/*
 * Shows the panel of the search for a match, lets it count for half a second and then gives it a
 * status that is seven seconds old.
 */
using Quorvale;

namespace Tests;

public sealed class FindingMatchTests : RestTest
{
    [Fact]
    public void The_wait_catches_up_with_a_server_whose_news_come_late()
    {
        State.matchMakingStatus.Set(new() { IsInQueue = true, SecondsInQueue = 0 });
        var screen = new SceneObject("Match") { new Canvas(), FindingMatchScreen.Create() };
        screen.Spawn();
        var panel = screen.FindBelow<FindingMatchPanel>(withInactive: true)!;
        panel.Init();
        panel.Owner.Active = true;
        server.Host.Run(0.5f);
        State.matchMakingStatus.Set(new() { IsInQueue = true, SecondsInQueue = 7 });
        server.Host.Run(1);
        // Counting by itself, the panel would stand at one or two seconds, so 0:07 can only come
        // from the server.
        Assert.Contains("0:07", panel.timeWaited.Text);
        Assert.True(panel.cancelButton.IsInteractable);
    }
}
