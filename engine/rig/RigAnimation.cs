namespace Engine;

/// <summary>One of the movements that a figure knows.</summary>
public sealed class RigAnimation : IShared
{
    // Which part a slot shows from which time on.
    internal readonly record struct Switches(int Slot, (float Time, int Part)[] All)
    {
        /// <summary>Nothing before the first.</summary>
        public int? At(float time)
        {
            for (int i = All.Length - 1; i >= 0; i--)
                if (All[i].Time <= time)
                    return All[i].Part;
            return null;
        }
    }

    internal RigAnimation() { }

    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public required float Duration { get; init; }

    /// <summary>Whether it is drawn to go round.</summary>
    public bool Loops { get; init; }

    /// <summary>Game units that a figure covers in one round, 0 for what is done on the spot.</summary>
    public float Stride { get; init; }

    internal RigCurve[] Curves { get; init; } = [];
    internal Switches[] Parts { get; init; } = [];
    internal (float Time, string Name)[] Events { get; init; } = [];
}
