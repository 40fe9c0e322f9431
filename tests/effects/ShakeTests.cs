/*
 * Shakes a panel in twenty small steps and then once strongly, and expects it exactly at its old
 * place both after StopShake and after a shake that ran out by itself.
 */
namespace Tests;

public sealed class ShakeTests : CoreTest
{
    [Fact]
    public void However_it_is_shaken_a_panel_comes_back_to_its_place()
    {
        var place = new Vector3(10, 20, 0);
        var shake = new Shake { affectXAxis = true };
        var panel = new SceneObject("Panel") { shake };
        panel.LocalPosition = place;
        panel.Spawn();
        host.Frame();
        for (int i = 0; i < 20; i++)
        {
            shake.IncreaseShake(0.1f);
            host.Run(0.05f);
            // Without this check a shake that did nothing would pass.
            Assert.NotEqual(place, panel.LocalPosition);
            Assert.InRange(Vector3.Distance(place, panel.LocalPosition), 0, 1.5f * shake.magnitude);
        }
        shake.StopShake();
        Assert.Equal(place, panel.LocalPosition);
        shake.ChangeShake(5);
        host.Run(0.6f);
        Assert.Equal(place, panel.LocalPosition);
    }
}
