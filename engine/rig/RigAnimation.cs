namespace Engine;

/// <summary>One animation of a rig model.</summary>
public sealed class RigAnimation : IShared
{
    // Which part a slot shows from which time on.
    internal readonly record struct Switches(int Slot, (float Time, int Part)[] All)
    {
        /// <summary>Null before the first key.</summary>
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

    /// <summary>Whether it is designed to loop.</summary>
    public bool Loops { get; init; }

    /// <summary>Game units that a figure covers in one cycle; 0 for animations on the spot.</summary>
    public float Stride { get; init; }

    internal RigCurve[] Curves { get; init; } = [];
    internal Switches[] Parts { get; init; } = [];
    internal (float Time, string Name)[] Events { get; init; } = [];
}
