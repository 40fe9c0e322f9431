/*
 * Holds a rig's JSON as plain data, for which RigJson supplies the generated serialiser. Bones
 * form a tree by name, slots hang on bones, skins recolour or swap parts, and animations hold
 * tracks of keys per bone and slot. Reading is strict: a property unknown here, a missing required
 * one or a null where none is allowed throws, while other omitted members keep the defaults below.
 */
using System.Text.Json.Serialization;

namespace Engine;

// `rig.json` as it is written: drawing units, y down, angles in degrees clockwise, times in seconds.
sealed class RigFile
{
    public string Name { get; set; } = "";
    public float Shadow { get; set; }
    public float Outline { get; set; }
    public BoxData? Portrait { get; set; }
    public required BoneData[] Bones { get; set; }
    public required SlotData[] Slots { get; set; }
    public SkinData[] Skins { get; set; } = [];
    public Dictionary<string, PointData> Points { get; set; } = [];
    public required Dictionary<string, AnimationData> Animations { get; set; }

    public sealed record BoxData(float X, float Y, float Size);

    public sealed record PointData(string Bone, float X, float Y);

    public sealed record EventData(float T, string Name);

    public sealed class BoneData
    {
        public required string Name { get; set; }
        public string? Parent { get; set; }
        public float X { get; set; }
        public float Y { get; set; }
        public float Rotation { get; set; }
        public float ScaleX { get; set; } = 1;
        public float ScaleY { get; set; } = 1;
    }

    public sealed class SlotData
    {
        public required string Name { get; set; }
        public required string Bone { get; set; }
        public string Part { get; set; } = "";
        public float? PivotX { get; set; }
        public float? PivotY { get; set; }
        public string Color { get; set; } = "#FFFFFF";
        public float Alpha { get; set; } = 1;
        public bool Contour { get; set; } = true;
    }

    public sealed class SkinData
    {
        public required string Name { get; set; }
        /// <summary>
        /// Replaces colours written as # and six hex digits in the drawing. Lookup ignores case, so
        /// two entries that differ only in case throw when the palette is copied.
        /// </summary>
        public Dictionary<string, string> Palette { get; set; } = [];
        /// <summary>
        /// Maps a part of the model to the drawing's group to show instead. An empty name hides the
        /// part, and a part without an entry keeps its own name.
        /// </summary>
        public Dictionary<string, string> Parts { get; set; } = [];
    }

    public sealed class AnimationData
    {
        public required float Duration { get; set; }
        public bool Loop { get; set; }
        public float Stride { get; set; }
        public Dictionary<string, BoneTracks> Bones { get; set; } = [];
        public Dictionary<string, SlotTracks> Slots { get; set; } = [];
        public EventData[] Events { get; set; } = [];
    }

    /// <summary>
    /// A track left out is null.
    /// </summary>
    public sealed record BoneTracks(KeyData[]? Rotate, KeyData[]? Move, KeyData[]? Scale);

    public sealed record SlotTracks(KeyData[]? Part, KeyData[]? Color);

    /// <summary>
    /// One shape serves all kinds of track, so members that a track doesn't use just keep their
    /// defaults.
    /// </summary>
    public sealed class KeyData
    {
        public float T { get; set; }
        public float A { get; set; }
        public float X { get; set; }
        public float Y { get; set; }
        public string Part { get; set; } = "";
        public string Color { get; set; } = "#FFFFFF";
        public float Alpha { get; set; } = 1;
        /// <summary>
        /// Shapes the way from the previous key to this one, so that of a first key has no effect.
        /// RigCurve throws on a name it doesn't know.
        /// </summary>
        public string Ease { get; set; } = "inOut";
    }
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectNullableAnnotations = true
)]
[JsonSerializable(typeof(RigFile))]
partial class RigJson : JsonSerializerContext;
