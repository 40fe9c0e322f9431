/*
 * Leads from the introduction to the town by one press on PLAY, with no server to answer and a
 * frame for each change of scene.
 */
using Quorvale;

namespace Tests;

public sealed class IntroductionTests : GameTest
{
    [Fact]
    public void The_introduction_leads_into_the_town()
    {
        AllowNoServer();
        var host = FreshGame.Start();
        GameScenes.Add();
        Scene.Load(Scene.SCENE.Introduction);
        host.Frame();
        Assert.Equal("Introduction", Scenes.Current);
        host.Press("PLAY");
        host.Frame();
        Assert.Equal("Town", Scenes.Current);
    }
}
