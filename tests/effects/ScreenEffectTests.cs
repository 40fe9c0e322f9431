/*
 * Checks shakes and shockwaves on objects built by hand, with the host advancing time. The first
 * test compares a panel with its resting place, the second slows Time.Scale almost to nothing and
 * expects the wave to end all the same.
 */
namespace Tests;

public sealed class ScreenEffectTests : CoreTest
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
            Assert.NotEqual(place, panel.LocalPosition);
            // The magnitude is read anew in each round, so the bound follows the shake as it is
            // increased.
            Assert.InRange(Vector3.Distance(place, panel.LocalPosition), 0, 1.5f * shake.magnitude);
        }
        shake.StopShake();
        // No frame runs in between, so StopShake itself has to put the panel back.
        Assert.Equal(place, panel.LocalPosition);
        shake.ChangeShake(5);
        host.Run(0.6f);
        Assert.Equal(place, panel.LocalPosition);
    }

    // The match comes to a halt when a core bursts, and in a pause.
    [Fact]
    public void In_a_halted_match_a_shockwave_runs_out_and_a_shake_stands_still()
    {
        var camera = new Camera();
        var wave = new ScreenShockwave();
        var shake = new Shake();
        new SceneObject("Camera") { camera, wave, shake }.Spawn();
        Time.Scale = 0.001f;
        wave.SendShockwave(0.5f, 0.5f);
        shake.ChangeShake(1);
        host.Run(0.5f);
        // Finish is set while the wave runs and null once it is over.
        Assert.NotNull(camera.Finish);
        Assert.InRange(camera.Owner.LocalPosition.Length(), 0, 0.01f);
        host.Run(1.5f);
        Assert.Null(camera.Finish);
    }
}
