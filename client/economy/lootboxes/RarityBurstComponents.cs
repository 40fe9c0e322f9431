// The four effects with which a platform reveals its reward. The platform gives them their colours and their scale.
sealed class RarityBurstComponents : Component
{
    public required Particles main,
        vertical,
        nova,
        spikes;

    /// <summary>
    /// Sets the shape and timing only. Colours, the nova's size and the scale come from
    /// `SetBurstColors` before each reveal. Lengths are small numbers here because the owner is
    /// later scaled by 40 to 90.
    /// </summary>
    public static SceneObject Create(Place place)
    {
        // The longest life decides when the burst is over: `main` lasts up to 1.7 seconds. The
        // streaks of `vertical` start with 10 and add 36 a second for 0.6 seconds, about 32 in
        // all, and the second ring of `nova` follows 0.12 seconds after the first.
        var burst = new RarityBurstComponents
        {
            main = Effect(
                LootEffects.Shining("twinkle") with
                {
                    Bursts = [(0, 34, 34)],
                    Life = new(0.8f, 1.7f),
                    Speed = new(5, 16),
                    Drag = 3.6f,
                    Gravity = new(0, -0.9f),
                    Size = new(0.14f, 0.42f),
                    Spin = new(40, 200),
                    SpinsBothWays = true,
                    SizeOverLife = new()
                    {
                        { 0, 1 },
                        { 0.6f, 0.9f },
                        { 1, 0.2f },
                    },
                }
            ),
            vertical = Effect(
                LootEffects.Shining("streak") with
                {
                    Bursts = [(0, 10, 10)],
                    Rate = 36,
                    Duration = 0.6f,
                    Life = new(0.35f, 0.6f),
                    Speed = new(7, 13),
                    Spread = 0,
                    Area = new(1.8f, 1),
                    Size = new(0.7f, 1.4f),
                    IsAlong = true,
                }
            ),
            nova = Effect(
                LootEffects.Shining("ring") with
                {
                    Bursts = [(0, 1, 1), (0.12f, 1, 1)],
                    Life = 0.55f,
                    SizeOverLife = LootEffects.Spreading,
                }
            ),
            spikes = Effect(
                LootEffects.Shining("streak") with
                {
                    Bursts = [(0, 22, 22)],
                    Life = new(0.3f, 0.5f),
                    Speed = new(14, 24),
                    Drag = 4.5f,
                    Size = new(1.1f, 2),
                    IsAlong = true,
                }
            ),
        };
        // The component and its effects share one owner, so moving or scaling that owner carries
        // the whole burst.
        return new("Burst", place) { burst, burst.nova, burst.spikes, burst.vertical, burst.main };
    }

    /// <summary>
    /// Without this setting an effect would start as soon as its card appears, long before the
    /// platform has settled on a rarity.
    /// </summary>
    static Particles Effect(ParticleSettings settings) => new(settings) { PlaysAtOnce = false };

    // Plays `main` and the effects that go with it.
    public void Play()
    {
        // The effects are siblings, so each is started by itself.
        main.Play();
        vertical.Play();
        nova.Play();
        spikes.Play();
    }
}
