/*
 * Checks how many particles a cloud has alive as time passes, and what pausing, stopping and
 * moving them does. Show spawns a cloud with the given settings and children and returns its
 * Particles. The tests then run the host for chosen times and read Alive, Bounds or HasEnded.
 */
namespace Tests;

public class ParticleTests : CoreTest
{
    static Particles Show(ParticleSettings settings, params SceneObject[] children)
    {
        var cloud = new SceneObject("Cloud") { new Particles(settings) };
        foreach (var child in children)
            cloud.Add(child);
        return cloud.Spawn().Find<Particles>()!;
    }

    [Fact]
    public void Bursts_and_a_rate_emit_for_the_duration_and_up_to_the_maximum()
    {
        var cloud = Show(
            new()
            {
                Bursts = [(0, 5, 5), (0.5f, 3, 3)],
                Rate = 10,
                Duration = 1,
                Life = 100,
                Most = 16,
            }
        );
        host.Run(0.25f);
        // The burst of 5 and 2.5 particles from the rate, of which 2 are complete. At 0.75 seconds
        // it is 5 + 3 + 7 = 15; after the full second it would be 18, but Most stops it at 16.
        // With a life of 100 they keep the cloud from ending.
        Assert.Equal(7, cloud.Alive.Length);
        host.Run(0.5f);
        Assert.Equal(15, cloud.Alive.Length);
        host.Run(5);
        Assert.Equal(16, cloud.Alive.Length);
        Assert.False(cloud.HasEnded);
    }

    [Fact]
    public void A_paused_cloud_neither_moves_nor_ages_nor_emits()
    {
        var cloud = Show(new() { Rate = 10, Speed = 1 });
        host.Run(0.55f);
        cloud.Pause();
        var before = cloud.Alive.ToArray();
        host.Run(3);
        // Compares whole particles, so a changed place or age would show as well as a changed
        // number.
        Assert.Equal(before, cloud.Alive.ToArray());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.25f)]
    public void A_cloud_that_loops_bursts_once_in_every_round(float delay)
    {
        var cloud = Show(
            new()
            {
                Bursts = [(0, 2, 2)],
                Delay = delay,
                Duration = 0.33f,
                Loops = true,
                Life = 100,
            }
        );
        // Bursts come at 0, 0.33 and 0.66 seconds after the delay, the next only at 0.99. The
        // delay must count once: repeated in each round, it would leave only two bursts.
        host.Run(delay + 0.9f);
        Assert.Equal(6, cloud.Alive.Length);
    }

    [Fact]
    public void Stopped_clouds_let_those_alive_finish_their_life()
    {
        var spark = new SceneObject("Spark")
        {
            new Particles(
                new()
                {
                    Rate = 60,
                    Loops = true,
                    Life = 0.5f,
                }
            ),
        };
        // The object between has no particles of its own, so stopping with children has to reach
        // through it to the spark.
        var cloud = Show(
            new()
            {
                Rate = 60,
                Loops = true,
                Life = 0.5f,
            },
            new SceneObject("Between") { spark }
        );
        host.Run(2);
        cloud.Stop(withChildren: false);
        host.Run(0.25f);
        Assert.NotEqual(0, cloud.Alive.Length);
        host.Run(0.5f);
        // 0.75 seconds after the stop each particle has outlived its 0.5, while the spark goes on
        // emitting because children were left out.
        Assert.Equal((true, false), (cloud.HasEnded, spark.Find<Particles>()!.HasEnded));
        cloud.Stop();
        host.Run(1);
        Assert.True(spark.Find<Particles>()!.HasEnded);
    }

    [Fact]
    public void Living_particles_can_be_moved_and_the_cloud_is_seen_where_they_are()
    {
        var cloud = Show(
            new()
            {
                Bursts = [(0, 2, 2)],
                Life = 10,
                IsLocal = true,
            }
        );
        cloud.Owner.LocalScale = new(2, 2, 1);
        host.Frame();
        // The ref variable changes the particles in place. Their positions are local, so the scale
        // of 2 puts 10 at 20 in the world once a frame has passed.
        foreach (ref var one in cloud.Alive)
            one.Position = new(10, 0);
        host.Frame();
        Assert.Equal(new(20, 0), cloud.Bounds.Center);
    }
}
