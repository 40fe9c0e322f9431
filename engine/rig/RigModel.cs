namespace Engine;

/// <summary>A figure's bones, slots, skins and animations, shared by all figures of its kind.</summary>
public sealed class RigModel : IShared
{
    /// <summary>Drawing units that make one game unit.</summary>
    public const float UnitsPerUnit = 160;

    // A pose has these channels: rotation, translation and scale for each bone, then the colour of each slot.
    internal const int BoneChannels = 5,
        SlotChannels = 4;

    // In drawing units, y down; `Offset` is relative to the parent joint.
    internal readonly record struct Joint(string Name, int Parent, Vector2 Offset, float Rotation, Vector2 Scale);

    internal sealed record SlotPlan(string Name, int Bone, int Part, Vector2 Pivot, Color Color, bool HasContour) : IShared;

    internal RigModel() { }

    /// <summary>Its content folder: "art/characters/fighter".</summary>
    public required string Path { get; init; }

    /// <summary>The bounds of the standing figure, in game units relative to its foot, y up.</summary>
    public required Box Box { get; init; }

    public IReadOnlyList<RigSkin> Skins { get; internal set; } = [];
    public IReadOnlyList<RigAnimation> Animations { get; init; } = [];

    /// <summary>Half the width of its shadow on the ground, in game units.</summary>
    public float ShadowRadius => Shadow / UnitsPerUnit;

    /// <summary>The face of the standing figure, in game units relative to its foot, y up.</summary>
    public Box Face => new(Portrait.Min + Portrait.Size * 0.2f, Portrait.Size * 0.6f);

    // The square that a portrait shows: the face with hair or hat.
    internal Box Portrait { get; init; }
    internal float Shadow { get; init; }
    internal float Outline { get; init; }

    // The named points come last.
    internal Joint[] Joints { get; init; } = [];
    internal SlotPlan[] Slots { get; init; } = [];

    // Every part that a slot can show, by number.
    internal string[] Parts { get; init; } = [];

    // Null for a figure that could not be read.
    internal SvgFile? Drawing { get; init; }

    // Changes when the figure's files do.
    internal string Stamp { get; set; } = "";

    internal int Channels => Joints.Length * BoneChannels + Slots.Length * SlotChannels;

    /// <summary>The animation with this name, or null. Logs no warning.</summary>
    public RigAnimation? Find(string name)
    {
        for (int i = 0; i < Animations.Count; i++)
            if (Animations[i].Name == name)
                return Animations[i];
        return null;
    }

    /// <summary>The skin with this name, or null. Logs no warning.</summary>
    public RigSkin? FindSkin(string name)
    {
        for (int i = 0; i < Skins.Count; i++)
            if (Skins[i].Name == name)
                return Skins[i];
        return null;
    }
}
