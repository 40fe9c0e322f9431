using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

// One or more players who hold a note on a wind or string instrument. Nobody holds it still: pitch and loudness wander,
// each player's in a way of their own, and breath or bow roughens the tone.
sealed class Players : Generator
{
    const int Size = 1 << PlaceBits;

    // How quickly players wander, as a share per block, and what brings their wandering to 1 on average.
    const float Haste = 0.01f,
        Reach = 34;

    // How far loudness wanders, and a whole turn of the phase.
    const float Unevenness = 0.12f,
        Turn = 4294967296f;

    const float Inaudible = 0.00005f; // 80 dB below the note

    // The phase is a whole turn in 32 bits, so that it wraps by itself; its upper bits find the place in the table.
    const int PlaceBits = 11,
        RestBits = 32 - PlaceBits;

    struct Player
    {
        public uint Phase;
        public float Impulse,
            Wandering;
    }

    // One period, played softly (upper partials are half as loud with each octave) and with full force.
    readonly Vector2[] wave = new Vector2[Size + 1];
    readonly Player[] players;
    readonly float stray,
        breath,
        scale;
    readonly SeededDice dice;
    float hiss,
        air;

    public Players(Layer layer, float hertz, int count, float cents, SeededDice dice)
    {
        this.dice = dice;
        stray = cents * MathF.Log(2) / 1200;
        breath = layer.Breath.Draw(dice);
        scale = 1 / MathF.Sqrt(count);
        players = new Player[count];
        // spread so that they neither cancel nor double each other's first partials
        for (int i = 0; i < count; i++)
            players[i] = new() { Phase = (uint)(i * i / (2f * count) % 1 * Turn), Wandering = dice.Noise() };
        Draw(new Spectrum(layer, hertz).Draw());
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Draw(float[] amplitudes)
    {
        for (int n = 1; n <= amplitudes.Length; n++)
        {
            if (amplitudes[n - 1] < Inaudible)
                continue;
            var amplitude = new Vector2(1f / n, 1) * amplitudes[n - 1];
            var (sin, cos) = MathF.SinCos(MathF.Tau * n / Size);
            float x = 1,
                y = 0;
            foreach (ref var point in wave.AsSpan(0, Size / 2))
            {
                point += amplitude * y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
        }
        // the second half mirrors the first
        for (int i = 1; i < Size / 2; i++)
            wave[Size - i] = -wave[i];
    }

    // The shape says how bright the tone is, from 0 to 1 and more.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Fill(Span<float> block, float step, float shape)
    {
        Span<Vector2> both = stackalloc Vector2[block.Length];
        both.Clear();
        ReadOnlySpan<Vector2> table = wave; // stays in a register
        foreach (ref var player in players.AsSpan())
        {
            player.Impulse += (Reach * dice.Noise() - player.Impulse) * Haste;
            player.Wandering += (player.Impulse - player.Wandering) * Haste;
            uint phase = player.Phase,
                own = (uint)(MathF.Min(HighestStep, step * (1 + stray * player.Wandering)) * Turn);
            float loudness = scale * (1 + Unevenness * player.Wandering);
            foreach (ref var sample in both)
            {
                int place = (int)(phase >> RestBits);
                float rest = (phase & ((1 << RestBits) - 1)) * (1f / (1 << RestBits));
                var from = table[place];
                sample += (from + (table[place + 1] - from) * rest) * loudness;
                phase += own;
            }
            player.Phase = phase;
        }
        for (int i = 0; i < block.Length; i++)
            block[i] = float.Lerp(both[i].X, both[i].Y, shape);
        if (breath == 0)
            return;
        foreach (ref float sample in block)
        {
            hiss += (dice.Noise() - hiss) * 0.15f;
            air += (hiss - air) * 0.15f;
            sample *= 1 + breath * air;
        }
    }
}
