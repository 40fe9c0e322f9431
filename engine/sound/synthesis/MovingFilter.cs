using System.Runtime.CompilerServices;

namespace Engine.Synthesis;

enum Pass
{
    High,
    Band,
    Low,
}

// A filter whose cutoff follows a curve; without a curve it lets everything through.
struct MovingFilter(Pass pass, Curve? cutoff, float length, SeededDice dice)
{
    readonly bool isUsed = cutoff != null;
    Glide line = cutoff?.Draw(length, dice, isHertz: true) ?? default;
    Filter filter;
    float hertz;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Apply(Span<float> block, float time, float tune, float q)
    {
        if (!isUsed)
            return;
        float next = line.At(time) * tune;
        if (next != hertz)
            filter.Set(hertz = next, q);
        var running = filter; // a local copy can stay in registers
        foreach (ref float sample in block)
        {
            var (low, band, high) = running.Run(sample);
            sample = pass switch
            {
                Pass.High => high,
                Pass.Band => band,
                _ => low,
            };
        }
        filter = running;
    }
}
